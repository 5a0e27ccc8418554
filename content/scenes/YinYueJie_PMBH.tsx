/*
 * Sets two company cards one above the other and offers two animations, up and down, that let them
 * trade places. The 300 given to swap is the distance between the cards, 420 and 720: with up,
 * view_0 starts 300 lower, where view_1 belongs, and view_1 starts 300 higher. Both come to rest
 * at frame 24, and the arrow between them fades in from frame 20 to 30. If the spacing in Side
 * changes, both arguments have to follow.
 */
import { Box, Button, Image, Label, Page, View, VipBadge } from '../kit';

/**
 * Read by the index of the side, so the upper card shows the first name with rank 2, and the lower
 * the second with rank 3.
 */
const names = ['橙子娱乐', '星河唱片'];

/** A company, and where it stands now. */
const Side = ({ i }: { i: number }) => (
  <View name={`view_${i}`} at={[30, 420 + 300 * i, 660, 200]}>
    <Image skin={i === 0 ? 'ui/tongyong/di_6_1.png' : 'ui/tongyong/di_6_4.png'} at={[0, 0, 660, 200]} />
    <Image skin="ui/tongyong/head.png" at={[20, 24, 150, 150]} />
    <Image name="img_head" skin={`ui/q_head/head_${i + 3}.jpg`} at={[32, 35, 126, 126]} />
    <Label name="label_name" look="heading" at={[190, 18, 260, 56]} sample={names[i]} />
    <VipBadge name="view_vip" at={[190, 78]} />
    <Label name="label_level" look="soft" at={[190, 130, 260, 48]} sample="销量评级：4" />
    <Label look="soft" text="第       名" align="center" at={[460, 20, 180, 60]} />
    <Label
      name="label_rank"
      look="heading"
      fontSize={44}
      align="center"
      at={[510, 16, 80, 64]}
      sample={`${i + 2}`}
    />
    <Label
      name="label_sale"
      look="price"
      fontSize={34}
      align="center"
      at={[460, 100, 180, 60]}
      sample="12.8万"
    />
  </View>
);

/** The two companies change their places. */
const swap = (from: number) =>
  ({
    fps: 30,
    tracks: {
      'view_0.dy': { 0: from, 24: [0, 'backOut'] },
      'view_1.dy': { 0: -from, 24: [0, 'backOut'] },
      'img_arrow.alpha': { 0: 0, 20: 0, 30: 1 },
    },
  }) as const;

/** The player has overtaken somebody, was overtaken, or is new in a ranking. */
export default (
  <Page background="ui/yinyuejie/bg_festival.jpg" animations={{ up: swap(300), down: swap(-300) }}>
    <Image skin="ui/tongyong/reward.png" at={[0, 230, 720, 160]} />
    <Image name="img_title" skin="ui/yinyuejie/tu_zi1.png" at={[160, 258]} />
    <Side i={0} />
    <Box name="img_arrow" at={[320, 632, 80, 76]}>
      <Image skin="ui/icon/wp_up-arrow.png" at={[4, 2, 72, 72]} />
    </Box>
    <Side i={1} />
    <Button name="btn_sure" label="确 定" at={[250, 980]} />
  </Page>
);
