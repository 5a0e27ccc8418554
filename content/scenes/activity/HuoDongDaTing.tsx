/*
 * Lays out a hall where a sideways scrolling strip of tabs stands above several contents stacked
 * in box_tab. The sign-in box is the one that starts visible, so switching tabs means showing one
 * content, hiding the one before and moving img_select. Height is passed down by top and bottom:
 * box_tab keeps 306 above and 14 below, and the sign-in box, its window and its list each hold to
 * their parent in the same way. Dropping the pair on one of them would stop the list from
 * following a taller screen.
 */
import {
  Body,
  Box,
  Button,
  Card,
  Icon,
  Image,
  Inset,
  Label,
  List,
  MoneyBar,
  Panel,
  Screen,
  TabButton,
  View,
} from '../../kit';

/**
 * Keys become button names, btn_qd to btn_kf, so renaming a key breaks any lookup of its button by
 * name. Their order is the order on the strip, and the first has to stay the tab of the sign-in
 * box, because img_select starts over it. Seven steps of 144 come to 1008 and nearly fill the 1020
 * of box_btn, so an eighth tab needs a wider box.
 */
const tabs = {
  qd: '签 到',
  gp: '唱 片',
  hl: '好 礼',
  dl: '登 录',
  gift: '特 惠',
  fskh: '粉 丝',
  kf: '开 服',
};

/**
 * Builds one of the two cards for free disks. The arguments picture and button are the names of
 * the children, not a skin or a caption; both cards start with the same picture. The text in hours
 * is merely shown: the label has no name and nothing here compares it with the clock. Cards are
 * 326 wide, so x 24 and x 370 leave 20 between them and 24 at either edge of the 720 screen.
 */
const disk = (picture: string, button: string, hours: string, x: number) => (
  <Card at={[x, 420, 326, 430]} flow="stack">
    <Image skin="ui/tongyong/glow.png" at={[33, 20, 260, 260]} />
    <Image name={picture} skin="ui/meiriqiandao/tu_lb2.png" at={[58, 44, 210, 210]} />
    <Label text={hours} look="soft" align="center" overflow="shrink" at={[10, 272, 306, 44]} />
    <Button name={button} label="领 取" at={[43, 322, 240, 88]} />
  </Card>
);

/** The small presents of every day. */
export default (
  <Screen title="活动大厅" money={<MoneyBar at={[16, 12]} />} background="ui/meiriqiandao/bg_gala.jpg">
    <Body>
      <Image skin="ui/tongyong/glass.png" at={[0, 184, 720, 112]} />
      <Panel name="panel_btn" direction="horizontal" at={[0, 186, 720, 108]}>
        <Box name="box_btn" at={[0, 0, 1020, 108]}>
          {Object.entries(tabs).map(([name, label], i) => (
            <TabButton
              name={`btn_${name}`}
              label={label}
              anchorX={0.5}
              x={10 + 144 * i}
              y={14}
              width={130}
              height={80}
            />
          ))}
          <Image name="img_select" skin="ui/tongyong/wpk_3_xz.png" at={[5, 8, 140, 92]} />
        </Box>
      </Panel>
      <Box name="box_tab" at={[0, 306, 720, 960]} top={306} bottom={14} mouseThrough>
        <Box name="box_qd" at={[0, 0, 720, 960]} top={0} bottom={0}>
          <Image skin="ui/tongyong/window.png" at={[8, 0, 704, 960]} top={0} bottom={0} />
          <Icon picture="spiral-calendar" size={64} at={[46, 26]} />
          <Label look="heading" fontSize={32} text="每日签到" at={[120, 36, 220, 48]} />
          <Label
            name="lab_qr_time"
            look="soft"
            align="right"
            at={[338, 38, 330, 44]}
            sample="今日24点后重置"
          />
          <List
            name="list_sign"
            cell="activity.activity_c.HuoDongDaTingT_MRQDUI"
            columns={4}
            gap={10}
            at={[49, 100, 622, 830]}
            top={100}
            bottom={34}
            hideScrollBar
            sample={30}
          />
        </Box>
        <Box name="box_gp" at={[0, 0, 720, 960]} visible={false}>
          <Image skin="ui/tongyong/rays.png" at={[40, -40, 640, 640]} alpha={0.35} />
          <Icon picture="optical-disk" size={220} at={[250, 50]} />
          <Label look="title" fontSize={40} text="每日免费唱片" align="center" at={[60, 282, 600, 66]} />
          <Label
            name="lab_tip"
            look="white"
            align="center"
            overflow="shrink"
            at={[40, 352, 640, 48]}
            sample="1月1日-1月7日将额外赠送超值奖励!"
          />
          {disk('img_gp', 'btn_get_disk', '中午:12：00点后可领取', 24)}
          {disk('img_gift', 'btn_gift_get', '下午:18：00点后可领取', 370)}
        </Box>
        <View name="box_fs" view="activity.HuoDongDaTing_FSKH1UI" at={[0, 0]} visible={false} />
        <Box name="box_kf" at={[0, 0, 720, 960]} visible={false}>
          <Inset skin="ui/tongyong/window.png" at={[30, 40, 660, 620]} flow="stack">
            <Image skin="ui/tongyong/glow.png" at={[180, 20, 300, 300]} />
            <Icon picture="party-popper" size={190} at={[235, 70]} />
            <Label look="heading" fontSize={36} text="开服福利" align="center" at={[40, 290, 580, 56]} />
            <Label
              name="txt_time"
              look="good"
              align="center"
              overflow="shrink"
              at={[40, 356, 580, 44]}
              sample="1月1日 00:00-1月8日 00:00"
            />
            <Label
              text="活动期间，所有部门的产出都会提高，抓紧时间发展公司吧！"
              align="center"
              wordWrap
              at={[70, 420, 520, 110]}
            />
          </Inset>
        </Box>
      </Box>
    </Body>
  </Screen>
);
