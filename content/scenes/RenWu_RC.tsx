/*
 * Builds the task screen from a row of four tabs and four pages stacked in box_tab, of which just
 * the daily one starts visible. The tab backgrounds, buttons and red dots are three separate loops
 * over the same labels, so they stay aligned only through the shared place function. The daily and
 * weekly pages both use Chests for their points bar, each with its own set of element names,
 * because both pages exist at the same time.
 */
import {
  Badge,
  Body,
  Box,
  Button,
  CompanyBadge,
  Icon,
  Image,
  ItemCell,
  Label,
  List,
  MoneyBar,
  Panel,
  ProgressBar,
  Screen,
  TabButton,
  Tabs,
  View,
} from '../kit';

/**
 * The position in this array numbers item0, image_tab_di0 and image_rp_0 and onwards. The pages in
 * box_tab stand in the same order, honours before weekly, so a reordering has to be made in both
 * places.
 */
const tabs = ['每日任务', '荣 誉', '每周任务', '狗仔目标'];
/** The game counts the places of the tabs from here. */
const TAB_START = -96;
/**
 * Gives the centre of tab i, counted from TAB_START. Tab 0 lies at 194 inside the Tabs box and at
 * -96 + 194 = 98 on the screen; tab 3 lies at 710 and 614. Children of Tabs use the value as it
 * is, while the backgrounds and red dots outside it must add TAB_START. The 80 and 84 subtracted
 * there are half the widths of a button and a background.
 */
const place = (i: number) => 194 + 172 * i;

/**
 * The chest shakes and hops for 20 frames, then rests until frame 60, so one run takes two
 * seconds. It is set on the View of each chest, which has its own image_box to move. The const
 * assertion keeps pairs such as [-8, 'sineOut'] as tuples with exact easing names instead of
 * widening them to plain arrays.
 */
const wobble = {
  fps: 30,
  tracks: {
    'image_box.angle': { 0: 0, 4: -9, 8: 9, 12: -9, 16: 9, 20: 0, 60: 0 },
    'image_box.dy': { 0: 0, 10: [-8, 'sineOut'], 20: [0, 'sineIn'], 60: 0 },
  },
} as const;

/** What is in a chest. */
const Preview = ({ name }: { name: string }) => (
  <View name={name} at={[0, 30, 240, 100]} anchorX={0.5} visible={false}>
    <Image name="image_bg" skin="ui/tongyong/night.png" at={[0, 0, 240, 100]} />
    {[0, 1, 2].map((i) => (
      <ItemCell name={`item${i}`} size={66} at={[14 + 74 * i, 17]} />
    ))}
  </View>
);

/**
 * Element names that let Chests be used twice on one screen. bar, points and catcher are taken
 * whole, while threshold, box and chest are prefixes that get the numbers 0 to 4: box_reward
 * becomes box_reward0 to box_reward4.
 */
interface Names {
  bar: string;
  points: string;
  threshold: string;
  box: string;
  chest: string;
  /**
   * Names a hidden, clickable box that reaches past the tab page on all sides. It is drawn after
   * the chests and before the previews, so when shown it covers the former and stays under the
   * latter.
   */
  catcher: string;
  /**
   * One hidden preview is made per name; the daily page has two, the weekly page one.
   */
  previews: string[];
  /**
   * Moves the previews up as it grows: their box starts at 130 - previewY and each preview 30
   * below that, so 30 puts them at 130 and 85 at 75.
   */
  previewY: number;
}

/** Activity points and the chests that they open. */
const Chests = ({ bar, points, threshold, box, chest, catcher, previews, previewY }: Names) => (
  <>
    <Icon picture="fire" size={70} at={[20, 44]} />
    <Label name={points} look="heading" fontSize={36} align="center" at={[10, 112, 90, 44]} sample="85" />
    {/* The last number lies around the end of the bar. */}
    <Image skin="ui/tongyong/bar.png" at={[116, 120, 526, 34]} />
    <ProgressBar name={bar} sample={0.45} at={[116, 120, 484, 34]} />
    {[0, 1, 2, 3, 4].map((i) => (
      <Box name={`${box}${i}`} at={[116 + 97 * (i + 1) - 46, 20, 92, 142]} anchorX={0.5} anchorY={1}>
        <View name={`${chest}${i}`} at={[0, 0, 92, 92]} animations={{ wei: wobble }}>
          <Image name="image_box" skin="ui/baoxiang/tu_bx2.png" at={[2, 2, 88, 88]} middle />
        </View>
        <Label
          name={`${threshold}${i}`}
          look="white"
          fontSize={24}
          align="center"
          at={[0, 98, 92, 38]}
          sample={`${40 * (i + 1)}`}
        />
      </Box>
    ))}
    <Box name={catcher} at={[-14, -270, 720, 1560]} mouseEnabled visible={false} />
    <Box at={[0, 130 - previewY, 692, 140]} mouseThrough>
      {previews.map((name) => (
        <Preview name={name} />
      ))}
    </Box>
  </>
);

const tasks = ['录制唱片1/3张', '完成2/10次艺人训练', '升级1/2次部门', '参加0/1场商业演出'];

/**
 * The rows are placed by hand in a panel, 140 apart from 10, rather than by a List. The panel
 * starts at 176, just below the chests, which end at 20 + 142 = 162.
 */
const daily = (
  <Box name="box_rc" x={0} width={692} top={0} bottom={0}>
    <Panel name="panel_list" direction="vertical" x={18} width={656} top={176} bottom={160}>
      {tasks.map((lab_desc, i) => (
        <View view="component.RenWuT_RCUI" at={[0, 10 + 140 * i]} sample={{ lab_desc }} />
      ))}
    </Panel>
    <Chests
      bar="progressBar"
      points="lab_desc"
      threshold="label_jd_"
      box="box_reward"
      chest="view_award"
      catcher="box_click"
      previews={['preview0', 'preview1']}
      previewY={30}
    />
  </Box>
);

/**
 * Every name given to Chests differs from the daily page, so a lookup by name can't land on the
 * wrong page.
 */
const weekly = (
  <Box name="box_mz" x={0} width={692} top={0} bottom={0} visible={false}>
    <List
      name="list_mz"
      cell="component.RenWuT_MZUI"
      gap={10}
      x={18}
      width={656}
      top={186}
      bottom={148}
      sample={4}
    />
    <Chests
      bar="progressBar_mz"
      points="lab_mz_desc"
      threshold="label_mz_jd_"
      box="box_mz_reward"
      chest="view_mz_award"
      catcher="box_mz_click"
      previews={['preview_mz_1']}
      previewY={85}
    />
  </Box>
);

/**
 * The lower parts are measured from the bottom: the card takes 12 to 188, the claim button starts
 * at 232 and the list ends at 326, so extra height goes to the list. btn_get and btn_go share one
 * place on the card.
 */
const honours = (
  <Box name="box_cj" x={0} width={692} top={0} bottom={0} visible={false}>
    <List
      name="list_cj"
      cell="component.RenWuT_CJUI"
      gap={8}
      x={18}
      width={656}
      top={18}
      bottom={326}
      sample={5}
    />
    <Button name="btn_cj_yj" label="一键领取" skin="green" x={224} bottom={232} anchorX={0.5} />
    <Box x={0} width={692} height={176} bottom={12}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 176]} />
      <Icon picture="trophy" size={96} at={[24, 38]} />
      <Label name="txt_cj_lv" look="heading" at={[136, 26, 240, 44]} sample="Lv.3" />
      <ProgressBar name="pro_cj" sample={0.6} at={[136, 80, 270, 36]} />
      <Label
        name="txt_pro"
        look="white"
        fontSize={24}
        align="center"
        at={[136, 79, 270, 36]}
        sample="320/600"
      />
      <Label look="soft" text="荣誉等级奖励" at={[136, 124, 270, 36]} />
      {/* As large as the glow that comes behind a reward. */}
      <Box name="box_dress" at={[389, -2, 180, 170]} mouseEnabled>
        <Image skin="ui/tongyong/inset.png" at={[35, 30, 110, 110]} />
        <Image name="image_dress" skin="ui/icon/item_1.png" at={[48, 43, 84, 84]} />
      </Box>
      <Button name="btn_get" label="领 取" skin="small" at={[546, 44]} />
      <Button name="btn_go" label="查 看" skin="small_blue" at={[546, 44]} />
    </Box>
  </Box>
);

/**
 * The five targets, view_tar0 to view_tar4, start 133 apart and end at 18 + 532 + 124 = 674,
 * within the page width of 692. Each has a hidden box_mask that darkens the head and lays a
 * picture over it. img_gz_tip comes last so that it is drawn over everything else here.
 */
const paparazzi = (
  <Box name="box_gz" x={0} width={692} top={0} bottom={0} visible={false}>
    <CompanyBadge name="view_dw" size={76} at={[18, 18]} />
    <Label
      name="lab_remaintime"
      look="heading"
      fontSize={28}
      at={[108, 22, 480, 64]}
      sample="3天12时后工作结束"
    />
    <Image name="img_tip" skin="ui/renwu/btn_tishi.png" at={[600, 18, 72, 72]} mouseEnabled />
    {[0, 1, 2, 3, 4].map((i) => (
      <View name={`view_tar${i}`} at={[18 + 133 * i, 108, 124, 124]} mouseEnabled>
        <Image skin="ui/tongyong/head.png" at={[0, 0, 124, 124]} />
        <Image name="img_head" skin={`ui/icon/star_${i + 8}.png`} at={[10, 10, 104, 102]} />
        <Box name="box_mask" at={[10, 10, 104, 102]} visible={false}>
          <Image skin="ui/tongyong/black.png" at={[0, 0, 104, 102]} alpha={0.35} />
          <Image name="img_suo" skin="ui/tongyong/tu_jia1.png" at={[22, 20, 60, 60]} />
        </Box>
      </View>
    ))}
    <Label
      name="lab_des"
      look="soft"
      wordWrap
      valign="top"
      leading={4}
      at={[24, 248, 644, 70]}
      sample="选择五位艺人作为狗仔目标，本周内可获得额外奖励。"
    />
    <List
      name="list_gz"
      cell="component.RenWuT_GZUI"
      gap={10}
      x={18}
      width={656}
      top={326}
      bottom={148}
      sample={4}
    />
    <Box name="box_tip_click" at={[-14, -270, 720, 1560]} mouseEnabled />
    <Image
      name="img_gz_tip"
      skin="ui/renwu/tu_gzsm.png"
      at={[96, 110, 580, 360]}
      sample={{ visible: false }}
    />
  </Box>
);

/** Tasks of the day and the week, honours, and the targets of the paparazzi. */
export default (
  <Screen title="任 务" money={<MoneyBar at={[16, 12]} />}>
    <Body>
      <Image name="img_di" skin="ui/renwu/tu_rwd1.png" at={[14, 262, 692, 872]} />
      {tabs.map((_, i) => (
        <Image
          name={`image_tab_di${i}`}
          skin="ui/tongyong/glass.png"
          at={[TAB_START + place(i) - 84, 180, 168, 76]}
          anchorX={0.5}
        />
      ))}
      <Tabs name="btn_tab" at={[TAB_START, 184, 800, 72]}>
        {tabs.map((label, i) => (
          <TabButton
            name={`item${i}`}
            label={label}
            labelSize={26}
            at={[place(i) - 80, 0, 160, 68]}
            anchorX={0.5}
            selected={i === 0}
          />
        ))}
      </Tabs>
      {tabs.map((_, i) => (
        <Badge name={`image_rp_${i}`} at={[TAB_START + place(i) + 52, 176]} visible={i === 0} />
      ))}
      <Box name="box_tab" x={14} width={692} top={262} bottom={18} mouseThrough>
        {daily}
        {honours}
        {weekly}
        {paparazzi}
      </Box>
    </Body>
  </Screen>
);
