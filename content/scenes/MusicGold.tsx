/*
 * Presents a single record in the middle of turning rays, with two separate animations so that the
 * entrance can end while the rays go on.
 */
import { Box, CloseArea, CloseHint, Image, Label, Page } from '../kit';

/**
 * One full turn in 600 frames, or 20 seconds; 360 looks the same as 0, so a repeat shows no jump.
 */
const shine = {
  auto: true,
  fps: 30,
  tracks: {
    'img_rays.angle': { 0: 0, 600: 360 },
  },
} as const;
/**
 * The title stays transparent until frame 10 and is full at 16, just after the record has landed
 * at 14.
 */
const appear = {
  fps: 30,
  tracks: {
    'box_record.scale': { 0: 0.2, 14: [1, 'backOut'] },
    'box_record.angle': { 0: -160, 14: [0, 'cubicOut'] },
    'txt_title.alpha': { 0: 0, 10: 0, 16: 1 },
  },
} as const;

/** One of the records on offer is gold: it is shown before the choice begins. */
export default (
  <Page animations={{ ani1: appear, ani_rays: shine }}>
    <Image name="img_rays" skin="ui/tongyong/rays.png" at={[-20, 190, 760, 760]} middle />
    <Image skin="ui/tongyong/glow.png" at={[120, 330, 480, 480]} />
    <Box name="box_record" at={[220, 430, 280, 280]} middle>
      <Image skin="ui/tongyong/pzk_cp4.png" at={[0, 0, 280, 280]} />
      <Image name="img_cover" skin="ui/changpianjia/tu_jinpan.png" at={[14, 14, 252, 252]} />
      <Box name="box_gold" at={[-20, -20, 320, 320]} />
    </Box>
    <Label name="txt_title" look="title" text="金唱片诞生" align="center" at={[60, 810, 600, 60]} />
    <CloseArea />
    <CloseHint />
  </Page>
);
