/*
 * Lays out the repeated parts of the award show: slots for records, nominees, rows of item cells
 * and dark plates. Callers give a position, and mostly the names by which the controls are found;
 * sizes inside a slot or a nominee are fixed. Samples fill in example texts. Slots and nominees
 * are views, so the same inner names can occur in several of them without a clash.
 */
import { Box, Image, View } from './boxes';
import { ItemCell, RecordIcon } from './game';
import { Label, RichText } from './texts';

// What the award show has several times.

type At = readonly [x: number, y: number, width: number, height: number];

/** A record of the player in the show, or the room for one. */
export const EntrySlot = ({
  i,
  at: [x, y],
  open,
}: {
  /**
   * Goes into the name of the view and picks the example cover: 2 gives `view_cp2` and `cp_6.jpg`.
   */
  i: number;
  /**
   * Only the upper left corner; the slot is always 212 by 272.
   */
  at: readonly [number, number];
  /**
   * True shows `state_0`, the invitation to record, and hides `state_2`, the record with its
   * sales. The locked `state_1` starts hidden in either case.
   */
  open?: boolean;
}) => (
  <View name={`view_cp${i}`} at={[x, y, 212, 272]}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 212, 272]} />
    <Box name="state_1" at={[0, 0, 212, 272]} visible={false}>
      <Image skin="ui/tongyong/inset.png" at={[36, 56, 140, 140]} />
      <Image skin="ui/tongyong/tu_suo.png" at={[78, 98, 56, 56]} />
    </Box>
    <Box name="state_0" at={[0, 0, 212, 272]} visible={open}>
      <Image skin="ui/tongyong/inset.png" at={[36, 56, 140, 140]} />
      <Image skin="ui/tongyong/tu_jia1.png" at={[74, 94, 64, 64]} alpha={0.7} />
      <Label look="soft" text="去录制一张" align="center" at={[8, 212, 196, 40]} />
    </Box>
    <Box name="state_2" at={[0, 0, 212, 272]} visible={!open}>
      <Image skin="ui/tongyong/inset.png" at={[36, 56, 140, 140]} />
      <Image name="image_icon" skin={`ui/icon/cp_${3 * i}.jpg`} at={[46, 66, 120, 120]} />
      <Image name="image_icon0" skin="ui/icon/cp_1.jpg" at={[46, 66, 78, 78]} visible={false} />
      <Image name="image_icon1" skin="ui/icon/cp_2.jpg" at={[88, 108, 78, 78]} visible={false} />
      <Image name="image_rw" skin="ui/pingjiang_tongyong/tu_rwcg.png" at={[138, 42]} visible={false} />
      <Label
        name="label_sale"
        look="price"
        fontSize={24}
        align="center"
        at={[8, 212, 196, 40]}
        sample="销量：42.6万"
      />
    </Box>
    <Box name="box_style" at={[48, 8, 116, 40]}>
      <Image name="image_style0" skin="ui/tongyong/tu_bq5.png" at={[0, 5, 56, 30]} />
      <Image name="image_style1" skin="ui/tongyong/tu_bq3.png" at={[60, 5, 56, 30]} />
    </Box>
  </View>
);

/** A company that may win a prize, with the record or the artist that it is named for. */
export const Nominee = ({
  name,
  at: [x, y],
  sample,
}: {
  /**
   * Names the outer view only. The controls inside have the same names in every nominee, so this
   * is what tells them apart.
   */
  name: string;
  /**
   * The upper left corner of a card of 676 by 146. The selection frame reaches 4 beyond it to the
   * left, top and right, so neighbours need some room.
   */
  at: readonly [number, number];
  /**
   * Handed to the view as it is, next to the samples that the labels have themselves.
   */
  sample?: object;
}) => (
  <View name={name} at={[x, y, 676, 146]} sample={sample}>
    <Box name="box_root" at={[0, 0, 676, 146]} middle>
      <Image name="image_bg" skin="ui/pingjiang1/tu_tm1.png" at={[0, 0, 676, 146]} />
      <Image skin="ui/tongyong/head.png" at={[18, 18, 106, 106]} />
      <Image name="img_head" skin="ui/q_head/head_3.jpg" at={[27, 26, 88, 88]} />
      <Box name="box_name" at={[138, 14, 262, 112]}>
        <Label name="label_name" fontSize={28} at={[0, 8, 262, 44]} sample="橙子娱乐" />
        <Label name="label_starName" look="soft" at={[0, 60, 262, 40]} sample="入围艺人：洛依依" />
      </Box>
      <RecordIcon name="view_cp" size={104} at={[410, 18]} />
      <RichText name="label_cpName" fontSize={26} at={[524, 22, 140, 44]} sample="夏天的风" />
      <Label name="label_sale" look="price" at={[524, 72, 140, 40]} sample="42.6万" />
      <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 684, 152]} visible={false} />
    </Box>
  </View>
);

/** Item cells in a row, named with numbers. */
export const Cells = ({
  name,
  count,
  from = 0,
  size,
  step,
  at: [x, y],
}: {
  /**
   * The start of each name; the number follows directly. With `item`, a `from` of 2 and a `count`
   * of 3 the cells are `item2`, `item3` and `item4`.
   */
  name: string;
  /**
   * Zero gives an empty row.
   */
  count: number;
  /**
   * Shifts only the numbers in the names, not the places: the first cell stands at `at` whatever
   * this is.
   */
  from?: number;
  size: number;
  /**
   * From the left edge of one cell to that of the next, so it includes the gap: with 100 and a
   * start at 20 the cells stand at 20, 120 and 220.
   */
  step: number;
  at: readonly [number, number];
}) =>
  Array.from({ length: count }, (_, i) => (
    <ItemCell name={`${name}${from + i}`} size={size} at={[x + step * i, y]} />
  ));

/** Dark glass with words. */
export const Plate = ({ at }: { at: At }) => <Image skin="ui/tongyong/night.png" at={at} />;
