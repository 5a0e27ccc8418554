/*
 * Lays out one chat entry as a time strip, two mirrored speaker boxes and a notice. Speaker draws
 * both sides, and its own flag moves every part across and picks the other bubble picture. Only
 * box_other starts visible; box_self and box_notice start hidden. Both speakers use the same child
 * names, such as img_head and txt_content, so a child has to be looked up through its own box.
 */
import { Box, Image, Label, RichText, View, VipBadge } from '../../kit';

/** Somebody with his words in a bubble: at the left side, the player himself at the right one. */
const Speaker = ({ name, own }: { name: string; own?: boolean }) => (
  <View name={name} at={[0, own ? 190 : 40, 660, 102]} visible={!own}>
    <Image skin="ui/tongyong/head.png" at={[own ? 570 : 0, 4, 90, 90]} />
    <Image name="img_head" skin="ui/q_head/head_0.jpg" at={[own ? 578 : 8, 11, 74, 74]} />
    <VipBadge name="view_vip" size={68} at={[own ? 581 : 11, 72]} />
    <Image name="img_sex" skin="ui/tongyong/tu_nan.png" at={[own ? 530 : 100, 5, 30, 30]} />
    <Label
      name="txt_name"
      look="soft"
      fontSize={26}
      anchorX={own ? 1 : 0}
      align={own ? 'right' : 'left'}
      at={[own ? 324 : 136, 1, 200, 38]}
      sample="s1.小糖果"
    />
    <Image
      name="img_ch"
      skin="ui/chenghao/ch_1.png"
      anchorX={own ? 1 : 0}
      at={[own ? 420 : 240, 2, 105, 35]}
    />
    <Image
      name="image_bg"
      skin={`ui/liaotian/l_wbk_${own ? 2 : 1}.png`}
      anchorX={own ? 1 : 0}
      at={[own ? 266 : 94, 42, 300, 55]}
    />
    <RichText
      name="txt_content"
      leading={5}
      overflow="visible"
      valign="top"
      x={own ? 290 : 121}
      y={52}
      width={421}
      sample="今天的新歌真好听！"
    />
  </View>
);

/**
 * The notice starts at y 40 just like box_other, so the two would overlap if shown together. Each
 * txt_content has no height and may overflow, so long words run past the bubble unless image_bg
 * grows with them.
 */
export default (
  <View width={660} height={300}>
    <Box name="box_time" at={[0, 0, 660, 40]}>
      <Image skin="ui/tongyong/glass.png" at={[220, 2, 220, 34]} alpha={0.6} />
      <Label
        name="txt_time"
        look="white"
        fontSize={24}
        align="center"
        at={[220, 2, 220, 34]}
        sample="12月31日 09:07"
      />
    </Box>
    <Speaker name="box_other" />
    <Speaker name="box_self" own />
    <View name="box_notice" at={[0, 40, 660, 80]} visible={false}>
      <Image name="image_bg" skin="ui/liaotian/l_wbk_3.png" at={[10, 0, 640, 80]} />
      <RichText
        name="txt_content"
        leading={5}
        overflow="visible"
        valign="top"
        align="center"
        x={40}
        y={20}
        width={580}
        sample="欢迎来到音乐公司！"
      />
    </View>
  </View>
);
