/*
 * Shows a tutor's portrait and figures above a cabinet of four places, and the total bonus and two
 * buttons below it. Each Place holds its possible states as boxes of equal size on one spot, and
 * only box_item starts visible, so whoever changes the state must also hide the boxes that no
 * longer apply. Places fill two columns row by row: i = 3 gives x 354 and y 526. Below, txt_empty
 * starts hidden at nearly the same spot as the bonus value, so the two are meant to take turns.
 */
import { Box, Button, Image, Label, RichText, View, Window } from '../kit';
import { Collection, Value } from '../kit/collection';
import { Portrait, Stars } from '../kit/tutor';

/**
 * Lifts the arrow by 10 and brings it back within 24 frames, 0.8 seconds; equal ends let it repeat
 * smoothly. Each place carries its own ani_up, which is why all four can use the name image_up.
 */
const rise = {
  fps: 30,
  tracks: { 'image_up.dy': { 0: 0, 12: [-10, 'sineInOut'], 24: [0, 'sineInOut'] } },
} as const;

/** A lit place in the cabinet: shut, still to be reached, empty, or with a collection. */
const Place = ({ i }: { i: number }) => (
  <View
    name={`view_cp${i}`}
    at={[38 + 316 * (i % 2), 278 + 248 * Math.floor(i / 2), 296, 228]}
    animations={{ ani_up: rise }}
  >
    <Box name="box_lock" at={[0, 0, 296, 228]} visible={false}>
      <Image skin="ui/tongyong/tu_suo.png" at={[112, 54, 72, 72]} />
    </Box>
    <Box name="box_num" at={[0, 0, 296, 228]} visible={false}>
      <Label name="txt_num" look="white" alpha={0.75} fontSize={80} align="center" at={[48, 34, 200, 110]} />
    </Box>
    <Box name="box_limit" at={[0, 0, 296, 228]} visible={false}>
      <Label name="txt_limit" look="white" fontSize={24} wordWrap align="center" at={[38, 138, 220, 64]} />
    </Box>
    <Box name="box_add" at={[0, 0, 296, 228]} visible={false}>
      <Image skin="ui/tongyong/tu_jia1.png" at={[98, 58, 100, 100]} />
    </Box>
    <Box name="box_item" at={[0, 0, 296, 228]}>
      <Collection size={156} at={[70, 38]} />
      <Image name="image_up" skin="ui/tongyong/tu_shang.png" at={[236, 96, 44, 44]} />
    </Box>
  </View>
);

/** The collections of a tutor in their cabinet. */
export default (
  <Window title="导 师 藏 品" padding={0}>
    <Box width={688} height={1072}>
      <Portrait size={168} at={[24, 76]} />
      <Label name="txt_name" look="heading" at={[208, 72, 230, 48]} sample="姜大师" />
      <Label name="txt_max" look="soft" align="right" at={[440, 76, 222, 40]} sample="(最高星级：5)" />
      <Stars at={[208, 122]} />
      <Label look="soft" fontSize={26} text="能力" at={[400, 118, 60, 42]} />
      <Label name="txt_ability" look="price" fontSize={30} at={[464, 118, 198, 42]} sample="12850" />
      <Label
        name="txt_desc"
        look="soft"
        wordWrap
        valign="top"
        at={[208, 166, 454, 76]}
        sample="国乐泰斗，弹琴时连窗外的鸟都会停下。"
      />
      <Image skin="ui/daoshi/tu_cpg.jpg" at={[18, 258, 652, 516]} />
      {[0, 1, 2, 3].map((i) => (
        <Place i={i} />
      ))}
      <Image skin="ui/tongyong/inset.png" at={[18, 786, 652, 142]} />
      <Label look="heading" fontSize={28} text="藏品加成" at={[40, 796, 130, 46]} />
      <Value at={[184, 798]} width={240} />
      <Label name="txt_empty" look="soft" text="尚未穿戴藏品" at={[184, 796, 300, 46]} visible={false} />
      <RichText name="txt_group" look="soft" at={[40, 846, 608, 71]} sample="「灵感奔涌」创作+600(已激活)" />
      <Button name="btn_up" label="一键吞噬" skin="secondary" middle at={[62, 946, 260, 96]} />
      <Button name="btn_wear" label="一键穿戴" middle at={[366, 946, 260, 96]} />
    </Box>
  </Window>
);
