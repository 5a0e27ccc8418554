/*
 * Lays out a contest between two line-ups, mirrored about the middle of a 720-wide screen.
 * Company, Artist and Waiting each take a side and build it into their element names, and the
 * page's entrance and exit animations find the boxes by those names. The countdown belongs to the
 * box_time view, separate from the page's own animations.
 */
import { type Animation, Box, Button, Image, Label, Page, Sprite, StageLights, View } from '../kit';
import { Blocks } from '../kit/blocks';

/**
 * These values become part of element names such as box_my and txt_attr_enemy, and the animation
 * tracks spell them out, so renaming a side means changing the tracks too.
 */
type Side = 'my' | 'enemy';
/**
 * Width of the gauge. Its backing runs from 106 to 614, a margin of 4 around the two halves, which
 * meet at 360. Their widths of 250 and the spark centred on the seam are literals, so they must
 * follow any change here.
 */
const BAR = 500;
const waiting = [0, 1, 2];

/** Positions count from the left for the player, and from the right for his rival. */
const from = (side: Side, x: number, width: number) => (side === 'my' ? x : 720 - x - width);

/**
 * Every x goes through `from`, so one set of numbers serves both sides: the frame at 4 with width
 * 104 lands at 720 - 4 - 104 = 612 for the enemy.
 */
const Company = ({ side }: { side: Side }) => {
  const isMine = side === 'my';
  const align = isMine ? 'left' : 'right';
  return (
    <>
      <Image skin="ui/tongyong/head.png" at={[from(side, 4, 104), 4, 104, 104]} />
      <Image
        name={`image_head_${side}`}
        skin={`ui/q_head/head_${isMine ? 3 : 9}.jpg`}
        at={[from(side, 13, 86), 13, 86, 86]}
      />
      <Image
        name={`image_attr_${side}`}
        skin="ui/tongyong/item_3.png"
        at={[from(side, 116, 40), 72, 40, 40]}
      />
      <Label
        name={`txt_attr_${side}`}
        look="white"
        color="#ffe27a"
        align={align}
        at={[from(side, 162, 180), 70, 180, 44]}
        sample="声线:8190"
      />
    </>
  );
};

/** Whoever stands on the stage for a side, and who comes next. */
const Artist = ({ side }: { side: Side }) => {
  // The platform is 240 wide and starts at x - 40, giving centres of 150 and 570, equally far from
  // the two screen edges. The name plate, at x - 32 and 224 wide, shares those centres.
  const x = side === 'my' ? 70 : 490;
  return (
    <Box name={`box_${side}`} at={[0, 130, 720, 720]} mouseEnabled={false}>
      <Image skin="ui/jingjichang/tu_tai2.png" at={[x - 40, 496, 240, 96]} />
      <Image name={`image_ava_${side}`} skin="" at={[x, 290, 1, 1]} />
      <Label
        night={[x - 32, 574, 224, 48]}
        name={`txt_name_${side}`}
        align="center"
        at={[x - 28, 576, 216, 42]}
        sample={side === 'my' ? '洛依依' : '陈默'}
      />
    </Box>
  );
};

/**
 * Slot 0 lies nearest the outer screen edge on both sides. Within the 246-wide box the player's
 * slots sit at 10, 88 and 166, the rival's at 166, 88 and 10.
 */
const Waiting = ({ side }: { side: Side }) => (
  <Box name={`box_wait_${side}`} at={[from(side, 14, 246), 776, 246, 80]}>
    <Image skin="ui/tongyong/glass.png" at={[0, 0, 246, 80]} />
    {waiting.map((i) => (
      <Image
        name={`image_wait_${side}${i}`}
        skin={`ui/icon/star_${5 + i}.png`}
        at={[side === 'my' ? 10 + 78 * i : 166 - 78 * i, 5, 70, 70]}
      />
    ))}
  </Box>
);

/** Three, two, one. */
const countdown: Animation = {
  fps: 20,
  length: 60,
  tracks: Object.fromEntries(
    [3, 2, 1].flatMap((n, i) => [
      [
        `image_count${n}.alpha`,
        { 0: 0, [20 * i]: [i ? 0 : 1, 'step'], [20 * i + 2]: 1, [20 * i + 15]: 1, [20 * i + 19]: 0 },
      ],
      [`image_count${n}.scale`, { 0: 1.6, [20 * i]: 1.6, [20 * i + 6]: [1, 'backOut'] }],
    ]),
  ),
};
/**
 * A shift of 420 is enough to clear the screen: the player's platform then ends at 270 - 420 =
 * -150 and the rival's begins at 450 + 420 = 870. Both boxes rest at x 0, the position Artist
 * gives them. The VS sign stays at scale 0 until frame 10, overshoots to 1.2 and settles at frame
 * 24.
 */
const arrive: Animation = {
  fps: 30,
  tracks: {
    'box_my.x': { 0: -420, 14: [0, 'sineOut'] },
    'box_enemy.x': { 0: 420, 14: [0, 'sineOut'] },
    'image_vs.scale': { 0: 0, 10: 0, 18: [1.2, 'sineOut'], 24: 1 },
  },
};
/**
 * Ends at the offsets where `arrive` begins, so the boxes stay off screen until something moves
 * them back. The VS sign has no track here and keeps its scale.
 */
const leave: Animation = {
  fps: 30,
  tracks: {
    'box_my.x': { 0: 0, 12: [-420, 'sineIn'] },
    'box_enemy.x': { 0: 0, 12: [420, 'sineIn'] },
  },
};

/** Two line-ups pull at the audience, while the player clears blocks for his side. */
export default (
  <Page background="ui/xingguangdadao/bg_gala.jpg" animations={{ ani_in: arrive, ani_out: leave }}>
    <StageLights />
    <Box name="box_fight" at={[0, 0, 720, 1280]} mouseThrough>
      <Artist side="my" />
      <Artist side="enemy" />
      <Image
        name="image_vs"
        skin="ui/zhandou/tu_vs.png"
        at={[270, 360, 180, 144]}
        middle
        mouseEnabled={false}
      />
      <Box at={[0, 4, 720, 122]}>
        <Image skin="ui/tongyong/night.png" at={[0, 0, 720, 120]} />
        <Image skin="ui/tongyong/night.png" at={[106, 8, BAR + 8, 60]} />
        <Image name="image_bar_enemy" skin="ui/xingguangdadao_tz/tu_zhi2.png" at={[360, 10, 250, 56]} />
        <Image name="image_bar_my" skin="ui/xingguangdadao_tz/tu_zhi1.png" at={[110, 10, 250, 56]} />
        <Image
          name="image_spark"
          skin="ui/tongyong/glow.png"
          at={[310, -12, 100, 100]}
          blendMode="add"
          mouseEnabled={false}
        />
        <Label name="txt_pro_my" look="white" fontSize={32} at={[126, 10, 110, 52]} sample="50%" />
        <Label
          name="txt_pro_enemy"
          look="white"
          fontSize={32}
          align="right"
          at={[484, 10, 110, 52]}
          sample="50%"
        />
        <Company side="my" />
        <Company side="enemy" />
      </Box>
      <Waiting side="my" />
      <Waiting side="enemy" />
      <View name="box_time" at={[240, 500, 240, 240]} mouseEnabled={false} animations={{ ani1: countdown }}>
        {[1, 2, 3].map((n) => (
          <Image
            name={`image_count${n}`}
            skin={`ui/xingguangdadao_tz/tu_ds${n}.png`}
            at={[0, 0, 240, 240]}
            middle
            sample={{ alpha: n === 3 ? 1 : 0 }}
          />
        ))}
      </View>
      <Box at={[0, 876, 720, 250]} mouseThrough>
        <Label
          night={[0, 0, 720, 240]}
          text="点击相连的方块，三个一起消除得分最高"
          align="center"
          at={[20, 12, 680, 44]}
        />
        <Label
          look="white"
          fontSize={24}
          color="#ffe27a"
          text="发光的方块效果翻倍"
          align="center"
          at={[20, 184, 680, 40]}
        />
      </Box>
      <Blocks at={[4, 954, 712, 100]} />
      <Sprite name="sp_eff" at={[0, 0, 720, 1280]} mouseEnabled={false} />
      <Button name="btn_close" label="离 开" skin="secondary" at={[250, 1150]} visible={false} />
    </Box>
  </Page>
);
