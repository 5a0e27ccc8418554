import { Box, Button, Image, ItemCell, Label, View } from '../../kit';

/** A flight in the list of all. */
export default (
  <View width={620} height={196}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 196]} />
    <Image name="image_quality" skin="ui/tingjiping/tu_xcpz3.png" at={[14, 12, 72, 72]} />
    <Label name="txt_name" look="heading" fontSize={30} at={[98, 20, 230, 54]} sample="雪山度假村" />
    <Label
      name="txt_remain"
      look="price"
      fontSize={24}
      align="right"
      at={[310, 20, 290, 54]}
      sample="预计送达：01:12:45"
    />
    <Box name="box_item" at={[16, 94, 340, 84]}>
      {[0, 1, 2, 3].map((i) => (
        <ItemCell name={`view_item_${i}`} size={78} at={[84 * i, 2]} />
      ))}
    </Box>
    <Box name="box_quick" at={[360, 90, 250, 92]}>
      <Image skin="ui/icon/item_1.png" at={[0, 20, 42, 42]} />
      <Label name="txt_cost" look="price" at={[44, 20, 50, 42]} sample="30" />
      <Button name="btn_quick" label="加 速" skin="small_blue" width={146} at={[98, 6]} />
    </Box>
    <Button name="btn_sure" label="领 取" skin="small" width={146} at={[458, 96]} visible={false} />
  </View>
);
