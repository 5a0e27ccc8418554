/*
 * Lays out the fleet and the details of one plane as two layers over a common background. The list
 * starts visible and box_detail hidden. Within the details, the block for levels and the block for
 * stars share one strip in the same way, with levels showing first. The layers are constants put
 * together at the end, where their order decides what lies on top.
 */
import { ArtistStars, Box, Button, Image, Label, List, View } from '../kit';
import { Privileges } from '../kit/planes';

/**
 * Sample names for the five columns of levels; each goes with the entry of icons at the same
 * index.
 */
const attributes = ['声线', '舞蹈', '创作', '音准', '魅力'];
/**
 * Icon numbers follow the order of the attributes, not their own: index 0 gives item_3 and index 3
 * gives item_1. The strip above the fleet and the columns of levels both read this array, which
 * keeps their order equal.
 */
const icons = [3, 2, 4, 1, 5].map((n) => `ui/tongyong/item_${n}.png`);
/**
 * Comes first in the view so that it lies behind the rest. It is 1600 high in a view of 1280,
 * which leaves picture for taller screens.
 */
const hangar = <Image skin="ui/tingjiping/bg_hangar.jpg" at={[0, 0, 720, 1600]} mouseEnabled />;

/**
 * The strip with the totals sits at negative y, above the top of the box at 225, so it spans 175
 * to 221 in the view. Columns are 136 apart; the last one has its icon at 570 and its text from
 * 610 to 702, just inside the strip's end at 706. The list stops 71 above the bottom, because the
 * note below it takes 10 to 60.
 */
const fleet = (
  <Box name="box_list" left={0} width={720} top={225} bottom={0} mouseThrough>
    <Image skin="ui/tongyong/night.png" at={[14, -50, 692, 46]} />
    {icons.map((icon, i) => [
      <Image name={`image_attr_${i}`} skin={icon} at={[26 + 136 * i, -45, 36, 36]} />,
      <Label
        name={`txt_attr_${i}`}
        look="white"
        fontSize={24}
        at={[66 + 136 * i, -47, 92, 40]}
        sample="+120"
      />,
    ])}
    <List
      name="list"
      cell="component.TingJiPingT_FJGLUI"
      columns={1}
      gap={10}
      left={14}
      width={692}
      top={0}
      bottom={71}
      hideScrollBar
      sample={5}
    />
    <Label
      look="white"
      fontSize={24}
      align="center"
      text="每一架飞机都会提升全体艺人的属性"
      left={40}
      width={640}
      height={50}
      bottom={10}
    />
  </Box>
);

/**
 * Same rectangle as box_upgrade. The fifth column spans 530 to 654 of 664, so the row is full.
 */
const levels = (
  <Box name="box_lv_attr" at={[0, 0, 664, 146]}>
    {attributes.map((name, i) => (
      <Box at={[10 + 130 * i, 8, 124, 130]}>
        <Image name={`image_lv_attr_${i}`} skin={icons[i]} at={[38, 0, 48, 48]} />
        <Label name={`txt_lv_attr_${i}`} look="soft" align="center" at={[0, 50, 124, 34]} sample={name} />
        <Label name={`txt_lv_attr_val_${i}`} look="good" align="center" at={[0, 86, 124, 38]} sample="+24" />
      </Box>
    ))}
  </Box>
);

/**
 * Index 0 is the state before and index 1 the one after, which is why only the second is drawn as
 * good. Their texts span 22 to 280 and 382 to 640, and the arrow fits between them at 306 to 358.
 */
const stars = (
  <Box name="box_upgrade" at={[0, 0, 664, 146]} visible={false}>
    {[0, 1].map((i) => [
      <ArtistStars name={`view_upgrade_star_${i}`} at={[66 + 360 * i, 28]} />,
      <Label
        name={`txt_upgrade_all_${i}`}
        look={i ? 'good' : 'dark'}
        align="center"
        at={[22 + 360 * i, 76, 258, 44]}
        sample={`全属性：+${i ? 90 : 60}`}
      />,
    ])}
    <Image skin="ui/tongyong/tu_you.png" at={[306, 48, 52, 52]} />
  </Box>
);

/**
 * Begins at 176, which leaves 1104 of the view's 1280; box_attr fills the end of that, as 553 +
 * 551 = 1104. In box_act_1 the button, image_max_grade and box_limit lie over one another, and the
 * last two start hidden.
 */
const plane = (
  <Box name="box_detail" left={0} right={0} top={176} bottom={0} visible={false}>
    <Image skin="ui/tongyong/glow.png" at={[110, 10, 500, 400]} />
    <Image name="image_plane" skin="ui/tingjiping/tu_fj6.png" at={[130, 50, 460, 288]} />
    <Button name="btn_detail" label="详 情" skin="small_blue" width={130} at={[572, 18]} />
    <Box at={[60, 348, 600, 186]}>
      <Image skin="ui/tongyong/night.png" at={[0, 0, 600, 186]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr4.png" at={[0, 0, 600, 186]} />
      <Label name="txt_name" look="white" fontSize={32} at={[30, 12, 160, 50]} sample="白鹤号" />
      <Label name="txt_lv" look="white" at={[196, 12, 90, 50]} sample="Lv.12" />
      <Label name="txt_load_add" look="white" color="#ffe27a" at={[290, 12, 120, 50]} sample="载重：4" />
      <ArtistStars name="view_star" at={[416, 20]} />
      <Label
        name="txt_desc"
        look="white"
        fontSize={24}
        wordWrap
        leading={6}
        at={[30, 70, 540, 100]}
        sample="优雅地穿过云层，连咖啡都不会洒。"
      />
    </Box>
    <Box name="box_attr" at={[0, 553, 720, 551]} bottom={0}>
      <Image skin="ui/tongyong/window.png" at={[6, -10, 708, 556]} />
      <Box name="box_act_0" at={[28, 14, 664, 146]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 664, 146]} />
        {levels}
        {stars}
      </Box>
      <Box name="box_pri" at={[28, 174, 664, 150]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 664, 150]} />
        <Box name="box_pri_room" at={[34, 0, 600, 150]} mouseThrough>
          <Privileges at={[18, 24]} names="txt_pri_name_" />
        </Box>
        <Box name="image_no_pri" at={[0, 0, 664, 150]} visible={false}>
          <Label look="soft" align="center" text="这架飞机没有特权" at={[0, 50, 664, 50]} />
        </Box>
      </Box>
      <Box name="box_act_1" at={[97, 340, 526, 190]}>
        <Box name="box_cost" at={[163, 0, 200, 56]}>
          <Image skin="ui/tongyong/night.png" at={[16, 6, 184, 44]} />
          <Image name="image_cost" skin="ui/icon/wp_nut-and-bolt.png" at={[0, 0, 56, 56]} />
          <Label name="txt_cost" look="white" align="center" at={[60, 6, 132, 44]} sample="12" />
        </Box>
        <Button name="btn_streng" label="升 级" width={270} at={[128, 66]} />
        <Image name="image_max_grade" skin="ui/tingjiping/tu_max.png" at={[143, 70]} visible={false} />
        <Box name="box_limit" at={[0, 78, 526, 60]} visible={false}>
          <Label
            name="txt_limit"
            look="bad"
            align="center"
            at={[0, 0, 526, 60]}
            sample="企业等级提升到30可继续升级"
          />
        </Box>
      </Box>
    </Box>
  </Box>
);

/** The planes of the company, and how one of them is raised. */
export default (
  <View width={720} height={1280}>
    {hangar}
    {fleet}
    {plane}
  </View>
);
