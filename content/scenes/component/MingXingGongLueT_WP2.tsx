import { Image, View } from '../../kit';

/** A small present under one paper. */
export default (
  <View width={115} height={115}>
    <Image skin="ui/tongyong/glow.png" at={[0, 0, 115, 115]} />
    <Image name="image_icon" skin="ui/icon/item_2.png" at={[15, 15, 85, 85]} />
  </View>
);
