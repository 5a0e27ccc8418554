/*
 * Builds the overseas release screen as three tab views that share the area below the tab bar, the
 * first shown and the others hidden. The first tab leads from a record and a market to a way of
 * release and then a worker; the second shows a running release, the third a sales ranking. The
 * pieces are constants evaluated from top to bottom when the module loads, so a helper has to
 * stand above the piece that calls it. Names such as box_info and btn_left occur in two tabs, so a
 * lookup needs the tab as well.
 */
import {
  type Animation,
  Badge,
  Body,
  Box,
  Button,
  HeadAndName,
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
  VipBadge,
} from '../kit';
import type { SceneChild } from '../kit/jsx-runtime';

/**
 * Dark backing panel used in all three tabs, at sizes from a 692 by 124 strip to the 620 by 760
 * release card. New art has to look right at both extremes.
 */
const cabin = 'ui/faxinghaiwai/cabin.png';
/**
 * Backing for the cards laid out in pairs, the markets, the ways of release and the two people of
 * a running release, and also for the worker panel. Its shapes run from 206 by 268 upright to 692
 * by 252 wide.
 */
const postcard = 'ui/faxinghaiwai/postcard.png';
/**
 * Marks what the player should notice first: the time left, the headings over expected and actual
 * income, the worker's bonus and the player's own rank.
 */
const gold = '#ffe27a';
/**
 * Quieter than gold, for captions and details next to a white or gold value, such as 目标市场 above
 * the name of the market.
 */
const pale = '#cfe0ff';

/** A market that wants the record. */
const market = (i: 1 | 2) => (
  <Box name={`box_market${i}`} at={[356 * (i - 1), 0, 336, 404]}>
    <Image skin={postcard} at={[0, 0, 336, 404]} />
    <Image
      name={`image_marketIcon${i}`}
      skin={`ui/faxinghaiwai/tu_hwq${2 * i}.png`}
      at={[12, 12, 312, 180]}
    />
    <Image name={`image_marketSize${i}`} skin={`ui/faxinghaiwai/tu_hs${4 - i}.png`} at={[18, 18, 124, 40]} />
    <Image name={`image_top${i}`} skin="ui/tongyong/tu_top1.png" at={[252, 14, 66, 66]} visible={i === 1} />
    <Label
      night={[58, 164, 220, 52]}
      name={`label_marketName${i}`}
      fontSize={30}
      align="center"
      at={[64, 166, 208, 46]}
      sample={i === 1 ? '北美市场' : '欧洲市场'}
    />
    <Label look="soft" text="当地潮流" at={[28, 226, 116, 44]} />
    <Image name={`image_marketStyle${i}`} skin="ui/tongyong/tu_bq2.png" at={[186, 228, 84, 42]} />
    <Label look="soft" text="收益预期" at={[28, 270, 116, 42]} />
    <Label
      name={`label_sy${i}`}
      fontSize={30}
      bold
      color="#ff6866"
      stroke={2}
      strokeColor="#7a2438"
      align="center"
      at={[160, 270, 136, 42]}
      sample="极高"
    />
    <View name={`view_marketRq${i}`} view="kit.HeatUI" at={[57, 314]} />
    <Label
      name={`label_zy${i}`}
      look="dark"
      fontSize={24}
      align="center"
      at={[20, 354, 296, 38]}
      sample="市场占有：12%"
    />
    <Image
      name={`image_select${i}`}
      skin="ui/faxinghaiwai/tu_xuan.png"
      at={[-8, -8, 352, 420]}
      visible={i === 1}
    />
  </Box>
);

/**
 * Message for an empty tab. It starts hidden, so whoever shows it must also hide the box_info that
 * takes up the same middle area. Extra children make the panel 350 high instead of 230, which
 * fills the box exactly, as 70 + 350 = 420. Their positions count from this box: the button of the
 * first tab sits at 290, under the text that ends at 206 + 60 = 266.
 */
const nobody = (name: string, text: string, children?: SceneChild) => (
  <Box name={name} at={[110, 0, 500, 420]} centerY={0} visible={false}>
    <Image skin={cabin} at={[0, 70, 500, children ? 350 : 230]} />
    <Icon picture="luggage" at={[160, 0]} size={180} />
    <Label look="white" fontSize={28} align="center" text={text} at={[20, 206, 460, 60]} />
    {children}
  </Box>
);

/** A record to sell, and the markets that it can go to. */
const choice = (
  <Box name="box_1" left={0} right={0} top={0} bottom={0} mouseThrough>
    <Box at={[14, 0, 692, 56]}>
      <Label night={[0, 0, 692, 56]} name="label_kfx" at={[28, 4, 200, 46]} sample="发行库：3/9" />
      <Label
        name="label_time"
        look="white"
        color={gold}
        align="right"
        at={[236, 4, 430, 46]}
        sample="市场重置：3天5时12分8秒"
      />
    </Box>
    {nobody(
      'box_empty',
      '录制出好唱片，就能卖到全世界',
      <Button label="前往录制" at={[140, 290]} mouseEnabled={false} />,
    )}
    <Box name="box_info" at={[0, 0, 720, 672]} centerY={-50} mouseThrough>
      <Box at={[14, 0, 692, 232]} mouseThrough>
        <Image skin={cabin} at={[0, 0, 692, 232]} />
        <Image skin="ui/luzhi/disc.png" at={[170, 26, 180, 180]} />
        <Box name="box_cp" at={[84, 24, 340, 340]} scale={0.54}>
          <Image name="image_cpIcon" skin="ui/icon/cp_24.jpg" at={[0, 0, 340, 340]} />
        </Box>
        <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[78, 18, 196, 196]} />
        <RichText name="label_name" look="white" fontSize={32} at={[364, 22, 224, 52]} sample="霓虹心跳" />
        <Image name="image_style" skin="ui/tongyong/tu_bq2.png" at={[364, 78, 84, 42]} />
        <Label
          name="label_desc"
          look="white"
          color={pale}
          fontSize={24}
          wordWrap
          valign="top"
          at={[364, 130, 244, 88]}
          sample="详情：红灯停，绿灯跳舞。"
        />
        <Button name="btn_fq" label="列 表" skin="small_blue" width={110} at={[480, 66]} />
        <Button name="btn_left" skin="prev" at={[4, 78]} />
        <Button name="btn_right" skin="next" at={[612, 78]} />
      </Box>
      <Box name="box_market" at={[14, 256, 692, 404]} mouseThrough>
        {market(1)}
        {market(2)}
      </Box>
    </Box>
    <Box x={0} width={720} height={178} bottom={10} mouseThrough>
      <Label
        night={[190, 0, 340, 50]}
        name="label_gphf"
        fontSize={24}
        align="center"
        at={[200, 2, 320, 44]}
        sample="今日已发行:0/3"
      />
      <Button
        name="btn_change"
        label="换一批市场"
        labelSize={28}
        labelPadding="0,0,46,0"
        skin="secondary"
        at={[40, 62, 290, 104]}
      />
      <Image
        name="image_change_icon"
        skin="ui/icon/item_1.png"
        at={[130, 110, 40, 40]}
        mouseEnabled={false}
      />
      <Label
        name="label_change_count"
        look="white"
        at={[178, 108, 100, 42]}
        mouseEnabled={false}
        sample="10"
      />
      <Button
        name="btn_fx"
        label="发往海外"
        labelSize={34}
        labelPadding="0,0,46,0"
        skin="pink"
        at={[360, 62, 320, 104]}
      />
      <Image name="image_cost_icon" skin="ui/icon/item_4.png" at={[430, 110, 40, 40]} mouseEnabled={false} />
      <Label
        name="label_cost_count"
        look="white"
        at={[478, 108, 150, 42]}
        mouseEnabled={false}
        sample="3/1"
      />
    </Box>
  </Box>
);

/** Where the record goes. */
const goal = (
  <Box name="box_goal" at={[14, 0, 692, 180]}>
    <Image skin={cabin} at={[0, 0, 692, 180]} />
    <Image name="image_market" skin="ui/faxinghaiwai/tu_sc1.png" at={[12, 12, 270, 152]} />
    <Label look="white" color={pale} fontSize={24} text="目标市场" at={[306, 12, 130, 40]} />
    <Label name="label_market" look="white" fontSize={36} at={[306, 46, 220, 56]} sample="北美市场" />
    <Image name="image_type" skin="ui/faxinghaiwai/tu_hs3.png" at={[540, 54, 124, 40]} />
    <Label look="white" color={pale} fontSize={24} text="人气" at={[306, 112, 60, 40]} />
    <View name="view_fire" view="kit.HeatUI" at={[374, 114]} />
  </Box>
);

/** A way to release the record: who speaks for it, who sells it, and what it brings. */
const way = (i: 1 | 2) => (
  <Box name={`box_2Info${i}`} at={[14, i === 1 ? 144 : 494, 692, 336]} mouseThrough>
    <Image skin={postcard} at={[0, 0, 692, 336]} />
    <Image skin={`ui/faxingbu/tu_fx${i === 2 ? '2' : ''}.png`} at={[12, 12, 214, 306]} />
    <Label look="white" fontSize={24} text="代言人" align="center" at={[24, 20, 190, 38]} />
    <Image name={`image_icon${i}`} skin={`ui/icon/star_${i === 1 ? 9 : 20}.png`} at={[34, 62, 170, 170]} />
    <Image
      name={`image_quality${i}`}
      skin={`ui/tongyong/pzk_yr${i === 1 ? 4 : 6}.png`}
      at={[29, 57, 180, 180]}
    />
    <Label
      name={`label_name${i}`}
      look="white"
      fontSize={28}
      align="center"
      at={[24, 246, 190, 50]}
      sample={i === 1 ? '沈星河' : '程曜'}
    />
    <Label look="heading" text={i === 1 ? '普通发行' : '重磅发行'} at={[246, 14, 170, 50]} />
    <Label
      name={`label_tips${i}`}
      look="price"
      fontSize={24}
      align="right"
      at={[420, 18, 250, 44]}
      sample={i === 1 ? '少量增加唱片人气' : '大幅增加唱片人气'}
    />
    <Image name={`image_comp${i}`} skin={`ui/icon/tu_gs${i}.png`} at={[246, 72, 72, 72]} />
    <Label
      name={`label_comp${i}`}
      fontSize={28}
      at={[330, 68, 330, 42]}
      sample={i === 1 ? '西岸唱片' : '星条国际'}
    />
    <Label name={`label_time${i}`} look="soft" at={[330, 108, 330, 38]} sample="发行周期：240分钟" />
    {[1, 2, 3].map((k) => (
      <ItemCell name={`view_grid${i}_${k}`} size={86} at={[246 + 96 * (k - 1), 148]} />
    ))}
    <Button
      name={`btn_${i}`}
      label={i === 1 ? '选 择' : '豪华选择'}
      labelSize={i === 1 ? 32 : 27}
      skin={i === 1 ? 'green' : 'pink'}
      labelPadding={i === 2 ? '0,0,34,0' : undefined}
      at={[448, 240, 226, 84]}
    />
    {i === 2 && [
      <Image skin="ui/icon/item_1.png" at={[510, 277, 36, 36]} mouseEnabled={false} />,
      <Label name="label_cost" look="white" at={[552, 273, 90, 42]} mouseEnabled={false} sample="60" />,
    ]}
  </Box>
);

/**
 * Second step, with the two ways stacked: the first covers 144 to 480 and the second 494 to 830,
 * inside a height of 840. The box starts at 110, over the lower part of the goal panel, but its
 * heading lands at 110 + 76 = 186, just below that panel's end at 180. The second way lays a price
 * over its button; the icon and the number have the mouse switched off, so a press there still
 * reaches btn_2.
 */
const types = (
  <Box name="box_2" at={[0, 110, 720, 840]} visible={false} mouseThrough>
    <Box name="box_2Top" at={[160, 76, 400, 58]}>
      <Label
        night={[0, 0, 400, 58]}
        color={gold}
        fontSize={30}
        text="选择发行方式"
        align="center"
        at={[10, 4, 380, 48]}
      />
    </Box>
    {way(1)}
    {way(2)}
  </Box>
);

/**
 * The arrow beside the income bonus floats from 8 below its place to 6 above and back in 20
 * frames, brightest at the top. First and last values agree, so it can repeat without a jump. The
 * target image_up is a box, and the icon moves with it.
 */
const rise: Animation = {
  fps: 24,
  tracks: { 'image_up.dy': { 0: 8, 10: -6, 20: 8 }, 'image_up.alpha': { 0: 0.7, 10: 1, 20: 0.7 } },
};

/**
 * One line about the release, at a fixed left edge and width, so the caller gives just the height.
 * Lines are 40 high and stand 42 apart: 70, 112, 154. Caption and value share one label, so new
 * text has to bring its caption along, as in 目标市场：北美市场.
 */
const fact = (name: string, y: number, sample: string) => (
  <Label name={name} look="white" color={pale} fontSize={25} at={[232, y, 440, 40]} sample={sample} />
);

/** Who of the staff goes there, and what the release will bring. */
const worker = (
  <Box name="box_3" at={[0, 194, 720, 780]} visible={false} mouseThrough>
    <Box name="box_3_0" at={[0, 0, 720, 214]} mouseThrough>
      <Image skin={cabin} at={[14, 0, 692, 214]} />
      <Box name="box_cp1" at={[38, 22, 258, 258]} scale={0.64}>
        <Image name="image_cp" skin="ui/icon/cp_24.jpg" at={[0, 0, 258, 258]} />
      </Box>
      <Image name="image_cpQuality" skin="ui/tongyong/pzk_yr5.png" at={[33, 17, 176, 176]} />
      <RichText name="label_cpName" look="white" fontSize={32} at={[232, 14, 440, 52]} sample="霓虹心跳" />
      {fact('label_target', 70, '目标市场：北美市场')}
      {fact('label_comp', 112, '合作公司：西岸唱片')}
      {fact('label_spokeMan', 154, '代言人：程曜')}
    </Box>
    <Box name="box_3_1" at={[0, 226, 720, 252]} mouseThrough>
      <Image skin={postcard} at={[14, 0, 692, 252]} />
      <Label look="heading" fontSize={28} text="海外专员" align="center" at={[210, 8, 300, 44]} />
      <View name="view_worker" at={[216, 60, 104, 104]}>
        <Image skin="ui/tongyong/head.png" at={[0, 0, 104, 104]} />
        <Image name="img_head" skin="ui/icon/yg_15.png" at={[8, 8, 88, 88]} />
      </View>
      <Image
        name="image_workerAdd"
        skin="ui/tongyong/tu_jia1.png"
        at={[328, 80, 64, 64]}
        visible={false}
        mouseEnabled={false}
      />
      <Box name="box_workerInfo" at={[336, 56, 340, 112]} mouseThrough>
        <Label name="label_workerName" fontSize={30} at={[0, 4, 150, 48]} sample="杨帆" />
        <Image name="image_workerEff" skin="ui/faxinghaiwai/tu_xg4.png" at={[156, 6, 92, 44]} />
        {[0, 1, 2].map((i) => (
          <Image
            name={`image_workerX${i}`}
            skin={`ui/faxinghaiwai/tu_ygtl${i < 2 ? 3 : 1}.png`}
            at={[48 * i, 60, 40, 40]}
          />
        ))}
      </Box>
      <Box name="box_syTs" at={[60, 178, 600, 56]}>
        <Image skin="ui/tongyong/night.png" at={[0, 0, 600, 54]} />
        <View name="view_syUp" at={[36, 4, 46, 46]} animations={{ ani1: rise }}>
          <Box name="image_up" at={[0, 0, 46, 46]}>
            <Icon picture="chart-increasing" at={[0, 0]} size={44} />
          </Box>
        </View>
        <Label name="label_syEff" look="white" color={gold} at={[94, 4, 250, 44]} sample="钞票收益提升50%" />
        <Label look="white" fontSize={24} text="按唱片基础收益计算" align="right" at={[344, 4, 230, 44]} />
      </Box>
      <Label
        name="label_syTips"
        look="soft"
        text="派出能力出众的员工，钞票收益更高"
        align="center"
        at={[60, 184, 600, 48]}
        visible={false}
      />
    </Box>
    <Box name="box_3_2" at={[0, 490, 720, 160]} mouseThrough>
      <Image skin={cabin} at={[14, 0, 692, 160]} />
      <Label look="white" color={gold} fontSize={25} text="预计收益" align="center" at={[210, 6, 300, 42]} />
      <Box name="box_qm" at={[0, 56, 390, 84]} centerX={0} mouseThrough>
        {[0, 1, 2, 3].map((i) => (
          <ItemCell name={`grid_qm${i}`} size={81} at={[103 * i, 0]} />
        ))}
      </Box>
    </Box>
    <Box name="box_3_3" at={[0, 660, 720, 44]} mouseThrough>
      <Label
        night={[200, 0, 320, 44]}
        name="txt_xf_time"
        fontSize={24}
        align="center"
        at={[210, 0, 300, 40]}
        sample="宣发周期：240分钟"
      />
    </Box>
    <Button name="btn_xf1" label="选择员工" labelSize={36} at={[210, 714, 300, 100]} middle visible={false} />
    <Button name="btn_xf2" label="出 发" labelSize={38} skin="pink" at={[210, 714, 300, 100]} />
  </Box>
);

/**
 * First tab, in two states that take turns: choice to pick the record and market, and box_steps
 * for what follows. The goal panel lies outside both step boxes, so it stays in view during either
 * step. Both step boxes start hidden, so showing box_steps alone brings up just the goal; box_2 or
 * box_3 has to be shown too. Those two overlap, from 110 to 950 and from 194 to 974, so one must
 * go before the other comes.
 */
const publish = (
  <View name="view_tab1" x={0} width={720} top={254} bottom={0} mouseThrough>
    {choice}
    <Box name="box_steps" at={[0, 0, 720, 1014]} centerY={0} visible={false} mouseThrough>
      {goal}
      {types}
      {worker}
    </Box>
  </View>
);

/**
 * Turns the card like a page: it narrows until frame 12, stays at 0.02 of its width until frame
 * 14, and opens again by frame 26. At 620 wide that leaves about 12 units, so the short hold is
 * the moment when new contents can go in without the change being seen. The arrows, the time and
 * the buttons stand outside box_card and keep still.
 */
const flip: Animation = {
  fps: 24,
  tracks: {
    'box_card.scaleX': { 0: 1, 12: [0.02, 'sineIn'], 14: 0.02, 26: [1, 'sineOut'] },
    'box_card.alpha': { 0: 1, 12: 0.4, 14: 0.4, 26: 1 },
  },
};

/**
 * Card and heading for one of the two people. It gives back a list, not a box, so positions count
 * from the release card, and the portrait that follows must be placed to match. For x = 92 the
 * middle is 92 + 103 = 195, the same as the portrait's 122 + 73. The call comes before the
 * portrait, so that the picture lies on the card.
 */
const person = (x: number, title: string) => [
  <Image skin={postcard} at={[x, 318, 206, 268]} />,
  <Label look="heading" fontSize={26} text={title} align="center" at={[x, 326, 206, 42]} />,
];

/** What is sold abroad now, one release at a time. */
const queue = (
  <View
    name="view_tab2"
    x={0}
    width={720}
    top={254}
    bottom={0}
    mouseThrough
    visible={false}
    animations={{ ani1: flip }}
  >
    <Label
      night={[210, 0, 300, 56]}
      name="label_count"
      align="center"
      at={[220, 4, 280, 46]}
      sample="发行队列2/3"
    />
    {nobody('image_empty', '还没有唱片在海外发行')}
    <Box name="box_info" at={[0, 0, 720, 900]} centerY={30} mouseThrough>
      <Box name="box_card" at={[50, 0, 620, 760]} middle mouseThrough>
        <Image skin={cabin} at={[0, 0, 620, 760]} />
        <Image skin="ui/luzhi/disc.png" at={[264, 34, 236, 236]} />
        <RecordIcon name="view_cp" size={240} at={[130, 32]} />
        {person(92, '代言人')}
        <Image name="image_star" skin="ui/icon/star_20.png" at={[122, 372, 146, 146]} />
        <Image name="image_quality" skin="ui/tongyong/pzk_yr6.png" at={[117, 367, 156, 156]} />
        <Label name="label_cpName" fontSize={27} align="center" at={[100, 528, 190, 44]} sample="程曜" />
        {person(322, '海外专员')}
        <Box name="image_fxzy" at={[338, 372, 174, 200]}>
          <Image skin="ui/tongyong/pzk_yr3.png" at={[9, -5, 156, 156]} />
          <Image name="image_worker" skin="ui/icon/yg_15.png" at={[14, 0, 146, 146]} />
          <Label look="soft" text="正在开拓市场" align="center" at={[-6, 156, 186, 44]} />
        </Box>
        <Label
          look="white"
          color={gold}
          fontSize={26}
          text="发行收益"
          align="center"
          at={[210, 594, 200, 40]}
        />
        <Box at={[150, 640, 320, 102]} mouseThrough>
          {[1, 2, 3].map((i) => (
            <ItemCell name={`view_grid${i}`} size={100} at={[110 * (i - 1), 0]} />
          ))}
        </Box>
      </Box>
      <Button name="btn_left" skin="prev" at={[4, 330]} />
      <Button name="btn_right" skin="next" at={[640, 330]} />
      <Box at={[50, 776, 300, 104]}>
        <Label
          night={[0, 0, 300, 104]}
          name="label_timeTips"
          color={pale}
          fontSize={24}
          align="center"
          at={[10, 6, 280, 40]}
          sample="正在发行"
        />
        <Label
          name="label_time"
          look="white"
          color={gold}
          fontSize={34}
          align="center"
          at={[10, 44, 280, 50]}
          sample="03:12:45"
        />
      </Box>
      <Box at={[374, 776, 296, 104]} mouseThrough>
        <Button
          name="btn_lq"
          label="领取收益"
          labelSize={36}
          skin="green"
          at={[0, 0, 296, 104]}
          visible={false}
        />
        <Button name="btn_ks" label="立即完成" labelSize={32} labelPadding="0,0,46,0" at={[0, 0, 296, 104]} />
        <Image name="image_ks" skin="ui/icon/item_1.png" at={[96, 48, 40, 40]} mouseEnabled={false} />
        <Label name="label_ksCost" look="white" at={[144, 46, 90, 42]} mouseEnabled={false} sample="50" />
      </Box>
    </Box>
  </View>
);

/**
 * Sample names in order of rank. The podium reads them with i - 1, so first place takes entry 0.
 */
const names = ['星光音乐', '远方娱乐', '蓝海唱片'];

/** One of the three best sellers. */
const podium = (i: 1 | 2 | 3) => {
  // Left edge and top for first, second and third place. The winner stands in the middle and
  // highest, as 254 + 106 = 360 is half of the 720 width; second place is on the left and third on
  // the right, a little lower.
  const [x, y] = [
    [254, 0],
    [24, 36],
    [484, 56],
  ][i - 1];
  // The height shrinks by the same y that lowers the top, so the three stand on one line at 330.
  // For second place y is 36: the view is 294 high, and its background starts at 46 and is 284 -
  // 36 = 248 high, which ends at 294 too. Changing 330 or 284 alone would break this. The inner
  // names repeat in all three views, so a label is found through view_p1 to view_p3.
  return (
    <View name={`view_p${i}`} at={[x, y, 212, 330 - y]}>
      <Image name="image_bg" skin={`ui/faxinghaiwai/tu_ph${i + 1}.png`} at={[0, 46, 212, 284 - y]} />
      <HeadAndName name="view_head" size={110} at={[51, 0]} sample={{ label_name: '' }} />
      <Image skin={`ui/tongyong/tu_top${i}.png`} at={[140, 70, 56, 56]} />
      <VipBadge name="view_vip" size={72} at={[6, 84]} />
      <Label
        name="label_rankName"
        look="white"
        fontSize={27}
        align="center"
        at={[8, 132, 196, 46]}
        sample={names[i - 1]}
      />
      <Label
        name="label_sale"
        look="white"
        fontSize={24}
        align="center"
        at={[8, 178, 196, 42]}
        sample={`总销量：${128 - 30 * i}万`}
      />
    </View>
  );
};

/**
 * The podium rises 120 into place in 10 frames, overshooting a little before it settles, and is
 * fully opaque by frame 6. The first frame is transparent, so stopping there would leave the
 * podium unseen.
 */
const enter: Animation = {
  fps: 24,
  tracks: {
    'box_podium.dy': { 0: 120, 10: [0, 'backOut'] },
    'box_podium.alpha': { 0: 0, 6: 1 },
  },
};

/**
 * Third tab. The market tabs and the podium keep fixed heights from the top, while the player's
 * own rank hangs from the bottom. The list ends at 428 + 415 = 843 and the rank panel begins 124 +
 * 16 = 140 above the lower edge, so the view needs a height of at least 983 to keep them apart.
 * The podium box also ends at 414, just above the list, so a taller podium means moving box_rank
 * down.
 */
const rank = (
  <View
    name="view_tab3"
    x={0}
    width={720}
    top={254}
    bottom={0}
    mouseThrough
    visible={false}
    animations={{ cx: enter }}
  >
    <Tabs name="tab_market" labels={['北美', '东南亚', '欧洲']} at={[110, 0, 500, 68]} />
    <Box name="box_podium" at={[0, 84, 720, 330]} mouseThrough>
      {podium(2)}
      {podium(3)}
      {podium(1)}
    </Box>
    <Box name="box_rank" x={0} width={720} top={428} bottom={0} mouseThrough>
      <List
        name="list"
        cell="component.FaXingHaiWaiT_SCPHUI"
        columns={1}
        gap={5}
        at={[14, 0, 692, 415]}
        hideScrollBar
        sample={4}
      />
    </Box>
    <Box x={14} width={692} height={124} bottom={16}>
      <Image skin={cabin} at={[0, 0, 692, 124]} />
      <Label look="white" color={pale} fontSize={24} text="我的排名" at={[30, 12, 120, 44]} />
      <Label
        name="label_myRank"
        look="white"
        color={gold}
        fontSize={38}
        at={[156, 8, 200, 52]}
        sample="未上榜"
      />
      <Label name="label_mySale" look="white" at={[30, 64, 400, 44]} sample="总销量：32.5万" />
      <Button name="btn_jlyl" label="奖励预览" at={[448, 16, 220, 92]} />
    </Box>
  </View>
);

/** The world: records are sold to it, money comes from it, and others sell there too. */
export default (
  <Screen title="海外发行" money={<MoneyBar at={[16, 12]} />} background="ui/faxinghaiwai/bg_world.jpg">
    <Body>
      <Tabs name="btn_tab" labels={['发行唱片', '发行队列', '市场排行']} at={[14, 170, 600, 76]} />
      <Badge name="image_red1" at={[184, 166]} />
      <Badge name="image_red2" at={[386, 166]} />
      <Button name="image_doubt" skin="help" at={[630, 168, 76, 80]} />
      {publish}
      {queue}
      {rank}
    </Body>
  </Screen>
);
