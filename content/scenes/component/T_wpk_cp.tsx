/*
 * Stacks a round of states for one portrait in a square of 120, with box_head shown and the other
 * states hidden.
 */
import { Box, Image, ItemStars, View } from '../../kit';

/**
 * Gives the full-size layers one common area, so their inner coordinates all count from the same
 * corner.
 */
const whole = { at: [0, 0, 120, 120] } as const;

/**
 * box_lock and box_unlock each bring their own veil, so both at once would darken the portrait
 * twice. The two heads of box_compose overlap by 28, from 46 to 74.
 */
export default (
  <View width={120} height={120}>
    <Box name="box_root" {...whole} middle>
      <Image name="img_quality" skin="ui/tongyong/pzk_cp0.png" {...whole} />
      <Box name="box_head" {...whole}>
        <Image name="img_head" skin="ui/icon/cp_1.jpg" at={[14, 14, 92, 92]} middle />
      </Box>
      <Box name="box_compose" {...whole} visible={false}>
        <Image name="image_head_0" skin="ui/icon/cp_1.jpg" at={[12, 12, 62, 62]} />
        <Image name="image_head_1" skin="ui/icon/cp_2.jpg" at={[46, 46, 62, 62]} />
      </Box>
      <ItemStars name="view_star" scale={0.56} at={[3, 94]} />
      <Box name="box_lock" {...whole} visible={false}>
        <Image skin="ui/tongyong/veil.png" at={[5, 5, 110, 110]} alpha={0.55} />
        <Image skin="ui/tongyong/tu_suo.png" at={[32, 32]} />
      </Box>
      <Box name="box_unlock" {...whole} visible={false}>
        <Image skin="ui/tongyong/veil.png" at={[5, 5, 110, 110]} alpha={0.55} />
        <Image name="image_unlock" skin="ui/changpianjia/tu_wsl.png" at={[10, 42, 100, 36]} />
      </Box>
    </Box>
  </View>
);
