/*
 * Lays out a photo card in which the picture, its covers, an effect box and a lock lie exactly
 * over each other, with badge and name below.
 */
import { Box, Image, Label, View } from '../../kit';
import { PhotoCovers } from '../../kit/photos';

/**
 * Leaves a margin of 20 on both sides of the card's 340.
 */
const WIDTH = 300;
/**
 * The photo ends at 18 + 200 = 218, just above box_info at 226; a greater height would soon run
 * into it.
 */
const HEIGHT = 200;

/** A photo that comes in pieces. */
export default (
  <View width={340} height={290}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 340, 290]} />
    <Image name="img_quality" skin="ui/tongyong/pzk_4.png" at={[0, 0, 340, 290]} sizeGrid="24,24,24,24" />
    <Image name="img_pic" skin="ui/xiangpian/tu_xp1.jpg" at={[20, 18, WIDTH, HEIGHT]} />
    <PhotoCovers at={[20, 18, WIDTH, HEIGHT]} />
    <Box name="box_eff" at={[20, 18, WIDTH, HEIGHT]} />
    <Box name="box_lock" at={[20, 18, WIDTH, HEIGHT]} visible={false}>
      <Image skin="ui/tongyong/tu_suo.png" at={[122, 72]} />
    </Box>
    <Box name="box_info" at={[20, 226, 300, 50]}>
      <Image name="img_badge" skin="ui/xiangpian/tu_cc4.png" at={[0, 3, 64, 40]} />
    </Box>
    <Label name="lab_name" fontSize={24} align="center" at={[70, 228, 200, 44]} sample="外滩的日出" />
    <Image name="img_new" skin="ui/laobanshi/tu_xin.png" at={[4, 4]} visible={false} />
  </View>
);
