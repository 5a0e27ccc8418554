import { Image, View } from '../../kit';

/** A large present, as wide as two papers. */
export default (
  <View width={230} height={230}>
    <Image skin="ui/tongyong/glow.png" at={[0, 0, 230, 230]} />
    <Image name="image_icon" skin="ui/baoxiang/tu_bx4.png" at={[25, 25, 180, 180]} />
  </View>
);
