/*
 * Sets the stage for a duel screen: a panel for each company on top, the fighters in the middle
 * and a number for each side at the bottom. Artists, tutors and staff have boxes in the same area;
 * the artist box starts visible, while pair hides its boxes and passes its visible argument only
 * to the sample. Each box has its own clash animation, whose tracks find the pictures by name. The
 * x values given to clash have to equal the pictures' own positions, or they would jump at frame
 * 0. The flash peaks at frame 13, just after both sides come closest at frame 12.
 */
import { Box, Digits, HeadAndName, Image, Label, Screen, View } from '../kit';

const five = [0, 1, 2, 3, 4];

/** Both sides run into each other and bounce back. */
const clash = (left: string, right: string, x: readonly [number, number]) => ({
  fps: 30,
  tracks: {
    [`${left}.x`]: { 0: x[0], 6: x[0] - 24, 12: x[0] + 70, 20: x[0] },
    [`${right}.x`]: { 0: x[1], 6: x[1] + 24, 12: x[1] - 70, 20: x[1] },
    'img_flash.alpha': { 0: 0, 10: 0, 13: 1, 24: 0 },
  },
});

/**
 * A company panel, mirrored when right is true: portrait at x = 226 instead of 18, and the name
 * aligned to the right. The five marks start at 22 and repeat each 61, so the last ends at 318 of
 * 340. Samples show two duels as done, with opposite pictures on the two sides: for i = 0 the left
 * side gets tu_dian2 and tu_sheng1, the right side tu_dian3 and tu_sheng2, and for i = 1 they
 * swap. From i = 2 on, both get tu_dian1 and a hidden flag.
 */
const side = (name: string, mark: string, x: number, right: boolean) => (
  <Box at={[x, 196, 340, 216]}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 340, 216]} />
    <HeadAndName
      name={`view_${name}`}
      size={96}
      at={[right ? 226 : 18, 14]}
      sample={right ? { img_head: 'ui/q_head/head_5.jpg', label_name: '阿橙' } : undefined}
    />
    <Label
      name={`txt_${name}_name`}
      align={right ? 'right' : 'left'}
      at={[right ? 14 : 124, 40, 200, 44]}
      sample={right ? '橙子娱乐' : '星辰唱片'}
    />
    {five.map((i) => (
      <View name={`${mark}${i}`} at={[22 + 61 * i, 148, 52, 52]}>
        <Image
          name="image_bg"
          skin="ui/laobanshi/tu_dian1.png"
          at={[0, 0]}
          sample={`ui/laobanshi/tu_dian${i > 1 ? 1 : i > 0 === right ? 2 : 3}.png`}
        />
        <Image
          name="image_flag"
          skin={`ui/laobanshi/tu_sheng${(i > 0) === right ? 1 : 2}.png`}
          at={[0, 0]}
          visible={i < 2}
        />
      </View>
    ))}
  </Box>
);

/** Pictures of tutors or staff. */
const pair = (box: string, image: string, skins: readonly [string, string], visible: boolean) => (
  <Box name={box} at={[0, 520, 720, 440]} visible={false} sample={{ visible }}>
    <Image name={`${image}0`} skin={skins[0]} at={[50, 100, 270, 300]} />
    <Image name={`${image}1`} skin={skins[1]} at={[400, 100, 270, 300]} />
  </Box>
);

/**
 * Number plate for one side. With x = 40 and 380 it lines up under txt_name0 and txt_name1, which
 * have the same x and width and end at 1030, 10 above it.
 */
const value = (i: number, x: number) => (
  <Box name={`box_force${i}`} at={[x, 1040, 300, 84]}>
    <Image skin="ui/tongyong/night.png" at={[0, 0, 300, 84]} />
    <Digits name={`clip_v${i}`} font="num" value="12800" align="center" at={[10, 22, 280, 40]} />
  </Box>
);

/** Five duels between two companies, one after the other. */
export default (
  <Screen
    title="能 力 对 决"
    background="ui/laobanshi/bg_duel.jpg"
    animations={{
      yr: clash('image_ava0', 'image_ava1', [102, 442]),
      ds: clash('image_ds0', 'image_ds1', [50, 400]),
      yg: clash('image_yg0', 'image_yg1', [50, 400]),
    }}
  >
    {side('my', 'win', 14, false)}
    {side('target', 't_win', 366, true)}
    <Image name="image_title" skin="ui/laobanshi/tu_zt2.png" at={[200, 424]} />
    <Image skin="ui/tongyong/glow.png" at={[60, 480, 600, 560]} alpha={0.7} />
    <Box name="box_yiren" at={[0, 520, 720, 440]}>
      <Box name="image_ava0" scale={0.68} at={[102, 184, 180, 240]} />
      <Box name="image_ava1" scale={0.68} at={[442, 184, 180, 240]} />
    </Box>
    {pair('box_ds', 'image_ds', ['ui/icon/daoshi_1.png', 'ui/icon/daoshi_2.png'], true)}
    {pair('box_yg', 'image_yg', ['ui/icon/yg_1.png', 'ui/icon/yg_2.png'], false)}
    <Image name="img_flash" skin="ui/tongyong/glow.png" at={[160, 540, 400, 400]} alpha={0} />
    <Label
      name="txt_name0"
      look="white"
      fontSize={30}
      align="center"
      at={[40, 980, 300, 50]}
      sample="顾老师"
    />
    <Label
      name="txt_name1"
      look="white"
      fontSize={30}
      align="center"
      at={[380, 980, 300, 50]}
      sample="乔老师"
    />
    {value(0, 40)}
    {value(1, 380)}
  </Screen>
);
