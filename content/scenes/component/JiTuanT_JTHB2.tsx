import { Image, Label, View } from '../../kit';
import { MemberHead } from '../../kit/guild';

/** Somebody who has taken a share of a red packet. */
export default (
  <View width={504} height={82}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 504, 82]} />
    <MemberHead size={68} at={[10, 6]} />
    <Label name="txt_name" at={[88, 16, 180, 48]} sample="沈一鸣" />
    <Image name="image_max" skin="ui/jituan/tu_zj.png" at={[262, 18, 92, 44]} />
    <Image name="image_type" skin="ui/icon/item_1.png" at={[362, 17, 46, 46]} />
    <Label name="txt_num" look="price" fontSize={26} at={[412, 18, 88, 46]} sample="68" />
  </View>
);
