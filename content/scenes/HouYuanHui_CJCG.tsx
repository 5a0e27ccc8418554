/*
 * Celebrates a new fan club with a title that springs up and five light sticks that wave one after
 * another. The array sticks feeds both the animation and the pictures, and the index ties the
 * track img_stick0.angle to the picture of that name. CloseArea comes first, so the rest is drawn
 * over it.
 */
import { Box, CloseArea, CloseHint, Icon, Image, Label, Page, Ribbon } from '../kit';

/**
 * The angle is both the resting pose and the middle of the swing, 14 degrees to either side. Stick
 * 0 rests at -16 until frame 8, then goes to -2, -30, -2 and back to -16 at frame 40; stick 4 does
 * the same 4 frames later.
 */
const sticks = [
  { color: 2, x: 84, y: 600, angle: -16 },
  { color: 1, x: 200, y: 622, angle: -6 },
  { color: 3, x: 316, y: 630, angle: 0 },
  { color: 4, x: 432, y: 622, angle: 6 },
  { color: 5, x: 548, y: 600, angle: 16 },
];

/** The light sticks wave. */
const cheer = {
  fps: 24,
  tracks: {
    'box_title.scale': { 0: 0.4, 9: [1, 'backOut'] },
    ...Object.fromEntries(
      sticks.map(({ angle }, i) => [
        `img_stick${i}.angle`,
        {
          0: angle,
          [8 + i]: angle,
          [16 + i]: angle + 14,
          [24 + i]: angle - 14,
          [32 + i]: angle + 14,
          [40 + i]: angle,
        },
      ]),
    ),
  },
} as const;

/** A fan club has been founded. */
export default (
  <Page animations={{ ani1: cheer }}>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[10, 240, 700, 700]} alpha={0.8} />
    <Image skin="ui/tongyong/window.png" at={[60, 420, 600, 380]} />
    <Icon picture="sparkling-heart" size={130} at={[295, 306]} />
    <Box name="box_title" at={[80, 430, 560, 100]} middle>
      <Ribbon title="后援会成立啦" at={[20, 0]} width={520} />
    </Box>
    <Label align="center" fontSize={28} text="粉丝们已经举起了应援棒！" at={[90, 540, 540, 50]} />
    {sticks.map(({ color, x, y, angle }, i) => (
      <Image
        name={`img_stick${i}`}
        skin={`ui/houyuanhui/tu_yingyuanbang${color}.png`}
        at={[x, y, 90, 150]}
        angle={angle}
        middle
      />
    ))}
    <CloseHint />
  </Page>
);
