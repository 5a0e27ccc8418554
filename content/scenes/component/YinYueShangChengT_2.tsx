/*
 * Lines up three goods, each with its item, price, buy button and a cover that starts hidden and,
 * once shown, lies over all of them.
 */
import { Box, Button, Image, ItemCell, Label, View } from '../../kit';

/**
 * Steps of 231 leave gaps of 9, and the third ends at 684, the row's full width. Inner names
 * repeat in each, so reach them through view0, view1 or view2.
 */
const goods = (i: number) => (
  <View name={`view${i}`} at={[231 * i, 0, 222, 296]}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 222, 296]} />
    <Label
      name="lab_name"
      fontSize={24}
      align="center"
      overflow="shrink"
      at={[10, 12, 202, 38]}
      sample="乐理笔记"
    />
    <ItemCell name="view_item" size={100} at={[61, 56]} />
    <Image name="img_cost" skin="ui/icon/item_1.png" at={[48, 166, 40, 40]} />
    <Label name="lab_cost" fontSize={26} at={[96, 166, 110, 40]} sample="120" />
    <Button name="btn_buy" label="购 买" skin="small" width={150} at={[36, 208]} />
    <Box name="image_sale_out" at={[0, 0, 222, 296]} visible={false}>
      <Image skin="ui/tongyong/veil.png" at={[4, 4, 214, 284]} alpha={0.55} />
      <Image name="image_state" skin="ui/yinyueshangcheng/tu_ysq.png" at={[51, 90, 120, 96]} />
    </Box>
  </View>
);

/** A row of a shop. */
export default (
  <View width={684} height={296}>
    {[0, 1, 2].map(goods)}
  </View>
);
