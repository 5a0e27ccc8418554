/*
 * Layers a 170 by 170 tile: the head picture sits inset by 13 on each side, listed between two
 * full-size frames that surround it.
 */
import { Image, View } from '../../kit';

export default (
  <View width={170} height={170}>
    <Image name="img_quality" skin="ui/tongyong/tu_di_zj5.png" at={[0, 0, 170, 170]} />
    <Image name="img_head" skin="ui/icon/zj_1.jpg" at={[13, 13, 144, 144]} />
    <Image name="image_star" skin="ui/icon/star_1.png" at={[100, 8, 60, 60]} />
    <Image name="img_quality1" skin="ui/tongyong/tu_di_zj5_1.png" at={[0, 0, 170, 170]} />
    <Image name="image_stage" skin="ui/tongyong/tu_di_zjj4.png" at={[6, -8, 64, 44]} />
  </View>
);
