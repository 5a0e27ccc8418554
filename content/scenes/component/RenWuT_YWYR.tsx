import { Box, Image, Label, ProgressBar, View } from '../../kit';

/** An artist whom the paparazzi could follow. */
export default (
  <View width={160} height={250}>
    <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" at={[0, 0, 160, 250]} />
    <Image name="image_head" skin="ui/icon/star_15.png" at={[10, 14, 140, 140]} />
    <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[4, 4, 48, 48]} />
    <Image skin="ui/tongyong/glass.png" at={[4, 156, 152, 88]} />
    <Label name="txt_name" look="white" fontSize={27} align="center" at={[8, 158, 144, 40]} sample="洛依依" />
    <Label
      name="txt_ability"
      look="white"
      color="#ffe27a"
      fontSize={27}
      align="center"
      at={[8, 200, 144, 38]}
      sample="能力:12.8万"
    />
    <Box name="box_tool" at={[8, 198, 144, 42]} visible={false}>
      <ProgressBar name="pro" tone="green" at={[28, 4, 114, 32]} />
      <Image name="img_ht" skin="ui/icon/ht_star_15.png" at={[0, 0, 42, 42]} />
      <Label name="lab_jd" look="white" fontSize={24} align="center" at={[42, 3, 98, 34]} sample="12/60" />
    </Box>
    <Image name="image_sel" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 168, 258]} visible={false} />
    <Image name="image_sel_1" skin="ui/tongyong/tu_gou.png" at={[52, 60, 60, 60]} visible={false} />
  </View>
);
