/*
 * Sets a level number in the `lv` digit font beside the VIP picture.
 */
import { Digits, Image, View } from '../../kit';

export default (
  <View width={96} height={40}>
    <Image skin="ui/tongyong/vip.png" at={[0, 0]} />
    <Digits name="font_lv" font="lv" value="5" align="center" scale={0.72} at={[50, 4, 46, 30]} />
  </View>
);
