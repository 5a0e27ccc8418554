/*
 * Builds a page of three full-size layers, for the rankings, the player's entries and the company
 * prizes, which lie on top of each other in box_tab. The rankings start visible and the other two
 * hidden, in the same order as the labels of btn_tab at the foot. The entries and the prizes hold
 * further layers of their own that share one place in the same way, so a switch must hide one as
 * it shows the next. Sizes are worked out for a height of 1280, while top and bottom let the
 * middle part stretch on other screens.
 */
import {
  Body,
  Box,
  Button,
  CloseButton,
  CompanyBadge,
  Icon,
  Image,
  Label,
  List,
  Page,
  Panel,
  RichText,
  TabButton,
  Tabs,
} from '../kit';
import { Cells, EntrySlot, Nominee, Plate } from '../kit/award';

/** Between the title and the tabs at the foot. */
const TOP = 100;
/**
 * Height of the strip at the foot, used twice over: box_bottom starts at 1280 - 142 = 1138, and
 * the slots, the bracket and the prizes stop this far above the bottom edge. The rankings don't
 * use it. Their own row sits at bottom 150 and their list at 238, so both need changing by hand if
 * this grows.
 */
const FOOT = 142;

/**
 * A bar of column titles above a list. The two bars of the rankings take the same place, so one of
 * them has to be hidden.
 */
const Heading = ({
  name,
  columns,
  hidden,
}: {
  name: string;
  /**
   * Text, left edge and width of each title, measured from the left of the 692 wide bar: ['公司',
   * 190, 200] is centred between 190 and 390.
   */
  columns: readonly (readonly [string, number, number])[];
  /**
   * Left out, it is undefined, and the bar is visible.
   */
  hidden?: boolean;
}) => (
  <Box name={name} at={[14, 180, 692, 50]} visible={!hidden}>
    <Plate at={[0, 0, 692, 50]} />
    {columns.map(([text, x, width]) => (
      <Label look="white" color="#ffe27a" fontSize={24} align="center" text={text} at={[x, 0, width, 50]} />
    ))}
  </Box>
);

/**
 * Shared by both bars, so the first column stays put when they change over. The type is spelled
 * out because a bare array would be inferred as (string | number)[], which doesn't fit the tuples
 * of columns.
 */
const rank: readonly [string, number, number] = ['排名', 4, 86];
/**
 * Sample rows for the list. Places 1 to 3 get a medal picture and an empty label; from 4 on the
 * picture is hidden and the number is written. The background stops at the fourth, so place 6 uses
 * di_6_4 with its label "6".
 */
const places = [1, 2, 3, 4, 5, 6].map((place) => ({
  label_rank: place > 3 ? `${place}` : '',
  image_rank: place > 3 ? { visible: false } : `ui/tongyong/tu_top${place}.png`,
  image_bg: `ui/tongyong/di_6_${Math.min(place, 4)}.png`,
}));

/**
 * The first layer. The player's own row is 84 high at bottom 150, so its upper edge lies 234 above
 * the foot, and the list's bottom of 238 leaves a gap of 4. At a height of 1280 that agrees with
 * the list's own numbers: 236 + 806 = 1042 = 1280 - 238.
 */
const rankings = (
  <Box name="box_pm" x={0} width={720} top={0} bottom={0}>
    <Tabs name="tab_rank" labels={['单曲榜', '销量榜']} at={[14, TOP, 420, 72]} />
    <Heading name="box_general_title" hidden columns={[rank, ['公司', 190, 200], ['唱片', 448, 230]]} />
    <Heading name="box_player_rank_title" columns={[rank, ['公司', 190, 200], ['总销量', 448, 230]]} />
    <List
      name="list_rank"
      cell="component.PingJiangT_YYDJS1UI"
      columns={1}
      gap={10}
      at={[14, 236, 692, 806]}
      top={236}
      bottom={238}
      sample={places}
    />
    <Box name="box_empty" at={[14, 420, 692, 300]} visible={false}>
      <Icon picture="trophy" size={130} at={[281, 10]} alpha={0.8} />
      <Label look="white" fontSize={30} text="还没有人上榜" align="center" at={[20, 150, 652, 50]} />
      <Label
        look="white"
        fontSize={24}
        text="录制唱片，抢先登上榜首"
        align="center"
        at={[20, 204, 652, 42]}
      />
    </Box>
    <Box name="box_my" x={14} width={692} height={84} bottom={150}>
      <Plate at={[0, 0, 692, 84]} />
      <Label look="white" text="我的排名" at={[28, 0, 120, 84]} />
      <Label
        name="label_my_rank"
        look="white"
        color="#ffe27a"
        fontSize={36}
        at={[150, 0, 150, 84]}
        sample="12"
      />
      <Label
        name="label_my_sale"
        look="white"
        fontSize={28}
        align="right"
        at={[300, 0, 364, 84]}
        sample="总销量：128.5万"
      />
    </Box>
  </Box>
);

/** Where the player's company competes, how it stands, and what that is worth. */
const standing = (
  <Box at={[14, TOP, 692, 246]}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 246]} />
    <Panel name="panel_zu" at={[10, 10, 672, 132]} mouseEnabled={false}>
      <Image name="image_zuBg" skin="ui/pingjiang2/tu_sq2.jpg" at={[0, -84, 672, 300]} />
    </Panel>
    <Image skin="ui/tongyong/veil.png" at={[10, 10, 672, 132]} alpha={0.45} />
    <Image name="image_zu" skin="ui/pingjiang2/tu_sqm2.png" at={[14, 8, 156, 135]} mouseEnabled />
    <Label
      name="lab_range"
      look="white"
      fontSize={24}
      at={[178, 18, 400, 36]}
      sample="范围：成长传媒公司 - 知名娱乐集团"
    />
    <Label
      name="lab_rank"
      look="white"
      color="#ffe27a"
      fontSize={32}
      at={[178, 56, 220, 44]}
      sample="排名：12"
    />
    <Label name="lab_time" look="white" fontSize={24} at={[178, 102, 400, 36]} sample="距离颁奖：05:12:33" />
    <CompanyBadge name="img_cur_area" size={96} at={[580, 28]} middle />
    <Box name="box_reward" at={[10, 138, 672, 92]} mouseEnabled>
      <Label
        name="lab_pool"
        look="heading"
        fontSize={26}
        wordWrap
        align="center"
        at={[4, 4, 168, 80]}
        sample="排名奖励预览"
      />
      <Box name="box_cells" at={[160, 2, 504, 84]}>
        <Box name="box_grid" width={280} height={56} centerX={13} centerY={0} scale={1.5}>
          <Cells name="view_grid" from={1} count={5} size={52} step={56} at={[2, 2]} />
        </Box>
      </Box>
    </Box>
  </Box>
);

/**
 * Step from one slot to the next: the upper three start at 6, 240 and 474, the lower two at 122
 * and 356, about half a step in, so they sit between those above.
 */
const COLUMN = 234;
/**
 * Takes the same area as the bracket, which starts hidden. The slots are numbered from 1 across
 * both rows, the lower row being 4 and 5, and slot 5 is the one given open. The content has a
 * fixed height of 650 and is centred, so a taller screen adds space around it and doesn't stretch
 * it.
 */
const slots = (
  <Box name="box_zp" x={14} width={692} top={424} bottom={FOOT}>
    <Box name="box_slots" width={692} height={650} centerX={0} centerY={0}>
      <Plate at={[0, 0, 692, 54]} />
      <Label name="lab_sale" look="white" at={[24, 0, 280, 54]} sample="今日销量：128.5万" />
      <RichText
        name="label_tips2"
        look="white"
        fontSize={24}
        align="right"
        at={[290, 8, 380, 40]}
        sample="限定唱片计入总销量时+100%"
      />
      {[0, 1, 2].map((i) => (
        <EntrySlot i={i + 1} at={[6 + COLUMN * i, 66]} />
      ))}
      {[0, 1].map((i) => (
        <EntrySlot i={i + 4} at={[122 + COLUMN * i, 350]} open={i === 1} />
      ))}
    </Box>
  </Box>
);

/**
 * An empty box with no children of its own. Both groups cover the whole of box_pages, so only one
 * should be visible.
 */
const Group = ({ name, hidden }: { name: string; hidden?: boolean }) => (
  <Box name={name} at={[0, 0, 689, 714]} visible={!hidden} />
);

/** Who would meet whom. */
const bracket = (
  <Box name="box_fz" x={14} width={692} top={424} bottom={FOOT} visible={false}>
    <Box name="box_groups" width={692} height={714} centerX={0} centerY={0}>
      <Image skin="ui/tongyong/night.png" at={[-10, -8, 712, 730]} alpha={0.75} />
      <Box name="box_pages" at={[1, 0, 689, 714]}>
        <Group name="box_AGame" />
        <Group name="box_BGame" hidden />
        <Image
          name="image_main"
          skin="ui/pingjiang_tongyong/tu_fz.png"
          at={[0, 0, 216, 180]}
          visible={false}
        />
      </Box>
      <Label
        name="label_group"
        look="white"
        color="#ffe27a"
        fontSize={40}
        align="center"
        at={[256, 70, 180, 60]}
        sample="A 组"
      />
      <Image skin="ui/icon/wp_trophy.png" at={[281, 150, 130, 130]} />
      <Button name="btn_prev" skin="prev" at={[262, 560]} />
      <Button name="btn_next" skin="next" at={[354, 560]} />
    </Box>
  </Box>
);

/**
 * The second layer, stacked by numbers that depend on each other: the standing ends at 100 + 246 =
 * 346, the tabs run from 350 to 422, and the slots and bracket begin at 424. The count in lab_slot
 * isn't part of the tab; it is drawn after it, over its right end, and the label padding of item0
 * keeps the title clear of it.
 */
const entry = (
  <Box name="box_pj" x={0} width={720} top={0} bottom={0} visible={false}>
    {standing}
    <Tabs name="tab_glm" at={[14, 350, 500, 72]} space={8}>
      <TabButton name="item0" label="入围作品" labelPadding="0,70,6,0" at={[0, 0, 246, 72]} />
      <TabButton name="item1" label="分组对阵" at={[254, 0, 246, 72]} />
    </Tabs>
    <Label name="lab_slot" look="white" fontSize={24} at={[170, 350, 76, 66]} sample="3/5" />
    {slots}
    {bracket}
  </Box>
);

/**
 * Keeps the stage in the middle of its area; the height is added where this is spread. At 1280 the
 * area is 1280 - 100 - 142 = 1038 high, so a stage of 1010 leaves 14 above and below.
 */
const center = { width: 720, centerX: 0, centerY: 0 } as const;

/** Before the nominations, and once the day is over. */
const announcement = (
  <Box name="box_ks" at={[0, 0, 720, 900]}>
    <Plate at={[120, 560, 480, 150]} />
    <Image name="image_awardName1" skin="ui/pingjiang1/tu_jx1_1.png" at={[130, 570, 460, 64]} />
    <Label
      name="label_time"
      look="white"
      color="#ffe27a"
      fontSize={30}
      align="center"
      at={[130, 640, 460, 60]}
      sample="距离开始：2时5分12秒"
    />
  </Box>
);

/**
 * Five rows, view_1 to view_5, start at 212 and follow every 156, the last at 836. With the stage
 * 1010 high there is no room for a sixth.
 */
const nominees = (
  <Box name="box_rw" at={[0, 0, 720, 1010]} visible={false}>
    <Image name="image_title" skin="ui/pingjiang1/tu_jx2_1.png" at={[150, 4]} />
    <Plate at={[60, 106, 600, 92]} />
    <Image name="image_awardName" skin="ui/pingjiang1/tu_jx1_1.png" at={[176, 106, 368, 51]} />
    <Label
      name="label_rwTime"
      look="white"
      color="#ffe27a"
      align="center"
      at={[70, 152, 580, 42]}
      sample="1时12分30秒后进行颁奖"
    />
    {[0, 1, 2, 3, 4].map((i) => (
      <Nominee name={`view_${i + 1}`} at={[22, 212 + 156 * i]} />
    ))}
  </Box>
);

/**
 * Drawing order matters here: lights, glow and podium come first, so the figure, which reaches
 * down to 650, stands in front of the podium that begins at 590. The side lights are turned by 19
 * degrees either way to lean towards the middle, and anchorX lets them turn about their centre
 * line. The figure has no skin in the layout and needs one set before it shows anything.
 */
const winner = (
  <Box name="box_bj" at={[0, 0, 720, 1010]} visible={false}>
    <Image name="image_lightC" skin="ui/pingjiang1/tu_light.png" at={[230, -330, 260, 1040]} anchorX={0.5} />
    <Image
      name="image_lightL"
      skin="ui/pingjiang1/tu_light.png"
      at={[-10, -330, 260, 1040]}
      anchorX={0.5}
      angle={-19}
    />
    <Image
      name="image_lightR"
      skin="ui/pingjiang1/tu_light.png"
      at={[470, -330, 260, 1040]}
      anchorX={0.5}
      angle={19}
    />
    <Image name="image_lightM" skin="ui/tongyong/glow.png" at={[110, 190, 500, 500]} />
    <Image name="image_lightB" skin="ui/pingjiang1/tu_podium.png" at={[150, 590, 420, 130]} />
    <Image name="image_title2" skin="ui/pingjiang1/tu_jx2_1.png" at={[150, 4]} />
    <Plate at={[190, 108, 340, 64]} />
    <Image name="image_awardName2" skin="ui/pingjiang1/tu_jx1_1.png" at={[176, 114, 368, 51]} />
    <Image name="image_avacom" at={[210, 200, 300, 450]} />
    <Nominee name="view_win" at={[22, 730]} />
    <Button name="btn_sure" label="祝 贺" skin="pink" width={260} at={[230, 890]} />
  </Box>
);

/**
 * The third layer. Announcement, nominees and winner start from the same corner of the stage, with
 * just the announcement visible at first, so they are steps to be shown one at a time.
 */
const prizes = (
  <Box name="tab_xj" x={0} width={720} top={TOP} bottom={FOOT} visible={false}>
    <Box name="box_stage" {...center} height={1010}>
      <Image name="image_title1" skin="ui/pingjiang1/tu_dlm1.png" at={[100, 120]} visible={false} />
      {announcement}
      {nominees}
      {winner}
    </Box>
  </Box>
);

/** The daily award show: rankings, the player's records in it, and prizes for companies. */
export default (
  <Page background="ui/pingjiang1/bg_hall.jpg">
    <Body>
      <Box name="box_tab" x={0} width={720} top={0} bottom={0}>
        {rankings}
        {entry}
        {prizes}
      </Box>
    </Body>
    <Box name="box_top" at={[0, 0, 720, 96]}>
      <Image name="image_bt" skin="ui/pingjiang2/bt_phb.png" at={[10, 20]} />
      <Button name="btn_gz" skin="help" at={[150, 14]} />
      <Button
        name="btn_recycle"
        label="颁奖流程"
        skin="small_blue"
        width={180}
        at={[420, 14]}
        visible={false}
      />
      <CloseButton x={632} y={14} />
    </Box>
    <Box name="box_bottom" at={[0, 1280 - FOOT, 720, FOOT]}>
      <Image skin="ui/tongyong/window.png" at={[-10, 14, 740, 200]} />
      <Tabs name="btn_tab" labels={['排行榜', '我的入围', '企业奖项']} at={[26, 40, 668, 84]} />
    </Box>
  </Page>
);
