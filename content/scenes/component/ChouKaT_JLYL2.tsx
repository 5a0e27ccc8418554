/*
 * Sets a title image on the left and a right-aligned chance text beside it in one row.
 */
import { Image, Label, View } from '../../kit';

export default (
  <View width={592} height={72}>
    <Image name="img_title" skin="ui/chouka/tu_pzk5.png" at={[0, 8, 400, 56]} />
    <Label
      name="txt_chance"
      look="price"
      fontSize={26}
      align="right"
      at={[404, 10, 180, 50]}
      sample="概率1.5%"
    />
  </View>
);
