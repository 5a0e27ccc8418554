/*
 * Describes a screen with three pages that share one place: the company scale, the photo album and
 * the policies. Only the scale page starts visible; the other two are built at the same time with
 * visible={false}, and so are the alternative boxes inside a page, such as box_con, box_pk and
 * box_boss, which lie over one another. Small functions build the parts that repeat and number
 * their names from zero. Children use coordinates relative to their parent view, so moving a view
 * takes its contents along.
 */
import {
  Badge,
  Body,
  Box,
  Button,
  CompanyBadge,
  Image,
  ItemCell,
  Label,
  List,
  ProgressBar,
  RichText,
  Screen,
  Tabs,
  View,
} from '../kit';

/**
 * Backdrop skin drawn at several sizes. It stands before the contents it backs, since later
 * siblings lie on top. On the scale page the cards span 0-250, 264-526 and 540-1026, which leaves
 * gaps of 14.
 */
const card = 'ui/tongyong/card.png';
/**
 * Skin of the recessed panel on the scale page. It has the same rectangle as box_con, and box_pk
 * and box_boss, from 576 to 822, fit inside its span of 560 to 840.
 */
const inset = 'ui/tongyong/inset.png';
const five = [0, 1, 2, 3, 4];
/**
 * Row indexes that also pick the sample texts, so a fourth index would leave the lab_old and
 * lab_new rows with an undefined sample.
 */
const three = [0, 1, 2];

/**
 * Shakes the chest for 20 frames, two thirds of a second at 30 fps, and then holds it still until
 * frame 50. The angle is 0 at both ends, so a repeat would start without a jump. The track key has
 * to match the name img_chest in the scale view, which takes this animation under the key wei.
 */
const wobble = {
  fps: 30,
  tracks: { 'img_chest.angle': { 0: 0, 4: -8, 8: 8, 12: -6, 16: 6, 20: 0, 50: 0 } },
} as const;

/**
 * Header nodes handed to the screen's money prop. The badges follow the tabs so that they lie over
 * them, at x = 182, 387 and 592, one near the right end of each tab. Badge numbers follow the
 * order of the labels, in which the album is second, not the order of the pages in the tree.
 */
const top = [
  <Image name="image_title" skin="ui/laobanshi/bt_qygm.png" at={[200, 14]} />,
  <Tabs name="btn_tab" labels={['规模', '相册', '政策']} at={[16, 96, 604, 78]} />,
  ...three.map((i) => <Badge name={`image_red_${i}`} at={[182 + 205 * i, 90]} />),
];

/**
 * Five icon and label pairs in a row, starting at x and repeating each step. A label takes step -
 * 48: 40 for the icon, 4 before the text and 4 after it, so step has to be well above 48. With x =
 * 24 and step = 130 the last label covers 588 to 670, inside a card 692 wide. Two pages call this,
 * so names such as img_attr0 occur once under each of them.
 */
const attributes = (x: number, y: number, step: number) =>
  five.map((i) => [
    <Image name={`img_attr${i}`} skin={`ui/tongyong/item_${i + 1}.png`} at={[x + step * i, y, 40, 40]} />,
    <Label name={`lab_attr${i}`} fontSize={24} at={[x + 44 + step * i, y, step - 48, 40]} sample="+80" />,
  ]);

/**
 * One side of the comparison in box_pk. Both sides use the same child names, so a child is unique
 * only within its view. With x = 40 and x = 412 the views keep 40 free at either edge of the 652
 * wide box, and look colours just the strength line.
 */
const person = (name: string, x: number, look: 'good' | 'bad') => (
  <View name={name} at={[x, 18, 200, 210]}>
    <Image skin="ui/tongyong/head.png" at={[45, 0]} />
    <Image name="img_head" skin="ui/q_head/lead_1.jpg" at={[54, 8, 92, 92]} />
    <Label name="lab_name" align="center" fontSize={24} at={[0, 114, 200, 38]} sample="橙子娱乐" />
    <Label
      name="lab_force"
      look={look}
      align="center"
      fontSize={24}
      at={[0, 152, 200, 38]}
      sample="能力 12.8万"
    />
  </View>
);

/**
 * A boss card for box_boss, 216 wide with a pitch of 236, so the two cards start at 120 and 356
 * with 20 between them. img_sel fills the card and comes first to stay behind the rest; img_beat
 * comes last, over the portrait, and starts hidden.
 */
const boss = (i: number) => (
  <View name={`view_boss${i}`} at={[120 + 236 * i, 12, 216, 222]}>
    <Image name="img_sel" skin="ui/tongyong/card_pink.png" at={[0, 0, 216, 222]} />
    <Image name="img_head" skin="ui/icon/npc_3.png" at={[48, 12, 120, 120]} />
    <Label name="lab_name" align="center" fontSize={24} at={[4, 136, 208, 36]} sample="橙子娱乐" />
    <Label
      name="lab_force"
      look="price"
      align="center"
      fontSize={24}
      at={[4, 172, 208, 36]}
      sample="能力 12.8万"
    />
    <Image name="img_beat" skin="ui/laobanshi/tu_jibai.png" at={[43, 86]} visible={false} />
  </View>
);

/** How large the company is, and what leads to the next scale. */
const scale = (
  <View name="view_guimo" at={[14, 190, 692, 1070]} animations={{ wei: wobble }}>
    <Image skin={card} at={[0, 0, 692, 250]} />
    <CompanyBadge name="view_dw" size={150} at={[24, 16]} />
    <Label name="lab_name" look="heading" at={[196, 16, 340, 50]} sample="知名唱片行" />
    <Label name="lab_sale" look="price" at={[196, 66, 340, 40]} sample="录制销售额+12%" />
    <Button name="btn_yulan" label="预览" skin="small_green" width={112} at={[190, 110]} />
    <Button name="btn_scene" label="场地" skin="small_blue" width={112} at={[306, 110]} />
    <Button name="btn_bumen" label="部门" skin="small" width={112} at={[422, 110]} />
    <Image name="img_chest" skin="ui/baoxiang/tu_bx2.png" at={[558, 14, 110, 110]} middle />
    <Label look="soft" fontSize={24} align="center" text="每日奖励" at={[548, 124, 130, 36]} />
    {attributes(24, 190, 130)}

    <Image skin={card} at={[0, 264, 692, 262]} />
    <Label look="soft" text="当前规模" align="center" at={[20, 280, 310, 36]} />
    <Label look="soft" text="下一规模" align="center" at={[362, 280, 310, 36]} />
    {three.map((i) => [
      <Label
        name={`lab_old${i}`}
        fontSize={24}
        align="center"
        at={[20, 324 + 46 * i, 310, 46]}
        sample={['企业效益：+3000/时', '艺人等级上限：20', '唱片销量：+5%'][i]}
      />,
      <Label
        name={`lab_new${i}`}
        look="good"
        fontSize={24}
        align="center"
        at={[362, 324 + 46 * i, 310, 46]}
        sample={['企业效益：+3600/时', '艺人等级上限：25', '唱片销量：+6%'][i]}
      />,
    ])}
    <Image skin="ui/tongyong/tu_you.png" at={[326, 372]} />
    <Label
      name="lab_scene0"
      look="soft"
      align="center"
      at={[20, 466, 310, 44]}
      sample="企业场地：创意园小院"
    />
    <Label
      name="lab_scene1"
      look="soft"
      align="center"
      at={[362, 466, 310, 44]}
      sample="企业场地：滨江写字楼"
    />

    <Image skin={card} at={[0, 540, 692, 486]} />
    <Image skin={inset} at={[20, 560, 652, 280]} />
    <Box name="box_con" at={[20, 560, 652, 280]}>
      <RichText name="lab_limit" align="center" at={[0, 16, 652, 44]} sample="企业等级达到：LV.30/35" />
      {three.map((i) => [
        <Image name={`img_con${i}`} skin="ui/tongyong/tu_gou.png" at={[96, 68 + 64 * i]} />,
        <Label name={`lab_con${i}`} at={[166, 76 + 64 * i, 470, 46]} sample={`${i + 1}.能力值：12.8万`} />,
      ])}
    </Box>
    <Box name="box_pk" at={[20, 576, 652, 246]} visible={false}>
      {person('view_my', 40, 'good')}
      <Image skin="ui/laobanshi/tu_vs.png" at={[271, 56]} />
      <Label name="lab_rate" look="price" align="center" at={[226, 150, 200, 44]} sample="85%" />
      {person('view_target', 412, 'bad')}
    </Box>
    <Box name="box_boss" at={[20, 576, 652, 246]} visible={false}>
      {[0, 1].map(boss)}
    </Box>
    <Button name="btn_up" label="规模提升" at={[221, 890]} width={250} />
    <Badge name="img_red" at={[452, 884]} />
    <Button name="btn_reset" label="重置" skin="small_blue" width={150} at={[506, 890]} visible={false} />
    <Box name="box_reset" at={[506, 952, 150, 40]} visible={false}>
      <Image skin="ui/icon/item_1.png" at={[30, 0, 34, 34]} />
      <Label name="lab_reset" look="white" fontSize={24} at={[70, 0, 70, 36]} sample="50" />
    </Box>
    <Box name="box_preview" at={[232, 150, 460, 110]} visible={false} middle>
      <Image skin="ui/tongyong/glass.png" at={[0, 0, 460, 110]} />
      {[0, 1, 2, 3, 4, 5].map((i) => (
        <ItemCell name={`view_award${i}`} size={64} at={[14 + 73 * i, 22]} />
      ))}
    </Box>
  </View>
);

/**
 * Sample rows for list_region. The ratio falls by 18 per region, from 82% down to 10% for the
 * fifth; a sixth row would give -8%. The first two rows show the red mark.
 */
const regions = [1, 2, 3, 4, 5].map((region) => ({
  img_banner: `ui/tujian_xp/tu_dq${region}.jpg`,
  img_word: `ui/tujian_xp/tu_dqm${region}.png`,
  lab_ratio: `${100 - 18 * region}%`,
  img_red: { visible: region < 3 },
}));

/** Photos of all regions; each region has a reward of its own. */
const album = (
  <View name="view_xc" at={[14, 262, 692, 1016]} visible={false}>
    <Image skin={card} at={[0, -76, 692, 68]} />
    {attributes(24, -62, 130)}
    <List
      name="list_region"
      cell="component.TuJianT_XCUI"
      columns={1}
      gap={12}
      at={[0, 0, 692, 1016]}
      sample={regions}
    />
    <List
      name="list_photo"
      cell="component.TuJianT_XC1UI"
      columns={2}
      gap={12}
      at={[0, 0, 692, 879]}
      visible={false}
    />
    <Box name="box_progress" at={[0, 864, 692, 140]} visible={false}>
      <Image skin={card} at={[0, 0, 692, 140]} />
      <Label name="lab_progress" look="heading" fontSize={28} at={[24, 16, 400, 44]} sample="收集进度：35%" />
      <ProgressBar name="pro" at={[24, 74, 470, 36]} sample={0.35} />
      <Label
        name="lab_count"
        look="white"
        fontSize={24}
        align="center"
        at={[24, 72, 470, 36]}
        sample="7/20"
      />
      <Box name="box_bubble" at={[430, -80, 250, 100]} alpha={0}>
        <Image skin="ui/tongyong/glass.png" at={[0, 0, 250, 100]} />
        <ItemCell name="view_item0" size={72} at={[40, 14]} />
        <ItemCell name="view_item1" size={72} at={[138, 14]} />
      </Box>
      <Box name="box_award" at={[548, 8, 120, 120]}>
        <Image name="img_award" skin="ui/baoxiang/tu_bx2.png" at={[0, 0, 120, 120]} />
      </Box>
    </Box>
  </View>
);

/**
 * Places five cards as a row of three above a centred row of two. The top row starts at x = 6, 238
 * and 470; i = 3 and i = 4 start at 122 and 354, which leaves 122 free on both sides of the 692
 * wide box. A sixth card would run past the right edge. txt_desc and txt_lock share one rectangle,
 * so filling both at once would overlap their texts. Names count from zero, pictures from one.
 */
const policy = (i: number) => (
  <View name={`view_policy_${i}`} at={[i < 3 ? 6 + 232 * i : 122 + 232 * (i - 3), i < 3 ? 0 : 396, 216, 380]}>
    <Image name="image_bg" skin="ui/laobanshi/tu_ka1.png" at={[0, 0, 216, 380]} />
    <Image name="image_icon" skin={`ui/laobanshi/tu_zc${i + 1}.jpg`} at={[18, 20, 180, 140]} />
    <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[68, 150]} visible={false} />
    <Image name="image_lock" skin="ui/tongyong/tu_suo.png" at={[80, 60]} visible={false} />
    <Image name="image_type" skin={`ui/laobanshi/tu_biao${i + 1}.png`} at={[4, 4]} />
    <Label
      name="txt_name"
      align="center"
      at={[8, 172, 200, 42]}
      sample={['练习生计划', '金曲扶持', '全城宣传', '弹性工作', '造星工厂'][i]}
    />
    <Label
      name="txt_desc"
      look="soft"
      fontSize={24}
      wordWrap
      align="center"
      at={[26, 226, 164, 122]}
      sample={
        ['录制时艺人属性提升3%', '唱片销量提升5%', '粉丝增长提升4%', '企业效益提升2%', '训练经验提升6%'][i]
      }
    />
    <Label name="txt_lock" look="soft" fontSize={24} wordWrap align="center" at={[26, 226, 164, 122]} />
  </View>
);

/** Five policies in force. */
const policies = (
  <Box name="view_policy" at={[14, 190, 692, 1070]} visible={false}>
    {five.map(policy)}
    <Image skin={card} at={[0, 806, 692, 220]} />
    <Box name="image_reset" at={[0, 824, 692, 50]}>
      <Label
        name="txt_reset_time"
        look="price"
        align="center"
        at={[0, 0, 692, 50]}
        sample="05:12:30后可免费更换"
      />
    </Box>
    <Button name="btn_pre" label="预 览" skin="secondary" at={[110, 900]} />
    <Button name="btn_sure" label="保 存" at={[352, 900]} />
    <Box name="box_cost" at={[576, 916, 104, 48]}>
      <Image skin="ui/icon/item_1.png" at={[0, 4, 40, 40]} />
      <Label name="lab_cost" look="white" fontSize={24} at={[44, 4, 60, 40]} sample="20" />
    </Box>
    <Image
      name="image_tip"
      skin="ui/laobanshi/tu_tishi.png"
      at={[352, 904, 240, 72]}
      sample={{ visible: false }}
    />
  </Box>
);

/**
 * The album is a child of the screen itself while the other two pages sit in the body, so its
 * coordinates start from a different parent.
 */
export default (
  <Screen money={top} background="ui/tongyong/bg_blue.jpg">
    <Body>
      {scale}
      {policies}
    </Body>
    {album}
  </Screen>
);
