/*
 * Stacks a list of venues, a line with the total income and two cards for longer shows. The list's
 * samples go through the states of a row: a venue at work, an empty place, and a locked place that
 * keeps its lock and tells how to open it. An empty or locked row swaps box_venue for box_empty,
 * and the two are always set together.
 */
import { Box, Button, Image, Label, List, RichText, Window } from '../kit';

/**
 * Name, description and cost, in the order in which the card takes them apart.
 */
const leases = [
  ['加演一场', '演出时间延长1小时', '20'],
  ['连演两场', '演出时间延长2小时', '35'],
];

/** A way to perform longer. */
const Lease = ({ k }: { k: number }) => {
  // Counts from 1, as the part names do, so k = 2 reads the second row with cost 35. A k without a
  // row would fail here.
  const [name, describe, cost] = leases[k - 1];
  // A step of 314 leaves 8 between the cards, and the second ends at 314 + 306 = 620, the full
  // width of the box around them.
  return (
    <Box at={[314 * (k - 1), 0, 306, 262]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 306, 262]} />
      <Label
        name={`txt_name${k}`}
        look="heading"
        fontSize={30}
        align="center"
        at={[10, 8, 286, 46]}
        sample={name}
      />
      <RichText name={`txt_desc${k}`} fontSize={24} align="center" at={[10, 56, 286, 38]} sample={describe} />
      <Label name={`txt_count${k}`} look="soft" align="center" at={[10, 94, 286, 38]} sample="剩余次数：3" />
      <Image skin="ui/tongyong/night.png" at={[86, 136, 138, 40]} />
      <Image name={`image_cost${k}`} skin="ui/icon/item_1.png" at={[72, 132, 46, 46]} />
      <Label name={`txt_cost${k}`} look="white" align="center" at={[122, 136, 96, 38]} sample={cost} />
      <Button name={`btn_buy${k}`} label="租 赁" skin="small" width={180} at={[63, 180]} />
    </Box>
  );
};

/** Where the company performs now, and how to perform longer. */
export default (
  <Window
    title={<Image name="image_title" skin="ui/shangyeyanchu1/bt_wdyccg.png" width={300} height={66} />}
    padding={[80, 14, 30, 14]}
  >
    <Box grow>
      <Image skin="ui/tongyong/inset.png" left={0} right={0} top={0} bottom={0} />
      <List
        name="list"
        cell="component.ShangYeYanChuT_WDYCCG1UI"
        columns={1}
        gap={8}
        at={[2, 8, 656, 556]}
        hideScrollBar
        sample={[
          {},
          {
            box_venue: { visible: false },
            box_empty: { visible: true },
            image_lock: { visible: false },
            btn_go: '快速演出',
          },
          {
            box_venue: { visible: false },
            box_empty: { visible: true },
            txt_desc: '达到VIP3解锁',
            btn_go: '前往解锁',
          },
        ]}
      />
    </Box>
    <Box height={76}>
      <Label name="txt_all" look="price" at={[12, 12, 400, 52]} sample="总收益：12/分钟" />
      <Button name="btn_record" label="演出记录" skin="small_blue" width={180} at={[468, 0]} />
    </Box>
    <Box height={262}>
      <Box at={[20, 0, 620, 262]} mouseThrough>
        <Lease k={1} />
        <Lease k={2} />
      </Box>
    </Box>
  </Window>
);
