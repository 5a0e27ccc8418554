import { Image, View } from '../../kit';

/** A seat in the audience. */
export default (
  <View width={75} height={76}>
    <Image name="image_bg" skin="ui/luzhi_xs/tu_qdbx6_3.png" at={[0, 0]} />
  </View>
);
