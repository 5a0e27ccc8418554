import { BigNumber, Box, Image, Label, Page } from '../kit';

/** So many fans have come. */
export default (
  <Page>
    <Box name="box_root" at={[0, 420, 720, 360]} mouseThrough>
      <Image skin="ui/tongyong/reward.png" at={[0, 0, 720, 360]} />
      <Image name="image_title" skin="ui/luzhi_xs/tu_dcsl.png" at={[170, 40, 380, 80]} />
      <Image name="image_fans" skin="ui/luzhi_tongyong/tu_lzfx_fs.png" at={[70, 140, 180, 180]} />
      <BigNumber name="clip_num" font="sale" value="1284" at={[250, 166, 400, 120]} />
      <Box name="image_x3" at={[600, 130, 100, 60]} visible={false}>
        <Label look="white" color="#ffe27a" fontSize={48} text="×3" align="center" at={[0, 0, 100, 60]} />
      </Box>
    </Box>
  </Page>
);
