/*
 * One row of a ranking: place, logo, name and amount sold, with a pulsing frame that can mark one
 * row. The frame, image_mine, starts hidden, so the animation shows nothing until that image is
 * made visible.
 */
import { Image, Label, View } from '../../kit';

/**
 * The track finds its target by the name image_mine, so renaming that image cuts the link. Alpha
 * ends on the 0.5 it began with, so repeats join without a jump.
 */
const glow = { fps: 30, tracks: { 'image_mine.alpha': { 0: 0.5, 20: 1, 40: 0.5 } } } as const;

/** A guild by what it has sold. */
export default (
  <View width={660} height={112} animations={{ ani1: glow }}>
    <Image skin="ui/tongyong/di_6_4.png" at={[0, 0, 660, 112]} />
    <Image name="image_title" skin="ui/tongyong/di_6_1.png" at={[0, 0, 660, 112]} />
    <Image name="image_mine" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 660, 112]} visible={false} />
    <Image name="image_rank" skin="ui/tongyong/tu_top1.png" at={[16, 24, 64, 64]} />
    <Label name="label_rank" look="heading" fontSize={34} align="center" at={[8, 30, 82, 54]} />
    <Image name="image_logo" skin="ui/groupIcon/jt_logo2.png" at={[100, 10, 92, 92]} />
    <Label name="label_name" fontSize={30} at={[210, 30, 240, 52]} sample="蓝调俱乐部" />
    <Label name="label_sale" look="price" align="right" at={[450, 30, 180, 52]} sample="186.2万" />
  </View>
);
