/*
 * Lays out the whole page for one artist. Constants and small components are built first, and the
 * page then stacks them in order: background, figure, ability, entries, the tab bodies, the header
 * and the top bar. The four bodies defined here share the area from y 264 down and only the
 * attributes start visible, so a change of tab means switching visible flags. Repeated nodes carry
 * their index in their names, which lets code outside the layout fill them one by one.
 */
import {
  ArtistStars,
  Background,
  Badge,
  Box,
  Button,
  CloseButton,
  Counter,
  EquipSlot,
  Image,
  ItemCell,
  Label,
  Page,
  Panel,
  ProgressBar,
  RichText,
  Tabs,
  TutorSkill,
  View,
} from '../kit';
import { courses } from '../kit/course';
import type { SceneChild } from '../kit/jsx-runtime';

/**
 * Frames the attribute rows, the training rows, the worn pieces and the values below the equipment
 * slots, so another path here changes all of these together.
 */
const inset = 'ui/tongyong/inset.png';
/**
 * An array rather than a box, so its coordinates count from box_top, where the row ends up. The
 * plus button has its mouse switched off and takes no clicks itself; it fills the gap between the
 * two counters, from x 176 to 208.
 */
const moneyRow = [
  <Counter name="box_yyb" label="label_yyb" image="image_yyb" icon="ui/icon/item_2.png" add at={[16, 12]} />,
  <Button name="btn_yyb" skin="ui/tongyong/plus.png" mouseEnabled={false} at={[176, 22, 32, 32]} />,
  <Counter
    name="box_diamond"
    label="label_diamond"
    image="image_diamond"
    icon="ui/icon/item_1.png"
    add
    at={[228, 12]}
  />,
];

/**
 * The label order gives the tab order: attributes, training, equipment, stars, course. The page
 * places its bodies in another order, with starUp before wearing, so an index must not be taken
 * from their place in the tree. The tabs end at x 624, just left of the close button at 632.
 */
const top = [
  moneyRow,
  <Tabs
    name="btn_tab"
    labels={['属性', '训练', '装备', '升星', '课程']}
    labelSize={26}
    at={[12, 92, 612, 78]}
  />,
];

/** A thing with its name below, as a way to another page. */
const Entry = ({
  name,
  picture,
  label,
  x,
  y,
}: Record<'name' | 'picture' | 'label', string> & { x: number; y: number }) => (
  <Button
    name={name}
    skin={`ui/icon/wp_${picture}.png`}
    label={label}
    labelSize={24}
    labelPadding="64,0,0,0"
    at={[x, y, 84, 84]}
  />
);

/**
 * One round takes 24 frames, 0.8 seconds at 30 fps: the arrow rises 10 pixels by frame 12 and is
 * back at 0 by frame 24. Equal first and last values let it repeat without a jump. It is
 * registered on view_arrow, not on the page, so its ani1 is separate from the page's ani1.
 */
const rise = {
  fps: 30,
  tracks: { 'img_arrow.dy': { 0: 0, 12: [-10, 'sineInOut'], 24: [0, 'sineInOut'] } },
} as const;
/**
 * The text fades in by frame 4, settles at its place by frame 10, then drifts 50 pixels up until
 * frame 34. Because sineIn starts slowly, it seems to rest before it leaves, and it fades during
 * the last 10 frames. The track ends at alpha 0, the value the label is given in the figure, so
 * the text is invisible both before and after a run.
 */
const levelUp = {
  fps: 30,
  tracks: {
    'txt_add_lv.alpha': { 0: 0, 4: 1, 24: 1, 34: 0 },
    'txt_add_lv.dy': { 0: 40, 10: [0, 'backOut'], 34: [-50, 'sineIn'] },
  },
} as const;

/**
 * The portrait has no skin here and stays empty until one is set; its rectangle fixes the size at
 * 236 by 320, centred on x 360. The box ends at y 646, exactly where the header starts, so a
 * taller figure would run into the name. The label is drawn over the portrait and needs the page's
 * animation to be seen.
 */
const figure = (
  <Box name="box_ava_single" at={[0, 180, 720, 466]}>
    <Image name="image_ava" at={[242, 104, 236, 320]} />
    <Label
      name="txt_add_lv"
      look="white"
      color="#ffe27a"
      fontSize={48}
      align="center"
      at={[210, 180, 300, 64]}
      alpha={0}
      sample="LV+1"
    />
  </Box>
);

/**
 * These stand outside the tab bodies, so hiding a body leaves them in place. The three entries on
 * the left step down by 120, and the previous and next buttons flank the portrait at one height.
 * btn_car stacks a background, a vehicle picture and a plus sign, all visible at first, so whoever
 * fills it decides which of the upper two remains.
 */
const entries = [
  <Entry name="btn_kezhi" picture="optical-disk" label="专属唱片" x={22} y={250} />,
  <Entry name="btn_dress" picture="dress" label="衣柜" x={22} y={370} />,
  <Entry name="btn_helper" picture="handshake" label="助手" x={22} y={490} />,
  <Button name="btn_prv_base" skin="prev" at={[136, 430]} />,
  <Button name="btn_next_base" skin="next" at={[512, 430]} />,
  <Box name="btn_car" at={[606, 250, 92, 92]}>
    <Image name="image_car_bg" skin="ui/yiren/tu_ckmz1.png" at={[0, 0, 92, 92]} />
    <Image name="btn_car_icon" skin="ui/icon/wp_racing-car.png" at={[10, 10, 72, 72]} />
    <Image name="btn_car_add" skin="ui/tongyong/tu_jia1.png" at={[18, 18, 56, 56]} />
  </Box>,
];

/** Where the force stands depends on what else a tab shows. */
const force = (
  <Box name="box_force" at={[0, 256, 720, 60]} mouseThrough>
    <Box name="box_ability" at={[210, -3, 300, 56]}>
      <Label glass={[0, 0, 300, 52]} fontSize={24} text="能力" at={[24, 0, 60, 50]} />
      <Label
        name="txt_ability"
        look="white"
        color="#ffe27a"
        fontSize={32}
        align="center"
        at={[84, 0, 170, 50]}
        sample="12850"
      />
      <View name="view_arrow" at={[250, 6, 40, 40]} animations={{ ani1: rise }}>
        <Image name="img_arrow" skin="ui/tongyong/tu_shang.png" at={[0, 0, 40, 40]} />
      </View>
    </Box>
  </Box>
);

/** Who the artist is, below the figure. */
const header = (
  <Box name="box_name" at={[0, 646, 720, 74]}>
    <Image skin="ui/tongyong/glass.png" at={[142, 0, 456, 70]} />
    <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[16, 2, 66, 66]} />
    <Label name="txt_type" look="white" fontSize={24} at={[84, 16, 60, 40]} sample="演唱" />
    <Image name="image_quality" skin="ui/yiren/tu_pzk5.png" at={[156, 12, 70, 44]} />
    <Label
      name="txt_name"
      look="white"
      fontSize={28}
      align="center"
      at={[228, 0, 270, 42]}
      sample="Lv.36 洛依依"
    />
    <ArtistStars name="view_base_stars" scale={0.8} at={[292, 40]} />
    <Button name="btn_change" label="改 名" skin="small_blue" width={110} at={[604, -4]} />
  </Box>
);

/**
 * Places index i in a grid two columns wide: index 3 gives column 1 and row 1, so x is 20 + 312 =
 * 332 and y is 64 + 82 = 146. The grid starts at 64 to clear the section title, which ends at 54.
 * The second row ends at 216, inside the card of 233.
 */
const Attribute = ({ i }: { i: number }) => (
  <Box at={[20 + 312 * (i % 2), 64 + 82 * Math.floor(i / 2), 298, 70]}>
    <Image skin={inset} at={[0, 0, 298, 70]} />
    <Image name={`image_att${i}`} skin="ui/tongyong/item_1.png" at={[12, 13, 44, 44]} />
    <Label name={`txt_base_attr_${i}`} look="soft" at={[64, 14, 70, 42]} sample="声线" />
    <Label
      name={`txt_att${i}`}
      look="price"
      fontSize={26}
      align="right"
      at={[134, 14, 150, 42]}
      sample="+3250"
    />
  </Box>
);

/**
 * Draws a titled card in the scrolling panel. Nothing stacks the sections by itself: each y is the
 * y before plus the height before, as in 21 + 243 = 264 and 264 + 157 = 421. Changing one height
 * therefore means shifting every section below it.
 */
const Section = ({
  name,
  y,
  title,
  height,
  children,
}: {
  /**
   * The numbers in these names don't follow the order on the page: from the top it runs box_0,
   * box_6, box_5, box_1, box_2, box_4.
   */
  name: string;
  /**
   * Counts from the top of the panel's content, not from the page.
   */
  y: number;
  title: string;
  /**
   * Includes the gap of 10 to the next section, so a height of 243 draws a card of 233.
   */
  height: number;
  /**
   * Drawn over the card and the title, with coordinates from the section's own corner; content
   * that starts above y 54 has to keep clear of the title text.
   */
  children: SceneChild;
}) => (
  <Box name={name} at={[10, y, 650, height]}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 650, height - 10]} />
    <Label look="heading" fontSize={28} text={title} at={[24, 10, 200, 44]} />
    {children}
  </Box>
);

/**
 * The window begins 456 below the box, at page y 720, right where the header ends. The box itself
 * also covers the area of the figure and the entries, and mouseThrough lets clicks on its empty
 * part reach them. The panel is 536 high while its sections run to 1171, so the lower ones are
 * reached by scrolling. Two sections hold alternatives in one place, of which one should show:
 * box_no_car or box_car_info, and box_skill_single or box_skill_more.
 */
const attributes = (
  <Box name="box_base" at={[0, 264, 720, 1016]} mouseThrough>
    <Box name="box_base_kuang" at={[0, 456, 720, 560]}>
      <Image skin="ui/tongyong/window.png" at={[4, 0, 712, 620]} />
      <Panel name="panel_container" direction="vertical" at={[25, 18, 670, 536]}>
        <Section name="box_0" y={21} title="属性" height={243}>
          {[0, 1, 2, 3].map((i) => (
            <Attribute i={i} />
          ))}
        </Section>
        <Section name="box_6" y={264} title="天赋" height={157}>
          <TutorSkill name="view_talent" size={80} at={[24, 56]} />
          <Label name="txt_talent" fontSize={26} at={[120, 18, 400, 40]} sample="全场焦点" />
          <RichText name="txt_talent_desc" look="soft" at={[120, 60, 510, 76]} sample="歌曲评分提升4%" />
        </Section>
        <Section name="box_5" y={421} title="座驾" height={280}>
          <Box name="box_no_car" at={[0, 60, 650, 200]}>
            <Image name="image_add_car" skin="ui/tongyong/tu_jia1.png" at={[281, 20, 88, 88]} />
            <Label look="soft" align="center" text="点击为艺人挑选座驾" at={[0, 122, 650, 40]} />
          </Box>
          <Box name="box_car_info" at={[0, 0, 650, 260]} visible={false}>
            <Image name="image_car" skin="ui/icon/wp_racing-car.png" at={[24, 64, 260, 180]} />
            <Image name="image_car_grade" skin="ui/qiangchewei_ty/tu_zjpz3.png" at={[24, 60, 70, 44]} />
            <RichText name="label_car_name" at={[300, 14, 330, 42]} sample="lv.3 赤焰" />
            {[0, 1, 2, 3, 4].map((i) => (
              <View
                name={`box_car_attr_${i}`}
                at={[300 + 168 * (i % 2), 64 + 62 * Math.floor(i / 2), 162, 54]}
              >
                <Image name="img_icon" skin="ui/tongyong/item_1.png" at={[0, 7, 40, 40]} />
                <Label name="txt_val" at={[46, 6, 114, 42]} sample="120" />
              </View>
            ))}
          </Box>
        </Section>
        <Section name="box_1" y={701} title="技能" height={160}>
          <Box name="box_skill_single" at={[0, 50, 650, 96]} visible={false}>
            <TutorSkill name="view_skill_single" size={80} at={[24, 4]} />
            <Label name="txt_skil_name" fontSize={26} at={[120, -32, 400, 40]} sample="高音炸裂" />
            <RichText name="txt_skil_desc" look="soft" at={[120, 8, 510, 76]} sample="歌曲评分提升4%" />
          </Box>
          <Box name="box_skill_more" at={[26, 46, 600, 100]}>
            <Image
              name="image_skill_sel"
              skin="ui/tongyong/wpk_3_xz.png"
              at={[20, -3, 96, 96]}
              visible={false}
            />
            {[0, 1, 2, 3].map((i) => (
              <TutorSkill name={`view_spell_${i}`} at={[23 + 144 * i, 0]} />
            ))}
          </Box>
        </Section>
        <Section name="box_2" y={861} title="擅长" height={120}>
          <Box name="box_shanchang" at={[194, 30, 500, 54]}>
            {[0, 1].map((i) => (
              <Image name={`image_s_${i}`} skin="ui/tongyong/tu_bq1.png" at={[166 * i, 0, 102, 54]} />
            ))}
            <Image name="image_s_2" skin="ui/yiren/tu_lx1.png" at={[331, 0, 54, 54]} />
          </Box>
        </Section>
        <Box name="box_3" at={[10, 0, 650, 0]} />
        <Section name="box_4" y={981} title="简介" height={190}>
          <Label
            name="txt_star_desc"
            look="soft"
            wordWrap
            valign="top"
            at={[24, 58, 602, 110]}
            sample="出道即登顶的天籁嗓音，粉丝叫她“小太阳”。"
          />
        </Section>
      </Panel>
    </Box>
  </Box>
);

/** An attribute in the frame of the training; the advancement shows what it gains, too. */
const TrainAttribute = ({ kind, i, x, y }: { kind: 'train' | 'jinxiu'; i: number; x: number; y: number }) => (
  <Box at={[x, y, 320, 78]}>
    <Image skin={inset} at={[0, 0, 320, 74]} />
    <Image name={`image_${kind}_att${i}`} skin="ui/tongyong/item_1.png" at={[12, 15, 44, 44]} />
    <Label name={`txt_${kind}_att_name_${i}`} look="soft" at={[62, 16, 60, 42]} sample="声线" />
    <Label name={`txt_${kind}_att${i}`} look="price" fontSize={26} at={[122, 16, 110, 42]} sample="+3250" />
    {kind === 'jinxiu' && (
      <Label
        name={`txt_jinxiu_add_${i}`}
        look="good"
        fontSize={24}
        align="right"
        at={[226, 16, 82, 42]}
        sample="+75"
      />
    )}
  </Box>
);

/**
 * The icon is fixed to the one the first counter of the money row uses, so only the number is
 * filled in, under the given name. Callers pass just x, since both prices share one line above
 * their buttons.
 */
const Price = ({ name, x }: { name: string; x: number }) => (
  <Box at={[x, 0, 190, 52]}>
    <Image skin="ui/tongyong/night.png" at={[14, 4, 176, 44]} />
    <Image skin="ui/icon/item_2.png" at={[0, 0, 52, 52]} />
    <Label name={name} look="white" align="center" at={[54, 4, 128, 44]} sample="1260" />
  </Box>
);

/**
 * One window holds two states: box_train_base for training and box_jinxiu_base, hidden at first,
 * for the advancement. Inside the first, box_train_max is the hidden counterpart of box_train_cost
 * for an artist at the top level. Both states use TrainAttribute, and its kind goes into the node
 * names, so txt_train_att0 and txt_jinxiu_att0 never clash. The second column starts at 344 and is
 * 320 wide, which ends exactly at the 664 of box_train_attr.
 */
const training = (
  <Box name="box_train" at={[0, 264, 720, 1016]} visible={false} mouseThrough>
    <Box name="box_train_kuang" at={[0, 456, 720, 560]}>
      <Image skin="ui/tongyong/window.png" at={[4, 0, 712, 620]} />
      <Box name="box_train_base" at={[0, 0, 720, 560]}>
        <Box name="box_train_attr" at={[28, 28, 664, 250]}>
          <Label look="heading" text="艺人训练" align="center" at={[0, 0, 664, 48]} />
          {[0, 1, 2, 3].map((i) => (
            <TrainAttribute kind="train" i={i} x={344 * (i % 2)} y={62 + 92 * Math.floor(i / 2)} />
          ))}
        </Box>
        <Box name="box_train_cost" at={[-1, 318, 720, 180]}>
          <Price name="txt_train_cost" x={112} />
          <Price name="btm_ten_cost" x={418} />
          <Button name="btn_train" label="训 练" skin="secondary" middle at={[104, 70]} />
          <Button name="btn_ten" label="训练10次" middle at={[404, 70]} />
        </Box>
        <Box name="box_train_max" at={[95, 340, 530, 120]} visible={false}>
          <Image skin="ui/tongyong/card.png" at={[0, 0, 530, 120]} />
          <Label look="heading" text="已训练至满级" align="center" at={[0, 34, 530, 50]} />
        </Box>
      </Box>
      <Box name="box_jinxiu_base" at={[0, 0, 720, 560]} visible={false}>
        <Box name="box_jinxiu_0" at={[1, 22, 720, 300]}>
          <Label name="txt_jx_lv" look="heading" align="right" at={[130, 0, 190, 46]} sample="Lv.1" />
          <Image skin="ui/tongyong/tu_you.png" at={[342, 5, 36, 36]} />
          <Label name="txt_jx_lv_new" look="heading" color="#3fa02c" at={[400, 0, 190, 46]} sample="Lv.2" />
          {[0, 1, 2, 3].map((i) => (
            <TrainAttribute kind="jinxiu" i={i} x={27 + 344 * (i % 2)} y={56 + 88 * Math.floor(i / 2)} />
          ))}
          <Label
            name="txt_jinxiu_desc"
            look="good"
            align="center"
            at={[0, 236, 720, 42]}
            sample="艺人等级上限+20"
          />
        </Box>
        <Box name="box_jinxiu_1" at={[1, 312, 720, 220]}>
          {[0, 1, 2, 3].map((i) => (
            <ItemCell name={`view_jinxiu_grid${i}`} size={100} at={[134 + 118 * i, 0]} />
          ))}
          <Button name="btn_jinxiu" label="进 阶" at={[250, 124]} />
        </Box>
      </Box>
    </Box>
  </Box>
);

/**
 * Odd indexes go to the right column and each pair moves 56 down, so index 3 stands at 344, 104.
 * The arrow and the next value share a box of their own, so both can be hidden at once while the
 * present value stays.
 */
const Gain = ({ i }: { i: number }) => (
  <Box name={`box_upgrade_attr_${i}`} at={[i % 2 ? 344 : 16, 48 + 56 * Math.floor(i / 2), 320, 52]}>
    <Image name={`image_upgrade_attr_${i}`} skin="ui/tongyong/item_1.png" at={[8, 5, 42, 42]} />
    <Label name={`txt_upgrade_attr_${i}`} fontSize={26} at={[58, 5, 100, 42]} sample="+375" />
    <Box name={`box_upgrade_up_${i}`} at={[158, 0, 160, 52]}>
      <Image skin="ui/tongyong/tu_you.png" at={[4, 10, 32, 32]} />
      <Label name={`txt_upgrade_next_${i}`} look="good" fontSize={26} at={[46, 5, 110, 42]} sample="+450" />
    </Box>
  </Box>
);

/** What the next star with a reward brings. */
const reward = [
  <Box name="box_upgrade_info" at={[116, 182, 484, 56]} visible={false}>
    <Image name="image_xingUp_tip" skin="ui/tongyong/glass.png" at={[0, 0, 484, 52]} />
    <ArtistStars name="view_xingUp_star" scale={0.8} at={[14, 12]} />
    <Label
      name="label_pro"
      look="white"
      fontSize={24}
      overflow="shrink"
      at={[160, 4, 312, 44]}
      sample="钻石*100"
    />
  </Box>,
  <Box name="box_xingUp_tip" at={[606, 370, 92, 92]} visible={false}>
    <Image name="image_xingUp_box" skin="ui/yiren/tu_jdbx1.png" at={[0, 0, 92, 80]} />
    <Label look="white" fontSize={24} text="奖励" align="center" at={[0, 60, 92, 36]} />
  </Box>,
];

/**
 * Stacks three parts: stars with their gains, the skills, and the cost. Two of them hold
 * alternatives in one place: box_upgrade_single or box_upgrade_more, and box_upgrade_item or the
 * hidden box_upgrade_max. The window starts at 468 here, 12 lower than in the other bodies. The
 * reward boxes are siblings of this box with visible flags of their own, so hiding this body
 * doesn't hide them.
 */
const starUp = (
  <Box name="box_upgrade" at={[0, 264, 720, 1016]} visible={false} mouseThrough>
    <Box name="box_upgrade_kuang" at={[0, 468, 720, 548]}>
      <Image skin="ui/tongyong/window.png" at={[4, 0, 712, 608]} />
      <Box name="box_upgrade_act_0" at={[1, 20, 720, 164]}>
        <ArtistStars name="view_upgrade_star_0" at={[130, 4]} />
        <Image name="image_upgrade_next" skin="ui/tongyong/tu_you.png" at={[342, 2, 36, 36]} />
        <ArtistStars name="view_upgrade_star_1" at={[420, 4]} />
        <Box at={[20, 0, 680, 164]}>
          {[0, 1, 2, 3].map((i) => (
            <Gain i={i} />
          ))}
        </Box>
      </Box>
      <Box name="box_upgrade_act_1" at={[10, 192, 700, 150]}>
        <Image skin="ui/tongyong/card.png" at={[10, 0, 680, 146]} />
        <Box name="box_upgrade_single" at={[0, 0, 700, 150]} visible={false}>
          <TutorSkill name="view_upgrade_skill_single" at={[30, 26]} />
          <Label name="txt_upgrade_skill_name" fontSize={26} at={[136, 10, 130, 42]} sample="高音炸裂" />
          <Label name="txt_upgrade_skill_lv" look="good" at={[270, 10, 180, 42]} sample="（Lv.1 +1）" />
          <Box name="box_upgrade_pre" at={[450, 10, 230, 42]}>
            <ArtistStars name="view_upgrade_next" scale={0.7} at={[0, 9]} />
            <Label look="soft" text="提升" at={[130, 0, 70, 42]} />
          </Box>
          <RichText
            name="txt_upgrade_skill_desc"
            look="soft"
            at={[136, 54, 540, 80]}
            sample="歌曲评分提升4%(+ 6%)"
          />
        </Box>
        <Box name="box_upgrade_more" at={[-8, 0, 700, 150]}>
          <Image
            name="image_upgrade_sel"
            skin="ui/tongyong/wpk_3_xz.png"
            at={[89, 23, 100, 100]}
            visible={false}
          />
          {[0, 1, 2, 3].map((i) => (
            <TutorSkill name={`view_upgrade_skill_${i}`} at={[94 + 144 * i, 28]} />
          ))}
          {[0, 1, 2, 3].map((i) => (
            <View name={`view_upgrade_skill_up_${i}`} at={[160 + 144 * i, 20, 36, 36]}>
              <Image skin="ui/tongyong/tu_shang.png" at={[0, 0, 36, 36]} />
            </View>
          ))}
        </Box>
      </Box>
      <Box name="box_upgrade_act_2" at={[-1, 352, 720, 180]}>
        <Box name="box_upgrade_item" at={[0, 0, 720, 180]}>
          <ItemCell name="view_upgrade_item" size={110} at={[40, 20]} />
          <Box name="box_zl_wn" at={[150, 20, 110, 110]}>
            <Image skin="ui/tongyong/wpk_3.png" at={[10, 0, 110, 110]} />
            <Image name="image_zl_quality" skin="ui/tongyong/pzk_4.png" at={[10, 0, 110, 110]} />
            <Image name="image_zl_icon" skin="ui/icon/item_1.png" at={[22, 12, 86, 86]} />
            <Image name="image_zl_black" skin="ui/tongyong/tu_jia1.png" at={[35, 25, 60, 60]} />
            <Label name="label_zl_count" look="number" fontSize={24} at={[14, 76, 100, 30]} sample="3/5" />
          </Box>
          <Label
            name="label_zl_wn"
            look="soft"
            wordWrap
            align="center"
            at={[10, 132, 290, 36]}
            text="可用万能资料补齐"
          />
          <Button name="btn_upgrade" label="升 星" middle at={[420, 34]} />
        </Box>
        <Box name="box_upgrade_max" at={[95, 30, 530, 110]} visible={false}>
          <Image skin="ui/tongyong/card.png" at={[0, 0, 530, 110]} />
          <Label look="heading" text="已升至最高星级" align="center" at={[0, 30, 530, 50]} />
        </Box>
      </Box>
    </Box>
  </Box>
);

/** A worn piece with what it still lacks for the next master. */
const Mastered = ({ i }: { i: number }) => (
  <View name={`view_${i}`} at={[168 * i, 0, 164, 116]}>
    <Image skin={inset} at={[0, 0, 162, 114]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[8, 8, 60, 60]} />
    <Image name="img_item" skin="ui/icon/zb_4.png" at={[13, 12, 50, 50]} />
    <Image name="image_identify" skin="ui/tongyong/tu_sff1.png" at={[2, 2, 28, 28]} />
    <Label name="txt_name" wordWrap fontSize={22} at={[72, 8, 86, 60]} sample="星光音箱" />
    <ProgressBar name="pro_lv" tone="green" value={0.6} at={[8, 74, 146, 30]} />
    <Label name="txt_lv" look="white" fontSize={22} align="center" at={[8, 74, 146, 28]} sample="12/15" />
  </View>
);

/**
 * Index 0 is the present level and index 1 the next, which also gets the look for gains. The
 * samples follow the index: 0 reads level 2 with +40, 1 reads level 3 with +60. The box name is
 * passed separately because box_cur and box_next carry no number. At y 124 the pair sits just
 * below the worn pieces, which end at 116.
 */
const Master = ({ i, name, x }: { i: number; name: string; x: number }) => (
  <Box name={name} at={[x, 124, 330, 66]}>
    <Label
      name={`txt_lv_${i}`}
      look={i ? 'good' : 'dark'}
      fontSize={24}
      align="center"
      at={[0, 0, 330, 34]}
      sample={`装备强化大师${2 + i}级`}
    />
    <Label
      name={`txt_add_${i}`}
      look={i ? 'good' : 'soft'}
      align="center"
      at={[0, 32, 330, 34]}
      sample={`装备全属性+${40 + 20 * i}`}
    />
  </Box>
);

const specials = ['演唱艺人穿戴时，额外提升80点属性(已激活)', '舞蹈艺人穿戴时，额外提升80点属性(未激活)'];

/**
 * The first loop returns four siblings for each piece instead of a box, so each one adds 172 * i
 * itself; the last slot stands at 31 + 516 = 547. The inner tabs choose between box_equip_tab_attr
 * and box_equip_tab_master, which fill the same rectangle. The Mastered cells repeat child names
 * such as txt_name, so a child has to be looked up through its view_0 to view_3. The badges come
 * after the buttons and so lie over their corners.
 */
const wearing = (
  <Box name="box_equip" at={[0, 264, 720, 1016]} visible={false} mouseThrough>
    <Box name="box_equip_kuang" at={[0, 456, 720, 560]}>
      <Image skin="ui/tongyong/window.png" at={[4, 0, 712, 620]} />
      <Box name="box_star_equips" at={[17, 18, 686, 184]}>
        {[0, 1, 2, 3].map((i) => [
          <EquipSlot name={`view_equip_${i}`} at={[31 + 172 * i, 4]} />,
          <Image skin={inset} at={[12 + 172 * i, 140, 148, 44]} />,
          <Image
            name={`image_equip_attr_${i}`}
            skin="ui/tongyong/item_1.png"
            at={[20 + 172 * i, 143, 38, 38]}
          />,
          <Label
            name={`txt_equip_attr_${i}`}
            look="price"
            fontSize={26}
            at={[64 + 172 * i, 141, 92, 42]}
            sample="+236"
          />,
        ])}
      </Box>
      <Box name="box_equip_attr_act" at={[25, 210, 670, 256]}>
        <Tabs name="tab_equip" labels={['附加属性', '强化大师']} at={[105, 0, 460, 56]} />
        <Box name="box_equip_tab_attr" at={[0, 62, 670, 192]}>
          <Image skin="ui/tongyong/night.png" at={[0, 0, 670, 190]} />
          {[0, 1, 2, 3].map((i) => (
            <Label
              name={`txt_quip_ext_${i}`}
              fontSize={24}
              color={i ? '#bea8ff' : '#98ff6f'}
              align="center"
              at={[16, 8 + 43 * i, 638, 43]}
              sample={specials[i] ?? ''}
            />
          ))}
          <Box name="box_equip_empty" at={[0, 0, 670, 190]} visible={false}>
            <Label name="label_tips1" look="white" fontSize={30} align="center" at={[0, 46, 670, 48]} />
            <Label name="label_tips2" look="white" fontSize={24} align="center" at={[0, 98, 670, 40]} />
          </Box>
        </Box>
        <Box name="box_equip_tab_master" at={[0, 62, 670, 192]} visible={false}>
          {[0, 1, 2, 3].map((i) => (
            <Mastered i={i} />
          ))}
          <Master i={0} name="box_cur" x={0} />
          <Master i={1} name="box_next" x={340} />
          <Box name="box_no" at={[0, 0, 670, 190]} visible={false} />
        </Box>
      </Box>
      <Button name="btn_equip_quick" label="一键穿戴" skin="secondary" middle at={[104, 470]} />
      <Button name="btn_equip_streng" label="一键强化" middle at={[396, 470]} />
      <Badge name="image_quick_rp" at={[296, 462]} visible={false} />
      <Badge name="image_rp" at={[588, 462]} visible={false} />
    </Box>
  </Box>
);

/** One artist, with all that can be done for him. */
export default (
  <Page animations={{ ani1: levelUp }}>
    <Background name="image_bg" skin="ui/yiren/tu_di_yc.jpg" />
    {figure}
    {force}
    {entries}
    {attributes}
    {training}
    {reward}
    {starUp}
    {wearing}
    {courses}
    {header}
    <Box name="box_top" at={[0, 0, 720, 176]}>
      {top}
      <CloseButton at={[632, 94]} />
    </Box>
  </Page>
);
