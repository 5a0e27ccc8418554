import { Box, Image, Label, View } from '../../kit';
import { FriendHead } from '../../kit/phone';

/** A contact on the phone. */
export default (
  <View width={640} height={136}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 640, 132]} />
    <FriendHead size={100} at={[18, 8]} />
    <Image name="image_icon" skin="ui/haoyou_pyq/tu_pyq1_1.png" at={[16, 14, 104, 104]} visible={false} />
    <Label name="txt_name" fontSize={30} at={[146, 18, 380, 44]} sample="林小满" />
    <Label
      name="txt_desc"
      look="soft"
      overflow="ellipsis"
      at={[146, 68, 400, 40]}
      sample="老板，在吗？我刚刚写了一段旋律"
    />
    <Box name="image_red" at={[566, 42, 50, 50]}>
      <Image skin="ui/haoyou_pyq/new.png" at={[0, 0, 50, 50]} />
      <Label name="txt_red" look="white" align="center" at={[0, 0, 50, 48]} sample="1" />
    </Box>
  </View>
);
