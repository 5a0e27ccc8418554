/*
 * Shows a portrait beside an old and a new level, with five gains in a grid of three columns
 * below.
 */
import { Image, Label, View } from '../../kit';
import { Portrait } from '../../kit/tutor';

/**
 * The order here is the order on screen, and names follow the position, not the sign: sign 1 at
 * index 3 becomes image_attr3, first in the second row at 176, 114.
 */
const signs = [3, 2, 4, 1, 5];

/** What a tutor gains when all are raised at once. */
export default (
  <View width={612} height={176}>
    <Image name="image_bg" skin="ui/daoshi/tu_pz5.png" at={[0, 0, 612, 176]} />
    <Portrait size={136} at={[18, 16]} />
    <Label name="txt_lv0" look="heading" fontSize={28} align="right" at={[170, 14, 130, 44]} sample="LV.36" />
    <Image skin="ui/tongyong/tu_you.png" at={[316, 18, 36, 36]} />
    <Label name="txt_lv1" look="good" fontSize={30} at={[370, 14, 140, 44]} sample="LV.40" />
    {signs.map((sign, i) => [
      <Image
        name={`image_attr${i}`}
        skin={`ui/tongyong/item_${sign}.png`}
        at={[176 + 142 * (i % 3), 66 + 48 * Math.floor(i / 3), 38, 38]}
      />,
      <Label
        name={`txt_attr${i}`}
        look="good"
        fontSize={24}
        at={[220 + 142 * (i % 3), 64 + 48 * Math.floor(i / 3), 96, 42]}
        sample="+1250"
      />,
    ])}
  </View>
);
