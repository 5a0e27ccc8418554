/*
 * Draws a battle as two sides built from the same components, with a side's number choosing its
 * row of positions and ending the names of its parts. The animations reach the parts through these
 * names, so a name and its track have to change together. What should shake lies in box_arena; the
 * genre banners, the title and the skip button stay outside it and keep still. Within the arena
 * the order is the depth: the flash is behind the fighters, while the hit mark, the numbers, the
 * round and the versus sign are in front.
 */
import {
  type Animation,
  Box,
  Button,
  Digits,
  Image,
  Label,
  List,
  Page,
  ProgressBar,
  StageLights,
  View,
} from '../kit';

/**
 * The same card serves as a cell of the queue, at 0.65 as the current one and at 0.9 in the fight,
 * so a change to it shows in all three.
 */
const card = 'component.ShangYeYanChuT_ZD2UI';
/**
 * Index into rows and suffix of the part names at once, so the order of rows depends on it: 0 is
 * the lower side, 1 the upper. The const assertion keeps the types 0 and 1, which the components
 * ask for. In hit, the lower side's number also carries the shake, the flash and the hit mark; pz2
 * moves nothing but the rival's number, so pz1 has to run for the arena to shake, and playing both
 * shakes it just once.
 */
const [MINE, RIVAL] = [0, 1] as const;
/** From the upper edge: the bar, the queue, whoever fights, and his supporters. */
const rows = [
  { bar: 1050, queue: 914, fight: 700, staff: 724, figure: 574, landing: 360, supporters: 12 },
  { bar: 106, queue: 156, fight: 309, staff: 322, figure: 140, landing: 350, supporters: 562 },
] as const;

/** How strong a side is, and who still waits. */
const Side = ({ i }: { i: 0 | 1 }) => {
  // For side 0 the queue is 914, which puts the glass at 908 and the sign for the next one at 900;
  // the bar at 1050 puts the logo at 1034.
  const { bar, queue, staff, supporters } = rows[i];
  // The list is flipped by a scale of -1, so from x 594 it runs left to 49 and its first card
  // stands next to the current one at 602. The flip mirrors the cells as well. The supporters'
  // pictures count on from side to side: k + 3 + 4 * i gives 3 to 6 for side 0 and 7 to 10 for
  // side 1. They fill two columns, so k = 3 sits at 75, 72.
  return (
    <Box name={`box_side${i}`} at={[0, 0, 720, 1280]} mouseEnabled={false}>
      <Image skin="ui/tongyong/glass.png" at={[-20, queue - 6, 760, 140]} />
      <List
        name={`list${i}`}
        direction="horizontal"
        cell={card}
        scaleX={-1}
        repeatY={1}
        at={[594, queue, 545, 128]}
        mouseEnabled={false}
      />
      <Image skin="ui/tongyong/glow.png" at={[576, queue - 26, 160, 180]} alpha={0.7} />
      <View name={`view_cur${i}`} view={card} scale={0.65} at={[602, queue]} />
      <Box name={`box_next${i}`} at={[602, queue - 14, 109, 34]} visible={false}>
        <Label night={[0, 0, 109, 34]} text="下一位" fontSize={24} align="center" at={[0, 0, 109, 32]} />
      </Box>
      <Image
        name={`image_logo${i}`}
        skin="ui/groupIcon/jt_logo1.png"
        at={[14, bar - 16, 76, 76]}
        visible={false}
      />
      <Label name={`label_type${i}`} look="white" align="right" at={[4, bar, 124, 42]} sample="总能力：" />
      <ProgressBar
        name={`bar${i}`}
        tone={i === MINE ? 'green' : 'pink'}
        value={0.8}
        at={[130, bar, 420, 42]}
      />
      <Label
        name={`label_bar${i}`}
        look="white"
        align="center"
        at={[130, bar, 420, 40]}
        sample="98.4万/128万"
      />
      <Label
        name={`label_left${i}`}
        look="white"
        align="center"
        at={[560, bar, 152, 42]}
        sample="剩余：4/5"
      />
      <Box
        name={`box_staff${i}`}
        at={[supporters, staff, 146, 180]}
        visible={false}
        sample={{ visible: true }}
      >
        <Image skin="ui/tongyong/glass.png" at={[0, 0, 146, 180]} />
        {[0, 1, 2, 3].map((k) => (
          <Image
            name={`image_staff${i}_${k}`}
            skin={`ui/icon/yg_${k + 3 + 4 * i}.png`}
            at={[9 + 66 * (k % 2), 6 + 66 * Math.floor(k / 2), 62, 62]}
          />
        ))}
        <Label
          name={`label_add${i}`}
          look="white"
          color="#98ff6f"
          fontSize={24}
          align="center"
          at={[2, 140, 142, 38]}
          sample="能力：+20%"
        />
      </Box>
    </Box>
  );
};

/** Whoever fights for a side: his card, and himself on his platform. */
const Fighter = ({ i }: { i: 0 | 1 }) => {
  // Both are centre lines across the screen: figure for the fighter himself and landing for his
  // card.
  const { fight, figure, landing } = rows[i];
  // One box holds the fighter, the shield and the card, so the dz animation moves them together by
  // shifting this box alone. The box box_ava is a single point at the fighter's place, 4 above the
  // lower edge. The shield is 200 wide and starts 100 to the left of it, so for side 0 it spans
  // 474 to 674. The type icon follows the card to lie over its upper left corner.
  return (
    <Box name={`box_fight${i}`} at={[0, fight, 720, 226]} visible={false} sample={{ visible: true }}>
      <Box name={`box_ava${i}`} at={[figure, 222, 1, 1]} />
      <Image
        name={`image_shield${i}`}
        skin="ui/zhandou/tu_hudun.png"
        at={[figure - 100, 20, 200, 200]}
        visible={false}
      />
      <View name={`view_fight${i}`} view={card} scale={0.9} at={[landing - 75, 25]} />
      <Image name={`image_type${i}`} skin="ui/tongyong/tu_sf_1.png" at={[landing - 88, 14, 52, 52]} />
      <Label
        name={`label_player${i}`}
        look="white"
        fontSize={24}
        align="center"
        at={[landing - 110, -10, 220, 34]}
        visible={false}
      />
    </Box>
  );
};

/**
 * Stands outside the fighter's box so that it is drawn over the hit mark and does not take part in
 * the fighter's lunge. It is centred on the figure: for side 0 it starts at 574 - 150 = 424 and y
 * 700 + 60 = 760. The hit animation makes it visible and fades it to 0 by frame 28 without hiding
 * it again; the next run sets the opacity back to 1 at its first frame.
 */
const Hurt = ({ i }: { i: 0 | 1 }) => (
  <Label
    name={`label_hurt${i}`}
    look="white"
    stroke={8}
    bold
    fontSize={64}
    align="center"
    middle
    at={[rows[i].figure - 150, rows[i].fight + 60, 300, 90]}
    visible={false}
    sample={{ visible: true, text: '-3.2万' }}
  />
);

/** How the genres meet, across the whole screen. */
const Counter = ({ name, words, color }: { name: string; words: string; color: string }) => (
  <Box name={`box_${name}`} at={[0, 520, 720, 200]} visible={false}>
    <Image skin={`ui/zhandou/tu_${name}.png`} at={[-20, 10, 760, 180]} />
    <Image name={`image_${name}`} skin="ui/icon/star_15.png" at={[70, 6, 184, 184]} />
    <Label text={words} look="white" color={color} stroke={8} bold fontSize={58} at={[276, 44, 420, 110]} />
  </Box>
);

/**
 * Sweeps a banner through in 45 frames, 1.5 seconds: in from the left by frame 7, a slow drift to
 * 24, then out to the right. The distance of 760 is needed because the picture is wider than the
 * screen, from -20 to 740; at 760 its left edge is at 740, past the 720 of the screen. The banner
 * starts hidden, so frame 0 shows it and frame 45 hides it again. The argument must be the full
 * part name, box_up for the banner named up.
 */
const arrive = (box: string): Animation => ({
  fps: 30,
  tracks: {
    [`${box}.x`]: { 0: -760, 7: [0, 'sineOut'], 40: 24, 45: [760, 'sineIn'] },
    [`${box}.visible`]: { 0: true, 45: false },
  },
});

/** What happens when both sides meet: a number jumps out, and everything shakes. */
const hit = (i: 0 | 1): Animation => ({
  fps: 30,
  tracks: {
    [`label_hurt${i}.visible`]: { 0: true },
    [`label_hurt${i}.scale`]: { 0: 0.3, 4: [1.5, 'sineOut'], 8: 1 },
    [`label_hurt${i}.dy`]: { 0: 0, 8: 0, 26: [-54, 'sineOut'] },
    [`label_hurt${i}.alpha`]: { 0: 1, 20: 1, 28: 0 },
    ...(i === MINE && {
      'box_arena.dx': { 0: 0, 1: 16, 2: -14, 3: 10, 4: -8, 5: 5, 6: -3, 8: 0 },
      'box_arena.dy': { 0: 0, 1: -10, 2: 9, 3: -7, 4: 5, 5: -3, 8: 0 },
      'image_flash.alpha': { 0: 1, 10: [0, 'sineIn'] },
      'image_flash.scale': { 0: 0.5, 10: [2.3, 'sineOut'] },
      'image_hit.scale': { 0: 0.2, 7: [1.5, 'sineOut'] },
      'image_hit.alpha': { 0: 1, 5: 1, 9: 0 },
    }),
  },
});

/** Two line-ups fight, one against one. The server has decided it; this shows it. */
export default (
  <Page
    background="ui/zhandou/bg_battle.jpg"
    animations={{
      cx: {
        fps: 30,
        tracks: {
          'box_side1.x': { 0: -720, 6: -720, 16: [14, 'sineOut'], 20: 0 },
          'box_side0.x': { 0: 720, 6: 720, 16: [-14, 'sineOut'], 20: 0 },
          'image_title.scale': { 0: 0.2, 10: [1.25, 'sineOut'], 15: 1 },
          'image_vs.alpha': { 0: 0, 12: 0, 14: 1, 32: 1, 38: 0 },
          'image_vs.scale': { 0: 4, 12: 4, 20: [0.9, 'sineIn'], 24: 1 },
          'box_arena.dy': { 0: 0, 20: 0, 21: 12, 22: -9, 23: 6, 24: -3, 26: 0 },
        },
      },
      ju: {
        fps: 30,
        tracks: {
          'box_round.scale': { 0: 0.2, 6: [1.2, 'sineOut'], 10: 1, 24: 1, 30: [0.62, 'sineOut'] },
          'box_round.alpha': { 0: 0, 4: 1 },
        },
      },
      dz: {
        fps: 30,
        tracks: {
          'box_fight1.dy': { 0: 0, 7: [-26, 'sineOut'], 15: [84, 'sineIn'], 19: [-14, 'sineOut'], 24: 0 },
          'box_fight0.dy': { 0: 0, 7: [26, 'sineOut'], 15: [-84, 'sineIn'], 19: [14, 'sineOut'], 24: 0 },
        },
      },
      pz1: hit(MINE),
      pz2: hit(RIVAL),
      ys1: arrive('box_up'),
      ls1: arrive('box_down'),
    }}
  >
    <StageLights />
    <Box name="box_arena" at={[0, 0, 720, 1280]} mouseEnabled={false}>
      <Side i={RIVAL} />
      <Side i={MINE} />
      <Image
        name="image_flash"
        skin="ui/tongyong/glow.png"
        at={[110, 367, 500, 500]}
        middle
        alpha={0}
        blendMode="add"
      />
      <Fighter i={RIVAL} />
      <Fighter i={MINE} />
      <Image name="image_hit" skin="ui/zhandou/tu_hit.png" at={[180, 437, 360, 360]} middle alpha={0} />
      <Box name="box_notes" at={[0, 0, 720, 1280]} />
      <Hurt i={RIVAL} />
      <Hurt i={MINE} />
      <Box name="box_round" at={[220, 567, 280, 100]} middle visible={false} sample={{ visible: true }}>
        <Image skin="ui/zhandou/tu_round.png" at={[0, 0, 280, 100]} />
        <Label text="第" look="white" fontSize={38} align="center" at={[40, 18, 56, 60]} />
        <Digits name="clip_round" font="big" value="3" align="center" at={[96, 14, 88, 56]} />
        <Label text="回合" look="white" fontSize={38} align="center" at={[176, 18, 90, 60]} />
      </Box>
      <Image name="image_vs" skin="ui/zhandou/tu_vs.png" at={[210, 497, 300, 240]} middle alpha={0} />
    </Box>
    <Counter name="up" words="曲风克制对手！" color="#fff3a8" />
    <Counter name="down" words="曲风被克制！" color="#d6e4ff" />
    <Box name="box_top" at={[0, 0, 720, 104]} mouseThrough>
      <Image name="image_title" skin="ui/zhandou/bt_zd.png" at={[180, 8, 360, 88]} middle />
    </Box>
    <Box name="box_bottom" at={[0, 1180, 720, 100]} mouseThrough>
      <Button
        name="btn_skip"
        label="跳 过"
        skin="small_blue"
        width={160}
        at={[540, 8]}
        visible={false}
        sample={{ visible: true }}
      />
    </Box>
  </Page>
);
