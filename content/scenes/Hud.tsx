/*
 * Builds the main screen of 720 by 1280 from one component for each region, which places itself by
 * fixed coordinates. Regions overlap, and their order in the view settles what lies on top: Right
 * comes after Bottom, and the announcement after both. The large boxes carry mouseThrough because
 * they cover much more than their own buttons; keep it when one is resized. Counters in the top
 * bar share Stat, and Money builds on it for those with a plus sign.
 */
import { Box, Button, CompanyBadge, Digits, Image, Label, Panel, ProgressBar, RichText, View } from '../kit';
import { Areas, AreaTabs } from '../kit/hudAreas';

/**
 * Stretched from 142 by 40 in the counters up to 620 by 52 in the announcement, and also the skin
 * of the chat button. A new picture has to bear all of these shapes.
 */
const glass = 'ui/tongyong/glass.png';

/** A number of the company on dark glass; a tap tells more about it. */
const Stat = ({
  name,
  icon,
  at,
  children,
}: {
  /**
   * Goes on the outer box, so hiding or moving that name takes the glass, the icon and the number
   * along.
   */
  name: string;
  /**
   * A full path, unlike the item number that Money takes. The picture is drawn 46 square and
   * covers the left end of the glass.
   */
  icon: string;
  /**
   * Just x and y, since the size is added here: [252, 6] becomes [252, 6, 154, 48]. The columns at
   * 252, 408 and 564 step by 156, which leaves 2 between counters and ends at 718.
   */
  at: [number, number];
  /**
   * Drawn after the glass and icon, with positions counted from the counter's corner. The contents
   * start at x 42 or more so that they stay clear of most of the icon. One element or several will
   * do.
   */
  children: any;
}) => (
  <Box name={name} at={[...at, 154, 48]}>
    <Image skin={glass} at={[12, 4, 142, 40]} />
    <Image skin={icon} at={[0, 1, 46, 46]} />
    {children}
  </Box>
);

/**
 * The kind names both parts, so dollar gives box_dollar and label_dollar; code that looks up
 * either name depends on it. The item picks the picture alone: 19 leads to item_19.png. The label
 * ends at x 131, exactly where the plus sign begins.
 */
const Money = ({ kind, item, at }: { kind: string; item: number; at: [number, number] }) => (
  <Stat name={`box_${kind}`} icon={`ui/icon/item_${item}.png`} at={at}>
    <Label
      name={`label_${kind}`}
      look="white"
      fontSize={21}
      align="center"
      sample="1288.8万"
      at={[43, 4, 88, 40]}
    />
    <Image skin="ui/tongyong/plus.png" at={[131, 12, 24, 24]} />
  </Stat>
);

/**
 * Shared by the two counters that show short amounts. The sheet names the characters that the font
 * picture offers, so a value has to be written with these: 12.5万 is, while a rank such as 第12名
 * needs the other sheet used further down. The negative space draws the digits closer together.
 * Value and place are given at each use.
 */
const amounts = { skin: 'ui/hud/font_shuzi.png', sheet: '0123456789.万亿兆', spaceX: -19 };

/**
 * The box is 580 high although its bar picture ends at 112, because the column of offers in box_gs
 * reaches down to y 574. Those offers step by 102, so a new one changes the height as well. The
 * VIP digits and the level text are separate elements laid over the button and the progress bar,
 * and must move with them. In the rank counter, clip_glm and img_wsb take the same place; the text
 * starts hidden, and showing it calls for hiding the digits.
 */
const Top = () => (
  <Box name="box_top" at={[0, 0, 720, 580]} mouseThrough>
    <Image skin="ui/hud/di_dingbu.png" at={[0, 0, 720, 112]} />
    <Box name="box_Head" at={[8, 6, 100, 100]}>
      <Image skin="ui/tongyong/head.png" at={[0, 0, 100, 100]} />
      <Image name="image_Head" skin="ui/q_head/lead_1.jpg" at={[9, 8, 82, 82]} />
      <Image name="img_point" skin="ui/hud/tu_tips1.png" at={[78, -4]} />
    </Box>
    <Label name="label_Name" look="white" fontSize={25} at={[114, 6, 138, 36]} sample="星辰唱片" />
    <ProgressBar name="pro_qiye" value={0.6} tone="green" at={[112, 44, 132, 32]} />
    <Label name="txt_lv" look="white" fontSize={22} align="center" at={[112, 42, 132, 32]} sample="LV.12" />
    <Button name="btn_vip" skin="ui/tongyong/vip.png" at={[112, 78, 96, 40]}></Button>
    <Digits name="clip_Vip" font="num" skin="ui/hud/font_vip.png" value="8" at={[164, 83]} />
    <Box name="box_gm" at={[8, 116, 228, 58]}>
      <Image skin={glass} at={[22, 4, 200, 50]} />
      <CompanyBadge name="view_gm" size={58} at={[0, 0]} />
      <Label name="txt_jiequ" look="white" fontSize={23} at={[62, 4, 156, 28]} sample="起步工作室" />
      <Label
        name="txt_city"
        look="white"
        fontSize={18}
        color="#e6d6ff"
        at={[62, 30, 156, 22]}
        sample="上海市"
      />
    </Box>
    <Money kind="dollar" item={19} at={[252, 6]} />
    <Money kind="yyb" item={2} at={[408, 6]} />
    <Money kind="diamond" item={1} at={[564, 6]} />
    <Stat name="box_nl" icon="ui/hud/tu_nengli.png" at={[252, 55]}>
      <Digits name="clip_nl" {...amounts} value="12.5万" at={[48, 10]} />
    </Stat>
    <Stat name="box_xy" icon="ui/hud/tu_xiaoyi.png" at={[408, 55]}>
      <Digits name="clip_xy" {...amounts} value="12.5万" at={[42, 10]} />
      <Image name="image_xy" skin="ui/icon/item_19.png" at={[125, 13, 22, 22]} />
    </Stat>
    <Stat name="box_glm" icon="ui/hud/tu_gelaimei.png" at={[564, 55]}>
      <Digits
        name="clip_glm"
        skin="ui/hud/font_mingci.png"
        sheet="0123456789第名"
        spaceX={-16}
        value="第12名"
        at={[47, 10]}
      />
      <Label name="img_wsb" look="white" fontSize={22} text="未上榜" at={[50, 4, 96, 40]} visible={false} />
    </Stat>
    <Box name="box_gs" at={[6, 74, 92, 500]} mouseThrough>
      <Button name="btn_first" skin="ui/hud/btn_shouchong.png" stateNum={1} at={[0, 105]} />
      <Button name="btn_yk" skin="ui/hud/btn_yueka.png" stateNum={1} at={[0, 207]} />
      <Button name="btn_xslb" skin="ui/hud/btn_xinshou.png" stateNum={1} at={[0, 309]} />
      <View name="btn_push" view="component.HudT_HDUI" at={[0, 411]} />
    </Box>
  </Box>
);

/**
 * Spans x 236 to 720, the right edge of the screen, and lies within the height of the top box. The
 * btn_panel box has no children here, so it shows nothing by itself and just holds a named area of
 * 484 by 290.
 */
const Left = () => (
  <Box name="box_left" at={[236, 105, 484, 330]} mouseThrough>
    <Box name="btn_panel" at={[0, 0, 484, 290]} mouseThrough />
    <Button name="btn_Change" skin="ui/hud/btn_shousuo.png" at={[404, 186]} middle />
  </Box>
);

/**
 * Within Right, the panel picture starts at 557 - 22 + 150 + 214 = 899, beyond the screen width of
 * 720. The menu therefore comes into view when box_right2 is moved to the left, and its resting x
 * has to stay large enough to keep it outside. The buttons form three columns and two rows;
 * btn_rank and btn_sm start hidden in the cell of btm_friend, so showing one there covers that
 * button.
 */
const Menu = () => (
  <Box at={[-22, 0, 163, 312]} mouseThrough>
    <Box name="box_right2" at={[150, 112, 540, 200]} mouseThrough>
      <Image skin="ui/hud/di_caidan.png" at={[214, 0, 290, 196]} mouseEnabled />
      <Button name="btm_friend" skin="ui/hud/btn_haoyou.png" at={[226, 8]} />
      <Button name="btn_mail" skin="ui/hud/btn_youjian.png" at={[316, 8]} />
      <Button name="btn_paper" skin="ui/hud/btn_baozhi.png" at={[403, 8]} />
      <Button name="btn_set" skin="ui/hud/btn_shezhi.png" at={[226, 102]} />
      <Button name="btn_notice" skin="ui/hud/btn_gonggao.png" at={[316, 102]} />
      <Button name="btn_exchange" skin="ui/hud/btn_duihuan.png" at={[403, 102]} />
      <Button name="btn_rank" skin="ui/hud/btn_2phb.png" at={[226, 8]} visible={false} />
      <Button name="btn_sm" skin="ui/hud/btn_gonggao.png" at={[226, 8]} visible={false} />
    </Box>
  </Box>
);

/**
 * The box_back area starts at the same point as btn_LuZhi, 58 and 100, and comes later, so it
 * covers that button while both are visible. The mail picture swings between -8 and 8 degrees
 * until frame 24 and then rests until frame 60: at 30 frames a second, 0.8 seconds of motion and
 * 1.2 of rest. Its track looks for img_tu, a name that the packet button in Bottom uses as well,
 * so each animation belongs to its own view.
 */
const Right = () => (
  <Box name="box_right" at={[557, 846, 163, 312]} mouseThrough>
    <Box name="box_right1" at={[0, 0, 163, 312]} mouseThrough>
      <Button name="btn_zhuangxiu" skin="ui/hud/btn_zhuangxiu.png" at={[66, 0]} />
      <Button name="btn_LuZhi" skin="ui/hud/btn_yuanqu.png" at={[58, 100]} />
    </Box>
    <Box name="box_back" at={[58, 100, 100, 108]}>
      <Button name="btn_back_gs" skin="ui/hud/btn_gongsi.png" at={[0, 0]} />
    </Box>
    <Menu />
    <Button name="btn_more" skin="ui/hud/btn_gengduo.png" at={[68, 220]} />
    <View
      name="image_mail_red"
      at={[-4, 206, 76, 84]}
      animations={{ ani1: { fps: 30, tracks: { 'img_tu.angle': { 0: -8, 8: 8, 16: -8, 24: 0, 60: 0 } } } }}
    >
      <Image name="img_tu" skin="ui/hud/tu_youjian2.png" at={[6, 10, 64, 64]} middle />
    </View>
  </Box>
);

/**
 * The three entries stand at y 783, 879 and 979 on the screen, and the box ends at 1073, just
 * below the top of the chat row. The picture in box_syo has no name, so that entry is reached
 * through its box.
 */
const LeftBottom = () => (
  <Box name="box_left_bottom" at={[9, 783, 140, 290]} mouseThrough>
    <Box name="box_syo" at={[0, 0, 88, 90]}>
      <Image skin="ui/hud/btn_yugao.png" at={[0, 0]} />
    </Box>
    <Button name="btn_yanhui" skin="ui/hud/btn_yanhui.png" at={[0, 96]} />
    <Button name="btn_hqxhs" skin="ui/hud/btn_renwu.png" at={[2, 196]} />
  </Box>
);

/**
 * Title and count share one line from opposite sides: the title starts at x 58 and the count is
 * set against the right end at 428. Their boxes overlap between 300 and 348, so a long title needs
 * checking together with a long count. The bar ends at 1064, which leaves 5 above the chat.
 */
const Quest = () => (
  <Box name="image_RW" at={[160, 1002, 446, 62]}>
    <Image skin="ui/hud/di_renwu.png" at={[0, 0, 446, 62]} />
    <Image name="btn_RWIcon" skin="ui/hud/btn_1renwu.png" at={[8, 5, 46, 46]} />
    <Label name="label_RWTitle" look="white" at={[58, 7, 290, 40]} anchorY={0.5} sample="录制3张唱片" />
    <Label
      name="label_RWContent"
      look="white"
      color="#ff6866"
      align="right"
      at={[300, 7, 128, 40]}
      sample="(1/3)"
    />
  </Box>
);

/**
 * A message has to stay on one line, because the row has a height of just 40 for it. Wrapping is
 * off for that reason, and the ellipsis cuts what exceeds the width of 474. The button is the
 * glass itself, with the icon and the text laid over it.
 */
const Chat = () => (
  <Box name="box_Chat" at={[6, 1069, 560, 84]} mouseThrough>
    <Button name="btn_chat" skin={glass} at={[0, 12, 548, 62]} />
    <Image skin="ui/hud/tu_liaotian.png" at={[6, 20, 46, 46]} />
    <RichText
      name="label_Chat"
      look="white"
      fontSize={24}
      wordWrap={false}
      overflow="ellipsis"
      at={[62, 23, 474, 40]}
      sample="【世界】星辰:大家好呀，今天也要加油！"
    />
  </Box>
);

/**
 * The bar picture is 122 high and ends exactly at 1158 + 122 = 1280. Each pair gives a button name
 * and the middle of its file name, and the position sets x: the sixth stands at 14 + 5 * 118 =
 * 604. A seventh would start at 722, off the screen. The entries with y -262 appear above the bar,
 * at 896, yet belong to this box, so moving or hiding it takes them along. The packet swings until
 * frame 24 and rests until 70.
 */
const Bottom = () => (
  <Box name="box_bottom" at={[0, 1158, 720, 400]} mouseThrough>
    <Image skin="ui/hud/di_dibu.png" at={[0, 0, 720, 122]} mouseEnabled />
    {(
      [
        ['btn_star', 'yiren'],
        ['btn_tutor', 'daoshi'],
        ['btn_fk', 'yuangong'],
        ['btn_find', 'zhaomu'],
        ['btn_group', 'shanghui'],
        ['btn_bag', 'beibao'],
      ] as const
    ).map(([name, picture], i) => (
      <Button name={name} skin={`ui/hud/btn_${picture}.png`} at={[14 + i * 118, -2]} />
    ))}
    <View name="btn_dl" at={[160, -262, 96, 92]}>
      <Image name="img_icon" skin="ui/hud/tu_bp1.png" at={[8, 0, 80, 80]} />
      <Image name="img_name" skin="ui/hud/tu_bpd1.png" at={[0, 60, 96, 32]} />
    </View>
    <Button name="btn_wx" skin="ui/hud/btn_xiaoxi.png" at={[256, -262]} />
    <View
      name="btn_checkPacket"
      at={[348, -262, 92, 92]}
      animations={{ ani1: { fps: 30, tracks: { 'img_tu.angle': { 0: -6, 8: 6, 16: -6, 24: 0, 70: 0 } } } }}
    >
      <Image name="img_tu" skin="ui/hud/btn_hongbao.png" at={[0, 0]} middle />
      <Image skin="ui/tongyong/tishi_5.png" at={[60, 0]} />
      <Label
        name="txt_packetCount"
        look="white"
        fontSize={20}
        align="center"
        at={[58, 0, 34, 28]}
        sample="3"
      />
    </View>
    <Box name="box_thbx" at={[440, -262, 100, 92]}>
      <Image name="image_thbx" skin="ui/baoxiang/tu_bx5.png" at={[14, 0, 72, 72]} />
      <Label
        name="label_thbx_time"
        look="white"
        fontSize={22}
        align="center"
        at={[-6, 64, 112, 28]}
        sample="01:20:33"
      />
    </Box>
  </Box>
);

/** Players and the server call out to everyone; the game moves this above all pages. */
const Announcement = () => (
  <Box name="box_laba" at={[360, 240, 620, 60]} anchorX={0.5} visible={false}>
    <Image skin={glass} at={[0, 4, 620, 52]} />
    <Image skin="ui/hud/tu_laba.png" at={[8, 7, 46, 46]} />
    <Panel at={[62, 4, 545, 52]} direction="horizontal" mouseEnabled={false}>
      <RichText
        name="txt_notice"
        look="white"
        fontSize={24}
        wordWrap={false}
        at={[8, 6, 500, 40]}
        sample=""
      />
    </Panel>
  </Box>
);

/** The main screen, over the city. */
export default (
  <View width={720} height={1280} mouseThrough>
    <Areas />
    <Top />
    <AreaTabs />
    <Left />
    <LeftBottom />
    <Quest />
    <Chat />
    <Bottom />
    <Right />
    <Announcement />
    {/* Players of the local game need no shortcut for developers. */}
    <Box visible={false}>
      <Button name="btn_test" skin="ui/hud/btn_ceshi.png" at={[646, 640]} visible={false} />
    </Box>
    <Box name="box_click" at={[0, 0, 720, 1280]} mouseThrough>
      <Box name="box_yun" at={[0, 0, 720, 1280]} mouseThrough />
    </Box>
  </View>
);
