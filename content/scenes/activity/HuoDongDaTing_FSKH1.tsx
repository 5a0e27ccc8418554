/*
 * Lays out a wheel of eight prize cells above a card with the progress towards more draws. The
 * highlight and the pointer share the centre of the wheel, 320 by 320, so both can turn about it
 * and stay in line with the cells.
 */
import { Box, Button, Image, ItemCell, Label, ProgressBar, View } from '../../kit';

/**
 * Half of the 640 wide wheel box; the two have to change together.
 */
const MIDDLE = 320;
/**
 * Distance from the centre of the wheel to the centre of a cell.
 */
const REACH = 212;
const CELL = 96;

/** The prizes stand in the middles of the slots, from the top on clockwise. */
const place = (slot: number) => {
  // A slot spans 45 degrees and the added half leads to its middle, so slot 0 lies 22.5 degrees
  // past the top.
  const angle = ((slot + 0.5) * Math.PI) / 4;
  // Y grows downwards, hence the minus before the cosine. Half a cell is taken off to get from its
  // centre to its corner: slot 0 lands at 353, 76.
  return [MIDDLE + REACH * Math.sin(angle) - CELL / 2, MIDDLE - REACH * Math.cos(angle) - CELL / 2].map(
    Math.round,
  ) as [number, number];
};

/** What recordings and stores have done for the fans turns a wheel of prizes. */
export default (
  <View width={720} height={960}>
    <Label name="label_time" look="white" align="center" at={[60, 0, 600, 44]} sample="2天3时15分8秒后结束" />
    <Box at={[40, 50, 640, 640]}>
      <Image skin="ui/meiriqiandao/tu_zhuanpan.png" at={[0, 0, 640, 640]} />
      <Image name="image_select" skin="ui/meiriqiandao/tu_zpxz.png" at={[0, 0, 640, 640]} middle />
      {Array.from({ length: 8 }, (_, i) => (
        <ItemCell name={`grid${i + 1}`} size={CELL} at={place(i)} />
      ))}
      <Image name="image_zhen" skin="ui/meiriqiandao/tu_zhizhen.png" at={[220, 220, 200, 200]} middle />
    </Box>
    <Image skin="ui/tongyong/card.png" at={[30, 704, 660, 236]} />
    <Label text="抽奖次数获取进度" look="heading" at={[56, 716, 300, 44]} />
    <Label name="label_times" look="good" align="right" at={[376, 716, 284, 44]} sample="剩余次数：3" />
    <ProgressBar name="progress_jd" tone="pink" value={0.4} at={[56, 766, 500, 34]} />
    <Label name="label_jd" look="number" fontSize={26} align="center" at={[56, 764, 500, 38]} sample="40%" />
    <Button name="btn_add" skin="add" at={[584, 752]} />
    <Label
      text="进行录制、门店经营可增加获取进度"
      look="soft"
      fontSize={24}
      wordWrap
      valign="middle"
      at={[56, 822, 330, 100]}
    />
    <Button name="btn_chou" label="抽 奖" at={[410, 832, 240, 88]} />
  </View>
);
