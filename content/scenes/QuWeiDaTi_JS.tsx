/*
 * Lays out the result of a quiz round: a verdict picture on top, the two rivals side by side and a
 * button below. The page holds two animations, cg and sb, whose tracks find their targets by
 * element name, so renaming image_type, box_left or box_right breaks both. btn_sure and btn_end
 * share one place, and btn_end starts hidden.
 */
import { type Animation, Box, Button, Image, Label, Page } from '../kit';
import { Rival } from '../kit/quiz';

/**
 * Holds the left box at 0.8 until frame 10, then enlarges it while the right one fades to 0.7.
 */
const won: Animation = {
  fps: 30,
  tracks: {
    'image_type.scale': { 0: 0, 7: [1.3, 'sineOut'], 12: 1 },
    'box_left.scale': { 0: 0.8, 10: 0.8, 18: [1.1, 'backOut'] },
    'box_right.alpha': { 0: 1, 18: 0.7 },
  },
};
/**
 * Mirrors won: the right box grows and the left fades, while the verdict falls from 320 above, 12
 * past its place, and settles.
 */
const lost: Animation = {
  fps: 30,
  tracks: {
    'image_type.dy': { 0: -320, 12: [12, 'sineIn'], 16: 0 },
    'box_right.scale': { 0: 0.8, 10: 0.8, 18: [1.1, 'backOut'] },
    'box_left.alpha': { 0: 1, 18: 0.7 },
  },
};

/**
 * Two boxes of 330 start at 20 and 370, leaving 20 free at both edges of a 720 page.
 */
const side = (i: 0 | 1, name: string) => (
  <Box name={i === 0 ? 'box_left' : 'box_right'} at={[20 + 350 * i, 430, 330, 350]} middle>
    <Image skin="ui/tongyong/night.png" at={[0, 0, 330, 350]} />
    <Rival i={i} x={85} y={24} size={160} />
    <Label
      name={`label_name${i}`}
      look="white"
      fontSize={30}
      align="center"
      at={[10, 224, 310, 50]}
      sample={name}
    />
    <Label
      name={`label_score${i}`}
      look="white"
      color="#ffe27a"
      fontSize={34}
      align="center"
      at={[10, 278, 310, 56]}
      sample="分数：180"
    />
  </Box>
);

/** How a round has ended. */
export default (
  <Page animations={{ cg: won, sb: lost }}>
    <Image name="image_type" skin="ui/quweidati/tu_cg.png" at={[130, 210, 460, 150]} middle />
    {side(0, '橙子娱乐')}
    {side(1, '林小满')}
    <Button name="btn_sure" label="下一位对手" at={[210, 850, 300, 100]} />
    <Button name="btn_end" label="结束竞猜" skin="secondary" at={[210, 850, 300, 100]} visible={false} />
  </Page>
);
