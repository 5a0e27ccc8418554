/*
 * Lays out a ranking row: place, head and name on the left, with box_cp or box_sale on the right.
 * Those two boxes fill the same rectangle, so only one should be visible. The name label_name
 * occurs twice, once hidden inside view_head and once on the row itself.
 */
import { Box, Image, Label, RecordIcon, RichText, View } from '../../kit';

/**
 * Fades image_mine from 0.5 to 1 and back in 40 frames, about 1.3 seconds at 30 fps. The track
 * changes alpha only, so the image stays unseen until its visible flag is set.
 */
const glow = { fps: 30, tracks: { 'image_mine.alpha': { 0: 0.5, 20: 1, 40: 0.5 } } } as const;

/** A place in the rankings of the award show. */
export default (
  <View width={692} height={126} animations={{ ani1: glow }}>
    <Image name="image_bg" skin="ui/tongyong/di_6_4.png" at={[0, 0, 692, 126]} />
    <Image name="image_mine" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 692, 126]} visible={false} />
    <Image name="image_rank" skin="ui/tongyong/tu_top1.png" at={[16, 30, 64, 64]} />
    <Label name="label_rank" look="heading" fontSize={34} align="center" at={[8, 36, 82, 54]} />
    <View name="view_head" at={[94, 10, 106, 106]}>
      <Image skin="ui/tongyong/head.png" at={[0, 0, 106, 106]} />
      <Image name="img_head" skin="ui/q_head/head_3.jpg" at={[9, 8, 88, 88]} />
      <Label name="label_name" at={[0, 106, 106, 30]} visible={false} />
    </View>
    <Label name="label_name" fontSize={28} at={[214, 38, 230, 50]} sample="橙子娱乐" />
    <Box name="box_cp" at={[440, 8, 246, 110]} visible={false}>
      <RecordIcon name="view_cp" size={96} at={[0, 6]} />
      <RichText name="label_cpName" fontSize={24} at={[104, 14, 140, 40]} sample="夏天的风" />
      <Label name="label_cpSale" look="price" fontSize={24} at={[104, 58, 140, 38]} sample="销量：42.6万" />
    </Box>
    <Box name="box_sale" at={[440, 8, 246, 110]}>
      <Label name="label_total" fontSize={26} align="right" at={[0, 30, 230, 50]} sample="总销量：42.6万" />
    </Box>
  </View>
);
