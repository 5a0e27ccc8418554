import { Box, Image, ItemCell, Label, View } from '../../../kit';

/** Places of the ranking rush that bring the same. */
export default (
  <View width={692} height={96}>
    <Image name="img_bg" skin="ui/tongyong/di_6_4.png" at={[0, 0, 692, 96]} />
    <Image name="img_me" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 692, 96]} visible={false} />
    <Image name="img_top" skin="ui/tongyong/tu_top2.png" at={[24, 16, 64, 64]} />
    <Label name="txt_rank" look="heading" fontSize={32} align="center" at={[12, 20, 150, 56]} />
    <Label name="txt_name" fontSize={26} at={[104, 10, 200, 40]} sample="橙子娱乐" />
    <Label name="txt_val" look="price" fontSize={26} at={[104, 48, 200, 38]} sample="42.6万" />
    <Box name="box_item" at={[446, 0, 236, 96]}>
      {[0, 1, 2].map((i) => (
        <ItemCell name={`item_${i}`} size={70} at={[76 * i, 13]} />
      ))}
    </Box>
  </View>
);
