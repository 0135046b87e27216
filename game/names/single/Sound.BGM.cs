namespace Single;

public partial class Sound
{
    public enum BGM
    {
        None = -1,
        BGM_Contents, BGM_Contents2, BGM_Contents3, BGM_Contents4, BGM_Contents5, BGM_Contents6, BGM_Contents7,
        BGM_Contents8, BGM_Contents9, BGM_Contents10, BGM_Contents11, BGM_Contents12, BGM_Contents13, BGM_Contents14,
        BGM_Contents15, BGM_Contents16, BGM_Contents17,
        BGM_Scene, BGM_Scene2, BGM_Scene3, BGM_Scene4, BGM_Scene5, BGM_Scene6, BGM_Scene7,
        BGM_Stage, BGM_Stage2, BGM_Stage3, BGM_Stage4, BGM_Stage5, BGM_Stage6, BGM_Stage7, BGM_Stage8, BGM_Stage9,
        BGM_Stage10, BGM_Stage11, BGM_Stage12,
        BGM_Title,
    }
}
