/*
 * Draws a plate of 252 by 84 with one centred name over its background.
 */
import { Image, Label, View } from '../../kit';

export default (
  <View width={252} height={84}>
    <Image name="image_bg" skin="ui/pingjiang2/tu_kfxx.png" at={[0, 0, 252, 84]} />
    <Label name="label_name" fontSize={28} align="center" at={[10, 12, 232, 56]} sample="s1-新公司" />
  </View>
);
