/*
 * Shows the recording under way: a turning disc with two covers on it, the song's name above and
 * five singers in a row below. The covers are in box_compose, a sibling of image_disc, so they
 * stay upright while the disc turns beneath them. The row of heads starts at 22 and ends at 698,
 * which leaves equal margins on a width of 720.
 */
import { type Animation, Box, Image, Page, RichText, Sprite, View } from '../kit';

/**
 * Two full turns in 96 frames, so one takes 2 seconds at 24 fps. The disc ends at the angle it
 * started from, and a repeat shows no jump.
 */
const play: Animation = {
  fps: 24,
  length: 96,
  tracks: { 'image_disc.angle': { 0: 0, 96: 720 } },
};

/** Those who sing the new record, around its disc. */
export default (
  <Page background="ui/hechengqi/bg_wheel.jpg" animations={{ ani2: play }}>
    <Box name="image_bg" at={[0, 160, 720, 820]} mouseThrough />
    <Box name="box_name" at={[80, 150, 560, 72]}>
      <RichText
        night={[0, 0, 560, 72]}
        name="txt_name"
        fontSize={36}
        align="center"
        at={[10, 6, 540, 58]}
        sample="千山雪·混音"
      />
    </Box>
    <Box name="box_disc" at={[151, 380, 418, 418]}>
      <Sprite name="mask_sp" at={[0, 0, 418, 418]} />
      <Image name="image_disc" skin="ui/luzhi/disc.png" at={[14, 14, 390, 390]} middle />
      <Box name="box_compose" at={[109, 109, 200, 200]}>
        <Image name="image_head_0" skin="ui/icon/cp_22.jpg" at={[0, 0, 130, 130]} />
        <Image name="image_head_1" skin="ui/icon/cp_18.jpg" at={[70, 70, 130, 130]} />
      </Box>
    </Box>
    {[0, 1, 2, 3, 4].map((i) => (
      <View name={`view_head_${i}`} at={[22 + 138 * i, 900, 124, 124]}>
        <Image skin="ui/tongyong/head.png" at={[0, 0, 124, 124]} />
        <Image name="image_head" skin={`ui/icon/star_${[20, 15, 9, 4, 23][i]}.png`} at={[10, 10, 104, 104]} />
      </View>
    ))}
  </Page>
);
