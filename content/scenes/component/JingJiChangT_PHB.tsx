/*
 * A ranking row with place, name, strength and three item cells, plus a frame that stays hidden
 * until image_mine is made visible. The cells start at 408, 500 and 592, so the last ends at 676,
 * inside the 692 width.
 */
import { Image, ItemCell, Label, View } from '../../kit';

/**
 * Keys are frames: at 30 a second, alpha climbs for 20 frames and falls for 20, about 1.3 seconds
 * in all.
 */
const glow = { fps: 30, tracks: { 'image_mine.alpha': { 0: 0.5, 20: 1, 40: 0.5 } } } as const;

/** A place in the draft, and what it brings each day. */
export default (
  <View width={692} height={112} animations={{ ani1: glow }}>
    <Image name="image_bg" skin="ui/tongyong/di_6_4.png" at={[0, 0, 692, 112]} />
    <Image name="image_mine" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 692, 112]} visible={false} />
    <Image name="image_rank" skin="ui/tongyong/tu_top1.png" at={[18, 24, 64, 64]} />
    <Label name="label_rank" look="heading" align="center" at={[8, 30, 84, 54]} />
    <Label name="label_name" fontSize={28} at={[106, 12, 290, 44]} sample="橙子娱乐" />
    <Label name="label_force" look="price" fontSize={26} at={[106, 56, 290, 42]} sample="能力：12.8万" />
    {[0, 1, 2].map((i) => (
      <ItemCell name={`view_item${i}`} size={84} at={[408 + 92 * i, 14]} />
    ))}
  </View>
);
