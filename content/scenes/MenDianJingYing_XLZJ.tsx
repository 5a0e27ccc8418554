import { Box, CloseArea, CloseHint, Image, Label, Page, ProgressBar } from '../kit';

/** The stores sell more than before. */
export default (
  <Page>
    <CloseArea />
    <Box name="box_root" at={[0, 330, 720, 560]} mouseThrough>
      <Image skin="ui/tongyong/rays.png" at={[80, -60, 560, 560]} alpha={0.8} />
      <Image skin="ui/mendianjingying/bt_sqsj.png" at={[120, 10, 480, 130]} />
      <Image skin="ui/icon/wp_optical-disk.png" at={[290, 130, 140, 140]} />
      <Label
        name="txt_add"
        look="title"
        fontSize={76}
        align="center"
        at={[60, 262, 600, 104]}
        sample="+1.2万"
      />
      <Image skin="ui/tongyong/card.png" at={[60, 380, 600, 138]} />
      <Label
        name="txt_sale"
        align="center"
        fontSize={28}
        at={[80, 392, 560, 46]}
        sample="总销量：1.8万/2.2万"
      />
      <ProgressBar name="pro" at={[92, 446, 536, 44]} sample={0.8} />
      <Label name="txt_rate" look="white" align="center" at={[92, 445, 536, 42]} sample="81%" />
      <Box name="box_eff" at={[360, 250, 1, 1]} />
    </Box>
    <CloseHint />
  </Page>
);
