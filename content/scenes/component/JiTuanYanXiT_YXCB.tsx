import { Box, Image, ItemCell, Label, View } from '../../kit';

/** Something for the hotpot. */
export default (
  <View width={200} height={296}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 200, 290]} />
    <Box name="image_select" at={[0, 0, 200, 290]}>
      <Image skin="ui/jituan_yx/tu_xuanzhong.png" at={[0, 0, 200, 290]} />
    </Box>
    <Label name="label_desc" fontSize={26} align="center" at={[10, 12, 180, 42]} sample="雪花牛肉" />
    <ItemCell name="view_grid" size={110} at={[45, 60]} />
    <Label name="label_haveNum" look="soft" align="center" at={[10, 182, 180, 36]} sample="拥有:2" />
    <Label
      name="label_add"
      look="price"
      fontSize={24}
      align="center"
      at={[8, 222, 184, 40]}
      sample="美味值：+80"
    />
  </View>
);
