/*
 * Draws a portrait card whose lower strip holds either txt_ability or box_tool, a progress bar
 * with its own icon and count. They overlap, and box_tool starts hidden, so showing it calls for
 * hiding the other.
 */
import { Box, Image, Label, ProgressBar, View } from '../../kit';

/**
 * Makes a hidden overlay of veil, frame and tick that is toggled as a whole, since its images have
 * no names. The frame reaches 2 beyond the 206 by 300 card on each side. Both uses look identical
 * and lie in the same place.
 */
const Chosen = ({ name }: { name: string }) => (
  <Box name={name} at={[0, 0, 206, 300]} visible={false}>
    <Image skin="ui/tongyong/veil.png" at={[4, 4, 198, 292]} alpha={0.35} />
    <Image skin="ui/tongyong/wpk_3_xz.png" at={[-2, -2, 210, 304]} />
    <Image skin="ui/tongyong/tu_gou.png" at={[58, 60, 90, 90]} />
  </Box>
);

/** An artist whom the paparazzi could follow. */
export default (
  <View width={206} height={300}>
    <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" at={[0, 0, 206, 300]} />
    <Image name="image_head" skin="ui/icon/star_15.png" at={[13, 14, 180, 180]} />
    <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[6, 6, 54, 54]} />
    <Label
      glass={[6, 196, 194, 96]}
      name="txt_name"
      fontSize={30}
      align="center"
      at={[10, 200, 186, 42]}
      sample="洛依依"
    />
    <Label
      name="txt_ability"
      look="white"
      color="#ffe27a"
      fontSize={28}
      align="center"
      at={[10, 244, 186, 40]}
      sample="能力:12.8万"
    />
    <Box name="box_tool" at={[16, 240, 174, 48]} visible={false}>
      <ProgressBar name="pro" tone="green" at={[28, 6, 146, 36]} />
      <Image name="img_ht" skin="ui/icon/ht_star_15.png" at={[0, 0, 48, 48]} />
      <Label name="lab_jd" look="white" fontSize={27} align="center" at={[46, 5, 126, 38]} sample="12/60" />
    </Box>
    <Chosen name="image_sel" />
    <Chosen name="image_sel_1" />
  </View>
);
