/*
 * Draws one reward row with a level on the left, two groups of two cells in the middle and the
 * claim button on the right. Both groups share the same index list and spacing, so their cells
 * line up. Ticks and locks come after the cells in each group and therefore lie on top. The ticks
 * start hidden, while the locks of the second group start visible.
 */
import { Box, Button, Image, ItemCell, Label, ProgressBar, View } from '../../../kit';

/**
 * The index also ends up in the names, such as view_grid0 and image_lock1. A third cell would
 * start at 148, just where its box ends.
 */
const cells = [0, 1];
const SIZE = 70;
/**
 * Leaves 4 between cells of 70: the second starts at 74 and ends at 144, within the box width of
 * 148.
 */
const STEP = 74;

/** What so much activity brings: something for everybody, and more with the pass. */
export default (
  <View width={692} height={132}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 132]} />
    <Image name="image_special" skin="ui/tongyong/card_pink.png" at={[0, 0, 692, 132]} visible={false} />
    <ProgressBar name="pro_jd" at={[31, -4, 140, 16]} angle={90} value={1} />
    <Image name="image_star" skin="ui/qiyepinpai/tu_dian2.png" at={[9, 52, 28, 28]} />
    <Image name="image_lv" skin="ui/qiyepinpai/tu_dj2.png" at={[38, 40, 90, 52]} />
    <Label name="label_lv" look="white" fontSize={26} align="center" at={[42, 42, 82, 46]} sample="600" />
    <Box name="box0" at={[131, 31, 148, SIZE]}>
      {cells.map((i) => (
        <ItemCell name={`view_grid${i}`} size={SIZE} at={[STEP * i, 0]} />
      ))}
      {cells.map((i) => (
        <Image
          name={`image_flag${i}`}
          skin="ui/tongyong/tu_gou.png"
          at={[STEP * i + 16, 16, 40, 40]}
          visible={false}
        />
      ))}
    </Box>
    <Image skin="ui/tongyong/line.png" at={[316, 16, 100, 4]} angle={90} />
    <Box name="box1" at={[354, 31, 148, SIZE]}>
      {cells.map((i) => (
        <ItemCell name={`view_grade_grid${i}`} size={SIZE} at={[STEP * i, 0]} />
      ))}
      {cells.flatMap((i) => [
        <Image
          name={`image_grade_lag${i}`}
          skin="ui/tongyong/tu_gou.png"
          at={[STEP * i + 16, 16, 40, 40]}
          visible={false}
        />,
        <Image name={`image_lock${i}`} skin="ui/tongyong/tu_suo.png" at={[STEP * i + 42, -8, 36, 36]} />,
      ])}
    </Box>
    <Button name="btn_use" label="领 取" skin="small" width={160} at={[518, 28]} />
    <Image name="img_get" skin="ui/renwu/tu_ylq.png" at={[532, 24]} visible={false} />
  </View>
);
