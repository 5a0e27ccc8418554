/*
 * Lays out the tutor search: five item cells on an arc, a card with the progress reward, and two
 * search buttons. The seats array places the cells and the box_parent anchors and also sets where
 * the flights end, so an index means the same seat in view_item, box_parent and the tracks.
 * Animation wpk1 moves the middle cell alone and leaves the other four as they are; wpk5 sends all
 * five, each 5 frames after the one before.
 */
import {
  Box,
  Button,
  Counter,
  Image,
  ItemCell,
  Label,
  MoneyBar,
  ProgressBar,
  Screen,
  shaking,
  View,
} from '../kit';

/**
 * Edge of an item cell. Half of it leads from a seat's corner to the cell's centre: the anchor of
 * seat 0 lies at 44 + 58 = 102 and 470 + 58 = 528.
 */
const SIZE = 116;
/** Where the finds come to rest, the best seat in the middle. */
const seats = [
  [44, 470],
  [140, 296],
  [302, 228],
  [464, 296],
  [560, 470],
] as const;
/** They fly out of the book. */
const BOOK = [360, 800] as const;

/**
 * Tracks for one cell, keyed by its index, so several flights merge into one object without
 * overwriting each other. The value at frame 0 is repeated at the start frame to keep a later cell
 * waiting, unseen, at the book. With start 0 the two keys fall together and hold the same value.
 */
const flight = (i: number, start: number) => {
  const [x, y] = seats[i];
  // The cell is opaque after 2 frames and lands after 12. In wpk5 the last one starts at 20 and
  // lands at 32, about 1.3 seconds at 24 frames per second.
  const from = start + 2;
  const to = start + 12;
  return {
    [`view_item${i}.alpha`]: { 0: 0, [start]: 0, [from]: 1 },
    [`view_item${i}.x`]: { 0: BOOK[0] - SIZE / 2, [start]: BOOK[0] - SIZE / 2, [to]: [x, 'sineOut'] },
    [`view_item${i}.y`]: { 0: BOOK[1], [start]: BOOK[1], [to]: [y, 'backOut'] },
  } as const;
};

/**
 * The index picks the side, the names and the price sample. The test i === 1 yields false for the
 * first button, whereas a bare i would pass the number 0 on as a child.
 */
const Search = ({ i }: { i: 0 | 1 }) => (
  <Box at={[i ? 376 : 36, 1060, 308, 170]}>
    <Button
      name={i ? 'btn_five' : 'btn_one'}
      label={i ? '探寻五次' : '探寻一次'}
      skin={i ? 'primary' : 'secondary'}
      width={300}
      at={[4, 60]}
    />
    <Counter
      image={`img_cost_${i}`}
      icon="ui/icon/item_1.png"
      label={`lab_cost_${i}`}
      colored
      at={[56, 4]}
      sample={i ? '480' : '7/1'}
    />
    {i === 1 && <Box name="box_discount_1" at={[232, 36, 80, 60]} visible={false} mouseEnabled={false} />}
  </Box>
);

/** The library where a great book finds tutors. */
export default (
  <Screen
    title="导师探寻"
    money={<MoneyBar at={[16, 12]} />}
    background="ui/tonggao_tx/bg_library.jpg"
    animations={{
      wpk1: { fps: 24, tracks: flight(2, 0) },
      wpk5: { fps: 24, tracks: Object.assign({}, ...seats.map((_, i) => flight(i, 5 * i))) },
    }}
  >
    <Box name="box_ava" at={[0, 0, 720, 1280]} mouseThrough mouseEnabled={false} />
    {seats.map(([x, y], i) => (
      <Box name={`box_parent${i}`} at={[x + SIZE / 2, y + SIZE / 2, 1, 1]} mouseEnabled={false} />
    ))}
    {seats.map((seat, i) => (
      <ItemCell name={`view_item${i}`} size={SIZE} at={seat} />
    ))}
    <Box at={[16, 912, 688, 136]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 688, 136]} />
      <View
        name="view_reward"
        at={[18, 10, 112, 112]}
        mouseEnabled
        animations={{
          wei: shaking('image_icon'),
        }}
      >
        <Image name="image_icon" skin="ui/baoxiang/tu_bx1.png" at={[0, 0, 112, 112]} middle />
      </View>
      <Label look="heading" fontSize={28} text="累计探寻奖励" at={[148, 16, 250, 44]} />
      <ProgressBar name="progressBar_jd" tone="pink" value={0.4} at={[148, 72, 330, 40]} />
      <Label name="lab_jd" look="white" fontSize={24} align="center" at={[148, 70, 330, 40]} sample="2/5" />
      <Box name="box_reward" at={[500, 24, 170, 88]} mouseEnabled>
        <Button label="导师预览" skin="small_blue" width={170} at={[0, 4]} mouseEnabled={false} />
      </Box>
    </Box>
    <Search i={0} />
    <Search i={1} />
    <Box name="box_reward_pre" at={[120, 800, 230, 116]} visible={false}>
      <Image skin="ui/tongyong/night.png" at={[0, 0, 230, 116]} />
      <ItemCell name="item_pre_0" size={84} at={[20, 16]} />
      <ItemCell name="item_pre_1" size={84} at={[124, 16]} />
    </Box>
    <Button name="image_tip" skin="help" at={[20, 180]} visible={false} />
  </Screen>
);
