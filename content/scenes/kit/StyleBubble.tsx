/*
 * Draws a round idea with its genre picture in the centre and marks around the rim that start
 * hidden. The pictures sit inside box_bubble because both animations scale and fade that one box,
 * which carries the marks and the lock along.
 */
import { type Animation, Box, Image, Label, View } from '../../kit';

/**
 * Grows from nothing to 1.12 at frame 12, then settles at 1 by frame 18, 0.375 seconds at 48 a
 * second. It is fully opaque from frame 6, while it still grows.
 */
const appear: Animation = {
  fps: 48,
  tracks: {
    'box_bubble.scale': { 0: 0, 12: [1.12, 'sineOut'], 18: [1, 'sineInOut'] },
    'box_bubble.alpha': { 0: 0, 6: 1 },
  },
};
/**
 * Starts at the scale and alpha where the entrance ends, so it can follow without a jump. The
 * alpha key at frame 10 holds the bubble opaque while it swells and begins to shrink; without it
 * the fade would start at frame 0. The box is left at scale 0 and alpha 0.
 */
const vanish: Animation = {
  fps: 48,
  tracks: {
    'box_bubble.scale': { 0: 1, 6: [1.15, 'sineOut'], 16: [0, 'sineIn'] },
    'box_bubble.alpha': { 0: 1, 10: 1, 16: 0 },
  },
};

/** An idea for a record: its genre and how good it may become. */
export default (
  <View width={178} height={214} animations={{ cx: appear, xs: vanish }}>
    <Box name="box_bubble" at={[0, 0, 178, 214]} middle>
      <Image name="image_bg" skin="ui/luzhi_cpcz/tu_qfd5.png" at={[0, 0, 178, 178]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[11, 51, 156, 76]} />
      <Image name="image_style" skin="ui/icon/qufeng_4.jpg" at={[17, 57, 144, 64]} />
      <Image name="image_pj" skin="ui/icon/wp_trophy.png" at={[4, 4, 52, 52]} visible={false} />
      <Image name="image_qd" skin="ui/icon/wp_love-letter.png" at={[122, 4, 52, 52]} visible={false} />
      <Image name="image_zs" skin="ui/tongyong/tu_zs.png" at={[56, 122]} visible={false} />
      <Image
        name="image_md"
        skin="ui/icon/wp_convenience-store.png"
        at={[122, 118, 56, 56]}
        visible={false}
      />
      <Box name="box_md" at={[4, 168, 174, 46]} visible={false}>
        <Label
          glass={[0, 0, 174, 46]}
          fontSize={24}
          text="门店在售唱片"
          align="center"
          at={[0, 0, 174, 44]}
        />
      </Box>
      <Box name="box_lock" at={[9, 9, 160, 160]} visible={false}>
        <Image skin="ui/tongyong/disc.png" at={[0, 0, 160, 160]} alpha={0.55} />
        <Image skin="ui/tongyong/tu_suo.png" at={[52, 30]} />
        <Label
          name="label_lock"
          look="white"
          color="#ffe27a"
          fontSize={24}
          align="center"
          at={[0, 90, 160, 40]}
          sample="VIP3解锁"
        />
      </Box>
    </Box>
  </View>
);
