/*
 * Shows one song before and after it is adapted, together with the materials this costs. The
 * header stays at the top, and below it box_tab holds two boxes of equal size in the same place:
 * box_1, which starts hidden and has no children here, and box_2, which is built by the constant
 * for the rising version. Both sides of the comparison come from one component and share their
 * child names, even txt_upgrade_add_old_0 on the new side, so a child has to be looked up inside
 * view_old or view_new.
 */
import {
  Body,
  Box,
  Button,
  Counter,
  Image,
  ItemCell,
  ItemStars,
  Label,
  RecordIcon,
  Screen,
  Tabs,
  View,
} from '../kit';
import { Neon } from '../kit/recording';

/**
 * Marks the song's name and the title of the new version, while the old version's title stays
 * white.
 */
const gold = '#ffe27a';

/** The song, and what it is about. */
const header = (
  <Neon at={[10, 186, 700, 250]}>
    <Image skin="ui/luzhi/disc.png" at={[94, 28, 190, 190]} />
    <Image name="img_head" skin="ui/icon/cp_18.jpg" at={[34, 30, 186, 186]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr4.png" at={[27, 23, 200, 200]} />
    <Label
      name="label_name"
      look="white"
      color={gold}
      fontSize={36}
      at={[304, 20, 260, 56]}
      sample="凌晨两点"
    />
    <Image name="image_style" skin="ui/tongyong/tu_bq2.png" at={[304, 84, 84, 42]} />
    <ItemStars name="view_star" at={[404, 88]} />
    <Label
      name="label_desc"
      look="white"
      color="#e4d4ff"
      wordWrap
      valign="top"
      at={[304, 140, 370, 88]}
      sample="失眠的人，共用一个月亮。"
    />
    <Button name="btn_xq" label="详 情" skin="small_blue" width={120} at={[564, 14]} />
  </Neon>
);

/** The song as it is, or as it will be. */
const Version = ({ which, x }: { which: 'old' | 'new'; x: number }) => (
  <View name={`view_${which}`} at={[x, 0, 280, 430]}>
    <Image skin={`ui/luzhi/panel${which === 'new' ? '_gold' : ''}.png`} at={[0, 0, 280, 430]} />
    <Label
      name="label_name"
      look="white"
      color={which === 'new' ? gold : '#ffffff'}
      fontSize={30}
      align="center"
      at={[20, 10, 240, 48]}
      sample={which === 'new' ? '改编后' : '改编前'}
    />
    <RecordIcon name="view_cp" size={160} at={[60, 64]} />
    <ItemStars name="view_upgrade_star_0" at={[38, 236]} />
    {[0, 1].map((i) => (
      <Label
        name={`txt_upgrade_add_old_${i}`}
        look="white"
        color={which === 'new' ? '#98ff6f' : '#ffffff'}
        fontSize={24}
        align="center"
        wordWrap
        at={[14, 280 + 66 * i, 252, 64]}
        sample={i ? '录制评分提升6%' : '唱片销量提升8%'}
      />
    ))}
  </View>
);

/**
 * The two versions stand symmetrically on the 720 px screen: the old one starts at 50 - 10 = 40,
 * and the new one ends at 50 + 270 + 80 + 280 = 680. The arrow shares box_new with the new
 * version, so hiding that box removes both at once. Below them, image_upgrade_max lies across the
 * materials and the button of box_cost and starts hidden; the two are alternatives, and showing
 * both would cover the materials. The wide boxes are mouseThrough so that their empty areas don't
 * catch taps.
 */
const rising = (
  <Box name="box_2" at={[0, 0, 720, 800]} mouseThrough>
    <Box name="box_act_0" at={[50, 0, 670, 440]} mouseThrough>
      <Version which="old" x={-10} />
      <Box name="box_new" at={[270, 0, 360, 430]} mouseThrough>
        <Image skin="ui/tongyong/tu_you.png" at={[6, 170, 68, 68]} />
        <Version which="new" x={80} />
      </Box>
    </Box>
    <Box name="box_act_1" at={[19, 460, 682, 300]} mouseThrough>
      <Box name="box_cost" at={[0, 0, 682, 290]}>
        <Image skin="ui/luzhi/panel.png" at={[0, 0, 682, 166]} />
        <Label look="white" text="改编材料" align="center" at={[16, 54, 130, 50]} />
        {[0, 1, 2, 3].map((i) => (
          <ItemCell name={`item_${i}`} size={108} at={[156 + 126 * i, 26]} />
        ))}
        <Button name="btn_upgrade" label="改 编" width={280} at={[201, 186]} />
      </Box>
      <Image
        name="image_upgrade_max"
        skin="ui/gequgaibian/tu_mj.png"
        at={[191, 40, 300, 160]}
        visible={false}
      />
    </Box>
  </Box>
);

/** One song, and how it is adapted. */
export default (
  <Screen
    money={[
      <Image name="image_type" skin="ui/gequgaibian/bt_gqgb.png" at={[16, 70, 300, 84]} />,
      ...[1, 2].map((i) => (
        <Box name={`box_item${i}`} at={[100 + 210 * (i - 1), 10, 196, 56]}>
          <Counter
            image={`image_itemIcon${i}`}
            icon={`ui/icon/item_${154 + i}.png`}
            label={`label_item${i}`}
            add
            at={[0, 2]}
            sample="12"
          />
        </Box>
      )),
      <Tabs name="btn_tab" labels={['改编', '升星']} at={[330, 84, 280, 70]} />,
      <Button name="image_tip" skin="help" at={[540, 0]} />,
    ]}
    background="ui/gequgaibian/bg_arranging.jpg"
  >
    <Body>
      {header}
      <Box name="box_tab" x={0} y={456} width={720} height={800} mouseThrough>
        <Box name="box_1" at={[0, 0, 720, 800]} visible={false} />
        {rising}
      </Box>
    </Body>
  </Screen>
);
