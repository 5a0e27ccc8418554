import { Box, Button, Image, ItemCell, Label, View } from '../../../kit';

/** Something that is sold for points of the DJ night. */
export default (
  <View width={224} height={316}>
    <Box name="box_root" at={[0, 0, 224, 316]} middle>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 224, 316]} />
      <Label name="label_name" fontSize={26} align="center" at={[10, 8, 204, 42]} sample="高级招募券" />
      <ItemCell name="view_item" size={112} at={[56, 54]} />
      <Image skin="ui/tongyong/night.png" at={[30, 172, 164, 40]} />
      <Label look="white" fontSize={24} text="限购" at={[44, 172, 60, 40]} />
      <Label name="label_limit" fontSize={24} color="#ffffff" align="center" at={[102, 172, 86, 40]} sample="3/3" />
      <Button name="btn_buy" skin="ui/tongyong/btn_sand.png" at={[16, 220, 192, 84]} />
      <Box at={[16, 220, 192, 84]} mouseEnabled={false}>
        <Image name="image_cost" skin="ui/icon/item_36.png" at={[26, 234, 50, 50]} mouseEnabled={false} />
      </Box>
      <Label
        name="label_cost"
        color="#934c1c"
        fontSize={30}
        align="center"
        at={[78, 234, 120, 50]}
        sample="300"
        mouseEnabled={false}
      />
      <Image name="image_empty" skin="ui/yinyueshangcheng/tu_ysq.png" at={[22, 76]} visible={false} />
    </Box>
  </View>
);
