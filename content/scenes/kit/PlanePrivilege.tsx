/*
 * An 84 square icon with a hidden veil at 60 percent opacity over it.
 */
import { Image, View } from '../../kit';

export default (
  <View width={84} height={84}>
    <Image name="image_icon" skin="ui/tingjiping/tu_tq1.png" at={[0, 0, 84, 84]} />
    <Image name="image_black" skin="ui/tongyong/veil.png" at={[2, 2, 80, 76]} alpha={0.6} visible={false} />
  </View>
);
