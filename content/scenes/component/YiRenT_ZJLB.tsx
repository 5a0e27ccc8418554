import { Box, Image, Label, View } from '../../kit';
import { CarCard } from '../../kit/cars';

/** A car that an artist can drive. */
export default (
  <View width={620} height={190}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 190]} />
    {CarCard({ picture: [12, 20, 190, 136], name: [214, 12, 190, 44] })}
    <Label name="label_lv" look="soft" align="right" at={[400, 14, 200, 42]} sample="LV.3/30" />
    <Label name="label_driver" look="soft" at={[214, 56, 240, 40]} sample="驾驶者：暂无车主" />
    <Label name="label_force" look="price" align="right" at={[450, 56, 150, 42]} sample="1200" />
    {[0, 1, 2, 3, 4].map((type) => (
      <Box name={`box_attr${type}`} at={[210 + 80 * type, 110, 78, 68]}>
        <Image name={`image_icon${type}`} skin="ui/tongyong/item_1.png" at={[22, 0, 34, 34]} />
        <Label name={`label_val${type}`} fontSize={24} align="center" at={[0, 34, 78, 34]} sample="50" />
      </Box>
    ))}
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 628, 198]} visible={false} />
  </View>
);
