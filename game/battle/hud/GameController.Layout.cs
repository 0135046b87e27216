using Menu = Game.StageManager.MainMenu;

namespace Controller;

public sealed partial class GameController
{
    const int Dragons = 4;

    readonly Control controlPanel;
    readonly CastButton skillButton;
    readonly Picture skillTag;
    readonly List<CastButton> summonButtonList = [];
    readonly Knob autoSkillButton;

    public GameController()
    {
        (Size, Pin) = (Canvas.Design, Pin.Bottom);
        controlPanel = Add(new Control { Size = Size, Active = false });

        skillButton = controlPanel.Add(new CastButton(new(942, 1214, 196, 196), 36, new(58, 170, 80, 48))
        {
            Name = "Spell", Tap = Button_CharacterSkill, Refuse = () => Refuse(Menu.Skill),
        });
        skillTag = skillButton.Add(new Picture { Piece = "tag", Area = new(60, 170, 76, 48), Active = false }, skillButton.Time.Index);

        for (int i = 0; i < Dragons; i++)
        {
            int at = i;
            summonButtonList.Add(controlPanel.Add(new CastButton(new(1164 + i * 168, 1250, 152, 152), 66, new(6, 0, 140, 152))
            {
                Name = $"Dragon{i}", Tap = () => Button_SummonSkill(at), Refuse = () => Refuse(Menu.Summon),
            }));
        }

        autoSkillButton = controlPanel.Add(new Knob(1884, 1326, 112, Deed.Plain, "Sign/auto", Word.Label.Battle_Auto));
        (autoSkillButton.Name, autoSkillButton.Tap) = ("AutoSkill", Button_SkillAuto);
    }
}
