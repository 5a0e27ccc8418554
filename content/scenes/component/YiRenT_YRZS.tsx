import { Box, Button, Image, Label, View } from '../../kit';

/** An assistant with his level. */
export default (
  <View width={592} height={148}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 148]} />
    <Image name="image_quality" skin="ui/yiren1/tu_tx2_4.png" at={[14, 14, 120, 120]} />
    <Image name="image_head" skin="ui/icon/star_9.png" at={[20, 20, 108, 108]} />
    <Image name="box_have" skin="ui/yiren/tu_wyy.png" at={[22, 92, 104, 40]} visible={false} />
    <Label name="txt_name" fontSize={28} at={[148, 14, 150, 44]} sample="沈星河" />
    <Box at={[148, 60, 150, 38]}>
      <Image skin="ui/tongyong/tag.png" at={[0, 0, 130, 38]} />
      <Label name="txt_title" look="white" fontSize={24} align="center" at={[4, 0, 122, 36]} sample="默契" />
    </Box>
    <Image name="image_att" skin="ui/tongyong/item_1.png" at={[146, 102, 36, 36]} />
    <Label name="txt_att" look="good" fontSize={26} at={[190, 100, 140, 40]} sample="+120" />
    <Box name="box_cost" at={[382, 6, 190, 50]}>
      <Image skin="ui/tongyong/night.png" at={[16, 4, 170, 42]} />
      <Image name="image_cost" skin="ui/icon/ht_star_9.png" at={[4, 0, 50, 50]} />
      <Label name="txt_cost" look="white" align="center" at={[56, 4, 124, 42]} sample="10" />
    </Box>
    <Button name="btn_buy" label="升 级" skin="small_green" width={170} at={[394, 60]} middle />
    <Image name="image_max" skin="ui/yiren/tu_mj.png" at={[396, 32, 170, 84]} visible={false} />
  </View>
);
