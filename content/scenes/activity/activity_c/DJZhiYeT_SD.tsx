import { Box, Button, Image, ItemCell, Label, View } from '../../../kit';

/** Something that is sold for points of the DJ night. */
export default (
  <View width={224} height={322}>
    <Box name="box_root" at={[0, 0, 224, 322]} middle>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 224, 322]} />
      <Label name="label_name" fontSize={26} align="center" at={[10, 8, 204, 40]} sample="高级招募券" />
      <ItemCell name="view_item" size={100} at={[62, 50]} />
      <Label night={[32, 156, 160, 38]} fontSize={24} text="限购" at={[46, 156, 60, 38]} />
      <Label
        name="label_limit"
        fontSize={24}
        color="#ffffff"
        align="center"
        at={[104, 156, 82, 38]}
        sample="3/3"
      />
      <Image name="image_cost" skin="ui/icon/item_36.png" at={[46, 196, 42, 42]} />
      <Label name="label_cost" color="#934c1c" fontSize={28} at={[96, 196, 110, 42]} sample="300" />
      <Button name="btn_buy" label="兑 换" skin="small" width={164} at={[30, 240]} />
      <Image name="image_empty" skin="ui/yinyueshangcheng/tu_ysq.png" at={[34, 64]} visible={false} />
    </Box>
  </View>
);
