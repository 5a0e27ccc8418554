import { Image, Label, View } from '../../kit';
import { CarCard } from '../../kit/cars';

/** A car in the garage. */
export default (
  <View width={340} height={290}>
    <Image name="image_quality" skin="ui/tongyong/pzk_3.png" at={[0, 0, 340, 290]} />
    {CarCard({ picture: [60, 14, 220, 157], name: [16, 170, 180, 42] })}
    <Label name="label_lv" look="soft" align="right" at={[190, 172, 134, 38]} sample="LV.3/30" />
    <Label name="label_force" look="price" fontSize={24} at={[16, 208, 308, 36]} sample="座驾能力：1200" />
    <Label name="label_driver" look="soft" at={[16, 244, 308, 34]} sample="暂无车主" />
    <Image name="image_red" skin="ui/hud/tu_tips1.png" at={[304, -4]} visible={false} />
  </View>
);
