/*
 * Shows the result of a game: the song's cover on a disc, score and best combo, then the rewards.
 * The list and the hidden label_none start at the same y of 488, so only one of them should be
 * visible, the label when there is no reward.
 */
import { Box, Digits, Image, Label, List, Popup } from '../kit';

/**
 * Only the digits carry a name, as the caption is fixed. With x at 8 and 294, two boxes of 270
 * leave margins of 8 in the 572 wide content.
 */
const fact = (text: string, name: string, x: number, value: string) => (
  <Box at={[x, 300, 270, 120]}>
    <Label night={[0, 0, 270, 120]} color="#ffe27a" text={text} align="center" at={[10, 8, 250, 40]} />
    <Digits name={name} font="big" align="center" scale={0.85} at={[-8, 48, 282, 64]} value={value} />
  </Box>
);

/** What a game on the grid has come to. */
export default (
  <Popup title="演奏结束" width={640} height={720} close="beside">
    <Box width={572} height={590} self="center">
      <Image skin="ui/luzhi/disc.png" at={[200, 6, 270, 270]} />
      <Image name="image_cp" skin="ui/icon/cp_22.jpg" at={[110, 10, 262, 262]} />
      {fact('总得分', 'clip_score', 8, '2680')}
      {fact('最高连击', 'clip_combo', 294, '45')}
      <Label look="heading" fontSize={28} text="获得奖励" align="center" at={[10, 432, 552, 44]} />
      <List
        name="list"
        cell="component.T_wpk2UI"
        repeatX={5}
        spaceX={10}
        spaceY={10}
        at={[63, 488, 445, 92]}
        sample={4}
      />
      <Label
        name="label_none"
        look="soft"
        text="再接再厉，达到目标即可获得奖励"
        align="center"
        at={[10, 488, 552, 80]}
        visible={false}
      />
    </Box>
  </Popup>
);
