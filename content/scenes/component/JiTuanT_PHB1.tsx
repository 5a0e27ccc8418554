/*
 * Lays out a ranking row: place, logo, name with member count, and strength. A highlight of the
 * same size lies over the background, hidden at first. The rank picture and the rank label share
 * the same spot at the left.
 */
import { Icon, Image, Label, View } from '../../kit';

/**
 * One pulse lasts 40 frames at 30 fps, about 1.3 seconds, and ends at the 0.5 it began with, so
 * repeating it shows no jump. It changes alpha alone, so image_mine must also be made visible.
 */
const glow = { fps: 30, tracks: { 'image_mine.alpha': { 0: 0.5, 20: 1, 40: 0.5 } } } as const;

/** A guild in the ranking. */
export default (
  <View width={660} height={112} animations={{ ani1: glow }}>
    <Image name="image_bg" skin="ui/tongyong/di_6_4.png" at={[0, 0, 660, 112]} />
    <Image name="image_mine" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 660, 112]} visible={false} />
    <Image name="image_rank" skin="ui/tongyong/tu_top2.png" at={[16, 24, 64, 64]} />
    <Label name="label_rank" look="heading" fontSize={34} align="center" at={[8, 30, 82, 54]} />
    <Image name="image_logo" skin="ui/groupIcon/jt_logo2.png" at={[96, 10, 92, 92]} />
    <Label name="label_name" fontSize={28} at={[202, 12, 220, 44]} sample="蓝调俱乐部" />
    <Label name="label_member" look="soft" at={[202, 56, 220, 40]} sample="成员:12" />
    <Icon picture="flexed-biceps" size={38} at={[440, 38]} />
    <Label name="label_force" look="price" at={[486, 32, 160, 48]} sample="186.2万" />
  </View>
);
