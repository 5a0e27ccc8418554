/*
 * Stacks a frame, a head, a dark veil and a highlight in one square cell.
 */
import { Image, View } from '../../kit';

/**
 * Shared so that the veil covers exactly the head.
 */
const inner = { at: [6, 6, 84, 84] } as const;

/** A head to choose. */
export default (
  <View width={96} height={96}>
    <Image skin="ui/tongyong/wpk_3.png" at={[0, 0, 96, 96]} />
    <Image name="img_head" skin="ui/q_head/lead_1.jpg" {...inner} />
    <Image name="img_black" skin="ui/tongyong/black.png" {...inner} alpha={0.55} visible={false} />
    <Image name="img_select" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 104, 104]} />
  </View>
);
