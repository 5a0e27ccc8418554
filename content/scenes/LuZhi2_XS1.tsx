import { Audience, Box, Button, Image, Label, Page, Panel, SaleInfo, StageLights } from '../kit';

/** The artist on stage, and what people write while the record is sold. */
export default (
  <Page background="ui/luzhi/bg_stage.jpg">
    <StageLights />
    <Image skin="ui/luzhi/spot.png" at={[130, 660, 460, 170]} />
    <Image skin="ui/luzhi1/tu_mxszd1_2.png" at={[150, 250, 420, 510]} />
    <Image name="image_avacom" at={[180, 200, 360, 480]} sample="effect/yuangong/star_15/10001.png" />
    <Audience y={860} />
    <Box name="box_fans" at={[160, 60, 400, 110]}>
      <Image skin="ui/luzhi/panel.png" at={[0, 0, 400, 110]} />
      <Image skin="ui/icon/wp_sparkling-heart.png" at={[18, 16, 72, 72]} />
      <Label
        look="white"
        color="#e4d4ff"
        fontSize={24}
        text="总粉丝数"
        align="center"
        at={[96, 8, 280, 36]}
      />
      <Label
        name="label_Score"
        look="white"
        color="#ffe27a"
        fontSize={44}
        align="center"
        at={[96, 42, 280, 56]}
        sample="128.5万"
      />
    </Box>
    <Panel name="panel_dm" at={[16, 560, 460, 370]} mouseEnabled={false} />
    <SaleInfo name="view_info" at={[10, 989]} />
    <Box name="box_bottom" at={[0, 1204, 720, 76]} mouseThrough>
      <Button name="btn_skip" label="跳 过" skin="small_blue" at={[566, 8]} />
    </Box>
  </Page>
);
