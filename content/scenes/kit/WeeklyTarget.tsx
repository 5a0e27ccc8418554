import { Box, Button, Image, Label, RichText, View } from '../../kit';

/** What the company wants to reach this week, and how far it is. */
export default (
  <View width={640} height={112}>
    <Box name="box_info" at={[0, 0, 640, 112]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 640, 112]} />
      <Image name="image_sel" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 640, 110]} visible={false} />
      <Image name="image_icon" skin="ui/icon/item_1.png" at={[16, 14, 80, 80]} />
      <Label name="txt_count" look="number" at={[16, 66, 84, 34]} sample="50" />
      <RichText name="txt_desc" fontSize={24} at={[112, 10, 380, 48]} sample="录制3张传唱以上的唱片" />
      <Label name="txt_pro" look="price" at={[112, 58, 200, 40]} sample="2/3" />
      <Image name="image_badge" skin="ui/tongyong/item_pingduan3.png" at={[330, 58, 84, 42]} />
      <Image name="image_stamp" skin="ui/ribaozhoubao_ty/tu_wdc.png" at={[508, 26, 116, 60]} />
    </Box>
    <Button name="btn_choose" label="选择周目标" skin="small_green" at={[200, 18, 240, 76]} visible={false} />
  </View>
);
