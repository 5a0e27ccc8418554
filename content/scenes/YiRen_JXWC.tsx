/*
 * Lays out the page for an artist's successful advancement: a title that pops in, the old and new
 * level around an arrow, four attribute rows with old and new values, and a line for a further
 * gain. Each row takes its position and its label names from the same index, so row 2 stands at y
 * 726 and holds txt_attr_2 and txt_attr_new_2.
 */
import { Box, CloseButton, Image, Label, Page, Ribbon } from '../kit';

/**
 * The title is opaque at frame 5 but grows until frame 10, so the overshoot of backOut is seen at
 * full strength.
 */
const appear = {
  fps: 30,
  tracks: {
    'box_title.scale': { 0: 0.4, 10: [1, 'backOut'] },
    'box_title.alpha': { 0: 0, 5: 1 },
  },
} as const;

/** An artist has reached the next stage. */
export default (
  <Page animations={{ ani1: appear }}>
    <Image skin="ui/tongyong/rays.png" at={[60, 120, 600, 600]} alpha={0.6} />
    <Box name="box_title" at={[110, 250, 500, 190]} middle>
      <Image skin="ui/shengji/tu_shengji.png" at={[200, 0, 100, 100]} />
      <Ribbon title="进 阶 成 功" at={[30, 92]} width={440} />
    </Box>
    <Image skin="ui/tongyong/window.png" at={[70, 452, 580, 520]} />
    <Label
      name="txt_jx_lv"
      look="heading"
      fontSize={36}
      align="right"
      at={[130, 480, 180, 56]}
      sample="Lv.1"
    />
    <Image name="image_arrow" skin="ui/tongyong/tu_you.png" at={[336, 484, 48, 48]} />
    <Label
      name="txt_jx_lv_new"
      look="heading"
      fontSize={36}
      color="#3fa02c"
      at={[410, 480, 180, 56]}
      sample="Lv.2"
    />
    {[0, 1, 2, 3].map((i) => (
      <Box name={`box_attr_${i}`} at={[138, 558 + 84 * i, 444, 74]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 444, 74]} />
        <Label name={`txt_attr_${i}`} align="center" at={[8, 14, 190, 44]} sample="声线+3250" />
        <Image skin="ui/tongyong/tu_you.png" at={[206, 20, 32, 32]} />
        <Label
          name={`txt_attr_new_${i}`}
          look="good"
          align="center"
          at={[246, 14, 190, 44]}
          sample="声线+3325"
        />
      </Box>
    ))}
    <Label
      name="txt_desc"
      look="price"
      fontSize={26}
      align="center"
      at={[70, 904, 580, 44]}
      sample="艺人等级上限+20"
    />
    <CloseButton at={[600, 430]} />
  </Page>
);
