import { Box, Button, Image, ItemCell, Label, View } from '../../kit';

/** A pack at a discount. */
export default (
  <View width={692} height={188}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 188]} />
    <Label
      night={[14, 10, 664, 50]}
      name="txt_name"
      fontSize={28}
      at={[28, 12, 220, 44]}
      sample="录音特惠包"
    />
    <Label name="txt_discount" look="white" color="#ffe27a" at={[256, 12, 170, 44]} sample="限时5折" />
    <Label
      name="txt_limit"
      look="white"
      fontSize={24}
      align="right"
      at={[440, 12, 224, 44]}
      sample="限购：0/3"
    />
    {[0, 1, 2, 3, 4].map((i) => (
      <ItemCell name={`item_${i}`} size={88} at={[22 + 94 * i, 70]} />
    ))}
    <Box name="btn_buy" at={[496, 60, 180, 116]} mouseEnabled>
      <Image skin="ui/tongyong/night.png" at={[14, 0, 152, 42]} />
      <Image skin="ui/icon/item_1.png" at={[24, 0, 42, 42]} />
      <Label name="txt_cost" fontSize={26} color="#ffffff" at={[72, 0, 100, 42]} sample="60" />
      <Button label="购 买" skin="small_green" width={180} at={[0, 42]} mouseEnabled={false} />
    </Box>
    <Image name="img_lost" skin="ui/yinyueshangcheng/tu_ysq.png" at={[500, 74]} visible={false} />
  </View>
);
