/*
 * Puts three views behind one row of tabs: a challenge with three rivals, a ranking and a shop.
 * All three fill the same box_tab, follow the order of the tab labels, and only the challenge
 * starts visible, so switching tabs means showing one box and hiding the other two. The counters,
 * title, tabs and help button go into the screen's money slot, and box_tab starts at 176 to stay
 * clear of the tabs, which end at 156. Inside the views, parts are tied to the top, the centre or
 * the bottom, so the layout follows the height of the screen.
 */
import { Badge, Body, Box, Button, Counter, Image, ItemCell, Label, List, Screen, Tabs, View } from '../kit';
import { rankSamples } from '../kit/rankings';

/**
 * Shared by the panels of all three views, so a change here alters the challenge, the ranking and
 * the shop together.
 */
const card = 'ui/tongyong/card.png';

/** The strongest stands in the middle, a little higher. */
const rivals = [
  { x: 6, y: 60, plate: 4, name: '橙子娱乐', ava: 'star_15' },
  { x: 244, y: 0, plate: 3, name: '星河唱片', ava: 'star_19' },
  { x: 482, y: 60, plate: 5, name: '麦田音乐', ava: 'star_20' },
];

/**
 * Layers one rival from back to front: glow, pedestal, avatar, title, plate and texts. The plate
 * begins at y 336, just before the avatar ends at 338, and its three labels lie on it, so they
 * have to come after it and move with it.
 */
const Rival = ({ i }: { i: number }) => {
  // Two numbers pick the pictures: the pedestal follows the position, as i + 1, while the plate is
  // stored in the entry. The middle rival, index 1, stands on pedestal 2 but has plate 3.
  const { x, y, plate, name, ava } = rivals[i];
  return (
    <View name={`view_player${i}`} at={[x, y, 232, 480]} mouseEnabled>
      <Image skin="ui/tongyong/glow.png" at={[6, 60, 220, 260]} alpha={0.7} />
      <Image skin={`ui/jingjichang/tu_tai${i + 1}.png`} at={[-4, 274, 240, 96]} />
      <Image name="image_ava" skin={`ui/icon/${ava}.png`} at={[26, 68, 180, 270]} sample="" />
      <Image name="image_ch" skin="ui/chenghao/ch_1.png" at={[35, 0, 162, 54]} />
      <Image name="image_plate" skin={`ui/jingjichang/tu_rdi${plate}.png`} at={[4, 336, 224, 140]} />
      <Label name="label_name" look="white" align="center" at={[14, 344, 204, 40]} sample={name} />
      <Label
        name="label_rank"
        look="white"
        color="#ffe27a"
        fontSize={24}
        align="center"
        at={[14, 382, 204, 36]}
        sample="排名：85"
      />
      <Label
        name="label_force"
        look="white"
        fontSize={24}
        align="center"
        at={[14, 416, 204, 36]}
        sample="能力：12.8万"
      />
    </View>
  );
};

/**
 * Three parts keep to different edges: the player's own card to the top, the rivals to the centre,
 * raised by 116, and the controls to the bottom. On a taller screen the rivals move down by half
 * of the extra height, while the controls keep their distance of 16 from the lower edge. The
 * hidden box_tip comes last so that it lies over the rest. Its lower edge is 252 above the bottom,
 * and btn_quick reaches up to 16 + 336 - 128 = 224, so the hint opens 28 above the button it
 * explains.
 */
const challenge = (
  <Box name="box_qmxx" left={0} right={0} top={0} bottom={0} mouseThrough>
    <Box at={[14, 0, 692, 108]}>
      <Image skin={card} at={[0, 0, 692, 108]} />
      <Label name="txt_rank" look="heading" fontSize={30} at={[26, 10, 260, 46]} sample="我的排名:86" />
      <Label name="txt_fight" look="price" fontSize={26} at={[26, 54, 280, 42]} sample="我的能力：12.8万" />
      <Button name="btn_my" label="我的阵容" skin="small_blue" width={170} at={[320, 16]} />
      <Button name="btn_record" label="对战记录" skin="small" width={170} at={[504, 16]} />
    </Box>
    <Box width={720} height={560} left={0} centerY={-116} mouseThrough>
      {rivals.map((_, i) => (
        <Rival i={i} />
      ))}
    </Box>
    <Box width={692} height={336} left={14} bottom={16} mouseThrough>
      <Box at={[0, 0, 692, 86]} mouseThrough>
        <Button name="btn_draft_refresh" label="换一批" skin="small_green" width={170} at={[198, 4]} />
        <Box at={[380, 14, 130, 52]}>
          <Image skin="ui/tongyong/night.png" at={[18, 4, 112, 44]} />
          <Image skin="ui/icon/item_1.png" at={[0, 0, 52, 52]} />
          <Label name="txt_num" look="white" align="center" at={[50, 4, 76, 44]} sample="免费" />
        </Box>
      </Box>
      <Image skin={card} at={[0, 96, 692, 224]} />
      <Box at={[20, 112, 130, 190]}>
        <Button name="btn_times_gift" skin="ui/baoxiang/tu_bx4.png" stateNum={1} at={[13, 0, 104, 104]} />
        <Badge name="image_red_gift" at={[98, 0]} />
        <Label name="txt_pro" look="soft" align="center" at={[-4, 106, 138, 40]} sample="进度3/5" />
      </Box>
      <Label look="soft" fontSize={26} text="今日挑战" at={[168, 116, 116, 50]} />
      <Label name="txt_yc_count" look="price" fontSize={32} at={[288, 116, 110, 50]} sample="10/10" />
      <Button name="btn_count_add" skin="add" at={[396, 104]} />
      <Label look="soft" fontSize={26} text="人气加成" at={[168, 206, 116, 50]} />
      <Label name="label_add_num" look="price" fontSize={32} at={[288, 206, 70, 50]} sample="0" />
      <Button name="btn_yc_add" skin="add" at={[396, 194]} visible={false} />
      <Button name="btn_quick" label="快速五连" skin="pink" width={200} at={[474, 128]} />
      <Button name="btn_tip" skin="help" at={[542, 220]} />
    </Box>
    <Box name="box_tip" width={520} height={110} left={180} bottom={252} visible={false}>
      <Label
        night={[0, 0, 520, 110]}
        fontSize={24}
        text="一次完成五场挑战，对手是右侧的公司。挑战券会优先使用。"
        wordWrap
        leading={6}
        at={[24, 8, 472, 92]}
      />
    </Box>
  </Box>
);

/**
 * Only the list in the middle stretches. It has no height of its own but runs from 346, just below
 * the leader's card that ends at 336, to 100 above the bottom, where the player's own row reaches
 * up to 10 + 84 = 94. If the card or the row changes its height, the list's top or bottom has to
 * follow. The four reward cells are named view_reward0 to view_reward3 and use a step of 98, so
 * they end at 382 within a box of 400.
 */
const ranking = (
  <Box name="box_rank" left={0} right={0} top={0} bottom={0} mouseThrough visible={false}>
    <Box at={[14, 0, 692, 336]}>
      <Image skin={card} at={[0, 0, 692, 336]} />
      <Image skin="ui/tongyong/glow.png" at={[10, 40, 200, 260]} />
      <Image skin="ui/jingjichang/tu_tai2.png" at={[16, 250, 188, 74]} />
      <Image name="image_top_ava" skin="ui/icon/star_19.png" at={[48, 104, 124, 182]} sample="" />
      <Image skin="ui/tongyong/tu_top1.png" at={[216, 44, 60, 60]} />
      <Label name="label_top_name" look="heading" at={[286, 46, 380, 54]} sample="星河唱片" />
      <Label name="label_top_force" look="price" at={[222, 108, 440, 42]} sample="能力：128.5万" />
      <Label look="soft" text="榜首每日奖励" at={[222, 156, 240, 38]} />
      <Box name="box_reward" at={[222, 202, 400, 92]}>
        {[0, 1, 2, 3].map((i) => (
          <ItemCell name={`view_reward${i}`} size={88} at={[98 * i, 0]} />
        ))}
      </Box>
    </Box>
    <List
      name="list_rank"
      cell="component.JingJiChangT_PHBUI"
      columns={1}
      gap={8}
      left={14}
      top={346}
      bottom={100}
      width={692}
      hideScrollBar
      sample={rankSamples(5, undefined, ['label_rank', 'image_rank'])}
    />
    <Box width={692} height={84} left={14} bottom={10}>
      <Label night={[0, 0, 692, 84]} text="我的排名" at={[28, 18, 116, 48]} />
      <Label
        name="txt_zj_top"
        look="white"
        color="#ffe27a"
        fontSize={34}
        at={[146, 16, 110, 52]}
        sample="86"
      />
      <Label
        name="label_lz_num"
        look="white"
        fontSize={24}
        wordWrap
        align="right"
        at={[262, 6, 404, 72]}
        sample="每日奖励将在23：30后通过邮件陆续发放"
      />
    </Box>
  </Box>
);

/**
 * The list takes whatever height is left above the refresh bar, which ends at 10 + 120 = 130 from
 * the bottom, 10 short of the list. Its cell is the same component that the guild's shop uses, at
 * the same width of 684, so changing that cell affects both shops. The coin overlaps the left end
 * of its dark plate, and the price starts at 408, exactly where the coin ends.
 */
const shop = (
  <Box name="box_shop" left={0} right={0} top={0} bottom={0} mouseThrough visible={false}>
    <List
      name="list_shop"
      cell="component.YinYueShangChengT_2UI"
      columns={1}
      gap={10}
      left={18}
      top={0}
      bottom={140}
      width={684}
      hideScrollBar
      sample={3}
    />
    <Box width={684} height={120} left={18} bottom={10}>
      <Image skin={card} at={[0, 0, 684, 120]} />
      <Label name="txt_shop_time" look="soft" at={[24, 34, 330, 48]} sample="下次刷新时间：05:30:12" />
      <Image skin="ui/tongyong/night.png" at={[376, 36, 112, 44]} />
      <Image skin="ui/icon/item_1.png" at={[360, 34, 48, 48]} />
      <Label name="txt_cost" look="white" align="center" at={[408, 36, 76, 44]} sample="30" />
      <Button name="btn_refresh" label="刷 新" skin="small" width={160} at={[502, 22]} />
    </Box>
  </Box>
);

/** The draft of the whole country: whom to challenge, how everybody stands, and what the coins buy. */
export default (
  <Screen
    money={[
      <Counter
        name="box_item"
        icon="ui/icon/item_12.png"
        label="label_item"
        add
        at={[16, 12]}
        sample="860"
      />,
      <Counter
        name="box_dj"
        icon="ui/icon/wp_microphone.png"
        label="label_dj"
        add
        at={[226, 12]}
        sample="5"
      />,
      <Image name="image_title" skin="ui/jingjichang/bt_qmxx.png" at={[430, 4, 280, 66]} />,
      <Tabs name="btn_tab" labels={['挑战', '排行', '商店']} at={[16, 82, 500, 74]} />,
      <Button name="btn_tips" skin="help" at={[538, 78]} />,
    ]}
    background="ui/jingjichang/bg_draft.jpg"
  >
    <Body>
      <Box name="box_tab" left={0} right={0} top={176} bottom={0} mouseThrough>
        {challenge}
        {ranking}
        {shop}
      </Box>
    </Body>
  </Screen>
);
