/*
 * Introduces the next round in one timed sequence, cg. The rivals arrive by frame 14, the VS
 * picture pops up from frame 12 to 25 and shakes until 35, and the round box grows between 22 and
 * 30. The alpha track of box_turn changes nothing visible; its key at 60 stretches the sequence to
 * two seconds at 30 fps. Only font_turn holds the number, set between two fixed characters.
 */
import { type Animation, Box, Digits, Image, Label, Page } from '../kit';
import { Rival } from '../kit/quiz';

/** Both come in from their sides and meet; the round is named between them. */
const meeting: Animation = {
  fps: 30,
  tracks: {
    'box_left.dx': { 0: -460, 10: [18, 'sineOut'], 14: 0 },
    'box_right.dx': { 0: 460, 10: [-18, 'sineOut'], 14: 0 },
    'image_vs.scale': { 0: 0, 12: 0, 19: [1.35, 'sineOut'], 25: [1, 'sineOut'] },
    'image_vs.angle': { 0: 0, 26: 0, 29: -8, 32: 8, 35: 0 },
    'box_turn.scale': { 0: 0, 22: 0, 30: [1, 'backOut'] },
    'box_turn.alpha': { 0: 1, 60: 1 },
  },
};

/**
 * Each half is 360 wide, so the offset of 460 in the animation puts both boxes fully outside a 720
 * page at the start.
 */
const side = (i: 0 | 1, name: string) => (
  <Box name={i === 0 ? 'box_left' : 'box_right'} at={[360 * i, 430, 360, 380]}>
    <Rival i={i} x={95} y={20} size={170} />
    <Label
      name={`label_name${i}`}
      look="white"
      fontSize={34}
      align="center"
      at={[10, 260, 340, 60]}
      sample={name}
    />
  </Box>
);

/** The next rival. */
export default (
  <Page background="ui/quweidati/bg_duel.jpg" animations={{ cg: meeting }}>
    {side(0, '橙子娱乐')}
    {side(1, '林小满')}
    <Image name="image_vs" skin="ui/quweidati/tu_vs.png" at={[260, 500, 200, 170]} middle />
    <Box name="box_turn" at={[190, 250, 340, 120]} middle>
      <Label
        night={[0, 10, 340, 100]}
        look="title"
        fontSize={44}
        text="第"
        align="center"
        at={[50, 16, 60, 84]}
      />
      <Digits name="font_turn" font="big" align="center" at={[120, 18, 100, 83]} value="1" />
      <Label look="title" fontSize={44} text="轮" align="center" at={[230, 16, 60, 84]} />
    </Box>
  </Page>
);
