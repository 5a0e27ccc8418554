import { Badge, Box, Button, Image, View } from '../../kit';
import { Person } from '../../kit/social';

/** A friend: the player sends him a gift, writes to him, or takes his gift. */
export default (
  <View width={660} height={132}>
    <Person nameX={306} />
    <Box name="box_haoyou" at={[440, 0, 220, 130]}>
      <Button name="btn_send" skin="ui/haoyou/btn_zs.png" at={[29, 24, 82, 82]} />
      <Image name="btn_line" skin="ui/haoyou/xian.png" at={[116, 30, 4, 70]} />
      <Button name="btn_chat" skin="ui/haoyou/btn_lt.png" at={[125, 24, 82, 82]} />
      <Badge name="image_chatRed" at={[184, 16]} visible={false} />
    </Box>
    <Button name="btn_recieve" skin="small_green" label="领 取" x={506} y={28} height={76} visible={false} />
  </View>
);
