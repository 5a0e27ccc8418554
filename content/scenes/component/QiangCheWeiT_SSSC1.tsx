import { Box, Button, Image, ItemCell, Label, View } from '../../kit';
import { CarCard } from '../../kit/cars';

/** What the dealer offers. */
export default (
  <View width={336} height={360}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 336, 360]} />
    <Box name="box_car" at={[0, 0, 336, 240]}>
      {CarCard({ picture: [58, 16, 220, 157], name: [18, 178, 300, 46] })}
    </Box>
    <Box name="box_item" at={[0, 0, 336, 240]} visible={false}>
      <ItemCell name="view_item" size={130} at={[103, 34]} />
      <Label name="label_item" align="center" at={[18, 178, 300, 46]} sample="改装币" />
    </Box>
    <Label name="label_limit" look="soft" align="center" at={[18, 224, 300, 38]} sample="剩余：3" />
    <Button name="btn_buy" skin="green" at={[58, 266, 220, 80]} />
    <Image name="image_cost" skin="ui/icon/item_30.png" at={[92, 278, 44, 44]} />
    <Label name="label_cost" look="white" at={[144, 276, 120, 48]} sample="300" />
    <Button name="image_tip" skin="help" at={[270, 8, 60, 60]} />
  </View>
);
