using Controller;

/// <summary>The row below a fight as it is once there are spells and dragons.</summary>
static class CastShow
{
    [Show] static Node CastRow()
    {
        if (!Logic.Ready) Logic.Load();
        var canvas = new Canvas();
        canvas.Add(new Landscape("Stage_Nature_0", 20, 8, 1.1f) { Size = Canvas.Design });

        var special = Enum.GetValues<Skill.SpecialSkill.Name>().Where(skill => skill is > Skill.SpecialSkill.Name.None and < Skill.SpecialSkill.Name.NumOf);
        float[] waits = [0, .6f, 0, .3f, .85f, .45f, 1];
        foreach (var (i, skill) in special.Index())
            canvas.Add(new Cooling(new(1164 + i * 96, 650, 84, 84)) { Sprite = Resource.GetSpecialSkillIcon(skill), Wait = waits[i], IsLit = i == 2 });

        var spell = canvas.Add(new CastButton(new(942, 714, 196, 196), 36, new(58, 170, 80, 48)));
        spell.Show(Popup.GetActiveSkillUI(Skill.ActiveSkill.Name.Water, 4), true);
        spell.PlayTimeBack("2");
        (spell.IsSelect, spell.Wait, spell.Time.Text) = (true, .3f, "4");

        Summon.Name[] team = [Summon.Name.Fire_Fox, Summon.Name.Light_DragonPet, Summon.Name.Water_Bird, Summon.Name.Nature_Cactus];
        string[] left = ["", "8.2", "3.4", "9.0"];
        float[] shares = [0, .78f, .26f, .9f];
        foreach (var (i, dragon) in team.Index())
        {
            var slot = canvas.Add(new CastButton(new(1164 + i * 168, 750, 152, 152), 66, new(6, 0, 140, 152)));
            slot.Show(Popup.GetSummonUI(dragon, i * 3, -1, i == 3, false), true);
            if (i == 1) slot.PlayTimeBack("1");
            slot.IsLeader = slot.IsActing = i == 0;
            (slot.Wait, slot.Time.Text) = (shares[i], left[i]);
            slot.States.SetBuff(Entity.Buff.GetSimpleBuff(Entity.Buff.BuffName.None, 9, false, false), [EntityHUD.IconInfo.GetSummonIcon(team[3 - i], 0, false)]);
        }
        return canvas;
    }
}
