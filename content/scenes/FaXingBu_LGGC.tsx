/*
 * Shows three heads with their ideas popping up one after another, then a ribbon with the words,
 * over slowly turning rays. The storm tracks and the boxes built from the people list meet through
 * the names box_head0 to box_head2.
 */
import { Box, Icon, Image, Label, Page } from '../kit';

/**
 * Worker number and idea picture, from left to right. The position also picks the frame art, i +
 * 3, and the track, so a fourth entry would need a track of its own and more width: its box would
 * start at 26 + 228 * 3 = 710.
 */
const people = [
  [3, 'light-bulb'],
  [1, 'speech-balloon'],
  [5, 'megaphone'],
] as const;

/** Everybody has an idea at once. */
const storm = {
  auto: true,
  fps: 30,
  tracks: {
    'img_rays.angle': { 0: 0, 120: 60 },
    'box_head0.scale': { 0: 0, 9: [1, 'backOut'] },
    'box_head1.scale': { 0: 0, 4: 0, 13: [1, 'backOut'] },
    'box_head2.scale': { 0: 0, 8: 0, 17: [1, 'backOut'] },
    'box_words.scale': { 0: 0, 10: 0, 20: [1, 'backOut'] },
  },
} as const;

export default (
  <Page animations={{ ani_storm: storm }}>
    <Image name="img_rays" skin="ui/tongyong/rays.png" at={[-80, 180, 880, 880]} alpha={0.6} middle />
    {people.map(([who, idea], i) => (
      <Box name={`box_head${i}`} at={[26 + 228 * i, i === 1 ? 400 : 450, 212, 250]} middle>
        <Image skin={`ui/bumen/tu_yg${i + 3}.png`} at={[16, 60, 180, 180]} />
        <Image skin={`ui/icon/yg_${who}.png`} at={[28, 72, 156, 156]} />
        <Icon picture={idea} at={[120, 0]} size={92} />
      </Box>
    ))}
    <Box name="box_words" at={[60, 730, 600, 110]} middle>
      <Image skin="ui/tongyong/ribbon.png" at={[0, 0, 600, 96]} />
      <Label look="title" text="灵感碰撞中……" align="center" at={[60, 0, 480, 76]} />
    </Box>
  </Page>
);
