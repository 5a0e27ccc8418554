import { Box, CloseArea, CloseHint, Image, Label, Page } from '../kit';

/** Every city of a province has been won. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[-40, 120, 800, 800]} alpha={0.85} mouseEnabled={false} />
    <Image skin="ui/mendianjingying/tu_tongguan.png" at={[120, 196, 480, 130]} mouseEnabled={false} />
    <Box at={[36, 340, 648, 640]} mouseThrough>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 648, 640]} />
      <Image name="image_photo" skin="ui/shichangzhanling_tm/shanghai.jpg" at={[28, 32, 592, 375]} />
      <Label
        name="txt_name"
        look="heading"
        fontSize={46}
        align="center"
        at={[40, 420, 568, 70]}
        sample="上海"
      />
      <Label
        name="txt_desc"
        align="center"
        valign="top"
        wordWrap
        leading={6}
        at={[50, 496, 548, 104]}
        sample="霓虹不灭的都市，每天都有新的唱片上架。"
      />
    </Box>
    <Box name="box_eff" at={[0, 0, 720, 1280]} mouseEnabled={false} />
    <CloseHint />
  </Page>
);
