import { Image, Label, View } from '../../kit';
import { CarCard } from '../../kit/cars';

/** A car on show, with its level and driver. */
export default (
  <View width={660} height={330}>
    <Image skin="ui/tongyong/glow.png" at={[150, 0, 360, 260]} />
    {CarCard({ picture: [150, 0, 360, 257], name: [180, 252, 300, 46], fontSize: 34 })}
    <Label name="label_lv" look="white" at={[14, 252, 170, 46]} sample="LV.3/30" />
    <Label
      name="label_force"
      look="white"
      fontSize={34}
      align="right"
      at={[490, 250, 156, 48]}
      sample="1200"
    />
    <Label
      name="label_driver"
      look="white"
      fontSize={24}
      align="center"
      at={[130, 294, 400, 38]}
      sample="驾驶者：暂无车主"
    />
  </View>
);
