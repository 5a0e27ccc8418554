import { Box, Button, Image, Label, Page } from '../kit';

/** A moment at the table. */
export default (
  <Page>
    <Box at={[26, 260, 668, 700]}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 668, 700]} />
      <Image name="image_bg" skin="ui/jituan_yx/yx_1.png" at={[24, 24, 620, 465]} />
      <Label
        name="lab_typer"
        fontSize={28}
        leading={8}
        wordWrap
        valign="top"
        at={[44, 508, 580, 160]}
        sample="有人敲着碗打起了拍子，有人跟着唱了起来。一顿火锅，吃成了一场小型演唱会。"
      />
    </Box>
    <Box name="box_click" at={[0, -160, 720, 1600]} mouseEnabled />
    <Button name="btn_close" label="继 续" width={260} at={[230, 990]} visible={false} />
  </Page>
);
