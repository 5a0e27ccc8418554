import { Box, Image, Label, View } from '../../kit';

/** The best honour of a kind, or the first one to reach. */
export default (
  <View width={220} height={262}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 220, 262]} />
    <Image name="image_quality" skin="ui/renwu_hz/tu_di1.png" at={[40, 16, 140, 140]} />
    <Image name="image_icon" skin="ui/renwu_hz/tu_changpian.png" at={[66, 40, 88, 88]} />
    <Label name="txt_target" look="white" fontSize={26} align="center" at={[20, 120, 180, 40]} sample="10" />
    <Label name="txt_name" fontSize={24} align="center" at={[6, 164, 208, 40]} sample="金牌制作人" />
    <Box name="box_jb" at={[20, 206, 180, 42]}>
      <Label look="good" fontSize={24} align="center" text="已获得" at={[0, 0, 180, 42]} />
    </Box>
    <Box name="box_no_get" at={[20, 206, 180, 42]} visible={false}>
      <Label look="soft" align="center" text="未获得" at={[0, 0, 180, 42]} />
    </Box>
  </View>
);
