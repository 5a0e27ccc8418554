import { Image, Label, View } from '../../kit';
import { FriendHead } from '../../kit/phone';

/** A call; what was said comes out from behind it. */
export default (
  <View width={640} height={143}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 640, 143]} />
    <FriendHead size={100} at={[20, 14]} />
    <Label name="txt_name" fontSize={30} at={[150, 46, 360, 50]} sample="林小满" />
    <Image name="image_arrow" skin="ui/haoyou_pyq/tu_fy1.png" at={[556, 42, 56, 56]} />
  </View>
);
