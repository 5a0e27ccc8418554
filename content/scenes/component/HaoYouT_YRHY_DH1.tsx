import { Box, Button, Icon, Image, ItemCell, Label, View } from '../../kit';
import { FriendHead } from '../../kit/phone';

/** A head with words in a bubble beside it. */
const Speaker = ({ name, own }: { name: string; own?: boolean }) => (
  <View name={name} at={[0, 0, 640, 185]} visible={!own}>
    <FriendHead at={[own ? 524 : 6, 14]} />
    <Image
      name="image_bg"
      skin={`ui/liaotian/l_wbk_${own ? 2 : 1}.png`}
      at={[own ? 132 : 128, 20, 380, 60]}
    />
    <Label
      name="txt_content"
      wordWrap
      leading={6}
      overflow="visible"
      valign="top"
      x={own ? 100 : 160}
      y={34}
      width={384}
      sample="我刚刚写了一段旋律，想第一个给你听！"
    />
  </View>
);

/** A line of a thread: what the player or the artist says, a gift, or the end of a talk. */
export default (
  <View width={640} height={185}>
    <Speaker name="box_self" own />
    <Speaker name="box_star" />
    <View name="box_award" at={[0, 0, 640, 185]} visible={false}>
      <FriendHead at={[6, 14]} />
      <Image skin="ui/liaotian/l_wbk_1.png" at={[128, 6, 506, 170]} />
      <Label
        name="txt_content"
        fontSize={24}
        at={[160, 14, 384, 64]}
        wordWrap
        sample="这份礼物，一定要收下！"
      />
      <ItemCell name="view_item0" size={80} at={[162, 84]} />
      <ItemCell name="view_item1" size={80} at={[256, 84]} />
      <Box name="box_hint" at={[552, 10, 76, 72]} mouseEnabled>
        <Icon picture="wrapped-gift" size={52} at={[12, 10]} />
      </Box>
      <Button name="btn_get" label="领 取" skin="small_green" width={150} at={[470, 90]} />
      <Image name="image_got" skin="ui/haoyou_pyq/tu_got.png" at={[478, 98, 132, 54]} visible={false} />
    </View>
    <View name="box_fjx" at={[0, 0, 640, 185]} visible={false}>
      <Image skin="ui/tongyong/line.png" at={[30, 90, 170, 6]} />
      <Label look="soft" text="以上是历史信息" align="center" at={[200, 70, 240, 44]} />
      <Image skin="ui/tongyong/line.png" at={[440, 90, 170, 6]} />
    </View>
  </View>
);
