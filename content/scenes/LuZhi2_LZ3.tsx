import { Box, Image, Label, Page } from '../kit';

/** The tutor comes on stage. */
export default (
  <Page>
    <Box name="image_bg" at={[720, 283, 720, 380]}>
      <Image skin="ui/luzhi_cpxq/tu_cpxq3.jpg" at={[0, 20, 720, 340]} />
      <Image name="image_avacom" skin="ui/icon/star_15.png" at={[24, 34, 320, 320]} />
    </Box>
    <Box name="image_title" at={[720, 439, 360, 160]}>
      <Label look="title" fontSize={56} text="导师时间" align="center" at={[0, 0, 360, 90]} />
      <Label look="white" text="连接所有音符！" align="center" at={[0, 92, 360, 50]} />
    </Box>
  </Page>
);
