/*
 * Lays out the department that releases records, with two pages behind two tabs: one to choose a
 * record and a way to release it, the other for releases under way. Both pages fill the area below
 * the tabs, and the second starts hidden. Both also hold the same notice for having nothing to
 * show, hidden at first, so box_non and its button exist once in each page, as do list and
 * txt_count. Such names have to be looked up through view_xf or view_list, or the wrong page may
 * be changed.
 */
import {
  Body,
  Box,
  Button,
  Icon,
  Image,
  ItemCell,
  Label,
  List,
  MoneyBar,
  RecordIcon,
  RichText,
  Screen,
  Tabs,
  View,
} from '../kit';

/**
 * Shared by the empty notice and by the record and description cards of the release page.
 */
const card = 'ui/tongyong/card.png';
/**
 * One sample for each look of a cell: a record with its own background, two plain ones, a free
 * place and a locked one. The last two hide box_info and show image_add or box_lock instead, so a
 * row that changes its state has to set both sides. A field left out, such as image_bg in the
 * second row, is simply not set by the sample.
 */
const shelf = [
  { txt_cp_name: '霓虹心跳', image_bg: 'ui/faxingbu/tu_zjjd3_1.png' },
  { txt_cp_name: '夏天的风' },
  { txt_cp_name: '山河入梦' },
  { box_info: { visible: false }, image_add: { visible: true } },
  { box_info: { visible: false }, box_lock: { visible: true } },
];

/** A way to release the record. */
const way = (type: 0 | 1) => (
  <View name={`view_type_${type}`} at={[18 + 348 * type, 0, 336, 220]}>
    <Image name="image_bg" skin={`ui/faxingbu/tu_fx${type ? 2 : ''}.png`} at={[0, 0, 336, 220]} />
    <Image name="image_icon" skin="ui/faxingbu/tu_qd1.png" at={[112, 42, 112, 112]} />
    <Label
      name="txt_name"
      look="white"
      fontSize={30}
      align="center"
      at={[12, 150, 312, 48]}
      sample={type ? '全网联播' : '线上首发'}
    />
    <Label
      name="txt_plus"
      look="white"
      color="#ffe27a"
      fontSize={28}
      stroke={6}
      at={[24, 4, 150, 40]}
      visible={type === 1}
      sample="1.5倍奖励"
    />
    <Image name="image_sel" skin="ui/faxingbu/tu_xuan.png" at={[-8, -8, 352, 236]} visible={type === 0} />
  </View>
);

/** What stands here when there is nothing to release, and the way to the studio. */
const nothing = (
  <Box name="box_non" at={[110, 0, 500, 420]} centerY={60} visible={false} mouseThrough>
    <Image skin={card} at={[0, 60, 500, 360]} />
    <Image skin="ui/luzhi/disc.png" at={[150, 0, 200, 200]} />
    <Icon picture="musical-notes" at={[316, 10]} size={72} />
    <View name="box_empty" at={[20, 214, 460, 60]}>
      <Label
        name="label_tips2"
        look="soft"
        fontSize={26}
        align="center"
        text="录制完成的唱片会放在这里"
        at={[0, 0, 460, 60]}
      />
    </View>
    <Button name="box_go" label="前往录制" at={[140, 296]} />
  </Box>
);

/**
 * The details are three blocks of 154, 220 and 222 with gaps of 10, which add up to the 616 of
 * box_fx_detail. The last block starts at x = -44, but its card lies at 58 inside it, so it lines
 * up with the first card at 14. Its four cells run from 162 to 558 on the page and are centred
 * too: -44 + 113 + 93 = 162.
 */
const release = (
  <View name="view_xf" x={0} width={720} top={254} bottom={0} mouseThrough>
    <Box at={[14, 0, 692, 60]}>
      <Label night={[0, 0, 692, 60]} name="txt_count" at={[28, 6, 250, 46]} sample="业务能力：1400" />
      <Image name="image_state" skin="ui/bumen_tips/tu_dian2.png" at={[292, 16, 28, 28]} />
      <Label name="label_state" look="white" color="#fb91ff" at={[328, 6, 118, 46]} sample="奖励爆棚" />
      <Image skin="ui/icon/item_19.png" at={[452, 8, 44, 44]} />
      <Label name="label_award" look="white" color="#ffe27a" at={[502, 6, 110, 46]} sample="+1.2万" />
      <Button name="image_tip" skin="help" at={[618, -8, 72, 76]} />
    </Box>
    <List
      name="list"
      cell="component.FaXingBu1T_TUI"
      direction="horizontal"
      spaceX={8}
      at={[14, 70, 692, 206]}
      hideScrollBar
      sample={shelf}
    />
    <Box name="box_fx_detail" at={[0, 0, 720, 616]} centerY={86} mouseThrough>
      <Box name="box_act_0" at={[0, 0, 720, 154]} mouseThrough>
        <Image skin={card} at={[14, 0, 692, 154]} />
        <Image skin="ui/luzhi/disc.png" at={[96, 10, 130, 130]} />
        <RecordIcon name="view_cp" size={134} at={[30, 8]} />
        <RichText name="txt_name" look="heading" fontSize={32} at={[246, 18, 440, 52]} sample="霓虹心跳" />
        <Image name="image_grade" skin="ui/tongyong/item_pingduan4.png" at={[244, 84, 96, 52]} />
        <Label look="soft" text="销量" at={[356, 86, 60, 48]} />
        <Label name="txt_sale" look="price" fontSize={34} at={[416, 84, 260, 50]} sample="12.8万" />
      </Box>
      <Box name="box_act_1" at={[0, 164, 720, 220]} mouseThrough>
        {way(0)}
        {way(1)}
      </Box>
      <Box name="box_act_2" at={[-44, 394, 764, 222]} mouseThrough>
        <Image skin={card} at={[58, 0, 692, 218]} />
        <Label
          name="txt_fa_desc"
          look="dark"
          fontSize={24}
          wordWrap
          align="center"
          at={[84, 8, 640, 70]}
          sample="在各大音乐平台同步上架，让耳机里的每个人都能听见。"
        />
        <Box name="box_qm" at={[113, 80, 500, 90]} mouseThrough>
          {[0, 1, 2, 3].map((i) => (
            <ItemCell name={`grid_qm${i}`} size={90} at={[93 + 102 * i, 0]} />
          ))}
        </Box>
        <Label
          name="txt_xf_time"
          look="soft"
          align="center"
          at={[204, 172, 400, 38]}
          sample="宣发周期：20分钟"
        />
      </Box>
    </Box>
    {nothing}
    <Box name="box_btn" x={200} width={320} height={110} bottom={10} middle>
      <Button name="btn_start" label="开始发行" labelSize={38} at={[20, 6, 280, 98]} />
      <Box name="btn_grade" at={[20, 6, 280, 98]} visible={false}>
        <Button label="豪华发行" labelSize={32} labelPadding="0,0,44,0" skin="pink" at={[0, 0, 280, 98]} />
        <Image skin="ui/icon/item_1.png" at={[88, 50, 38, 38]} />
        <Label name="txt_num" look="white" at={[132, 48, 100, 40]} sample="20" />
      </Box>
    </Box>
  </View>
);

/**
 * Has the same top as the release page, 254, so changing tabs does not move the content; the tabs
 * end at 246. The list starts 12 below the 60 high header and stretches down to 10 above the
 * bottom, with no button beneath it. Its cell differs from the one of the shelf although both
 * lists are called list. The notice comes last and so is drawn over the list, which matters if it
 * is shown while rows are still there.
 */
const queue = (
  <View name="view_list" x={0} width={720} top={254} bottom={0} mouseThrough visible={false}>
    <Box at={[14, 0, 692, 60]}>
      <Image skin="ui/tongyong/night.png" at={[0, 0, 692, 60]} />
      <Icon picture="hourglass-not-done" at={[22, 10]} size={40} />
      <Label look="white" text="发行总时长" at={[70, 6, 140, 46]} />
      <Label name="txt_faxing" look="white" color="#ffe27a" at={[214, 6, 130, 46]} sample="1h15m" />
      <Label name="txt_count" look="white" align="right" at={[420, 6, 246, 46]} sample="发行上限3/6" />
    </Box>
    <List
      name="list"
      cell="component.FaXingBu1T_FXDLUI"
      columns={1}
      gap={10}
      x={14}
      width={692}
      top={72}
      bottom={10}
      hideScrollBar
      sample={4}
    />
    {nothing}
  </View>
);

/** The publishing department: records are released, and what they earn comes in. */
export default (
  <Screen title="唱片发行" money={<MoneyBar at={[16, 12]} />} background="ui/tongyong/bg_shop.jpg">
    <Body>
      <Tabs name="btn_tab" labels={['发行唱片', '发行队列']} at={[110, 170, 500, 76]} />
      {release}
      {queue}
    </Body>
  </Screen>
);
