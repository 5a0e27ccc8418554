/*
 * Three overlapping résumé cards sway under a magnifying glass that wanders over them, while a
 * line of text blinks below. The tracks of `search` reach their targets through the names given in
 * the page, so renaming a box or image means changing its track too.
 */
import { Box, Image, Label, Page } from '../kit';

/**
 * At 30 frames a second the 90 frames last three seconds. Each track ends on its starting value,
 * so a repeat joins without a jump; -12 and 12 also match the angles the outer cards are placed
 * with.
 */
const search = {
  fps: 30,
  tracks: {
    'img_glass.dx': {
      0: 0,
      20: [-90, 'sineInOut'],
      45: [100, 'sineInOut'],
      70: [-30, 'sineInOut'],
      90: [0, 'sineInOut'],
    },
    'img_glass.dy': {
      0: 0,
      20: [-70, 'sineInOut'],
      45: [-20, 'sineInOut'],
      70: [60, 'sineInOut'],
      90: [0, 'sineInOut'],
    },
    'img_0.angle': { 0: -12, 30: [-8, 'sineInOut'], 60: [-15, 'sineInOut'], 90: [-12, 'sineInOut'] },
    'img_2.angle': { 0: 12, 30: [15, 'sineInOut'], 60: [8, 'sineInOut'], 90: [12, 'sineInOut'] },
    'box_dots.alpha': { 0: 1, 15: 0.4, 30: 1, 45: 0.4, 60: 1, 75: 0.4, 90: 1 },
  },
} as const;

/**
 * Indexed by card number, not drawing order: cards are drawn 0, 2, 1, so the middle one lies on
 * top and shows 14.
 */
const people = [8, 14, 11];

/** Papers are looked through for somebody who fits. */
export default (
  <Page animations={{ fdj: search }} background="ui/yuangong/bg_office.jpg">
    <Box at={[0, 300, 720, 620]}>
      <Image skin="ui/tongyong/rays.png" at={[40, -40, 640, 640]} alpha={0.5} />
      {[0, 2, 1].map((i) => (
        <Box name={`img_${i}`} at={[60 + 150 * i, i === 1 ? 60 : 100, 300, 380]} angle={12 * (i - 1)} middle>
          <Image skin="ui/yuangong/tu_zl.png" at={[0, 0, 300, 380]} />
          <Image skin={`ui/icon/yg_${people[i]}.png`} at={[86, 42, 128, 144]} />
        </Box>
      ))}
      <Image name="img_glass" skin="ui/yuangong/tu_fdj.png" at={[250, 160, 260, 260]} />
    </Box>
    <Box name="box_dots" at={[110, 880, 500, 76]}>
      <Label
        glass={[0, 0, 500, 76]}
        fontSize={32}
        align="center"
        text="正在查找简历……"
        at={[0, 0, 500, 74]}
      />
    </Box>
  </Page>
);
