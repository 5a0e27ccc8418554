/*
 * Stacks the layers of an 80 by 80 cell inside box_root, from the quality frame up to the plus
 * signs. The order matters: img_black lies over the picture but under label_count and both plus
 * signs, so a darkened cell keeps its count bright. image_style, image_identify and image_time
 * crowd the same upper left corner and would overlap if shown together.
 */
import { Box, Image, Label, View } from '../../kit';

/**
 * Shared by box_root, the frame, view_cp and box_eff, so a change of the cell's size must reach
 * this and the outer view alike.
 */
const whole = { at: [0, 0, 80, 80] } as const;

/** The item cell: what it is, its rank, how many, and the marks that some items carry. */
export default (
  <View width={80} height={80}>
    <Box name="box_root" {...whole}>
      <Image name="img_quality" skin="ui/tongyong/pzk_1.png" {...whole} />
      <Image name="image_item" skin="ui/icon/item_1.png" at={[8, 7, 64, 64]} />
      <View name="view_cp" {...whole} visible={false}>
        <Image name="img_head" skin="ui/icon/cp_1.jpg" at={[8, 8, 64, 64]} />
        <Image name="image_sui" skin="ui/icon/item_1.png" at={[34, 34, 42, 42]} />
      </View>
      <Box name="box_eff" {...whole} />
      <Image name="image_style" skin="ui/tongyong/tu_bq1.png" at={[2, 2, 48, 26]} visible={false} />
      <Image name="image_identify" skin="ui/tongyong/tu_sff1.png" at={[-4, -4, 34, 34]} visible={false} />
      <Image name="image_time" skin="ui/tongyong/tu_sj1.png" at={[-4, -6, 38, 38]} visible={false} />
      <Image name="img_black" skin="ui/tongyong/veil.png" at={[2, 2, 76, 76]} alpha={0.5} visible={false} />
      <Label
        name="label_count"
        look="number"
        fontSize={24}
        overflow="shrink"
        at={[3, 52, 73, 28]}
        sample="99"
      />
      <Image name="img_add" skin="ui/tongyong/tu_jia1.png" at={[14, 14, 52, 52]} visible={false} />
      <Image name="image_add" skin="ui/tongyong/plus.png" at={[52, -6, 34, 34]} visible={false} />
    </Box>
  </View>
);
