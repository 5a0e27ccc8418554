/*
 * Lays out a battle between two sides: a bar with health and force, a figure and a hit number for
 * each, then a queue of five heads, two sliding panels and the controls on top. Every
 * side-dependent part takes its coordinates from `places` and puts the side into its element
 * names, so both halves come from the same code. Hit numbers, panels, the energy button and the
 * skip button start hidden. The two panels occupy the same strip at y 520 and would cover each
 * other if shown together.
 */
import {
  type Animation,
  Box,
  Button,
  Image,
  Label,
  Page,
  ProgressBar,
  Sprite,
  StageLights,
  View,
} from '../kit';

/**
 * Serves both as the key into `places` and as the suffix of names such as box_bar_my, so renaming
 * a side also renames its elements.
 */
type Side = 'my' | 'boss';
/** The bar of a side, and where its artist stands: the boss above on the left, the player below on the right. */
const places = {
  boss: { bar: 112, x: 140, y: 535, card: 290 },
  my: { bar: 1036, x: 580, y: 926, card: -300 },
} as const;

/**
 * Mirrors the bar between the sides. The boss has his head at 22 to 130 and the texts from 146;
 * the player has the texts from 32 to 576 and the head from 588. Head and texts must swap
 * together, because either one moved alone would run into the other.
 */
const Bar = ({ side }: { side: Side }) => {
  // Decides position, placeholder pictures and bar tone alike; the height alone comes from
  // `places`.
  const isMine = side === 'my';
  return (
    <Box name={`box_bar_${side}`} at={[0, places[side].bar, 720, 128]}>
      <Image skin="ui/mingrentiaozhan/tu_xt.png" at={[10, 0, 700, 124]} />
      <Image skin="ui/tongyong/head.png" at={[isMine ? 588 : 22, 8, 108, 108]} />
      <Image
        name={`image_head_${side}`}
        skin={isMine ? 'ui/icon/leadtx_1.png' : 'ui/icon/star_4.png'}
        at={[isMine ? 597 : 31, 17, 90, 90]}
      />
      <Box at={[isMine ? 32 : 146, 0, 544, 124]}>
        <Label
          name={`txt_name_${side}`}
          look="white"
          fontSize={30}
          at={[6, 10, 250, 46]}
          sample={isMine ? '星辰唱片' : '地下唱片商'}
        />
        <Label
          name={`txt_force_${side}`}
          look="white"
          color="#ffe27a"
          align="right"
          at={[258, 10, 280, 46]}
          sample="能力：1.2万"
        />
        <ProgressBar
          name={`pro_${side}`}
          tone={isMine ? 'green' : 'pink'}
          value={0.8}
          at={[0, 64, 544, 44]}
        />
      </Box>
    </Box>
  );
};

/** Whoever stands on the stage for a side. */
const Fighter = ({ side }: { side: Side }) => {
  // `y` is the lower edge of a box 250 high and `x` the spot of the figure in it. `card` is an
  // offset from `x` to the name plate, corrected by a different amount per side: 140 + 290 - 140 =
  // 290 for the boss and 580 - 300 - 30 = 250 for the player. Each plate thus lies on the inner
  // side of its figure.
  const { x, y, card } = places[side];
  return (
    <Box name={`box_${side}`} at={[0, y - 250, 720, 250]}>
      <Image name={`image_ava_${side}`} skin="" at={[x, 246, 1, 1]} />
      <Box at={[x + (side === 'my' ? card - 30 : card - 140), 110, 250, 66]}>
        <Image skin="ui/tongyong/night.png" at={[0, 0, 250, 66]} />
        <Image name={`image_type_${side}`} skin="ui/tongyong/tu_sf_1.png" at={[6, 4, 56, 56]} />
        <Label name={`txt_star_${side}`} look="white" fontSize={30} at={[72, 0, 168, 62]} sample="洛依依" />
      </Box>
    </Box>
  );
};

/**
 * Sits directly in box_arena, not in the fighter's box, so it uses arena coordinates. Being 300
 * wide and starting at x - 150, it is centred on the figure: the boss's runs from -10 to 290. Both
 * are declared after box_eff, which keeps the numbers above the effects.
 */
const Hit = ({ side }: { side: Side }) => (
  <Label
    name={`txt_hit_${side}`}
    look="white"
    color={side === 'my' ? '#ff8a7a' : '#ffe27a'}
    stroke={8}
    bold
    fontSize={64}
    align="center"
    middle
    at={[places[side].x - 150, places[side].y - 250, 300, 90]}
    visible={false}
    sample={{ visible: true, text: '-3200' }}
  />
);

/** Somebody who has an advantage, or lacks one, runs across the screen. */
const Panel = ({ name, words, color }: { name: 'up' | 'down'; words: string; color: string }) => {
  // The start and end values must clear the screen. The strip picture spans -20 to 740 inside
  // box_root, so at -760 its right edge is at -20, and at 760 its left edge is at 740, past the
  // width of 720. Between frames 7 and 34 it only drifts by 20, which leaves the words readable
  // for 0.9 seconds.
  const arrive: Animation = {
    fps: 30,
    tracks: { 'box_root.x': { 0: -760, 7: [0, 'sineOut'], 34: 20, 39: [760, 'sineIn'] } },
  };
  // Both panels contain the same child names, so each is a View with its own copy of ani1, whose
  // track refers to box_root. image_skill lies over the place of txt_desc and starts hidden;
  // showing it calls for hiding the text.
  return (
    <View name={`box_${name}`} at={[0, 520, 720, 200]} visible={false} animations={{ ani1: arrive }}>
      <Box name="box_root" at={[0, 0, 720, 200]}>
        <Image skin={`ui/zhandou/tu_${name}.png`} at={[-20, 10, 760, 180]} />
        <Image name="image_icon" skin="ui/icon/star_15.png" at={[70, 6, 184, 184]} />
        <Label
          name="txt_desc"
          text={words}
          look="white"
          color={color}
          stroke={8}
          bold
          fontSize={58}
          at={[276, 44, 420, 110]}
        />
        <Image
          name="image_skill"
          skin="ui/mingrentiaozhan/tu_jineng.png"
          at={[290, 44, 380, 110]}
          visible={false}
        />
      </Box>
    </View>
  );
};

/** The player's artists against one who is stronger than each of them. */
export default (
  <Page background="ui/mingrentiaozhan/bg_battle.jpg">
    <StageLights />
    <Box name="box_arena" at={[0, 0, 720, 1280]} mouseThrough>
      <Fighter side="boss" />
      <Fighter side="my" />
      <Box name="box_eff" at={[0, 0, 720, 1280]} mouseEnabled={false} />
      <Hit side="boss" />
      <Hit side="my" />
      <Box name="box_queue" at={[14, 938, 420, 92]}>
        <Image skin="ui/tongyong/glass.png" at={[0, 0, 420, 92]} />
        {[0, 1, 2, 3, 4].map((i) => (
          <Image name={`image_next${i}`} skin={`ui/icon/star_${15 + i}.png`} at={[10 + 81 * i, 8, 76, 76]} />
        ))}
      </Box>
      <Bar side="boss" />
      <Bar side="my" />
    </Box>
    <Panel name="up" words="克制对手！" color="#fff3a8" />
    <Panel name="down" words="被对手克制！" color="#d6e4ff" />
    <Button
      name="btn_energy"
      skin="ui/mingrentiaozhan/btn_nengliang.png"
      at={[265, 522, 190, 190]}
      visible={false}
      sample={{ visible: true }}
    />
    <Sprite name="sp_time" at={[285, 542, 150, 150]} mouseEnabled={false} />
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
