/*
 * Compares the old and the new grade of an album side by side, with an arrow between them.
 */
import { Box, CloseArea, CloseHint, Image, Label, Page } from '../kit';

/**
 * Returns two siblings without a box around them, so x has to be added to each. The image is
 * centred over the text: 72 + 180 / 2 = 162, half of 324. The value of which becomes part of both
 * names, as in image_old_stage.
 */
const Grade = ({ which, x, sample }: { which: 'old' | 'new'; x: number; sample: string }) => [
  <Image
    name={`image_${which}_stage`}
    skin={`ui/tongyong/tu_di_zjj${which === 'old' ? 2 : 3}.png`}
    at={[x + 72, 6, 180, 124]}
  />,
  <Label
    name={`label_${which}_desc`}
    look="white"
    color={which === 'old' ? '#ffffff' : '#ffe27a'}
    fontSize={28}
    stroke={6}
    wordWrap
    align="center"
    at={[x, 150, 324, 90]}
    sample={sample}
  />,
];

/** An album has risen to its next grade. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/reward.png" at={[0, 330, 720, 560]} mouseEnabled={false} />
    <Image skin="ui/luzhi_xzcd/tu_jq4_3.png" at={[-40, 270, 800, 700]} mouseEnabled={false} />
    <Image skin="ui/tujian/bt_pjts.png" at={[140, 352]} mouseEnabled={false} />
    <Box at={[0, 520, 720, 260]} mouseEnabled={false}>
      <Grade which="old" x={18} sample="专属录制时艺人属性+3%" />
      <Image skin="ui/tongyong/tu_you.png" at={[330, 36, 60, 60]} />
      <Grade which="new" x={378} sample="专属录制时艺人属性+6%" />
    </Box>
    <CloseHint />
  </Page>
);
