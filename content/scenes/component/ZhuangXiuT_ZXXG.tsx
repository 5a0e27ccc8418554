/*
 * Shows one placed piece of furniture with its picture and effect.
 */
import { Image, Label, View } from '../../kit';

/**
 * The height of 168 equals that of the department's horizontal list, which uses this cell.
 */
export default (
  <View width={148} height={168}>
    <Image name="image_bg" skin="ui/zhuangxiu/tu_zxxgk1.png" at={[0, 0, 148, 168]} />
    <Label name="lab_name" fontSize={24} align="center" at={[4, 4, 140, 34]} sample="青春绿植角" />
    <Image name="img_photo" skin="ui/zhuangxiu_jj/f1_2.png" at={[26, 40, 96, 80]} />
    <Label
      name="label_eff"
      look="good"
      fontSize={24}
      align="center"
      at={[4, 128, 140, 32]}
      sample="效益+5%"
    />
  </View>
);
