/*
 * Shows a grid of brand signs with three animations to go with it: turning rays, a blinking line
 * of words and a roaming glass. The tracks find their targets by name, so img_light, box_words and
 * img_glass must keep theirs. The page has no button, so leaving it is up to the code that opens
 * it.
 */
import { Box, Icon, Image, Label, Page } from '../kit';

/**
 * One turn takes 240 / 30 = 8 seconds and ends where it began, so a repeat does not jump.
 */
const light = { fps: 30, tracks: { 'img_light.angle': { 0: 0, 240: 360 } } } as const;
const words = {
  fps: 30,
  tracks: { 'box_words.alpha': { 0: 1, 15: 0.4, 30: 1, 45: 0.4, 60: 1 } },
} as const;

/** The glass wanders from one sign to the next. */
const glass = {
  fps: 30,
  tracks: {
    'img_glass.dx': {
      0: 0,
      16: [-170, 'sineInOut'],
      32: [0, 'sineInOut'],
      48: [170, 'sineInOut'],
      64: [0, 'sineInOut'],
    },
    'img_glass.dy': {
      0: 0,
      16: [-90, 'sineInOut'],
      32: [70, 'sineInOut'],
      48: [-90, 'sineInOut'],
      64: [0, 'sineInOut'],
    },
  },
} as const;

/**
 * Read row by row, three to a row: index 4, brand 10, lands in the centre at 280, 226. A tenth
 * sign would start at y 618 and leave the box of 640.
 */
const signs = [1, 13, 8, 15, 10, 17, 6, 16, 3];

/** Somewhere among all these signs is a partner. */
export default (
  <Page animations={{ guang: light, wenzi: words, fdj: glass }} background="ui/shangwubu/bg_office.jpg">
    <Box at={[0, 290, 720, 640]}>
      <Image name="img_light" skin="ui/tongyong/rays.png" at={[-30, -70, 780, 780]} alpha={0.6} middle />
      {signs.map((brand, i) => (
        <Image
          skin={`ui/shangwubu/pp_${brand}.png`}
          at={[84 + 196 * (i % 3), 30 + 196 * Math.floor(i / 3), 160, 160]}
          angle={[-7, 5, -4][(i + Math.floor(i / 3)) % 3]}
          middle
        />
      ))}
      <Box name="img_glass" at={[220, 170, 300, 300]}>
        <Icon picture="magnifying-glass-tilted-left" size={300} at={[0, 0]} />
      </Box>
    </Box>
    <Box name="box_words" at={[110, 970, 500, 76]}>
      <Label
        glass={[0, 0, 500, 76]}
        fontSize={32}
        align="center"
        text="正在寻找合作品牌……"
        at={[0, 0, 500, 74]}
      />
    </Box>
  </Page>
);
