import { CloseArea, CloseHint, Image, Label, Page } from '../kit';

/** A part of the game opens: the picture lies in the middle of a light that bursts. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/reward.png" at={[0, 360, 720, 520]} />
    <Image skin="ui/tongyong/rays.png" at={[110, 342, 500, 500]} alpha={0.6} />
    <Image skin="ui/tongyong/ribbon.png" at={[120, 330, 480, 96]} />
    <Label look="title" text="新功能开启" align="center" at={[120, 336, 480, 64]} />
    <Image name="image_system" skin="ui/xitongkaiqi/tu_studio-microphone.png" at={[260, 482, 200, 200]} />
    <Label name="txt_system" look="title" align="center" at={[60, 706, 600, 56]} sample="录音室" />
    <Label
      name="txt_desc"
      look="white"
      fontSize={28}
      align="center"
      wordWrap
      at={[60, 766, 600, 80]}
      sample="录制属于你的唱片"
    />
    <CloseHint />
  </Page>
);
