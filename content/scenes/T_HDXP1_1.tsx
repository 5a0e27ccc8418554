/*
 * Lays out a popup that gives the gains as two totals side by side instead of a list of pieces.
 * Below them box_zh tells what duplicates were turned into, then come the photo gains and the
 * button. The popup itself is given close="none".
 */
import { Box, Button, Icon, Image, Label, Popup } from '../kit';
import { PhotoGains } from '../kit/photos';

/**
 * Spread into label_sp and label_xp so that both totals look alike. At 290 wide they span 10 to
 * 300 and 304 to 594, inside the box of 604.
 */
const line = { look: 'heading', fontSize: 30, align: 'center' } as const;

/** So many pieces of photos that they are only counted. */
export default (
  <Popup
    title={<Image skin="ui/huodexiangpian/tu_hdxp.png" at={[60, -12, 320, 80]} />}
    width={672}
    height={640}
    close="none"
  >
    <Box width={604} height={490} self="center">
      <Icon picture="framed-picture" size={84} at={[260, -8]} />
      <Label name="label_sp" {...line} at={[10, 84, 290, 50]} sample="24张相片碎片" />
      <Label name="label_xp" {...line} at={[304, 84, 290, 50]} sample="3张相片已集齐" />
      <Box name="box_zh" at={[2, 146, 600, 84]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 600, 76]} />
        <Label name="lab_zh" fontSize={24} at={[18, 0, 396, 74]} sample="12张重复碎片，已转化相应道具" />
        <Image name="img_icon" skin="ui/icon/item_2.png" at={[424, 8, 60, 60]} />
        <Label name="lab_count" at={[492, 0, 100, 74]} sample="X2400" />
      </Box>
      <PhotoGains x={2} y={242} />
      <Button name="btn_sure" label="确 定" at={[192, 408]} />
    </Box>
  </Popup>
);
