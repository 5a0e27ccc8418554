/*
 * Lays out the audition stage of a contest between companies, with four pages behind one row of
 * tabs. The pages lie on top of each other in box_tab, in the order of the tab labels, and only
 * the first starts visible, so changing a tab means showing one page and hiding the others. The
 * first two pages are built here, while the reward and shop pages come from views named by their
 * path. Some names, such as list_rank and txt_remain's neighbours in the footers, belong to one
 * page only or repeat between pages, so a node is best found through its own page.
 */
import {
  Badge,
  Body,
  Box,
  Button,
  CheckBox,
  Counter,
  Image,
  ItemCell,
  Label,
  List,
  MoneyBar,
  ProgressBar,
  Screen,
  Tabs,
  View,
} from '../kit';
import { rankSamples } from '../kit/rankings';

/**
 * Used for both cards of the auditions and for the large card of the ranking, so another picture
 * here changes all three.
 */
const card = 'ui/tongyong/card.png';

/** The chests stand at the ends of the five parts of the bar. */
const bar = { x: 140, part: 104 };
/**
 * The icon swings for 20 frames and then rests until frame 40, so at 30 frames a second a round
 * takes about 1.3 seconds, half of it still. Both ends are at angle 0, so a repeat does not jerk.
 * The track looks for image_icon, which is why the picture inside each chest must keep that name.
 */
const wobble = {
  fps: 30,
  tracks: { 'image_icon.angle': { 0: 0, 4: -8, 8: 8, 12: -6, 16: 6, 20: 0, 40: 0 } },
} as const;

/**
 * A chest is 72 wide, and the 36 taken off puts its middle on the end of its part of the bar. For
 * i = 0 the part ends at 140 + 104 = 244, so the chest starts at 208; for i = 4 it starts at 624
 * and ends at 696, still on the card, which reaches to 706. The pictures are numbered from 2, so i
 * = 0 shows tu_bx2. The view itself takes the mouse, not the picture in it.
 */
const Chest = ({ i }: { i: number }) => (
  <View
    name={`view_reward_${i}`}
    at={[bar.x + bar.part * (i + 1) - 36, 4, 72, 76]}
    animations={{ wei: wobble }}
    mouseEnabled
  >
    <Image name="image_icon" skin={`ui/baoxiang/tu_bx${i + 2}.png`} at={[0, 2, 72, 72]} middle />
  </View>
);

/**
 * The five parts of the bar are equally wide although the targets 5, 10, 20, 30 and 45 are not
 * evenly spaced, so the bar value is not times divided by 45. The sample shows the sum: 6 times
 * fill the first part and one fifth of the second, (1 + 1/5) / 5 = 0.24. The target numbers use
 * the same x as the chests, so both move together when bar changes. The list stretches between the
 * second card, which ends at 302, and the footer, whose top is 106 above the bottom. The reward
 * preview comes last so that it is drawn over the cards.
 */
const auditions = (
  <View name="view_draft" left={0} right={0} top={0} bottom={0} mouseThrough>
    <Image skin={card} at={[14, 0, 692, 132]} />
    <Label look="soft" text="本周挑战" align="center" at={[28, 22, 112, 38]} />
    <Label name="txt_times" look="price" fontSize={36} align="center" at={[28, 62, 100, 50]} sample="6" />
    <ProgressBar
      name="pro_target"
      tone="green"
      at={[bar.x, 78, 5 * bar.part, 24]}
      value={0.24}
      sample={0.24}
    />
    {[5, 10, 20, 30, 45].map((times, i) => (
      <Label
        name={`txt_target_${i}`}
        look="soft"
        align="center"
        at={[bar.x + bar.part * (i + 1) - 36, 98, 72, 32]}
        sample={`${times}`}
      />
    ))}
    {[0, 1, 2, 3, 4].map((i) => (
      <Chest i={i} />
    ))}
    <Image skin={card} at={[14, 142, 692, 160]} />
    <View name="view_head" at={[30, 162, 120, 120]}>
      <Image skin="ui/tongyong/head.png" at={[0, 0, 120, 120]} />
      <Image name="img_head" skin="ui/q_head/head_3.jpg" at={[10, 9, 100, 100]} />
    </View>
    <Label name="txt_name" look="heading" fontSize={30} at={[166, 154, 330, 46]} sample="星河唱片" />
    <Label name="txt_score" look="price" at={[166, 200, 330, 42]} sample="积分：60" />
    <Label name="txt_force" look="soft" fontSize={26} at={[166, 244, 330, 42]} sample="能力:28.5万" />
    <Button name="btn_lineup" label="我的阵容" skin="small_blue" width={170} at={[520, 152]} />
    <Button name="btn_record" label="对战记录" skin="small" width={170} at={[520, 224]} />
    <List
      name="list_rank"
      cell="component.DingLiuZhiZhanT_DLZZUI"
      columns={1}
      gap={8}
      left={14}
      top={312}
      bottom={114}
      width={692}
      hideScrollBar
      sample={6}
    />
    <Box width={692} height={96} left={14} bottom={10}>
      <Label
        night={[0, 0, 692, 96]}
        name="txt_remain"
        fontSize={24}
        at={[22, 8, 290, 40]}
        sample="今日剩余挑战次数：5"
      />
      <Label
        name="txt_remain_time"
        look="white"
        fontSize={24}
        color="#ffe27a"
        at={[22, 46, 290, 40]}
        sample="海选倒计时：1天05时"
      />
      <CheckBox
        name="btn_check"
        label="跳过战斗"
        labelColors="#ffffff"
        labelSize={24}
        at={[322, 10, 170, 76]}
      />
      <Button name="btn_refresh" label="换一批" skin="small_green" width={160} at={[514, 10]} />
    </Box>
    <View name="preview_reward" at={[300, 85, 240, 92]} visible={false}>
      <Image name="image_bg" skin="ui/tongyong/night.png" at={[0, 0, 240, 92]} />
      {[0, 1, 2].map((i) => (
        <ItemCell name={`view${i}`} size={68} at={[12 + 74 * i, 12]} />
      ))}
    </View>
  </View>
);

/**
 * Starts hidden, because it fills the same area as the auditions. Its list uses another cell than
 * the auditions list, although both lists are called list_rank, so the row fields of one do not
 * fit the other; here the samples set label_force to 460. The list begins 10 below the card, which
 * ends at 336, and its bottom of 100 keeps it clear of the footer, which takes 10 + 84 = 94. If
 * the footer grows, that bottom has to grow too.
 */
const ranking = (
  <View name="view_rank" left={0} right={0} top={0} bottom={0} mouseThrough visible={false}>
    <Box at={[14, 0, 692, 336]}>
      <Image skin={card} at={[0, 0, 692, 336]} />
      <Image skin="ui/tongyong/glow.png" at={[10, 40, 210, 260]} />
      <Image skin="ui/dingliuzhizhan_hx/tu_tai.png" at={[16, 250, 196, 74]} />
      <Image name="image_ava" skin="ui/icon/star_19.png" at={[32, 38, 164, 250]} sample="" />
      <Image skin="ui/tongyong/tu_top1.png" at={[224, 38, 60, 60]} />
      <Label name="txt_zj_name" look="heading" at={[294, 40, 380, 54]} sample="星河唱片" />
      <Label look="soft" text="海选积分" at={[230, 106, 110, 42]} />
      <Label name="label_ability" look="price" fontSize={32} at={[344, 106, 320, 42]} sample="580" />
      <Label look="soft" text="冠军奖励" at={[230, 160, 240, 38]} />
      <Box name="box_reward" at={[230, 206, 301, 92]}>
        {[0, 1, 2, 3].map((i) => (
          <ItemCell name={`view_reward${i}`} size={72} at={[78 * i, 6]} />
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
      sample={rankSamples(5, () => ({ label_force: '460' }), ['label_rank', 'image_rank'])}
    />
    <Box width={692} height={84} left={14} bottom={10}>
      <Label night={[0, 0, 692, 84]} text="我的排名" at={[28, 18, 116, 48]} />
      <Label
        name="txt_zj_top"
        look="white"
        color="#ffe27a"
        fontSize={34}
        at={[152, 16, 180, 52]}
        sample="第86名"
      />
      <Label
        look="white"
        fontSize={24}
        align="right"
        text="海选结束后通过邮件发放奖励"
        at={[332, 16, 336, 52]}
      />
    </Box>
  </View>
);

/** The world draft during its auditions. */
export default (
  <Screen
    money={[
      <Counter
        name="box_item"
        icon="ui/icon/item_38.png"
        label="label_item"
        add
        at={[16, 12]}
        sample="860"
      />,
      <MoneyBar only={['diamond']} at={[226, 12]} />,
      <Image name="image_title" skin="ui/dingliuzhizhan/bt_dlzz.png" at={[430, 4, 280, 66]} />,
      <Tabs name="btn_tab" labels={['海选', '排行', '奖励', '商店']} at={[16, 82, 508, 74]} />,
      <Badge name="image_rp_0" at={[112, 78]} visible={false} sample={{ visible: true }} />,
      <Badge name="image_rp_1" at={[370, 78]} visible={false} />,
      <Button name="btn_tips" skin="help" at={[542, 78]} />,
    ]}
    background="ui/dingliuzhizhan/bg_world.jpg"
  >
    <Body>
      <Box name="box_tab" left={0} right={0} top={176} bottom={0} mouseThrough>
        {auditions}
        {ranking}
        <View
          name="view_reward"
          view="kit.DraftTargetsUI"
          left={0}
          right={0}
          top={0}
          bottom={0}
          visible={false}
        />
        <View
          name="view_shop"
          view="kit.DraftStockUI"
          left={0}
          right={0}
          top={0}
          bottom={0}
          visible={false}
        />
      </Box>
    </Body>
  </Screen>
);
