/*
 * Builds the staff screen, with the roster and the search for new staff as two views on the same
 * place, the search hidden at first. The search has two states of its own, also stacked: one for
 * recruiting with interviewers, and one for winning over a person who has been found. Small
 * functions of an index build the repeated parts, and the marks along both progress bars are
 * computed from the same constants as the bars. A large hidden touch area and a reward preview
 * come last in the search view, above both states.
 */
import {
  Body,
  Box,
  Button,
  CompanyBadge,
  Counter,
  Image,
  ItemCell,
  Label,
  List,
  MoneyBar,
  ProgressBar,
  RichText,
  Screen,
  StaffCard,
  shaking,
  Tabs,
  View,
} from '../kit';
import { figureSample } from '../kit/staff';

/**
 * Backing of the panels here; it goes first in its box and repeats the box's size, so both must be
 * changed together.
 */
const card = 'ui/tongyong/card.png';

/**
 * Three columns with two gaps of 12 leave (684 - 24) / 3 = 220 for each cell. The empty notice
 * lies over the list and starts hidden. The help text sits 65 above its holder, at 140 - 65 = 75,
 * which puts it right below the tabs and the help button.
 */
const roster = (
  <Box name="box_staff" at={[0, 0, 720, 1100]}>
    <Tabs name="tab_staff" labels={['全部', '录音', '市场', '公关', '商务']} at={[14, 0, 612, 70]} />
    <Button name="image_staff_tip" skin="help" at={[636, -2]} />
    <Box name="box_list" at={[14, 84, 692, 1000]}>
      <List
        name="list_staff"
        cell="component.YuanGongT_YGUI"
        columns={3}
        gap={12}
        at={[4, 0, 684, 1000]}
        sample={9}
      />
    </Box>
    <View name="view_empty" at={[110, 400, 500, 190]} visible={false}>
      <Image skin={card} at={[0, 0, 500, 190]} />
      <Label name="label_tips1" look="heading" align="center" at={[0, 30, 500, 56]} sample="尚无员工" />
      <Label
        name="label_tips2"
        look="price"
        underline
        align="center"
        at={[100, 96, 300, 72]}
        sample="前往获取~"
      />
      <Label name="label_chat" at={[0, 150, 500, 30]} />
    </View>
    <Box name="box_tip_place" at={[240, 140, 460, 100]}>
      <Box name="box_staff_tip" at={[0, -65, 460, 100]} visible={false}>
        <Label
          night={[0, 0, 460, 100]}
          fontSize={24}
          align="center"
          wordWrap
          text="员工任命到部门后，可提升部门能力与收益。点击员工可升级、培养。"
          at={[16, 0, 428, 100]}
        />
      </Box>
    </Box>
  </Box>
);

/**
 * One figure for each platform, read by the visitor's index. A fourth visitor would need a fourth
 * entry here, and also more room, as three of them already reach 482 + 228 = 710.
 */
const visitors = [17, 15, 13];

/** Somebody who could come, on a platform. */
const Visitor = ({ i }: { i: number }) => (
  <View
    name={`view_staff_${i}`}
    at={[10 + 236 * i, 0, 228, 400]}
    sample={{ img_staff: figureSample(4, 30, visitors[i], 0.85) }}
  >
    <Image skin="ui/yuangong/tu_zt.png" at={[0, 288, 228, 70]} />
    <Image name="img_staff" at={[114, 88, 1, 1]} />
    <Image name="img_name" skin="ui/tongyong/tu_di_ygmz5.png" at={[14, 334, 200, 58]} />
    <Image name="img_quality" skin="ui/yiren/tu_pzk5.png" at={[8, 16, 84, 52]} />
    <Label name="lab_0" look="white" fontSize={24} align="center" at={[20, 336, 60, 50]} sample="录音" />
    <Label name="lab_name" look="white" align="center" at={[80, 336, 124, 50]} sample="韩笑" />
  </View>
);

/**
 * The index shows every state of a slot in the sample: 0 and 1 have a head, 2 is free with its
 * plus sign in view, 3 and 4 are locked. The mask comes last so that it covers the plus. Slots are
 * 132 apart, and the fifth ends at 550 + 120 = 670, leaving the same margin of 22 as on the left.
 */
const Interviewer = ({ i }: { i: number }) => (
  <View name={`view_ms_${i}`} at={[22 + 132 * i, 92, 120, 120]}>
    <Image skin="ui/tongyong/inset.png" at={[0, 0, 120, 120]} />
    <Image name="img_add" skin="ui/tongyong/tu_jia1.png" at={[26, 26, 68, 68]} />
    <Image name="img_head" skin={`ui/icon/yg_${i + 3}.png`} at={[8, 8, 104, 104]} visible={i < 2} />
    <Box name="image_mask" at={[0, 0, 120, 120]} visible={i > 2}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 120, 120]} />
      <Image skin="ui/tongyong/tu_suo.png" at={[32, 32, 56, 56]} />
    </Box>
  </View>
);

/**
 * Each pair holds the share of the bar where the mark stands and the number of its quality
 * picture. With the sample maximum of 6000 the marks mean 600, 1800 and 6000, so the sample of
 * 2400 has passed two of them.
 */
const steps = [
  [0.1, 4],
  [0.3, 5],
  [1, 6],
] as const;
/**
 * Shared by the bar, the text on it and the marks, which keeps them aligned when the bar is moved.
 * The mark for 0.3 has its centre at 36 + 600 * 0.3 = 216; half its width, 42, is taken off to get
 * the left edge, 174.
 */
const BAR = { x: 36, width: 600 };

/** What the interviewers must be able to do for better chances. */
const Step = ({ i }: { i: number }) => (
  <Box name={`box_jd_${i}`} at={[BAR.x + BAR.width * steps[i][0] - 42, 276, 84, 96]}>
    <Image skin="ui/tongyong/glow.png" at={[2, -8, 80, 80]} alpha={0.6} />
    <Image name={`img_jd_quality_${i}`} skin={`ui/yiren/tu_pzk${steps[i][1]}.png`} at={[4, 12, 76, 48]} />
    <Label
      name={`lab_jd_${i}`}
      look="good"
      fontSize={24}
      align="center"
      at={[0, 58, 84, 34]}
      sample={`+${10 * (i + 1)}%`}
    />
  </Box>
);

/**
 * Visible at first, in the same place as the box for a person already found. The free button and
 * the paid one overlap, so the paid one and its price start hidden and have to be shown together
 * when the free one goes. The bar's 0.4 and the text 2400/6000 are set separately and must be kept
 * in step.
 */
const idle = (
  <Box name="box_no" at={[0, 0, 720, 1130]}>
    {[0, 1, 2].map((i) => (
      <Visitor i={i} />
    ))}
    <Box at={[14, 412, 692, 392]}>
      <Image skin={card} at={[0, 0, 692, 392]} />
      <Label look="heading" fontSize={30} text="面试官" at={[28, 20, 120, 52]} />
      <Label look="soft" text="能力越高，越容易招到高品质员工" at={[146, 24, 380, 46]} />
      <Button name="btn_onekey" label="一键上阵" skin="small_green" width={150} at={[524, 12]} />
      {[0, 1, 2, 3, 4].map((i) => (
        <Interviewer i={i} />
      ))}
      <ProgressBar name="pro" value={0.4} at={[BAR.x, 232, BAR.width, 40]} />
      <Label
        name="lab_pro"
        look="white"
        fontSize={24}
        align="center"
        at={[BAR.x, 230, BAR.width, 40]}
        sample="2400/6000"
      />
      {[0, 1, 2].map((i) => (
        <Step i={i} />
      ))}
    </Box>
    <Box name="box_zm" at={[14, 820, 692, 170]}>
      <Image skin={card} at={[0, 0, 692, 170]} />
      <CompanyBadge name="view_dw" size={120} at={[30, 20]} />
      <Button name="btn_zm" label="免费招募" skin="green" width={300} at={[270, 36]} />
      <Button name="btn_zm_cost" label="招 募" width={230} at={[430, 36]} visible={false} />
      <Box name="box_zm_cost" at={[190, 54, 220, 52]} visible={false}>
        <Counter
          image="img_cost"
          icon="ui/icon/item_1.png"
          label="lab_cost"
          colored
          at={[10, 0]}
          sample="20"
        />
      </Box>
    </Box>
    <Box name="box_tip" at={[120, 540, 480, 96]} visible={false}>
      <RichText night={[0, 0, 480, 96]} name="lab_tip" fontSize={24} align="center" at={[14, 8, 452, 80]} />
    </Box>
  </Box>
);

/**
 * Does for the chests what BAR does for the marks. Chests stand at each quarter of the way: the
 * first has its centre at 50 + 570 * 0.25 = 192.5 and the fourth at 620, the very end of the bar.
 * All four call their picture img_bx, so the shaking is given to each chest's own view and not to
 * the screen.
 */
const WAY = { x: 50, width: 570 };

/** A present on the way to somebody; it shakes as soon as it can be opened. */
const Chest = ({ i }: { i: number }) => (
  <Box name={`box_reward_${i}`} at={[WAY.x + WAY.width * 0.25 * (i + 1) - 48, 10, 96, 120]}>
    <View
      name={`view_bx_${i}`}
      at={[4, 0, 88, 88]}
      middle
      animations={{
        wei: shaking('img_bx'),
      }}
    >
      <Image name="img_bx" skin={`ui/baoxiang/tu_bx${i + 3}.png`} at={[0, 0, 88, 88]} middle />
    </View>
    <Label
      name={`lab_reward_${i}`}
      look="good"
      fontSize={24}
      align="center"
      at={[0, 86, 96, 32]}
      sample={`+${25 * (i + 1)}%`}
    />
    <Image name={`img_red_${i}`} skin="ui/tongyong/tishi_5.png" at={[74, 0]} visible={false} />
  </Box>
);

/**
 * The lower card holds several states of a task in one place. The two descriptions share a spot,
 * and the buttons for giving, collecting and finishing at once overlap on the right, with the
 * giving button and its text visible at first. A change of state has to hide one set as it shows
 * another. The button for giving up ends at 208, clear of box_quick at 216, so it can stay beside
 * any of them.
 */
const wanted = (
  <Box name="box_have" at={[0, 0, 720, 1130]} visible={false}>
    <StaffCard name="view_staff" at={[14, 0]} />
    <Box at={[14, 456, 692, 200]}>
      <Image skin={card} at={[0, 0, 692, 200]} />
      <ProgressBar name="pro_0" tone="pink" value={0.3} at={[WAY.x, 140, WAY.width, 38]} />
      {[0, 1, 2, 3].map((i) => (
        <Chest i={i} />
      ))}
    </Box>
    <Box at={[14, 670, 692, 390]}>
      <Image skin={card} at={[0, 0, 692, 390]} />
      <Label name="lab_task" look="heading" fontSize={30} at={[28, 18, 320, 50]} sample="送上见面礼" />
      <Label name="lab_finish" look="soft" align="right" at={[400, 22, 264, 44]} sample="今日可完成5次" />
      <Box name="box_task_type" at={[28, 74, 636, 60]}>
        <RichText name="lab_task_des_0" at={[0, 0, 636, 60]} sample="赠送300音乐币，让TA感受公司的诚意" />
      </Box>
      <RichText
        name="lab_task_des"
        at={[28, 74, 636, 60]}
        visible={false}
        sample="带TA参观公司，还需00:00:42"
      />
      <Image skin="ui/tongyong/inset.png" at={[24, 142, 644, 116]} />
      <Label look="soft" text="任务奖励" at={[46, 152, 120, 96]} />
      <ItemCell name="view_item_0" size={88} at={[178, 156]} />
      <ItemCell name="view_item_1" size={88} at={[284, 156]} />
      <Button name="btn_give_up" label="放 弃" skin="secondary" width={180} at={[28, 278]} />
      <Button name="btn_zs" label="赠 送" skin="green" width={200} at={[464, 278]} />
      <Button name="btn_get" label="领 取" width={200} at={[464, 278]} visible={false} />
      <Box name="box_quick" at={[216, 278, 448, 92]} visible={false}>
        <Counter
          image="img_cost_0"
          icon="ui/icon/item_1.png"
          label="lab_cost_0"
          colored
          at={[22, 18]}
          sample="10"
        />
        <Button name="btn_quick" label="立即完成" width={210} at={[238, 0]} />
      </Box>
    </Box>
  </Box>
);

/** The staff of the company, and the search for more. */
export default (
  <Screen
    money={[
      <MoneyBar at={[16, 12]} />,
      <Tabs name="btn_tab" labels={['员工', '猎头']} at={[16, 82, 300, 74]} />,
      <Image name="image_title" skin="ui/yuangong/bt_yg2.png" at={[322, 82, 300, 70]} />,
    ]}
    background="ui/yuangong/bg_office.jpg"
  >
    <Body>
      <Box name="box_tab" at={[0, 176, 720, 1104]}>
        {roster}
        <View name="view_employ" at={[0, 0, 720, 1104]} visible={false}>
          {idle}
          {wanted}
          <Box name="box_click" at={[-100, -400, 920, 1900]} visible={false} mouseEnabled />
          <Box name="box_reward_pre" at={[200, 480, 230, 116]} visible={false}>
            <Image skin="ui/tongyong/night.png" at={[0, 0, 230, 116]} />
            <ItemCell name="item_pre_0" size={84} at={[20, 16]} />
            <ItemCell name="item_pre_1" size={84} at={[124, 16]} />
          </Box>
        </View>
      </Box>
    </Body>
  </Screen>
);
