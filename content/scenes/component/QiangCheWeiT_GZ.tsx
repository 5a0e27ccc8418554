import { Box, Image, Label, View } from '../../kit';

/** A part of a car, and how far it has been refitted. */
export default (
  <View width={104} height={150}>
    <Box name="box_part" at={[0, 0, 104, 150]}>
      <Image skin="ui/tongyong/card_blue.png" at={[0, 0, 104, 150]} />
      <Label
        name="label_name"
        look="heading"
        fontSize={28}
        align="center"
        at={[4, 4, 96, 44]}
        sample="轮胎"
      />
      <Label name="label_state" fontSize={24} wordWrap align="center" at={[4, 62, 96, 70]} sample="可改装" />
      <Box name="box_level" at={[6, 50, 92, 92]} visible={false}>
        <Image name="image_bar" skin="ui/qiangchewei_ty/tu_gzt2.png" at={[0, 0, 92, 92]} />
        <Image name="image_lv" skin="ui/qiangchewei_ty/tu_gz4.png" at={[14, 14, 64, 64]} />
      </Box>
    </Box>
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 112, 158]} visible={false} />
  </View>
);
