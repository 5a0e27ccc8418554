/*
 * Lays out a map marker with a sign, a hidden reward and a name plate beneath, and gives it two
 * timelines. One works on the sign and the other on image_reward, whose parent box_reward starts
 * hidden, so the swing is seen only once that box is shown.
 */
import { Box, Image, Label, View } from '../../kit';

/** The sign springs up once, and a reward swings until it is fetched. */
const appear = {
  fps: 30,
  tracks: {
    'image_lock.scale': { 0: 0.2, 8: [1.25, 'sineOut'], 13: [1, 'sineInOut'] },
    '.alpha': { 0: 0, 6: 1 },
  },
} as const;
/**
 * Moves for 20 frames and then rests until frame 44, so a repeated round takes about 1.5 seconds
 * with 0.8 of rest. Angle and scale end as they began, which keeps the repeat smooth.
 */
const swing = {
  fps: 30,
  tracks: {
    'image_reward.angle': { 0: 0, 6: [-12, 'sineInOut'], 14: [12, 'sineInOut'], 20: [0, 'sineInOut'], 44: 0 },
    'image_reward.scale': { 0: 1, 10: [1.12, 'sineInOut'], 20: [1, 'sineInOut'], 44: 1 },
  },
} as const;

/** A destination on the map. */
export default (
  <View width={150} height={150} animations={{ suo: appear, wei: swing }}>
    <Image name="image_bottom" skin="ui/tingjiping/tu_tjp4.png" at={[0, 0, 150, 110]} />
    <Image name="image_lock" skin="ui/tingjiping/tu_tj.png" at={[43, 16, 64, 64]} middle />
    <Box name="box_reward" at={[33, 2, 84, 84]} visible={false}>
      <Image skin="ui/tongyong/glow.png" at={[-20, -20, 124, 124]} />
      <Image name="image_reward" skin="ui/icon/wp_wrapped-gift.png" at={[0, 0, 84, 84]} middle />
    </Box>
    <Box name="box_info" at={[-4, 102, 158, 44]}>
      <Image skin="ui/tongyong/night.png" at={[0, 0, 158, 44]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr3.png" at={[-2, -2, 162, 48]} />
      <Label
        name="txt_name"
        look="white"
        fontSize={24}
        align="center"
        at={[8, 2, 142, 40]}
        sample="音乐之都"
      />
    </Box>
  </View>
);
