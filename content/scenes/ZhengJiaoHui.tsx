/*
 * A strip of three phase marks stays at the top while four views share the area below it: `view_0`
 * to `view_2` for the phases and `view_plot` for the gong. All four have the same position, and
 * only `view_0` starts visible, so moving on means hiding one view and showing the next. Names
 * such as `btn_get` and `label_task` occur in more than one view, so a child has to be looked up
 * from its own view. The sections are built while the module loads, hence the data and animations
 * each one reads must be declared before it.
 */
import { Body, Box, Button, Image, Label, List, RecordIcon, RichText, Screen, Sprite, View } from '../kit';
import { Rewards } from '../kit/listing';
import { rankHeading, rankSamples } from '../kit/rankings';

/**
 * Joined straight to the picture name, so the closing slash has to stay: with `tu_luo.png` it
 * gives `ui/zhengjiaohui/tu_luo.png`. Pictures from other folders are written with their full
 * path.
 */
const folder = 'ui/zhengjiaohui/';
/**
 * The order matches `view_0`, `view_1` and `view_2`, and the index also picks the mark's picture,
 * from `tu_jd1.png` to `tu_jd3.png`. Marks start at 36, 264 and 492 and are 192 wide, so the last
 * ends at 684. A fourth would start at 720, outside the strip, and the two connecting lines are
 * counted separately.
 */
const phases = ['会员认证', '影响力认证', '上市授权'];

/** The three phases, and the way from one to the next. */
const way = (
  <Box at={[0, 176, 720, 150]}>
    <Image skin="ui/tongyong/night.png" at={[14, 0, 692, 146]} />
    {[0, 1].map((i) => (
      <Image name={`image_line${i}`} skin={`${folder}tu_lx${i + 1}.png`} at={[178 + 228 * i, 44, 136, 20]} />
    ))}
    {phases.map((phase, i) => (
      <View name={`view_mark${i}`} at={[36 + 228 * i, 8, 192, 134]}>
        <Image name="image_state" skin={`${folder}tu_jd${i + 1}.png`} at={[52, 0, 88, 94]} />
        <Label
          name="label_num"
          look="white"
          fontSize={44}
          align="center"
          at={[52, 6, 88, 70]}
          sample={`${i + 1}`}
        />
        <Label name="label_name" look="white" align="center" at={[0, 92, 192, 40]} text={phase} />
      </View>
    ))}
  </Box>
);

/**
 * The card narrows to nothing at frame 8 and opens again by 16. The shine waits unseen until 14,
 * then crosses from 10 to 420 while it fades in and out; it lies outside `box_card`, so the flip
 * doesn't squeeze it. The badge drops to scale 0 at frame 1, stays there until the card is open,
 * and pops up by 26. Only its scale is animated: `image_member` starts invisible and must be made
 * visible for the pop to be seen.
 */
const flip = {
  fps: 30,
  tracks: {
    'box_card.scaleX': { 0: 1, 8: 0, 16: [1, 'backOut'], 30: 1 },
    'image_shine.x': { 0: 10, 14: 10, 30: 420 },
    'image_shine.alpha': { 0: 0, 14: 0, 18: 0.8, 26: 0.8, 30: 0 },
    'image_member.scale': { 0: 1, 1: 0, 16: 0, 26: [1, 'backOut'], 30: 1 },
  },
} as const;

/** The card of a member, locked until the company has sold enough. */
const member = (
  <View name="view_0" at={[0, 336, 720, 930]} top={336} bottom={14} animations={{ card: flip }} mouseThrough>
    <Box width={720} height={900} centerY={0}>
      <Box at={[60, 0, 600, 320]}>
        <Box name="box_card" width={600} height={320} middle>
          <Image skin={`${folder}tu_hyk.png`} at={[0, 0, 600, 320]} />
          <Image name="image_ava" skin="ui/icon/lead_1.png" at={[36, 70, 200, 200]} />
          <Label name="label_name" look="white" fontSize={38} at={[256, 128, 320, 64]} sample="小糖果音乐" />
          <Label look="white" fontSize={24} text="持卡公司可以申请上市" at={[256, 190, 320, 40]} />
          <Image
            name="image_member"
            skin={`${folder}tu_rz.png`}
            at={[256, 236, 150, 56]}
            middle
            visible={false}
          />
        </Box>
        <Image name="image_shine" skin="ui/tongyong/glow.png" at={[10, 0, 170, 320]} alpha={0} />
        {[
          [254, 228, 76],
          [336, 228, 76],
          [418, 228, 76],
        ].map(([x, y, size], i) => (
          <Image name={`image_lock${i}`} skin="ui/tongyong/tu_suo.png" at={[x, y, size, size]} />
        ))}
      </Box>
      <Image skin="ui/tongyong/window.png" at={[16, 340, 688, 560]} />
      <Label look="heading" align="center" text="主打唱片" at={[40, 356, 640, 50]} />
      <Box name="box_cp" at={[44, 412, 632, 164]}>
        {[0, 1, 2, 3].map((i) => (
          <Box name={`box_cp${i}`} at={[160 * i, 0, 152, 164]}>
            <RecordIcon name={`view_cp${i}`} size={112} at={[20, 0]} />
            <Label
              name={`label_sale${i}`}
              look="price"
              align="center"
              at={[0, 118, 152, 42]}
              sample="42.6万"
            />
          </Box>
        ))}
      </Box>
      {[0, 1].map((i) => (
        <>
          <RichText
            night={[44, 586 + 62 * i, 632, 54]}
            name={`label_task${i}`}
            align="center"
            at={[60, 588 + 62 * i, 600, 48]}
            sample={['单曲最高销量：1.8万/3万', '主打唱片销量：5.2万/10万'][i]}
          />
        </>
      ))}
      <Rewards at={[52, 762]} size={88} gap={12} shown={3} />
      <Label look="soft" text="认证奖励" at={[52, 718, 200, 40]} />
      <Button name="btn_get" label="申请认证" at={[458, 758]} />
      <Box name="box_wait" at={[452, 762, 232, 88]} visible={false}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 232, 88]} />
        <Label look="soft" align="center" wordWrap text="达成全部目标后即可申请" at={[14, 6, 204, 76]} />
      </Box>
    </Box>
  </View>
);

/**
 * Six entries for the one-column ranking list in `influence`. That list keeps 206 free at its
 * bottom: 190 for the reward panel and 16 as a gap.
 */
const places = rankSamples(6);

/** Whose artists everybody knows. */
const influence = (
  <View name="view_1" at={[0, 336, 720, 930]} top={336} bottom={14} visible={false} mouseThrough>
    <Label night={[14, 0, 692, 52]} {...rankHeading} text="排名" at={[20, 2, 90, 46]} />
    <Label {...rankHeading} text="艺人 / 公司" at={[210, 2, 230, 46]} />
    <Label {...rankHeading} text="粉丝" at={[470, 2, 224, 46]} />
    <List
      name="list"
      cell="component.ZhengJiaoHuiT_PHBUI"
      columns={1}
      gap={10}
      at={[14, 62, 692, 660]}
      top={62}
      bottom={206}
      hideScrollBar
      sample={places}
    />
    <Box at={[14, 736, 692, 190]} bottom={0}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 692, 190]} />
      <Box name="box_reward" at={[24, 20, 644, 150]}>
        <Label look="soft" text="认证奖励" at={[8, 0, 200, 40]} />
        <Rewards at={[8, 46]} size={88} gap={12} shown={3} />
        <Button name="btn_get" label="申请认证" at={[416, 42]} />
      </Box>
      <Box name="box_target" at={[24, 20, 644, 150]} visible={false}>
        <RichText
          night={[4, 0, 636, 50]}
          name="label_task"
          align="center"
          at={[16, 2, 612, 44]}
          sample="有1/2个艺人进入排行榜前10位"
        />
        <Label look="soft" align="right" text="认证奖励" at={[20, 76, 120, 52]} />
        <Rewards name="view_pre" at={[160, 58]} size={88} gap={12} shown={3} />
      </Box>
    </Box>
  </View>
);

/**
 * A pulse of 24 frames, or 0.8 seconds, that ends where it began and so can repeat without a jump.
 * The halo is placed with alpha 0, so it glows only once an animation raises it.
 */
const invite = {
  fps: 30,
  tracks: {
    'image_get.scale': { 0: 1, 12: 1.14, 24: 1 },
    'image_halo.alpha': { 0: 0.4, 12: 1, 24: 0.4 },
  },
} as const;
/**
 * One glow that fades within 20 frames and leaves the halo at 0, as it was placed. It drives the
 * same `image_halo.alpha` as `invite`, so the two shouldn't run on one goal at the same time. The
 * stamp itself isn't animated; its visibility is set apart from this.
 */
const stamped = { fps: 30, tracks: { 'image_halo.alpha': { 0: 1, 20: 0 } } } as const;

/**
 * Each entry holds the icon's name part, the caption, the progress text, then x and y. `qynl`
 * leads to `tu_tbyr_qynl.png`. With a width of 220 the first goal is centred on 360, and the
 * others lie 224 to either side of that. The order matters too: index 0 shows the stamp and index
 * 1, whose 6.6 has passed its target of 6, shows `image_get`. `as const` keeps the entries as
 * tuples, so x and y stay numbers when they are taken apart.
 */
const goals = [
  ['qynl', '企业能力', '1.2万/2万', 250, 0],
  ['cxsy', '持续收益/时', '6.6万/6万', 26, 300],
  ['bpyr', '王牌艺人能力', '2350/6000', 474, 300],
] as const;

/** Three goals around the boss, each with its gauge. */
const license = (
  <View name="view_2" at={[0, 336, 720, 930]} top={336} bottom={14} visible={false} mouseThrough>
    <Box width={720} height={900} centerY={0}>
      <Image skin="ui/tongyong/rays.png" at={[110, 150, 500, 500]} alpha={0.55} />
      <Image name="image_ava" skin="ui/icon/lead_1.png" at={[240, 320, 240, 240]} />
      <Image skin="ui/tongyong/ribbon.png" at={[190, 540, 340, 92]} />
      <Label look="title" fontSize={34} align="center" text="上市申请人" at={[220, 544, 280, 60]} />
      {goals.map(([icon, name, progress, x, y], i) => (
        <View
          name={`view_task${i}`}
          at={[x, y, 220, 290]}
          animations={{ ani1: invite, ani2: stamped }}
          mouseEnabled
        >
          <Image name="image_halo" skin="ui/tongyong/glow.png" at={[-20, -20, 260, 240]} alpha={0} />
          <Image skin={`${folder}tu_yb.png`} at={[12, 0, 196, 196]} />
          <Sprite name="image_bar" at={[12, 0, 196, 196]} />
          <Image name="image_icon" skin={`${folder}tu_tbyr_${icon}.png`} at={[38, 26, 144, 144]} />
          <Image
            name="image_get"
            skin={`${folder}tu_klq.png`}
            at={[40, 132, 140, 56]}
            middle
            visible={i === 1}
          />
          <Image
            name="image_stamp"
            skin={`${folder}tu_yz.png`}
            at={[30, 18, 160, 160]}
            middle
            visible={i === 0}
          />
          <Label
            night={[0, 200, 220, 84]}
            color="#ffe27a"
            fontSize={24}
            align="center"
            text={name}
            at={[6, 202, 208, 38]}
          />
          <RichText name="label_task" look="white" align="center" at={[6, 240, 208, 40]} sample={progress} />
        </View>
      ))}
      <Image skin="ui/tongyong/window.png" at={[16, 690, 688, 200]} />
      <Label look="heading" align="center" text="每项授权奖励" at={[40, 704, 640, 50]} />
      <Rewards at={[160, 766]} size={92} gap={12} shown={3} />
    </Box>
  </View>
);

/**
 * The gong swells by a twentieth and returns within 40 frames. The rays end at 24 degrees instead
 * of 0, so a repeat looks smooth only with a picture that is unchanged by such a turn.
 */
const swing = {
  fps: 30,
  tracks: { 'image_gong.scale': { 0: 1, 20: 1.05, 40: 1 }, 'image_rays.angle': { 0: 0, 40: 24 } },
} as const;
/**
 * Three blows in two seconds: the mallet lands at frames 16, 32 and 48, and gong and flash peak
 * two frames later, at 18, 34 and 50. The gong swells more each time, from 1.12 to 1.14 to 1.18.
 * Between blows the flash shrinks back to 0.6 while its alpha is 0, so the reset isn't seen.
 * Moving a blow means moving its keys in all four tracks. `swing` also drives `image_gong.scale`,
 * so it should not run alongside.
 */
const strike = {
  fps: 30,
  tracks: {
    'image_mallet.angle': {
      0: 0,
      10: -50,
      16: [40, 'cubicIn'],
      26: -50,
      32: [40, 'cubicIn'],
      42: -50,
      48: [40, 'cubicIn'],
      60: 0,
    },
    'image_gong.scale': { 0: 1, 16: 1, 18: 1.12, 24: 1, 32: 1, 34: 1.14, 40: 1, 48: 1, 50: 1.18, 60: 1 },
    'image_flash.alpha': { 0: 0, 16: 0, 18: 0.9, 26: 0, 32: 0, 34: 0.9, 42: 0, 48: 0, 50: 1, 60: 0 },
    'image_flash.scale': { 0: 1, 16: 0.6, 26: 1.3, 32: 0.6, 42: 1.4, 48: 0.6, 60: 1.6 },
  },
} as const;

/** The gong that the company strikes when it is listed. */
const ceremony = (
  <View
    name="view_plot"
    at={[0, 336, 720, 930]}
    top={336}
    bottom={14}
    visible={false}
    animations={{ ani1: swing, ani2: strike }}
    mouseThrough
  >
    <Box width={720} height={900} centerY={0}>
      <Image name="image_rays" skin="ui/tongyong/rays.png" at={[60, -20, 600, 600]} middle alpha={0.7} />
      <Image name="image_gong" skin={`${folder}tu_luo.png`} at={[120, 30, 480, 480]} middle />
      <Image name="image_flash" skin="ui/tongyong/glow.png" at={[150, 60, 420, 420]} middle alpha={0} />
      <Image name="image_mallet" skin={`${folder}tu_chui.png`} at={[470, 250, 200, 240]} middle />
      <Image skin="ui/tongyong/window.png" at={[60, 540, 600, 214]} />
      <Label look="heading" align="center" text="敲响铜锣，公司正式上市！" at={[80, 554, 560, 54]} />
      {[0, 1].map((i) => (
        <Image skin="ui/tongyong/night.png" at={[90, 612 + 64 * i, 540, 58]} />
      ))}
      <RichText
        name="label_add0"
        look="white"
        fontSize={28}
        align="center"
        at={[100, 614, 520, 54]}
        sample="公司效益+1200/小时"
      />
      <RichText
        name="label_add1"
        look="white"
        fontSize={28}
        align="center"
        at={[100, 678, 520, 54]}
        sample="艺人全属性+10"
      />
      <Button name="btn_go" label="敲锣上市" at={[230, 780, 260, 100]} />
    </Box>
  </View>
);

/** A company on its way to the stock exchange. */
export default (
  <Screen
    title="证交所"
    money={<Button name="image_tip" skin="help" at={[16, 78]} />}
    background={`${folder}bg_gong.jpg`}
  >
    <Body>
      {way}
      {member}
      {influence}
      {license}
      {ceremony}
    </Body>
  </Screen>
);
