import { Box, Button, Image, ItemCell, Label, View } from '../../kit';

/** A bundle at a discount. */
export default (
  <View width={684} height={216}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 684, 216]} />
    <Label name="lab_name" look="heading" fontSize={28} at={[24, 12, 260, 44]} sample="每日训练礼包" />
    <Label name="lab_limit" look="soft" at={[300, 12, 200, 44]} sample="今日限购:1/3" />
    {[0, 1, 2, 3, 4].map((i) => (
      <ItemCell name={`view_item${i}`} size={88} at={[24 + 96 * i, 84]} />
    ))}
    <Box name="img_discount" at={[514, 10, 156, 48]}>
      <Image skin="ui/tongyong/card_pink.png" at={[0, 0, 156, 48]} />
      <Label
        name="lab_discount"
        look="bad"
        fontSize={24}
        align="center"
        at={[0, 2, 156, 42]}
        sample="限时3折"
      />
    </Box>
    <Box name="box_price" at={[514, 64, 150, 48]}>
      <Image skin="ui/tongyong/night.png" at={[18, 2, 132, 44]} />
      <Image name="image_cost" skin="ui/icon/item_1.png" at={[0, 0, 48, 48]} />
      <Label name="label_price" look="white" align="center" at={[50, 2, 96, 44]} sample="120" />
    </Box>
    <Button name="btn_buy" label="购 买" skin="small" width={150} at={[516, 122]} />
    <Image name="img_lost" skin="ui/yinyueshangcheng/tu_ysq.png" at={[536, 118, 110, 88]} visible={false} />
  </View>
);
