/*
 * Lays out a row with rank, name and strength, plus a frame over its whole area that starts hidden
 * and has a pulse prepared for it.
 */
import { Image, Label, View } from '../../kit';

/**
 * The track addresses the frame by its node name, so both must change together. Frames 0 and 40
 * are both 0.5, so a repeat has no jump.
 */
const glow = { fps: 30, tracks: { 'image_self.alpha': { 0: 0.5, 20: 1, 40: 0.5 } } } as const;

/** A place in the final standings. */
export default (
  <View width={692} height={104} animations={{ ani1: glow }}>
    <Image name="image_bg" skin="ui/tongyong/di_6_4.png" at={[0, 0, 692, 104]} />
    <Image name="image_self" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 692, 104]} visible={false} />
    <Label
      night={[112, 16, 562, 72]}
      name="txt_rank"
      look="heading"
      align="center"
      at={[14, 26, 90, 52]}
      sample="4"
    />
    <Label name="txt_name" look="white" fontSize={30} at={[136, 26, 240, 52]} sample="橙子娱乐" />
    <Label
      name="txt_force"
      look="white"
      fontSize={26}
      align="right"
      at={[380, 26, 276, 52]}
      sample="阵容能力：28.5万"
    />
  </View>
);
