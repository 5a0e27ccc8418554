/*
 * Lays out the knock-out stage of the contest, with three pages behind one row of tabs: the
 * matches, the rewards and the shop. The match page is itself a stack of states over the same
 * area: the announcement of the next round, the pairings, and the final standings. A line of
 * rounds stands above them, and a countdown to the end of the season shares its place at the top.
 * Which state shows is a matter of visibility alone, so whoever shows one must hide the others.
 * The two buttons at the bottom of the match page start hidden and lie where the states have
 * buttons of their own.
 */
import {
  Badge,
  Body,
  Box,
  Button,
  Counter,
  Image,
  Label,
  List,
  MoneyBar,
  ProgressBar,
  Screen,
  TabButton,
  Tabs,
  View,
} from '../kit';

/**
 * The slash at the end belongs to the value, because the file names are added directly after it.
 */
const folder = 'ui/dingliuzhizhan_js/';

/**
 * The index of a round places its dot and its text and names its lit dot, img_progress_0 to
 * img_progress_4. The bar length, however, is written as four steps, so another round also needs a
 * change there.
 */
const rounds = ['16强', '8强', '4强', '半决赛', '决赛'];
/**
 * x is the middle of the first dot and the start of the bar, and step is the distance between two
 * rounds. The last dot has its middle at 60 + 112 * 4 = 508, exactly where the bar ends.
 */
const way = { x: 60, step: 112 };

/**
 * Five rounds have four gaps, so each round reached is worth a quarter of the bar. The samples
 * agree on this: 0.5 reaches the third dot, and i < 3 lights dots 0, 1 and 2. Each lit dot lies
 * exactly on an unlit one and comes later, so hiding it uncovers the unlit one; only the lit dots
 * have names. The 23 and 50 taken off are half the width of a dot and of a text, which puts both
 * on the same middle. The last text ends at 558, just before the award text at 562.
 */
const progress = (
  <Box name="box_jd" at={[14, 0, 692, 142]} mouseThrough>
    <Label
      night={[0, 0, 692, 142]}
      name="label_time"
      color="#ffe27a"
      at={[30, 8, 500, 42]}
      sample="52分08秒后开始8强准备"
    />
    <ProgressBar name="bar" at={[way.x, 66, 4 * way.step, 20]} value={0} sample={0.5} />
    {rounds.map((_, i) => (
      <Image skin={`${folder}tu_jd0.png`} at={[way.x + way.step * i - 23, 52, 46, 46]} />
    ))}
    {rounds.map((_, i) => (
      <Image
        name={`img_progress_${i}`}
        skin={`${folder}tu_jd1.png`}
        at={[way.x + way.step * i - 23, 52, 46, 46]}
        sample={{ visible: i < 3 }}
      />
    ))}
    {rounds.map((text, i) => (
      <Label
        look="white"
        fontSize={24}
        text={text}
        align="center"
        at={[way.x + way.step * i - 50, 100, 100, 36]}
      />
    ))}
    <Button name="btn_award" skin="ui/baoxiang/tu_bx5.png" stateNum={1} at={[574, 6, 96, 96]} />
    <Label look="white" fontSize={24} text="排名奖励" align="center" at={[562, 100, 120, 36]} />
  </Box>
);

/** What comes next: from so many to so many. */
const ready = (
  <Box name="box_1" width={692} height={640} left={14} centerY={20} mouseThrough sample={{ visible: false }}>
    <Image name="img_icon" skin={`${folder}tu_bs1.png`} at={[246, 0, 200, 200]} />
    <Image name="img_area" skin={`${folder}bt_jjs_2.png`} at={[96, 210, 500, 100]} />
    <Image name="img_type_0" skin={`${folder}tu_shu5.png`} at={[40, 340, 240, 240]} />
    <Image skin={`${folder}tu_jt.png`} at={[296, 420, 100, 80]} />
    <Image name="img_type_1" skin={`${folder}tu_shu4.png`} at={[412, 340, 240, 240]} />
  </Box>
);

/**
 * Here i is the number of the match and starts at 1, not an index from 0. The view is the same as
 * the cell of list1, so a change to that cell shows in both.
 */
const Match = ({ i, y }: { i: number; y: number }) => (
  <View name={`view_match${i}`} view="component.DingLiuZhiZhanT_DLZZ2UI" at={[30, y]} />
);

/**
 * Two layouts for the pairings share this box: a scrolling list under two tabs, which starts
 * visible, and a fixed one with two groups of two matches, which starts hidden. The tabs are 330
 * wide, but the second starts at 318, so they overlap by 12 and together fill the 648 of the bar.
 * In the fixed layout the two matches of a group are 108 apart, 174 to 282 and 482 to 590. The
 * list stops 92 above the bottom to leave room for the buttons that step through the rounds, which
 * both layouts share.
 */
const matches = (
  <Box name="box_2" left={0} right={0} top={154} bottom={0} mouseThrough>
    <Box name="box_game1" left={0} right={0} top={0} bottom={0} mouseThrough>
      <Tabs name="tab_sq" at={[36, 0, 648, 74]}>
        <TabButton name="item0" skin={`${folder}btn_16.png`} at={[0, 0, 330, 74]} />
        <TabButton name="item1" skin={`${folder}btn_16_1.png`} at={[318, 0, 330, 74]} />
      </Tabs>
      <List
        name="list1"
        cell="component.DingLiuZhiZhanT_DLZZ2UI"
        columns={1}
        gap={4}
        left={30}
        top={80}
        bottom={92}
        width={660}
        hideScrollBar
        sample={8}
      />
    </Box>
    <Box
      name="box_game2"
      width={720}
      height={720}
      left={0}
      centerY={-40}
      mouseThrough
      visible={false}
      sample={{ visible: false }}
    >
      <Image name="image_title" skin={`${folder}tu_4qzdz.png`} at={[150, 0, 420, 84]} />
      <Image name="image_title1" skin={`${folder}tu_asq.png`} at={[240, 104, 240, 60]} />
      <Match i={1} y={174} />
      <Match i={2} y={282} />
      <Image name="image_title2" skin={`${folder}tu_bsq.png`} at={[240, 412, 240, 60]} />
      <Match i={3} y={482} />
      <Match i={4} y={590} />
    </Box>
    <Button name="btn_left" label="上一轮" skin="small_blue" width={180} left={40} bottom={6} />
    <Button name="btn_right" label="下一轮" skin="small" width={180} right={40} bottom={6} />
  </Box>
);

/**
 * Ordered by place, not from left to right. The first stands in the middle, as 248 + 224 / 2 = 360
 * is half of 720, and 44 higher than the other two. The second stands at the left and the third at
 * the right, with a gap of 8 between neighbours and a margin of 16 outside.
 */
const podium = [
  { x: 248, y: 0, name: '星河唱片' },
  { x: 16, y: 44, name: '橙子娱乐' },
  { x: 480, y: 44, name: '麦田音乐' },
];

/**
 * The index starts at 0 but names and pictures start at 1, so i = 0 becomes view_rank1 with
 * tu_taizi1 and tu_top1. Inside, all three views use the same names, such as txt_name, so these
 * have to be looked up through their own view_rank.
 */
const Winner = ({ i }: { i: number }) => {
  const { x, y, name } = podium[i];
  // The artist is drawn after the stand, because the picture reaches down to 250 and the stand
  // begins at 218, so the feet come out in front of it. The medal follows to stay on top. The
  // night rectangle from 296 to 378 is given to the first label but is tall enough for both, which
  // lie between 300 and 372.
  return (
    <View name={`view_rank${i + 1}`} at={[x, y, 224, 380]}>
      <Image skin="ui/tongyong/glow.png" at={[0, 20, 224, 250]} alpha={0.7} />
      <Image name="image_taizi" skin={`ui/tongyong/tu_taizi${i + 1}.png`} at={[4, 218, 216, 76]} />
      <Image
        name="image_ava"
        skin={`ui/icon/star_${[19, 15, 20][i]}.png`}
        at={[27, 10, 170, 240]}
        sample=""
      />
      <Image name="image_top" skin={`ui/tongyong/tu_top${i + 1}.png`} at={[0, 10, 64, 64]} />
      <Label night={[0, 296, 224, 82]} name="txt_name" align="center" at={[8, 300, 208, 38]} sample={name} />
      <Label
        name="txt_force"
        look="white"
        fontSize={24}
        align="center"
        at={[8, 336, 208, 36]}
        sample="阵容能力：28.5万"
      />
    </View>
  );
};

/**
 * Starts hidden, as it shares its area with the pairings. The side winners reach lowest, to 44 +
 * 380 = 424, and the list starts 12 below that, at 436. It stretches with the height of the screen
 * but stops 96 above the bottom, where the two buttons stand. Moving podium down therefore means
 * moving the top of this list as well.
 */
const standings = (
  <Box
    name="box_4"
    left={0}
    right={0}
    top={132}
    bottom={0}
    mouseThrough
    visible={false}
    sample={{ visible: false }}
  >
    {podium.map((_, i) => (
      <Winner i={i} />
    ))}
    <List
      name="list_rank"
      cell="component.DingLiuZhiZhanT_DLZZ3UI"
      columns={1}
      gap={10}
      left={14}
      top={436}
      bottom={96}
      width={692}
      hideScrollBar
      sample={5}
    />
    <Button name="btn_hg" label="赛事回顾" skin="small_blue" width={200} left={130} bottom={8} />
    <Button name="btn_pmjl" label="排名奖励" skin="small" width={200} right={130} bottom={8} />
  </Box>
);

/** The world draft after its auditions: who meets whom, and how it has ended. */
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
      <Image skin="ui/dingliuzhizhan/bt_dlzz.png" at={[430, 4, 280, 66]} />,
      <Tabs name="tab_final" labels={['对阵', '奖励', '商店']} at={[16, 82, 508, 74]} />,
      <Badge name="image_rp_1" at={[326, 78]} visible={false} />,
      <Button name="btn_tips" skin="help" at={[542, 78]} />,
    ]}
    background="ui/dingliuzhizhan/bg_world.jpg"
  >
    <Body>
      <Box name="box_tab" left={0} right={0} top={176} bottom={0} mouseThrough>
        <View name="view_result" left={0} right={0} top={0} bottom={0} mouseThrough>
          {progress}
          <Box name="image_time" at={[100, 0, 520, 56]} visible={false} sample={{ visible: false }}>
            <Label
              night={[0, 0, 520, 56]}
              name="label_endTime"
              color="#ffe27a"
              align="center"
              at={[10, 6, 500, 44]}
              sample="赛季结束倒计时：1时05分"
            />
          </Box>
          {ready}
          {matches}
          {standings}
          <Button
            name="btn_tz"
            label="调整阵容"
            skin="green"
            width={220}
            left={118}
            bottom={30}
            visible={false}
          />
          <Button name="btn_qw" label="查看对阵" width={220} left={382} bottom={30} visible={false} />
        </View>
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
