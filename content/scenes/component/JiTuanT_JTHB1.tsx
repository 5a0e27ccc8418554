/*
 * Stacks two faces of equal size: box_got, with the shares, lies under box_new, with the coin, and
 * starts at alpha 0 with mouseThrough set. The ani1 timeline joins them in 26 frames at 30 fps, a
 * little under a second. The coin narrows to a tenth twice by frame 16, box_new rises 26 by frame
 * 18 while still opaque, and then the two alphas cross until frame 26. Tracks find their targets
 * by name, so renaming image_open, box_new or box_got means changing the track keys too.
 */
import { Box, Button, Image, Label, List, View } from '../../kit';
import { MemberHead } from '../../kit/guild';

/**
 * Shared by the root, both faces and their backgrounds, so that the faces cover each other exactly
 * during the fade. Children use plain numbers: the coin is centred because 216 + 180 + 216 = 612,
 * and it would not follow a new width.
 */
const WIDTH = 612;
/**
 * Marks the sender line and the total on the closed face; the other labels there keep the plain
 * white look.
 */
const GOLD = '#ffe9a8';

/** A coin spins, the packet jumps, and its other face shows who got what. */
const opening = {
  fps: 30,
  tracks: {
    'image_open.scaleX': { 0: 1, 4: 0.1, 8: 1, 12: 0.1, 16: 1 },
    'box_new.dy': { 0: 0, 14: 0, 18: -26, 22: 0 },
    'box_new.alpha': { 0: 1, 18: 1, 26: 0 },
    'box_got.alpha': { 0: 0, 18: 0, 26: 1 },
  },
} as const;

/** A red packet: closed, with the coin that opens it, and opened, with those who have a share. */
export default (
  <View width={WIDTH} height={840} animations={{ ani1: opening }}>
    <Box name="box_got" at={[0, 0, WIDTH, 840]} alpha={0} mouseThrough sample={{ alpha: 0 }}>
      <Image skin="ui/jituan/packet_2.png" at={[0, 0, WIDTH, 840]} />
      <Image skin="ui/tongyong/window.png" at={[36, 130, 540, 672]} />
      <MemberHead name="view_head_1" size={96} at={[56, 148]} />
      <Label name="txt_name_1" fontSize={28} at={[164, 150, 250, 48]} sample="来自苏诗涵的红包" />
      <Label name="txt_remain" look="soft" at={[164, 196, 250, 42]} sample="已领取:4/10" />
      <Button name="btn_add_1" label="加好友" skin="small_green" width={140} at={[420, 156]} />
      <Image name="image_type_1" skin="ui/icon/item_1.png" at={[170, 256, 84, 84]} />
      <Label name="txt_count" look="price" fontSize={54} at={[270, 256, 240, 84]} sample="38" />
      <List
        name="list_detail"
        cell="component.JiTuanT_JTHB2UI"
        columns={1}
        gap={6}
        at={[54, 352, 504, 432]}
        sample={5}
      />
    </Box>
    <Box name="box_new" at={[0, 0, WIDTH, 840]} middle>
      <Image skin="ui/jituan/packet_1.png" at={[0, 0, WIDTH, 840]} />
      <MemberHead name="view_head" size={120} at={[246, 40]} />
      <Label
        name="txt_name"
        look="white"
        color={GOLD}
        fontSize={32}
        align="center"
        at={[60, 166, 492, 52]}
        sample="来自苏诗涵的红包"
      />
      <Label
        name="txt_type"
        look="white"
        fontSize={30}
        align="center"
        at={[60, 224, 492, 52]}
        sample="大吉大利，唱片大卖！"
      />
      <Button name="image_open" skin="ui/jituan/packet_coin.png" middle at={[216, 320, 180, 180]} />
      <Image name="image_type" skin="ui/icon/item_1.png" at={[196, 546, 76, 76]} />
      <Label name="txt_total" look="white" color={GOLD} fontSize={48} at={[286, 546, 240, 76]} sample="300" />
      <Label
        name="txt_times"
        look="white"
        fontSize={26}
        align="center"
        at={[60, 640, 492, 44]}
        sample="今日剩余开启次数:5"
      />
      <Button name="btn_add" label="加好友" skin="small_green" width={170} at={[221, 704]} />
    </Box>
  </View>
);
