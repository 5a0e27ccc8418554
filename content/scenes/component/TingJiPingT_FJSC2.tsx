/*
 * Builds two equal shop panels side by side from one template, each with a picture, name, price
 * and buy button. Child names repeat in both panels, so a child has to be sought through
 * view_item_0 or view_item_1. image_have starts hidden and lies where btn_buy is.
 */
import { Button, Image, Label, View } from '../../kit';

/**
 * The length sets the number of panels: the second spans 350 to 692, the full width, so a third
 * would fall outside.
 */
const samples = ['彗星号', '星舰号'];

/** Two planes of the shop. */
export default (
  <View width={692} height={350}>
    {samples.map((name, i) => (
      <View name={`view_item_${i}`} at={[350 * i, 0, 342, 350]} mouseEnabled>
        <Image name="image_bg" skin="ui/tingjiping/tu_sdpz5.png" at={[0, 0, 342, 350]} />
        <Image skin="ui/tongyong/glow.png" at={[31, 30, 280, 220]} alpha={0.8} />
        <Image name="image_car" skin={`ui/tingjiping/tu_fj${8 + i}.png`} at={[21, 54, 300, 188]} />
        <Image skin="ui/tongyong/night.png" at={[46, 14, 250, 46]} />
        <Image name="image_quality2" skin="ui/tongyong/pzk_yr5.png" at={[44, 12, 254, 50]} />
        <Label name="txt_name" look="white" align="center" at={[56, 14, 230, 46]} sample={name} />
        <Image name="image_cost" skin="ui/icon/item_1.png" at={[22, 274, 46, 46]} />
        <Label name="txt_cost" look="white" at={[72, 274, 92, 46]} sample="2600" />
        <Button name="btn_buy" label="购 买" skin="small" width={150} at={[172, 258]} />
        <Image name="image_have" skin="ui/tingjiping/tu_yyy.png" at={[196, 276]} visible={false} />
      </View>
    ))}
  </View>
);
