/*
 * Builds one fixed tree of controls and exports only its root, `courses`, which starts hidden. The
 * sections are elements made once when the module loads, so each constant has to stand above the
 * one that uses it. They stack inside the window by their own y: attributes at 26, chapter at 98,
 * lesson at 200, cost at 362. Texts and numbers given as `sample` are placeholders for pictures of
 * the scene, while `text` holds fixed wording.
 */
import { Box, Image, View } from './boxes';
import { Button } from './buttons';
import { ItemCell } from './game';
import { Digits, Label } from './texts';

/** Where the five markers stand, and how large: the lesson that comes next is in the middle. */
const markers = [4, 83, 191, 298, 376];
/**
 * Side of a marker at full size; half of it turns a middle from `markers` into a left edge.
 */
const MARKER = 92;
/**
 * Height of the markers' middles in their box. It equals half of MARKER, so a full-size marker
 * starts at y 0.
 */
const ROW = 46;

/**
 * Four cells, 168 apart and 160 wide, leave gaps of 8 and end at 3 * 168 + 160 = 664, the width of
 * the box. The index also ends the names of picture and text, so both count from 0.
 */
const attributes = (
  <Box name="box_study_act_0" at={[28, 26, 664, 62]}>
    {[0, 1, 2, 3].map((i) => (
      <Box at={[168 * i, 0, 160, 58]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 160, 58]} />
        <Image name={`image_study_attr_${i}`} skin="ui/tongyong/item_1.png" at={[10, 8, 42, 42]} />
        <Label name={`txt_study_attr_${i}`} look="price" fontSize={26} at={[60, 8, 94, 42]} sample="+120" />
      </Box>
    ))}
  </Box>
);

/**
 * Places a marker by its middle: for i = 2 the left edge is 191 - 46 = 145. `middle` keeps that
 * point still while the sample shrinks the others to 0.7, about 64 wide. Both pictures exist in
 * every marker and only their visibility differs, so any marker can show either look. The number
 * is i + 1, though the name counts from 0.
 */
const Marker = ({ i }: { i: number }) => (
  <View
    name={`view_charpt_${i}`}
    at={[markers[i] - MARKER / 2, ROW - MARKER / 2, MARKER, MARKER]}
    middle
    sample={i === 2 ? {} : { scaleX: 0.7, scaleY: 0.7 }}
  >
    <Image name="image_other" skin="ui/yiren/tu_ks1.png" at={[0, 0, MARKER, MARKER]} visible={i !== 2} />
    <Box name="box_center" at={[0, 0, MARKER, MARKER]} visible={i === 2}>
      <Image skin="ui/yiren/tu_ks2.png" at={[0, 0, MARKER, MARKER]} />
    </Box>
    <Label
      name="txt_num"
      look="white"
      fontSize={40}
      align="center"
      at={[6, 16, MARKER - 12, 56]}
      sample={`${i + 1}`}
    />
  </View>
);

/**
 * The dark strip comes before the markers, so they are drawn over it.
 */
const chapter = (
  <Box name="box_study_act_1" at={[117, 98, 580, 96]}>
    <Box at={[-92, 14, 130, 64]}>
      <Image skin="ui/tongyong/tag.png" at={[0, 4, 130, 56]} />
      <Label look="white" fontSize={26} text="第" at={[12, 8, 32, 44]} />
      <Digits name="font_study" align="center" at={[40, 10, 50, 32]} sample={3} />
      <Label look="white" fontSize={26} text="章" at={[90, 8, 32, 44]} />
    </Box>
    <Box at={[52, 2, 400, 92]}>
      <Image skin="ui/tongyong/night.png" at={[-8, 36, 396, 20]} />
      {markers.map((_, i) => (
        <Marker i={i} />
      ))}
    </Box>
    <Button name="btn_learn_attr" label="详 情" skin="small_blue" width={118} at={[464, 8]} />
  </Box>
);

/** The lesson that comes next, and what its chapter brings in the end. */
const lesson = (
  <Box name="box_study_act_2" at={[131, 200, 560, 150]}>
    <Image skin="ui/tongyong/card.png" at={[-103, 0, 664, 150]} />
    <Box at={[50, 0, 500, 150]}>
      <Label name="txt_study_name" look="heading" align="right" at={[32, 14, 190, 46]} sample="气息练习" />
      <Box at={[232, 12, 110, 48]}>
        <Image name="image_study_attr" skin="ui/tongyong/item_1.png" at={[0, 4, 40, 40]} />
        <Label name="txt_study_attr" look="good" fontSize={28} at={[44, 2, 70, 44]} sample="+25" />
      </Box>
      <Box name="box_study_desc" at={[-92, 76, 424, 48]}>
        <Label name="txt_study_desc" look="soft" at={[0, 0]} sample="商业演出与全民选秀能力+5%(学习后解锁)" />
      </Box>
      <Image name="image_book" skin="ui/yiren/tu_shu3.png" at={[356, 8, 134, 134]} middle />
    </Box>
  </Box>
);

/**
 * Two boxes share this place: the price with its button, and the notice that all courses are
 * learned, which starts hidden.
 */
const cost = (
  <Box name="box_study_act_3" at={[1, 362, 720, 180]}>
    <Box name="box_study_cost" at={[0, 0, 720, 180]}>
      <ItemCell name="view_study_cost_0" size={110} at={[80, 12]} />
      <ItemCell name="view_study_cost_1" size={110} at={[210, 12]} />
      <Button name="btn_study" label="学 习" middle at={[420, 26]} />
    </Box>
    <Box name="box_study_max" at={[95, 26, 530, 110]} visible={false}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 530, 110]} />
      <Label look="heading" text="已学完全部课程" align="center" at={[0, 30, 530, 50]} />
    </Box>
  </Box>
);

/** The tab of an artist's window with what he learns. */
export const courses = (
  <Box name="box_study" at={[0, 264, 720, 1016]} visible={false} mouseThrough>
    <Box name="box_study_kuang" at={[0, 456, 720, 560]}>
      <Image skin="ui/tongyong/window.png" at={[4, 0, 712, 620]} />
      {attributes}
      {chapter}
      {lesson}
      {cost}
    </Box>
  </Box>
);
