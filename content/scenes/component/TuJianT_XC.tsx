import { Badge, Box, Image, Label, Sprite, View } from '../../kit';

/** A region of the photo album. */
export default (
  <View width={692} height={190}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 190]} />
    <Image name="img_banner" skin="ui/tujian_xp/tu_dq1.jpg" at={[12, 12, 668, 162]} />
    <Image name="img_word" skin="ui/tujian_xp/tu_dqm1.png" at={[36, 54]} />
    <Box name="box_ratio" at={[548, 38, 108, 108]}>
      <Image skin="ui/tongyong/disc.png" at={[0, 0, 108, 108]} alpha={0.5} />
      <Sprite name="img_ratio" at={[4, 4, 100, 100]} />
      <Label name="lab_ratio" look="white" align="center" at={[0, 30, 108, 46]} sample="35%" />
    </Box>
    <Image name="img_new" skin="ui/laobanshi/tu_xin.png" at={[12, 8]} visible={false} />
    <Badge name="img_red" at={[660, 0]} />
  </View>
);
