import { Box, CloseArea, CloseHint, Image, Label, Page, Ribbon } from '../kit';

/** The artists are on the stage of the festival. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/window.png" at={[30, 370, 660, 560]} />
    <Image name="img_bannel" skin="ui/yirendongtai/tu_cj3.jpg" at={[50, 420, 620, 380]} />
    <Box name="img_music" at={[130, 330, 460, 100]}>
      <Ribbon title="音 乐 节" width={440} at={[10, 0]} />
    </Box>
    <Box name="img_special" at={[130, 330, 460, 100]} visible={false}>
      <Ribbon title="特 别 活 动" width={460} at={[0, 0]} />
    </Box>
    <Label
      name="lab_buycount"
      fontSize={28}
      align="center"
      wordWrap
      leading={8}
      at={[64, 812, 592, 96]}
      sample="艺人在这次音乐节上的表现十分出彩，粉丝很是满足"
    />
    <CloseHint />
  </Page>
);
