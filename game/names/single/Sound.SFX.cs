namespace Single;

public partial class Sound
{
    public enum SFX
    {
        Action_Sound, Action_Sound2, Action_Sound3, Action_Sound4, Action_Sound5, Action_Sound6, Action_Sound7,
        Action_Sound8, Action_Sound9, Action_Sound10,
        Boom_Dark, Boom_Dark2, Boom_Dark3, Boom_Dark4, Boom_Dark5, Boom_Dark6, Boom_Dark7, Boom_Dark8, Boom_Dark9,
        Boom_Dark10, Boom_Dark11, Boom_Etc, Boom_Etc2, Boom_Fire, Boom_Fire2, Boom_Fire3, Boom_Fire4, Boom_Fire5,
        Boom_Fire6, Boom_Fire7, Boom_Ice, Boom_Ice2, Boom_Ice3, Boom_Ice4, Boom_Ice5, Boom_Light, Boom_Sound,
        Boom_Sound2, Boom_Sound3, Boom_Sound4, Boom_Sound5, Boom_Sound6, Boom_Sound7, Boom_Sound8, Boom_Sound9,
        Boom_Sound10, Boom_Stone, Boom_Stone2, Boom_Stone3, Boom_Stone4, Boom_Thunder, Boom_Thunder2, Boom_Thunder3,
        Boom_Thunder4, Boom_Thunder5, Boom_Thunder6, Boom_Thunder7, Boom_Water, Boom_Water2, Boom_Water3,
        Boom_Water4, Boom_Water5, Boom_Wind, Boom_Wind2, Boom_Wind3, Boom_Wind4, Boom_Wind5, Boom_Wind6, Boom_Wind7,
        Boom_Wind8, Boom_Wind9, Boom_Wind10, Boom_Wind11,
        Bow_Sound,
        Buff_Sound, Buff_Sound2, Buff_Sound3, Buff_Sound4, Buff_Sound5, Buff_Sound6, Buff_Sound7, Buff_Sound8,
        Buff_Sound9, Buff_Sound10,
        Cast_Dark, Cast_Dark2, Cast_Dark3, Cast_Dark4, Cast_Dark5, Cast_Dark6, Cast_Dark7, Cast_Dark8, Cast_Dark9,
        Cast_Dark10, Cast_Etc, Cast_Etc2, Cast_Fire, Cast_Fire2, Cast_Fire3, Cast_Fire4, Cast_Fire5, Cast_Ice,
        Cast_Ice2, Cast_Ice3, Cast_Light, Cast_Light2, Cast_Light3, Cast_Light4, Cast_Light5, Cast_Light6,
        Cast_Light7, Cast_Sound, Cast_Sound2, Cast_Sound3, Cast_Sound4, Cast_Sound5, Cast_Sound6, Cast_Sound7,
        Cast_Sound8, Cast_Stone, Cast_Thunder, Cast_Thunder2, Cast_Thunder3, Cast_Thunder4, Cast_Water, Cast_Water2,
        Cast_Water3, Cast_Water4, Cast_Water5, Cast_Water6, Cast_Water7, Cast_Water8, Cast_Wind, Cast_Wind2,
        Cast_Wind3, Cast_Wind4, Cast_Wind5, Cast_Wind6, Cast_Wind7,
        Etc_Sound, Etc_Sound2, Etc_Sound3, Etc_Sound4, Etc_Sound5, Etc_Sound6, Etc_Sound7, Etc_Sound8, Etc_Sound9,
        Etc_Sound10,
        Gun_Sound, Gun_Sound2, Gun_Sound3, Gun_Sound4, Gun_Sound5,
        Hit_Chr, Hit_Guard, Hit_Monster, Hit_Monster2,
        Impact_Sound, Impact_Sound2, Impact_Sound3, Impact_Sound4, Impact_Sound5, Impact_Sound6, Impact_Sound7,
        Impact_Sound8, Impact_Sound9, Impact_Sound10, Impact_Sound11, Impact_Sound12, Impact_Sound13, Impact_Sound14,
        Impact_Sound15, Impact_Sound16, Impact_Sound17, Impact_Sound18,
        Skill_Sound, Skill_Sound2, Skill_Sound3, Skill_Sound4, Skill_Sound5, Skill_Sound6, Skill_Sound7,
        Skill_Sound8, Skill_Sound9, Skill_Sound10, Skill_Sound11, Skill_Sound12, Skill_Sound13, Skill_Sound14,
        Skill_Sound15, Skill_Sound16, Skill_Sound17, Skill_Sound18,
        Swing_Sound,
        Sword_Sound, Sword_Sound2, Sword_Sound3, Sword_Sound4, Sword_Sound5, Sword_Sound6,
        Voice_Scream, Voice_Scream2, Voice_Scream3, Voice_Scream4, Voice_Scream5, Voice_Scream6, Voice_Scream7,
        Voice_Sound, Voice_Sound2, Voice_Sound3, Voice_Sound4,
        NumOf,
    }
}
