import { Image, View } from '../../kit';

/** A column of a chart, 256 high at most, with a mark where it ends. Its middle stands at the value's place. */
export default (
  <View width={34} height={256}>
    <Image
      name="image_bar"
      skin="ui/zhengjiaohui_tongyong/tu_zs2_1.png"
      sizeGrid="10,8,10,8"
      at={[0, 128, 34, 128]}
    />
    <Image
      name="image_point"
      skin="ui/zhengjiaohui_tongyong/tu_zs1_1.png"
      at={[3, 114, 28, 28]}
      anchorX={0.5}
      anchorY={0.5}
    />
  </View>
);
