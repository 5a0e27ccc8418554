/*
 * Builds the pieces of pages about stocks and red envelopes. Repeated views carry an index from 0
 * in their names, while the controls inside them are named alike in each copy, so the parent view
 * tells them apart. Apart from `NoStocks`, the exported pieces bring no box of their own: their
 * children are placed in the box of whoever uses them.
 */
import { Box, Image, Panel, View } from './boxes';
import { Button, CheckBox } from './buttons';
import type { PropertiesOf } from './controls';
import { Icon, ItemCell } from './game';
import { Label, RichText } from './texts';

/**
 * Ends with a slash, as file names are appended directly.
 */
const market = 'ui/zhengjiaohui3/';

/** The sectors that news speak of, or the one of a stock. */
export const Sectors = ({
  at: [x, y],
  names = ['科技'],
}: {
  /**
   * Upper left corner of the first tag. The second begins 118 farther right, which leaves 8
   * between tags 110 wide, so both together take 228.
   */
  at: readonly [number, number];
  /**
   * Two tags are built whatever is passed, and the number of names only decides which are visible.
   * With one name the second tag is hidden and holds a filler text; an empty list hides both, and
   * a third name is never drawn.
   */
  names?: string[];
}) =>
  [0, 1].map((i) => (
    <View name={`view_effect${i}`} at={[x + 118 * i, y, 110, 40]} visible={i < names.length}>
      <Label
        night={[0, 0, 110, 40]}
        name="label_effect"
        color="#ffe27a"
        fontSize={24}
        align="center"
        at={[6, 0, 98, 38]}
        sample={names[i] ?? '金融'}
      />
    </View>
  ));

/** The sign of a listed company and its name. */
export const Company = ({ size = 108, plate = 1, y = 16 }: { size?: number; plate?: number; y?: number }) => (
  <>
    <Image name="image_icon" skin={`${market}gs_guitar.png`} at={[14, y, size, size]} />
    <Image name="image_type" skin={`${market}tu_gsmzdi${plate}_2.png`} at={[size + 28, 14, 230, 46]} />
    <Label
      name="label_name"
      look="white"
      fontSize={28}
      align="center"
      at={[size + 38, 14, 210, 44]}
      sample="六弦琴厂"
    />
  </>
);

/** A kind of red envelope: what can be in it, and the keys that it takes. */
const Envelope = ({ i, y }: { i: number; y: number }) => (
  <View name={`view_${i}`} at={[0, y, 692, 376]}>
    <Image name="image_bg" skin={`${market}tu_hb1_${i + 1}.png`} at={[0, 0, 692, 376]} />
    <Label
      name="label_desc"
      fontSize={24}
      wordWrap
      at={[240, 30, 410, 84]}
      sample="豪华大红包，奖励全面升级，每次打开都会得到其中一种奖励。"
    />
    <Image skin="ui/tongyong/inset.png" at={[224, 122, 446, 106]} />
    <Panel name="panel_item" direction="horizontal" at={[230, 134, 433, 84]}>
      {[0, 1, 2, 3, 4, 5].map((cell) => (
        <ItemCell name={`view_item${cell}`} size={81} at={[100 * cell, 1]} />
      ))}
    </Panel>
    <Box name="box_checkBox" at={[226, 264, 130, 72]} mouseEnabled>
      <CheckBox name="checkBox" label="十连" at={[4, 14]} />
    </Box>
    <Box at={[362, 272, 122, 56]}>
      <Image skin="ui/tongyong/night.png" at={[14, 4, 108, 44]} />
      <Image name="image_cost" skin="ui/icon/wp_old-key.png" at={[0, 0, 52, 52]} />
      <Label name="label_cost" look="white" align="center" at={[50, 4, 66, 44]} sample="3" />
    </Box>
    <Button name="btn_open" label="打 开" width={176} at={[488, 254]} />
  </View>
);

/**
 * Stacks two envelopes: with the default gap the second begins at 392 and ends at 768. The index
 * also picks the picture, counted from 1, so `view_0` shows `tu_hb1_1.png`.
 */
export const Envelopes = ({ gap = 16 }: { gap?: number }) =>
  [0, 1].map((i) => <Envelope i={i} y={i * (376 + gap)} />);

/** What the player has of a stock, and what it has brought him. */
export const Holding = ({ look = 'white' }: { look?: 'white' | 'dark' }) => (
  <>
    <Label name="label_have" look={look} at={[24, 0, 290, 56]} sample="当前持有：500股" />
    <Label look={look} align="right" text="盈亏：" at={[330, 0, 100, 56]} />
    <RichText name="label_profit" look="white" fontSize={30} at={[434, 0, 200, 56]} sample="+1280" />
  </>
);

/** Stands where a list has nothing to show. */
export const NoStocks = ({
  title,
  hint,
  ...props
}: PropertiesOf<'Box'> & { title: string; hint?: string }) => (
  <Box name="view_empty" visible={false} {...props}>
    <Box width={480} height={260} centerX={0} centerY={0}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 480, 260]} />
      <Icon picture="bar-chart" size={120} at={[180, 18]} />
      <Label look="heading" text={title} align="center" at={[20, 144, 440, 50]} />
      <Label look="soft" text={hint} align="center" at={[20, 196, 440, 42]} />
    </Box>
  </Box>
);
