/*
 * Offers two layouts in the same 692 by 200 area: one wide banner, visible at first, or two
 * halves, hidden at first. The halves overlap the wide one, so switching means hiding view_0 as
 * well.
 */
import { Badge, Image, Label, View } from '../../../kit';

const folder = 'ui/libaorukou/tu_rk_';

/**
 * Counts from 1: i = 1 lands at x 0 and i = 2 at 352, leaving 12 between halves.
 */
const Half = ({ i }: { i: number }) => (
  <View name={`view_${i}`} at={[352 * (i - 1), 0, 340, 200]} visible={false} mouseEnabled>
    <Image name="image_banner" skin={`${folder}yrlb.jpg`} at={[0, 0, 340, 200]} />
    <Label night={[6, 150, 328, 44]} name="txt_time" fontSize={24} align="center" at={[10, 150, 320, 42]} />
    <Badge name="image_red" at={[306, 4]} visible={false} />
  </View>
);

/** One gift, or two beside each other. */
export default (
  <View width={692} height={200}>
    <View name="view_0" at={[0, 0, 692, 200]} mouseEnabled>
      <Image name="image_banner" skin={`${folder}mrlb.jpg`} at={[0, 0, 692, 200]} />
      <Label name="txt_time" at={[20, 150, 320, 42]} />
      <Badge name="image_red" at={[656, 4]} visible={false} />
    </View>
    <Half i={1} />
    <Half i={2} />
  </View>
);
