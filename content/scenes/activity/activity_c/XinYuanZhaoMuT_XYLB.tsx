import { Box, Button, Image, ItemCell, Label, RichText, View } from '../../../kit';

/** A pack of a timed event: what is in it, and how it is had. */
export default (
  <View width={692} height={188}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 188]} />
    <Image skin="ui/tongyong/night.png" at={[14, 10, 664, 50]} />
    <RichText
      name="label_title"
      look="white"
      fontSize={28}
      wordWrap={false}
      at={[26, 12, 640, 44]}
      sample="心愿小礼包(每日限购：<span style='color:#98ff6f'>2/2</span>)"
    />
    {[0, 1, 2, 3, 4].map((i) => (
      <ItemCell name={`item_${i}`} size={88} at={[22 + 94 * i, 70]} />
    ))}
    <Button name="btn_pay" label="￥6" skin="small" width={180} at={[496, 74]} />
    <Box name="btn_buy" at={[496, 60, 180, 116]} mouseEnabled visible={false}>
      <Image skin="ui/tongyong/night.png" at={[14, 0, 152, 42]} />
      <Image name="img_cost_1" skin="ui/icon/item_1.png" at={[24, 0, 42, 42]} />
      <Label name="lab_cost_1" fontSize={26} at={[72, 0, 100, 42]} sample="300" />
      <Button label="购 买" skin="small_green" width={180} at={[0, 42]} mouseEnabled={false} />
    </Box>
    <Image name="image_empty" skin="ui/yinyueshangcheng/tu_ysq.png" at={[500, 74]} visible={false} />
    <Image name="image_got" skin="ui/renwu/tu_ylq.png" at={[500, 74]} visible={false} />
  </View>
);
