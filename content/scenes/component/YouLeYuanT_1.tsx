import { Badge, Box, Image, ItemCell, Label, View } from '../../kit';

/** A game of the park: when it is open, and what can be won there. */
export default (
  <View width={692} height={300}>
    <Image name="image_bg" skin="ui/youleyuan/tu_1.jpg" at={[0, 0, 692, 250]} />
    <Label
      night={[14, 108, 340, 46]}
      name="label_limit"
      fontSize={24}
      align="center"
      at={[20, 108, 328, 46]}
      sample="周二，周三开启"
    />
    <Image skin="ui/tongyong/card.png" at={[20, 190, 652, 106]} />
    <Box name="box_reward" at={[106, 202, 480, 80]}>
      {[0, 1, 2, 3, 4].map((i) => (
        <ItemCell name={`item_${i}`} size={80} at={[100 * i, 0]} />
      ))}
    </Box>
    <Badge name="image_red" at={[652, 0]} />
  </View>
);
