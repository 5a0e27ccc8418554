/*
 * Introduces the game with a small picture of its grid, a hint, the possible rewards and the start
 * button. These blocks are placed by their distance from the bottom edge, so on a taller screen
 * they stay together and the free space grows above them. Each distance leaves room for the block
 * below: the hint ends at 530 + 110 = 640, and the grid begins at 664.
 */
import { Body, Box, Button, Icon, Image, ItemCell, Label, Screen } from '../kit';
import { QuickChallenge } from '../kit/park';

/** Where the notes dance, for whoever has not seen the game yet. */
const lit = [0, 4, 8];
/**
 * Fills three rows of three from left to right; index 5 lands in column 2 of row 1, at [276, 138].
 * Pads of 128 with a step of 138 take up 404, the size of the box around them.
 */
const pads = Array.from({ length: 9 }, (_, i) => (
  <Box at={[138 * (i % 3), 138 * Math.floor(i / 3), 128, 128]}>
    <Image skin={`ui/luzhi/panel${lit.includes(i) ? '_gold' : ''}.png`} at={[0, 0, 128, 128]} />
    {lit.includes(i) && <Icon picture="musical-note" size={76} at={[26, 26]} />}
  </Box>
));

/** A game on a grid that lights up to a song. */
export default (
  <Screen title="节奏方格" background="ui/jiezoudashi/bg_night.jpg">
    <Body>
      <Box width={404} height={404} x={158} bottom={664}>
        {pads}
      </Box>
      <Box width={640} height={110} x={40} bottom={530}>
        <Label
          night={[0, 0, 640, 110]}
          fontSize={28}
          align="center"
          wordWrap
          text={'跟着音乐，点亮每一个节拍！\n光圈收拢的瞬间点击，就是完美。'}
          at={[16, 8, 608, 94]}
        />
      </Box>
      <Box width={620} height={160} x={50} bottom={352}>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 160]} />
        <Label look="heading" fontSize={28} text="可能获得" align="center" at={[20, 6, 580, 42]} />
        <Box name="box_reward" at={[38, 54, 544, 92]}>
          {[0, 1, 2, 3, 4].map((i) => (
            <ItemCell name={`grid${i}`} size={92} at={[113 * i, 0]} />
          ))}
        </Box>
      </Box>
      <Box width={340} height={142} x={190} bottom={186}>
        <Button name="btn_go" label="开始游戏" at={[10, 0, 320, 100]} labelSize={38} />
        <Label
          name="label_times"
          look="white"
          align="center"
          at={[10, 100, 320, 40]}
          sample="剩余次数：3次"
        />
      </Box>
      <QuickChallenge bottom={84} />
      <Button name="btn_tip" skin="help" at={[16, 78]} />
    </Body>
  </Screen>
);
