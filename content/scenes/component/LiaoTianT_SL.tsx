/*
 * A row for one private conversation: who it is with, a line of what was said, and a button to
 * open the chat.
 */
import { Button, Image, Label, View, VipBadge } from '../../kit';

/**
 * The message is cut with an ellipsis because its box ends at 496, just before the button at 506.
 */
export default (
  <View width={660} height={136}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 660, 130]} />
    <Image skin="ui/tongyong/head.png" at={[18, 12, 100, 100]} />
    <Image name="img_head" skin="ui/q_head/head_0.jpg" at={[27, 20, 82, 82]} />
    <VipBadge name="view_vip" size={76} at={[30, 92]} />
    <Image name="img_sex" skin="ui/tongyong/tu_nan.png" at={[146, 22, 34, 34]} />
    <Image name="img_ch" skin="ui/chenghao/ch_1.png" at={[184, 25, 84, 28]} />
    <Label name="txt_name" fontSize={28} at={[273, 18, 220, 42]} sample="小糖果" />
    <Label
      name="txt_msg"
      look="soft"
      fontSize={26}
      overflow="ellipsis"
      at={[146, 68, 350, 42]}
      sample="今晚一起去看演唱会吗？"
    />
    <Button name="btn_chat" skin="small_green" label="私 聊" x={506} y={28} height={76} />
  </View>
);
