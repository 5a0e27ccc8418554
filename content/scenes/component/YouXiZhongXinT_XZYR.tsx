import { Box, Image, Label, View } from '../../kit';

/** An artist whose contract can be aimed at. */
export default (
  <View width={206} height={250}>
    <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" at={[0, 0, 206, 250]} />
    <Image name="img_head" skin="ui/icon/star_15.png" at={[18, 14, 170, 170]} />
    <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[6, 6, 54, 54]} />
    <Box name="image_none" at={[118, 10, 82, 40]}>
      <Label night={[0, 0, 82, 40]} fontSize={24} text="未签约" align="center" at={[2, 0, 78, 40]} />
    </Box>
    <Label
      glass={[6, 188, 194, 54]}
      name="label_name"
      fontSize={30}
      align="center"
      at={[10, 190, 186, 50]}
      sample="洛依依"
    />
    <Image name="image_gray" skin="ui/tongyong/veil.png" at={[4, 4, 198, 242]} alpha={0.4} visible={false} />
    <Box name="image_select" at={[0, 0, 206, 250]} visible={false}>
      <Image skin="ui/tongyong/veil.png" at={[4, 4, 198, 242]} alpha={0.35} />
      <Image skin="ui/tongyong/wpk_3_xz.png" at={[-2, -2, 210, 254]} />
      <Image skin="ui/tongyong/tu_gou.png" at={[58, 50, 90, 90]} />
    </Box>
  </View>
);
