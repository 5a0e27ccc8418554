/*
 * Lays out a car row whose right side has two overlapping forms: box_zl with force and hourly
 * profit, shown at first, and box_sc with large digits and a count, hidden at first. The position
 * strip, box_posInfo, also overlaps box_sc, so check which boxes are visible together when
 * changing one.
 */
import { Box, Digits, Image, Label, View } from '../../kit';
import { CarCard } from '../../kit/cars';

/**
 * Dims the selection frame from 1 to 0.5 and back over 40 frames, about 1.3 seconds. It writes the
 * alpha of image_select, so selection is switched by the visible flag of the surrounding
 * box_select. The track finds the image by name, and a rename must change both.
 */
const pulse = {
  fps: 30,
  tracks: { 'image_select.alpha': { 0: 1, 20: [0.5, 'sineInOut'], 40: [1, 'sineInOut'] } },
} as const;

/** A car for the showroom or a race. */
export default (
  <View width={620} height={190} animations={{ ani1: pulse }}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 190]} />
    {CarCard({ picture: [12, 24, 196, 140], name: [222, 8, 200, 46] })}
    <Label name="label_lv" look="soft" align="right" at={[430, 10, 170, 42]} sample="LV.3/30" />
    <Label name="label_driver" look="soft" at={[222, 50, 380, 40]} sample="驾驶者：暂无车主" />
    <Box name="box_zl" at={[222, 91, 390, 46]}>
      <Label name="label_force" look="price" fontSize={24} at={[0, 0, 210, 40]} sample="座驾能力：1200" />
      <Image name="image_icon" skin="ui/icon/item_30.png" at={[216, 0, 38, 38]} />
      <Label name="label_profit" look="good" fontSize={24} at={[260, 0, 130, 40]} sample="60/小时" />
    </Box>
    <Box name="box_sc" at={[222, 104, 390, 70]} visible={false}>
      <Digits name="clip_ability" font="lv" at={[0, 18, 200, 40]} value="1200" />
      <Label name="label_count" look="white" align="right" at={[230, 14, 140, 44]} sample="0/3" />
    </Box>
    <Box name="box_posInfo" at={[216, 134, 274, 42]} visible={false}>
      <Image name="image_posInfo" skin="ui/tongyong/night.png" at={[0, 0, 274, 42]} />
      <Label
        name="label_posInfo"
        look="white"
        fontSize={24}
        align="center"
        at={[4, 1, 266, 40]}
        sample="已在【一号展厅】展出"
      />
    </Box>
    <Box name="box_select" at={[-4, -4, 628, 198]} visible={false}>
      <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 628, 198]} />
    </Box>
  </View>
);
