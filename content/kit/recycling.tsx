/*
 * Builds three panels that fill the same area of one window: recycling, a shop and resets. They
 * lie on top of each other, and only `Recycling` starts visible, so changing panels means showing
 * one and hiding the others. `Recycling` and `Resets` follow the same pattern: a hint and a box of
 * returns with its cost share one card, and `Refund` fills the row of returns in both. The picker
 * in `Resets` takes its tabs and lists from `choices`.
 */
import { Box, Image, View } from './boxes';
import { Button, Tabs } from './buttons';
import { Badge, Counter, Icon, ItemCell, ShopRefresh } from './game';
import { List } from './lists';
import { Label } from './texts';

// The three parts of the window where things are given back.

const card = 'ui/tongyong/card.png';
/**
 * One row of returns. Seven cells take 92 * 6 + 84 = 636 of the 640 that the boxes around them
 * offer; an eighth would end at 728, outside the box.
 */
const SEVEN = [0, 1, 2, 3, 4, 5, 6];
/**
 * Shared by the three panels so that they cover each other exactly. It gives distances from top
 * and bottom instead of a height, so the panels grow with the window. `box_showing_sel_touch` in
 * `Resets` uses a top of -176 to cancel this one and reach the upper edge again; change the two
 * together.
 */
const area = { x: 0, width: 720, top: 176, bottom: 0 } as const;

/**
 * The corners in `slots` are worked out for this size: the top slot has its middle at 286 + 74 =
 * 360, half of the width of 720, and the others mirror each other around that line. The pictures
 * in `Slot` are centred for it too, as in 38 + 72 + 38 = 148. Another size needs new numbers in
 * both places.
 */
const SLOT = 148;
/** Around the machine. */
const slots = [
  [286, 100],
  [508, 254],
  [428, 498],
  [144, 498],
  [64, 254],
] as const;

/** A place for something to recycle. */
const Slot = ({ i }: { i: number }) => (
  <View name={`view_cell_${i}`} at={[...slots[i], SLOT, SLOT]} middle mouseEnabled>
    <Image skin="ui/tongyong/head.png" at={[0, 0, SLOT, SLOT]} />
    <Image name="img_add" skin="ui/tongyong/tu_jia1.png" at={[38, 38, 72, 72]} />
    <Box name="box_item" at={[0, 0, SLOT, SLOT]} visible={false} mouseEnabled={false}>
      <Image name="image_item" skin="ui/icon/ht_star_15.png" at={[16, 14, 116, 116]} />
      <Label name="txt_num" look="number" fontSize={28} at={[14, 100, 118, 36]} sample="25" />
    </Box>
  </View>
);

/**
 * Returns the seven cells as a list without a box of their own, so their positions count from the
 * box the caller puts them in. The name is a prefix: `view_item_` at [0, 2] puts `view_item_3` at
 * x 92 * 3 = 276. The two callers use different prefixes, which keeps their cells apart.
 */
const Refund = ({ name, ...props }: { name: string; at: readonly [number, number] }) =>
  SEVEN.map((i) => <ItemCell name={`${name}${i}`} size={84} at={[props.at[0] + 92 * i, props.at[1]]} />);

/**
 * Has two states. At first the hint `box_add_tip` and `btn_oneKey` are visible; `box_cycleback`
 * and `btn_receive` wait hidden in exactly the same places, so both pairs have to be switched
 * together. The slots run clockwise from the top, and their index also makes the names
 * `view_cell_0` to `view_cell_4`. Names inside a slot, such as `box_item`, repeat five times and
 * have to be looked up within their own slot.
 */
export const Recycling = () => (
  <Box name="box_recycle" {...area} mouseThrough>
    <Tabs name="tab_recycle" labels={['艺人资料', '艺人装备']} at={[140, 4, 440, 72]} />
    <Badge name="image_equip_red" at={[552, 0]} visible={false} />
    <Image skin="ui/huishou/tu_jiqi.png" at={[170, 218, 380, 380]} />
    {slots.map((_, i) => (
      <Slot i={i} />
    ))}
    <Box at={[16, 678, 688, 256]}>
      <Image skin={card} at={[0, 0, 688, 256]} />
      <Box name="box_add_tip" at={[0, 0, 688, 256]}>
        <Label name="txt_name" look="heading" align="center" at={[20, 58, 648, 60]} sample="请先添加资料" />
        <Label
          name="txt_name_1"
          look="soft"
          fontSize={26}
          align="center"
          at={[20, 126, 648, 50]}
          sample="回收闲置资料可获得资料碎片"
        />
      </Box>
      <Box name="box_cycleback" at={[0, 0, 688, 256]} visible={false}>
        <Label look="heading" fontSize={28} text="回收获得" at={[28, 12, 300, 44]} />
        <Box name="box_recycle_reward" at={[24, 64, 640, 90]} mouseThrough>
          <Refund name="view_item_" at={[0, 2]} />
        </Box>
        <Label look="soft" fontSize={26} text="回收费用" align="right" at={[150, 178, 150, 50]} />
        <Counter icon="ui/icon/item_1.png" label="txt_recycle_cost" colored at={[320, 176]} sample="10" />
      </Box>
    </Box>
    <Button name="btn_oneKey" label="一键选择" skin="secondary" width={280} at={[220, 954]} />
    <Button name="btn_receive" label="回 收" skin="green" width={280} at={[220, 954]} visible={false} />
  </Box>
);

/**
 * The list stretches between its top and bottom distances, so a taller window shows more of it.
 * Its 140 at the bottom keeps a strip free for `ShopRefresh`, which is fixed to the lower edge and
 * would otherwise lie over the last rows.
 */
export const ContractShop = () => (
  <Box name="box_shop" {...area} mouseThrough visible={false}>
    <List
      name="list_shop"
      cell="component.YinYueShangChengT_2UI"
      columns={1}
      gap={10}
      x={18}
      width={684}
      top={10}
      bottom={140}
      hideScrollBar
      sample={2}
    />
    <ShopRefresh x={18} bottom={12} />
  </Box>
);

/**
 * The order matters: `choices` cuts off the first two entries with `slice(2)` and puts 全部 back in
 * front, so tutors and staff have no UR tab. Their tab numbers differ for that reason: SSR is tab
 * 3 for artists but tab 2 for the other two. An entry added before SP would change what is cut
 * off.
 */
const qualities = ['全部', 'UR', 'SP', 'SSR', 'SR', 'R', 'N'];
/** Whom the player can choose, by kind: the names of tabs and list, and how many stand beside each other. */
const choices = [
  { tabs: 'tab_star_quality', list: 'list_trans_star', cell: 'component.HuiShouT_HH1UI', labels: qualities },
  {
    tabs: 'tb_totur_quality',
    list: 'list_trans_tutor',
    cell: 'component.ZhenRongT_DSUI',
    labels: ['全部', ...qualities.slice(2)],
  },
  {
    tabs: 'tb_staff_quality',
    list: 'list_trans_staff',
    cell: 'component.HuiShouT_HH3UI',
    labels: ['全部', ...qualities.slice(2)],
  },
] as const;

/**
 * The order of parts decides what can be tapped. `box_showing_sel_touch` comes after the main
 * content and before the picker, so once shown it takes taps beside the picker but not those on
 * it. All tabs and lists of `choices` are stacked in one place with the first visible, so a change
 * of kind has to switch both the tabs and the list. The name `box_star` occurs twice, once as the
 * whole panel and once inside `view_trans_star_0`. The picker's background is 680 high in a box of
 * 640 and runs on below the edge.
 */
export const Resets = () => (
  <Box name="box_trans" {...area} mouseThrough visible={false}>
    <Tabs name="tab_trans" labels={['艺人', '导师', '员工']} at={[110, 4, 500, 72]} />
    {[0, 1, 2].map((i) => (
      <Badge name={`image_trans_red_${i}`} at={[250 + 170 * i, 0]} visible={false} />
    ))}
    <Box name="box_item" at={[0, 0, 1, 1]} visible={false} />
    <Box name="box_star" x={0} width={720} top={84} bottom={0} mouseThrough>
      <Box name="box_star_info" at={[0, 0, 720, 1000]} mouseThrough>
        <Image skin="ui/huishou/tu_tai.png" at={[150, 446, 420, 120]} />
        <View name="view_trans_star_0" at={[200, 40, 320, 480]} mouseEnabled>
          <Box name="box_star" at={[0, 0, 320, 480]}>
            <Image name="image_avacom" at={[160, 460, 1, 1]} />
            <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[100, 220, 120, 120]} />
          </Box>
          <Box name="box_tutor" at={[0, 0, 320, 480]} visible={false}>
            <Image skin="ui/tongyong/head.png" at={[40, 150, 240, 240]} />
            <Image name="image_tutor" skin="ui/icon/daoshi_0.png" at={[52, 162, 216, 216]} />
            <Image name="image_add_tutor" skin="ui/tongyong/tu_jia1.png" at={[110, 220, 100, 100]} />
          </Box>
        </View>
        <Box at={[16, 584, 688, 256]}>
          <Image skin={card} at={[0, 0, 688, 256]} />
          <Box name="box_trans_star_tip" at={[0, 0, 688, 256]}>
            <Label
              name="label_trans_star_tip0"
              look="heading"
              align="center"
              at={[20, 58, 648, 60]}
              sample="请先添加艺人"
            />
            <Label
              name="label_trans_star_tip1"
              look="soft"
              fontSize={26}
              align="center"
              at={[20, 126, 648, 50]}
              sample="将选中的艺人的培养进度重置并返还材料"
            />
          </Box>
          <Box name="box_trans_star_cost" at={[0, 0, 688, 256]} visible={false}>
            <Label look="heading" fontSize={28} text="重置返还" at={[28, 12, 300, 44]} />
            <Box name="box_trans_star_cost_grids" at={[24, 64, 640, 90]} mouseThrough>
              <Refund name="view_star_trans_cost_" at={[0, 2]} />
            </Box>
            <Label look="soft" fontSize={26} text="重置费用" align="right" at={[150, 178, 150, 50]} />
            <Counter icon="ui/icon/item_1.png" label="label_price" colored at={[320, 176]} sample="80" />
          </Box>
        </Box>
        <Button name="btn_star_trans" label="选择艺人" skin="secondary" width={280} at={[56, 868]} />
        <Button name="btn_reset" label="重 置" skin="green" width={280} at={[384, 868]} />
      </Box>
    </Box>
    <Box name="box_showing_sel_touch" x={0} width={720} top={-176} bottom={0} mouseEnabled visible={false} />
    <Box name="box_trans_star_sel" x={0} width={720} height={640} bottom={0} visible={false} mouseEnabled>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 720, 680]} mouseEnabled />
      <Label
        name="label_sel_star_tip"
        look="heading"
        fontSize={30}
        align="center"
        at={[60, 18, 600, 50]}
        sample="选择艺人进行重置"
      />
      <Box name="box_trans_star_qua_tab" at={[20, 76, 680, 66]} mouseThrough>
        {choices.map(({ tabs, labels }, i) => (
          <Tabs
            name={tabs}
            labels={labels as unknown as string[]}
            labelSize={24}
            at={[0, 0, 680, 66]}
            visible={i === 0}
          />
        ))}
      </Box>
      <Image skin="ui/tongyong/inset.png" at={[16, 152, 688, 470]} />
      {choices.map(({ list, cell }, i) => (
        <List
          name={list}
          cell={cell}
          columns={4}
          gap={8}
          at={[28, 164, 664, 446]}
          hideScrollBar
          sample={8}
          visible={i === 0}
        />
      ))}
      <View name="box_empty" at={[110, 240, 500, 260]} visible={false}>
        <Icon picture="open-file-folder" size={110} at={[195, 0]} alpha={0.8} />
        <Label
          name="label_tips1"
          look="heading"
          fontSize={30}
          align="center"
          at={[0, 116, 500, 48]}
          sample="暂无艺人"
        />
        <Label name="label_tips2" look="soft" align="center" at={[0, 160, 500, 30]} />
        <Label
          name="label_chat"
          color="#2f76e0"
          fontSize={28}
          underline
          align="center"
          at={[100, 170, 300, 72]}
          text="前往获取>>>"
        />
      </View>
    </Box>
  </Box>
);
