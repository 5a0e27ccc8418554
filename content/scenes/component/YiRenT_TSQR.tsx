/*
 * Sets two states of a piece of equipment side by side with an arrow between them, the second with
 * its bonus in the look for good values.
 */
import { ArtistStars, Image, Label, View } from '../../kit';

/**
 * Returns a list without a box around it, so each part adds x itself. Names end in i except inside
 * view_equip_0 and view_equip_1, where they repeat and must be looked up through their parent. The
 * widest row reaches x + 262, or 588 of 592 on the right.
 */
const Side = ({ i, x }: { i: number; x: number }) => [
  <View name={`view_equip_${i}`} at={[x, 14, 96, 96]}>
    <Image name="img_quality" skin="ui/tongyong/pzk_yr5.png" at={[0, 0, 96, 96]} />
    <Image name="image_icon" skin="ui/icon/zb_4.png" at={[9, 8, 78, 78]} />
    <Image name="img_type" skin="ui/tongyong/tu_sff1.png" at={[-6, -6, 38, 38]} />
    <Label name="txt_lv" look="number" at={[8, 62, 80, 30]} sample={i ? '15' : '12'} />
  </View>,
  <ArtistStars name={`view_star_${i}`} scale={0.56} at={[x, 110]} />,
  <Label name={`txt_name_${i}`} look="heading" fontSize={26} at={[x + 106, 18, 156, 40]} sample="星光音箱" />,
  <Image name={`image_attr_${i}`} skin="ui/tongyong/item_3.png" at={[x + 106, 66, 38, 38]} />,
  <Label
    name={`txt_attr_${i}`}
    look={i ? 'good' : 'price'}
    fontSize={28}
    at={[x + 150, 64, 110, 42]}
    sample={i ? '+284' : '+236'}
  />,
];

/** A piece before and after it is strengthened. */
export default (
  <View width={592} height={138}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 138]} />
    <Side i={0} x={18} />
    <Image skin="ui/tongyong/tu_you.png" at={[276, 48, 40, 40]} />
    <Side i={1} x={326} />
  </View>
);
