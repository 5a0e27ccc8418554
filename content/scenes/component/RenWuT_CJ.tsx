/*
 * Holds two alternative bodies on one background: box_cj with two rewards, and box_ch, hidden at
 * first, with a quality icon and three rewards. The right-hand end is shared by both and stacks
 * txt_limit, image_get, btn_go and btn_get in nearly the same spot. Just btn_go starts visible, so
 * a change of state must hide it as well as show its replacement.
 */
import { Box, Button, Image, Label, View } from '../../kit';

/**
 * Pairs an icon with a count at a fixed y of 78, right where the description above it ends (40 +
 * 38). The caller chooses only name and x: box_cj places its pair at 24 and 184, box_ch its three
 * at 130, 260 and 390. The inner names repeat in each reward, so reach img_icon and txt_count
 * through the outer view.
 */
const Reward = ({ name, x }: { name: string; x: number }) => (
  <View name={name} at={[x, 78, 150, 44]}>
    <Image name="img_icon" skin="ui/icon/item_1.png" at={[0, 0, 44, 44]} />
    <Label name="txt_count" look="white" fontSize={24} at={[50, 0, 96, 44]} sample="X 100" />
  </View>
);

/** An achievement or an honour. */
export default (
  <View width={656} height={132}>
    <Image skin="ui/renwu/tu_hang.png" at={[0, 0, 656, 132]} />
    <Box name="box_cj" at={[0, 0, 520, 132]}>
      <Label
        name="txt_title"
        look="white"
        fontSize={28}
        color="#ffe27a"
        at={[24, 4, 490, 40]}
        sample="金牌制作人"
      />
      <Label name="txt_desc" look="white" fontSize={24} at={[24, 40, 490, 38]} sample="累计录制唱片10张" />
      <Label name="txt_target" look="white" fontSize={24} at={[230, 40, 200, 38]} sample="(3/10)" />
      {[0, 1].map((i) => (
        <Reward name={`box_cj_jl_${i}`} x={24 + 160 * i} />
      ))}
    </Box>
    <Box name="box_ch" at={[0, 0, 520, 132]} visible={false}>
      <Image name="image_quality" skin="ui/renwu_hz/tu_di2.png" at={[12, 12, 108, 108]} />
      <Image name="image_icon" skin="ui/renwu_hz/tu_changpian.png" at={[32, 28, 68, 68]} />
      <Label
        name="txt_ch_title"
        look="white"
        fontSize={28}
        color="#ffe27a"
        at={[130, 4, 384, 40]}
        sample="资深制作人"
      />
      <Label
        name="txt_ch_desc"
        look="white"
        fontSize={24}
        at={[130, 40, 384, 38]}
        sample="累计录制40张唱片(3/40)"
      />
      {[0, 1, 2].map((i) => (
        <Reward name={`box_ch_jl_${i}`} x={130 + 130 * i} />
      ))}
    </Box>
    <Label
      name="txt_limit"
      look="white"
      fontSize={24}
      text="未达成"
      align="center"
      at={[508, 44, 130, 44]}
      alpha={0.7}
      visible={false}
    />
    <Image name="image_get" skin="ui/renwu/tu_ylq.png" at={[508, 27]} visible={false} />
    <Button name="btn_go" label="前 往" skin="small_blue" at={[504, 30]} />
    <Button name="btn_get" label="领 取" skin="small" at={[504, 30]} visible={false} />
  </View>
);
