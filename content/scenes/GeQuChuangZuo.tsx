/*
 * Builds a screen with two faces, song creation and the record rack, out of constants that nest
 * into one another. The designer, the strip of slots and the stage go into creation, while the
 * shelves and a single album go into the rack. At first creation is visible and the rack hidden.
 * Several nodes share a place and take turns by visibility, such as box_cp and box_item on the
 * stage. Names repeat too: view_cp is both the whole rack and a part of each fragment, and box_0
 * is in creation and in the album, so a lookup has to start from the right parent.
 */
import {
  Album,
  Background,
  Badge,
  Body,
  Box,
  Button,
  Icon,
  Image,
  ItemCell,
  Label,
  List,
  MoneyBar,
  ProgressBar,
  RichText,
  Screen,
  Tabs,
  View,
} from '../kit';
import { Neon } from '../kit/recording';

/**
 * Marks names, headings and values that should stand out from the white text around them, such as
 * the designer's name, the line-up's strength and the album rates.
 */
const gold = '#ffe27a';
/**
 * Sets the longer wrapped descriptions of the designer and of the album apart from the gold names
 * above them.
 */
const pale = '#e4d4ff';
/**
 * A dark backing stretched to whatever size is needed, from 604 by 136 behind the slots to 100 by
 * 38 behind a fragment's count. It goes before its label among the children so that the text lies
 * on top. The night property of a Label is something else: it takes a rectangle, not this path.
 */
const night = 'ui/tongyong/night.png';

// Creation.

/** Who draws up what can be created, and for how long. */
const designer = (
  <Neon at={[10, 0, 700, 140]}>
    <Box name="btn_xq" at={[14, 12, 116, 116]} mouseThrough>
      <Image name="image_quality" skin="ui/gequchuangzuo/tu_sjsk4.png" at={[0, 0, 116, 116]} />
      <Image name="image_sjs_head" skin="ui/gequchuangzuo/sjs_1.png" at={[8, 8, 100, 100]} />
      <Label night={[8, 78, 100, 34]} fontSize={24} text="设计师" align="center" at={[8, 76, 100, 36]} />
    </Box>
    <Label
      name="txt_sjs_name"
      look="white"
      color={gold}
      fontSize={32}
      at={[146, 12, 160, 44]}
      sample="木子弦"
    />
    <Label
      name="txt_time"
      look="white"
      fontSize={24}
      align="right"
      at={[300, 14, 210, 40]}
      sample="2天23时59分"
    />
    <Label
      name="txt_sjs_desc"
      look="white"
      color={pale}
      fontSize={24}
      wordWrap
      valign="top"
      at={[146, 58, 366, 72]}
      sample="街角琴行的老板。他说，每首歌的第一句都藏在路人的脚步声里。"
    />
    <Button
      name="btn_again"
      label="更新创作"
      labelSize={26}
      labelPadding="0,0,44,0"
      skin="secondary"
      at={[524, 22, 162, 96]}
    />
    <Image skin="ui/icon/item_1.png" at={[562, 66, 36, 36]} mouseEnabled={false} />
    <Label
      name="txt_again_cost"
      look="white"
      fontSize={26}
      at={[604, 64, 70, 40]}
      mouseEnabled={false}
      sample="20"
    />
  </Neon>
);

/**
 * The list spans x 70 to 650 between the two arrows, and the next arrow at 644 reaches slightly
 * over its right end. The strip starts at 148, 8 below the designer's panel, and both are measured
 * from the top of creation. The stage is centred instead, so its distance from the strip changes
 * with the height of the screen.
 */
const strip = (
  <Box at={[0, 148, 720, 140]}>
    <Image skin={night} at={[58, 2, 604, 136]} />
    <List
      name="list_slot"
      cell="component.GeQuChuangZuoT_GQCZ2UI"
      direction="horizontal"
      gap={4}
      at={[70, 4, 580, 132]}
      sample={5}
    />
    <Button name="btn_pre" skin="prev" at={[2, 32]} />
    <Button name="btn_next" skin="next" at={[644, 32]} />
  </Box>
);

/** Where six fragments stand around the record. */
const places = [
  [63, 396],
  [65, 233],
  [213, 114],
  [432, 114],
  [576, 233],
  [588, 396],
] as const;
/**
 * Read by fragment index for the count label. The remainder by 7 keeps each count between 0 and 6,
 * to fit the fixed total of 6: 2101 % 7 is 1, so the first fragment reads 1/6, and the others read
 * 0/6, 1/6, 2/6, 3/6 and 4/6.
 */
const samples = [2101, 0, 1, 2, 3, 4];
/**
 * The stage draws one Fragment per entry, and the index also picks its place and its count, so the
 * three lists must stay in step. Index 3 gives view3 with the musical-score picture at 432, 114.
 * An entry more than places has would spread undefined and throw. Index 0 differs from the rest:
 * its view_cp is visible and covers the plain icon with a record cover and a small fragment mark.
 */
const things = [
  'optical-disk',
  'memo',
  'musical-notes',
  'musical-score',
  'studio-microphone',
  'videocassette',
];

/** What is needed for it. The game puts it into its place. */
const Fragment = ({ i }: { i: number }) => (
  <View name={`view${i}`} at={[...places[i], 88, 116]} middle>
    <Image skin="ui/tongyong/wpk_1_3.png" at={[0, 0, 88, 88]} />
    <Image name="image_icon" skin={`ui/icon/wp_${things[i]}.png`} at={[8, 8, 72, 72]} />
    <View name="view_cp" at={[0, 0, 88, 88]} visible={i === 0}>
      <Image name="img_head" skin="ui/icon/cp_18.jpg" at={[8, 8, 72, 72]} />
      <Image name="image_sui" skin="ui/icon/sp_optical-disk.png" at={[44, 42, 44, 44]} />
    </View>
    <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[22, 22, 44, 44]} visible={false} />
    <Image name="image_sp" skin="ui/icon/sp_optical-disk.png" at={[0, 0, 36, 36]} visible={false} />
    <Image skin={night} at={[-6, 80, 100, 38]} />
    <Label
      name="txt_num"
      look="white"
      fontSize={24}
      align="center"
      at={[-4, 80, 96, 36]}
      sample={`${samples[i] % 7}/6`}
    />
  </View>
);

/** The record or the box that is made, in the middle of its fragments. */
const stage = (
  <Box name="box_stage" at={[0, 0, 720, 520]} centerY={-20} mouseThrough>
    <Box name="box_cp" at={[254, 246, 212, 212]} middle>
      <Image skin="ui/luzhi/disc.png" at={[56, 6, 200, 200]} />
      <Image name="image_cp_icon" skin="ui/icon/cp_18.jpg" at={[8, 8, 196, 196]} />
      <Image name="img_zs" skin="ui/gequchuangzuo/tu_zs.png" at={[-8, 14, 86, 40]} visible={false} />
    </Box>
    <Box name="box_item" at={[254, 246, 212, 212]} middle visible={false}>
      <Image skin="ui/tongyong/glow.png" at={[-44, -44, 300, 300]} alpha={0.7} />
      <Image name="image_bx" skin="ui/baoxiang/tu_bx3.png" at={[16, 16, 180, 180]} />
    </Box>
    <Image name="image_cp_quality" skin="ui/tongyong/pzk_yr4.png" at={[248, 240, 224, 224]} />
    <Box name="box_light" at={[0, -272, 720, 520]} mouseThrough />
    <Image skin={night} at={[210, 462, 300, 52]} />
    <Label
      name="txt_cp_name"
      look="white"
      fontSize={30}
      align="center"
      at={[220, 464, 280, 46]}
      sample="凌晨两点"
    />
    {things.map((_, i) => (
      <Fragment i={i} />
    ))}
    <Button name="btn_bx" skin="help" scale={0.9} at={[508, 454]} visible={false} />
    <Box name="box_bx" at={[179, 100, 362, 140]} middle visible={false}>
      <Image name="image_grid_back" skin="ui/luzhi/speech.png" at={[0, 0, 362, 134]} />
      <Box name="box_grid" at={[0, 16, 362, 90]}>
        {[0, 1, 2, 3].map((i) => (
          <ItemCell name={`grid${i}`} size={84} at={[91 * i + 4, 0]} />
        ))}
      </Box>
    </Box>
    <Box name="box_baohu" at={[14, 8, 216, 72]} visible={false}>
      <Image skin={night} at={[30, 10, 186, 52]} />
      <Icon picture="shield" size={68} at={[0, 2]} />
      <Label
        name="txt_baohu_time"
        look="white"
        fontSize={24}
        align="center"
        at={[66, 12, 146, 46]}
        sample="剩余：03:59:59"
      />
    </Box>
    <Box name="box_bh_add" at={[14, 8, 190, 72]}>
      <Image skin={night} at={[30, 10, 160, 52]} />
      <Icon picture="shield" size={68} at={[0, 2]} alpha={0.75} />
      <Label look="white" fontSize={24} text="添加保护" at={[72, 12, 112, 46]} />
    </Box>
  </Box>
);

/**
 * Each entry holds node name, picture and caption, in the order in which creation unpacks them.
 * The index sets x to 390, 498 and 606, so the last one ends at 706 within a width of 720; a
 * fourth would run over the edge. The const assertion keeps the entries as fixed triples of
 * literals.
 */
const side = [
  ['btn_loss', 'crossed-swords', '遭抢'],
  ['btn_pro', 'open-book', '进度'],
  ['btn_shop', 'shopping-cart', '兑换'],
] as const;

/**
 * Pinned at both top and bottom, so its height follows the screen: designer and strip keep to the
 * top, the stage to the middle and the row of actions to the bottom. The buttons btn_chuangzuo and
 * btn_hecheng have the same place and size, so whichever is shown, the other has to be hidden. On
 * the stage, box_baohu and box_bh_add share a corner in the same way.
 */
const creation = (
  <Box name="box_0" x={0} width={720} top={176} bottom={0} mouseThrough>
    {designer}
    {strip}
    {stage}
    <Box x={0} width={720} height={260} bottom={0} mouseThrough>
      <Box name="box_zr" at={[14, 8, 300, 84]}>
        <Image skin="ui/luzhi/panel_gold.png" at={[0, 0, 300, 84]} />
        <Icon picture="busts-in-silhouette" size={60} at={[14, 12]} />
        <Label look="white" fontSize={24} text="争夺阵容" at={[86, 6, 200, 36]} />
        <Label
          name="txt_zr_force"
          look="white"
          color={gold}
          fontSize={30}
          at={[86, 38, 200, 42]}
          sample="12.6万"
        />
      </Box>
      {side.map(([name, picture, caption], i) => (
        <Box name={name} at={[390 + 108 * i, 0, 100, 96]}>
          <Icon picture={picture} size={70} at={[15, 0]} />
          <Label look="white" fontSize={24} text={caption} align="center" at={[0, 62, 100, 36]} />
        </Box>
      ))}
      <Button name="btn_quick_chuanzuo" label="一键创作" skin="secondary" width={256} at={[94, 98]} />
      <Button name="btn_chuangzuo" label="创 作" width={256} at={[368, 98]} />
      <Button name="btn_hecheng" label="合 成" skin="pink" width={256} at={[368, 98]} visible={false} />
      <Box at={[110, 196, 500, 46]}>
        <Label
          name="txt_vip"
          look="white"
          align="center"
          at={[0, 0, 500, 46]}
          visible={false}
          sample="达到时尚街区LV51可开启一键创作"
        />
      </Box>
    </Box>
  </Box>
);

// The record rack.

const genres = ['古风', '民谣', '嘻哈', '摇滚', '流行', '舞曲', 'R&B', 'ACG'];

/** What the next number of singles brings. The bubble with it comes up from below. */
const chest = [
  <Box at={[430, 52, 280, 90]}>
    <Image skin={night} at={[74, 18, 200, 54]} />
    <Label look="white" fontSize={24} text="单曲" at={[104, 22, 60, 46]} />
    <Label name="label_rate" look="white" color={gold} align="center" at={[160, 22, 106, 46]} sample="3/4" />
    {/* The chest lies in the middle of its glow. */}
    <View name="view_box" at={[-10, -48, 120, 140]}>
      <Image name="image_icon" skin="ui/baoxiang/tu_bx2.png" at={[14, 48, 92, 84]} />
    </View>
    <Button name="btn_reward" skin="ui/tongyong/clear.png" at={[0, 0, 280, 90]} />
  </Box>,
  <Box name="box_reward" at={[440, 238, 260, 140]} mouseThrough>
    <View name="view_reward" at={[0, -95, 260, 128]} visible={false}>
      <Image name="image_bg" skin="ui/luzhi/speech.png" at={[0, 0, 247, 128]} />
      {[0, 1, 2].map((i) => (
        <ItemCell name={`view${i}`} size={74} at={[9 + 78 * i, 26]} />
      ))}
    </View>
  </Box>,
];

/** How much of all albums the company has, and what its music box finds. */
const summary = (
  <Box name="box_zj_desc" at={[0, 1031, 720, 127]}>
    <Image name="image_desc_bg" skin="ui/luzhi/panel.png" at={[10, 0, 700, 127]} />
    <Box name="box_yyh" at={[10, 8, 700, 52]}>
      <Icon picture="radio" size={50} at={[20, 2]} />
      <Label name="label_yyh_lv" look="white" at={[80, 4, 210, 46]} sample="音乐盒：LV.3" />
      {(
        [
          ['SSR', 'label_ssr', 5],
          ['SP', 'label_sp', 6],
        ] as const
      ).map(([rank, label, quality], i) => (
        <Box at={[300 + 200 * i, 4, 190, 46]}>
          <Image skin={`ui/yiren/tu_pzk${quality}.png`} at={[0, 1, 70, 44]} />
          <Label
            name={label}
            look="white"
            color={gold}
            at={[80, 0, 100, 46]}
            sample={rank === 'SP' ? '2%' : '8%'}
          />
        </Box>
      ))}
    </Box>
    <Box name="box_rate" at={[10, 61, 700, 52]}>
      <Label look="white" text="专辑收录" at={[26, 2, 120, 46]} />
      <ProgressBar name="pro" tone="pink" value={0.6} at={[150, 8, 520, 36]} />
      <Label
        name="txt_zj_desc"
        look="white"
        fontSize={24}
        align="center"
        at={[150, 6, 520, 38]}
        sample="24/39"
      />
    </Box>
  </Box>
);

/**
 * Albums and singles use the same area from y 138, with box_record hidden at first, so a change of
 * tab has to swap the two boxes. Both end above the summary, which starts at 1031. The genre tabs
 * hang upwards from box_style, a box one unit high at 865: with an offset of -858 and a height of
 * 850 they run from 7 to 857 inside box_record. The reward bubble rests at 238 - 95 = 143, just
 * under the chest panel, which ends at 142.
 */
const shelves = (
  <Box name="box_album_info" at={[0, -32, 720, 1160]} mouseThrough>
    <Tabs name="btn_tab_album" labels={['专辑', '单曲']} at={[16, 58, 380, 74]} />
    <Badge name="image_zj_red0" at={[174, 50]} visible={false} />
    <Badge name="image_zj_red1" at={[368, 50]} visible={false} />
    <Box name="box_zj" at={[0, 138, 720, 878]} mouseThrough>
      <List
        name="list_zj"
        cell="component.TuJianT_ZJ2UI"
        columns={3}
        gap={8}
        at={[12, 0, 696, 878]}
        sample={9}
      />
    </Box>
    <Box name="box_record" at={[0, 138, 720, 892]} mouseThrough visible={false}>
      <List name="list_record" cell="component.TuJianT_ZJXQUI" columns={3} gap={2} at={[4, 0, 622, 892]} />
      <Box name="box_style" at={[628, 865, 86, 1]} mouseThrough>
        <Tabs
          name="tab_style"
          labels={genres}
          direction="vertical"
          labelSize={26}
          space={8}
          at={[0, -858, 86, 850]}
        />
      </Box>
    </Box>
    {summary}
    {chest}
  </Box>
);

/** An album: who sings it, its songs, and what its grade brings. */
const album = (
  <View name="view_album" at={[0, 0, 720, 1130]} visible={false} mouseThrough>
    <Box name="box_0" at={[0, 24, 720, 366]}>
      <Neon at={[10, 0, 700, 350]} />
      <Image skin="ui/luzhi/disc.png" at={[110, 50, 220, 220]} />
      <Album name="view_zj" size={250} at={[34, 36]} />
      <Label
        name="label_zj_name"
        look="white"
        color={gold}
        fontSize={36}
        at={[340, 24, 340, 54]}
        sample="山河入梦"
      />
      <Label
        name="label_exclusive_star"
        look="white"
        fontSize={28}
        at={[340, 80, 340, 46]}
        sample="凌霄的专辑"
      />
      <RichText name="label_rate" look="white" at={[340, 128, 340, 44]} sample="曲目收录：3/4" />
      <Label
        name="label_desc"
        look="white"
        color={pale}
        wordWrap
        valign="top"
        at={[340, 180, 340, 120]}
        sample="古老的旋律，年轻的心。"
      />
    </Box>
    <Box name="box_1" at={[0, 396, 720, 380]}>
      <Image name="image_tracks" skin="ui/luzhi/panel.png" at={[10, -4, 700, 396]} />
      <Label look="white" color={gold} fontSize={30} text="收录曲目" at={[34, 4, 300, 50]} />
      <List name="list" cell="component.T_wpk_cpUI" columns={4} gap={16} at={[40, 62, 640, 307]} sample={5} />
    </Box>
    <Box name="box_2" at={[0, 804, 720, 310]}>
      <Neon tone="_gold" at={[10, 0, 700, 306]} />
      <Image name="image_stage" skin="ui/tongyong/tu_di_zjj3.png" at={[30, 14, 110, 76]} />
      <RichText
        name="label_stage_add"
        look="white"
        at={[158, 12, 530, 80]}
        sample="专属录制时艺人属性+12%(下级+18%)"
      />
      <Box name="box_promote" at={[30, 100, 410, 180]}>
        {(
          [
            ['star_num', 17, '星级数量：8/12'],
            ['collect', 94, '收集进度：75%/100%'],
          ] as const
        ).map(([name, y, sample]) => (
          <Box name={`box_${name}`} at={[0, y, 410, 72]}>
            <RichText
              name={`label_${name}`}
              look="white"
              fontSize={24}
              at={[4, 0, 400, 38]}
              sample={sample}
            />
            <ProgressBar name={`bar_${name}`} value={0.7} at={[0, 40, 410, 28]} />
          </Box>
        ))}
      </Box>
      <Button name="btn_up" label="提升评级" labelSize={30} width={230} at={[460, 172]} />
      <Image name="image_max" skin="ui/changpianjia/tu_max.png" at={[235, 110, 250, 134]} visible={false} />
    </Box>
  </View>
);

/**
 * The background belongs to the rack, so it appears and goes with it and needs no change to the
 * screen's own. The shelves and the album cover nearly the same area, and the album starts hidden;
 * opening one means hiding box_album_info as well, or both show at once.
 */
const rack = (
  <View name="view_cp" at={[0, 0, 720, 1280]} visible={false} mouseThrough>
    <Background skin="ui/tujian/bg_shelves.jpg" />
    <Box name="box_album" at={[0, 150, 720, 1130]} mouseThrough>
      {shelves}
      {album}
    </Box>
  </View>
);

/**
 * The rack stands outside Body, so its offsets count from the screen and not from Body. Its shelf
 * tabs land at 150 - 32 + 58 = 176, clear of btn_tab, which ends at 82 + 74 = 156. The labels of
 * btn_tab follow the two faces in order, creation first, which matches what is visible at the
 * start.
 */
export default (
  <Screen
    money={[
      <MoneyBar at={[16, 12]} />,
      <Tabs name="btn_tab" labels={['创作', '唱片架']} at={[16, 82, 290, 74]} />,
      <Box name="box_dhq" at={[314, 86, 210, 66]}>
        <Image skin="ui/tongyong/glass.png" at={[16, 10, 182, 46]} />
        <Image name="img_icon" skin="ui/icon/item_27.png" at={[0, 4, 58, 58]} />
        <Label name="txt_dhq" look="white" align="center" at={[58, 10, 96, 46]} sample="12" />
        <Image skin="ui/tongyong/plus.png" at={[160, 16, 32, 32]} />
      </Box>,
      <Button name="image_tip" skin="help" at={[540, 78]} />,
    ]}
    background="ui/gequchuangzuo/bg_musicbox.jpg"
  >
    {rack}
    <Body>{creation}</Body>
  </Screen>
);
