/*
 * Builds the screen about the player's company from a fixed block at the top and three pages that
 * share one box, matching the three tabs in order. The level page is visible at first and the
 * other two start hidden. The third page begins 282 px above the shared box, and 472 - 282 = 190
 * is exactly where the player block begins, so the code that switches tabs has to hide that block
 * whenever the third page is shown, or the two overlap.
 */
import {
  Badge,
  Body,
  Box,
  Button,
  CompanyBadge,
  Digits,
  HeadAndName,
  Icon,
  Image,
  ItemCell,
  Label,
  List,
  MoneyBar,
  Panel,
  ProgressBar,
  RecordIcon,
  Screen,
  Tabs,
} from '../kit';

/**
 * Picture and caption of each system. The table is walked twice, pictures first and captions
 * second, so the position of a pair gives it both img_0 and txt_system0. The row has room for
 * four: a fifth would start at 154 * 4 = 616, outside the box of 612.
 */
const systems = [
  ['megaphone', '艺人通告'],
  ['trophy', '全民选秀'],
  ['musical-score', '歌曲创作'],
  ['globe-showing-asia-australia', '环球演出'],
] as const;

/**
 * Handed to the screen separately from the body. Three labels share 604 px, so the first tab ends
 * near 16 + 201 = 217, and the badge at 182 lands on its upper right corner. It follows the tabs
 * so that it is drawn over them.
 */
const top = [
  <MoneyBar at={[16, 12]} />,
  <Tabs name="btn_tab" labels={['企业等级', '企业档案', '荣誉殿堂']} at={[16, 92, 604, 78]} />,
  <Badge name="img_red_0" at={[182, 86]} />,
];
/**
 * Background of the large blocks, used at the full 692 px of width and at heights from 210 to 382.
 */
const card = 'ui/tongyong/card.png';
/**
 * Darker field inside a card. It has to come after the card in the same block, or the card would
 * cover it.
 */
const inset = 'ui/tongyong/inset.png';

/** Who the player is: on the first two tabs. */
const player = (
  <Box name="box_player" at={[14, 190, 692, 266]}>
    <Image skin={card} at={[0, 0, 692, 266]} />
    <HeadAndName name="view_head" size={150} at={[24, 16]} sample={{ label_name: '' }} />
    <Button name="btn_tx" label="头 像" skin="small_blue" width={150} at={[24, 178]} />
    <Image name="img_sex" skin="ui/tongyong/tu_nan.png" at={[275, 24]} />
    <Label name="lab_name" fontSize={24} align="center" at={[212, 22, 294, 40]} sample="糖果唱片" />
    <Image skin="ui/tongyong/vip.png" at={[194, 72]} />
    <Digits name="view_vip" font="lv" align="center" scale={0.72} at={[244, 76, 46, 30]} sample="5" />
    <Label name="lab_num" look="soft" at={[306, 72, 200, 40]} sample="ID:10086" />
    <Image name="img_ch" skin="ui/chenghao/ch_1.png" at={[194, 118, 150, 50]} />
    <Icon picture="trophy" size={44} at={[410, 120]} />
    <Label name="lab_jb" look="price" at={[458, 122, 80, 40]} sample="12个" />
    <Button name="btn_change" label="改 名" skin="small" at={[532, 14]} />
    <Button name="btn_title" label="称 号" skin="small_green" at={[532, 92]} />
    <Image skin={inset} at={[194, 176, 478, 74]} />
    <Label name="lab_ability" fontSize={24} at={[212, 180, 210, 34]} sample="能力:128.5万" />
    <Label name="lab_sale" fontSize={24} at={[440, 180, 220, 34]} sample="销量评级:6" />
    <Label name="lab_xy" fontSize={24} at={[212, 214, 440, 34]} sample="效益:12.8万/小时" />
  </Box>
);

/**
 * Returns a bare array, so the three nodes become direct children of box_level_0 and x counts from
 * that box's left edge. With x at 24 and 378 the fields end at 314 and 668, which leaves the gap
 * for the arrow and equal margins of 24 px.
 */
const district = (i: number, x: number) => [
  <Image skin={inset} at={[x, 18, 290, 96]} />,
  <Label
    name={`lab_level_top_${i}`}
    fontSize={24}
    align="center"
    at={[x, 24, 290, 42]}
    sample="等级上限：LV30/35"
  />,
  <Label
    name={`lab_sale_${i}`}
    look="soft"
    align="center"
    at={[x, 64, 290, 40]}
    sample={`销量评级：${6 + i}`}
  />,
];

/**
 * One requirement for the next level. The second line ends at 126 + 56 + 50 = 232, inside the box
 * of 246. A third would have no sample text and would run into the progress bar below.
 */
const condition = (i: number) => (
  <Box name={`box_con_${i}`} at={[24, 126 + 56 * i, 644, 50]}>
    <Image name={`img_fail_${i}`} skin="ui/tongyong/tu_gou.png" at={[4, 3]} />
    <Label
      name={`lab_tj_${i}`}
      at={[76, 4, 568, 50]}
      sample={['能力值：128万/90万', '企业规模：知名唱片行'][i]}
    />
  </Box>
);

/**
 * The boxes box_level_0 and box_level_1 take the same 692 by 246 px, and the second starts hidden,
 * so one must be hidden when the other is shown. The level, the bar and the button lie outside
 * both and stay in either case. The label lab_jf follows the bar because its text is drawn on it;
 * the samples agree, as 1295 / 1850 = 0.7. The lower card is not part of box_district, so hiding
 * that box leaves an empty card behind.
 */
const level = (
  <Box name="box_level" at={[0, 0, 692, 770]}>
    <Image skin={card} at={[0, 0, 692, 382]} />
    <Box name="box_level_0" at={[0, 0, 692, 246]}>
      {district(0, 24)}
      <Image skin="ui/tongyong/tu_you.png" at={[324, 44]} />
      {district(1, 378)}
      {[0, 1].map(condition)}
    </Box>
    <Box name="box_level_1" at={[0, 0, 692, 246]} visible={false}>
      <Label
        name="lab_top_level"
        look="heading"
        fontSize={38}
        align="center"
        at={[0, 34, 692, 56]}
        sample="企业等级：LV.28"
      />
      <Image skin={inset} at={[196, 112, 300, 104]} />
      <Label look="soft" text="升级奖励" at={[216, 142, 110, 44]} />
      <Image name="img_reward" skin="ui/icon/item_1.png" at={[328, 130, 68, 68]} />
      <Label name="lab_reward" look="price" at={[402, 142, 90, 44]} sample="20" />
    </Box>
    <Label
      name="lab_level"
      look="price"
      fontSize={30}
      align="center"
      at={[20, 262, 110, 44]}
      sample="LV.30"
    />
    <ProgressBar name="progressBar_jf" at={[134, 266, 376, 36]} sample={0.7} />
    <Label
      name="lab_jf"
      look="white"
      fontSize={24}
      align="center"
      at={[134, 264, 376, 36]}
      sample="1295/1850"
    />
    <Label
      name="lab_tip"
      look="soft"
      align="center"
      at={[20, 318, 490, 40]}
      sample="（达到要求后自动升级）"
    />
    <Button name="btn_up" label="提 升" skin="small" width={150} at={[524, 258]} />
    <Badge name="img_red" at={[652, 252]} />

    <Image skin={card} at={[0, 396, 692, 336]} />
    <Box name="box_district" at={[0, 396, 692, 336]}>
      <Label name="lab_ts" look="heading" align="center" at={[0, 10, 692, 44]} sample="提升至LV31级后生效" />
      <Box name="box_js" at={[40, 58, 612, 142]}>
        {systems.map(([picture], i) => (
          <Image
            name={`img_${i}`}
            sample={`ui/xitongkaiqi/tu_${picture}.png`}
            at={[26 + 154 * i, 0, 100, 100]}
          />
        ))}
        {systems.map(([, name], i) => (
          <Label
            name={`txt_system${i}`}
            fontSize={24}
            align="center"
            at={[154 * i, 100, 152, 36]}
            sample={name}
          />
        ))}
      </Box>
      <Box name="box_jl" at={[40, 203, 612, 120]}>
        <Image skin={inset} at={[0, 0, 612, 120]} />
        {[0, 1, 2, 3].map((i) => (
          <ItemCell name={`view_item${i}`} size={92} at={[44 + 144 * i, 14]} />
        ))}
      </Box>
    </Box>
  </Box>
);

/**
 * A scrolling page, because its blocks can grow longer than the space. Both box_toupai and
 * box_daoshi are placed at y 335, and only the sample moves the second to 600; whatever fills the
 * first has to push the second down, or their headings fall on one line. The heading at -34 makes
 * up for that box's x of 58, so it starts at 24 like the others. The four rating labels count from
 * lab_pf1, not from 0.
 */
const company = (
  <Box name="box_company" x={0} width={692} top={0} bottom={20} visible={false}>
    <Panel name="panel_info" direction="vertical" x={0} width={692} top={0} bottom={0}>
      <Box name="box_sale" at={[0, 0, 692, 320]}>
        <Image skin={card} at={[0, 0, 692, 320]} />
        <Label look="heading" text="最高销量唱片" at={[24, 14, 300, 44]} />
        <RecordIcon name="view_cp" size={150} at={[24, 66]} />
        <Label name="lab_record" fontSize={28} at={[194, 82, 250, 44]} sample="夏天的风" />
        <Label look="soft" text="销量" at={[194, 136, 70, 44]} />
        <Label name="lab_number" look="price" at={[264, 136, 200, 44]} sample="1285.6万" />
        {['传唱', '经典', '殿堂', '史诗'].map((name, i) => [
          <Image skin={inset} at={[24 + 164 * i, 232, 152, 70]} />,
          <Label look="soft" text={name} at={[38 + 164 * i, 244, 60, 44]} />,
          <Label
            name={`lab_pf${i + 1}`}
            look="price"
            align="right"
            at={[92 + 164 * i, 244, 70, 44]}
            sample="12"
          />,
        ])}
        <Icon picture="optical-disk" size={120} at={[520, 66]} alpha={0.9} />
      </Box>
      <Box name="box_toupai" at={[0, 335, 692, 540]}>
        <Label look="white" fontSize={30} text="头牌艺人" at={[24, 0, 300, 44]} />
      </Box>
      <Box name="box_daoshi" at={[58, 335, 634, 240]} sample={{ y: 600 }}>
        <Label look="white" fontSize={30} text="金牌导师" at={[-34, 0, 300, 44]} />
      </Box>
    </Panel>
  </Box>
);

/** Stands where the player is shown on the other tabs. */
const honor = (
  <Box name="box_honor" x={0} width={692} top={-282} bottom={12} visible={false}>
    <Image skin={card} at={[0, 0, 692, 210]} />
    <Label look="soft" align="center" text="当前规模" at={[110, 152, 160, 40]} />
    <CompanyBadge name="view_dw" size={130} at={[125, 18]} />
    <Box name="box_next" at={[290, 0, 330, 210]}>
      <Image skin="ui/tongyong/tu_you.png" at={[34, 66]} />
      <CompanyBadge name="view_dw_next" size={130} at={[145, 18]} />
      <Label look="soft" align="center" text="下一规模" at={[130, 152, 160, 40]} />
    </Box>
    <List
      name="list_gh"
      cell="component.GeRenXinXiT_RYUI"
      columns={3}
      gap={14}
      x={0}
      width={692}
      top={226}
      bottom={4}
      sample={6}
    />
  </Box>
);

/**
 * The player block ends at 190 + 266 = 456, and the pages start 16 px lower. Stretching box_tab
 * between top and bottom lets the second and third pages follow the height of the screen, while
 * the level page keeps its fixed 770 px.
 */
export default (
  <Screen money={top}>
    <Body>
      {player}
      <Box name="box_tab" x={14} width={692} top={472} bottom={8}>
        {level}
        {company}
        {honor}
      </Box>
    </Body>
  </Screen>
);
