/*
 * Stacks a 110 square slot, with the stars in the strip below it, which is why the view is 136
 * high. The worn piece sits in box_detail, so its frame, icon and level hide together, while the
 * default picture and the plus button start hidden.
 */
import { ArtistStars, Badge, Box, Button, Image, Label, View } from '../../kit';

/**
 * Shared by the slot background and the quality frame, so that they cover each other exactly.
 */
const whole = { at: [0, 0, 110, 110] } as const;

/** What an artist wears in one place, or the way to put something on. */
export default (
  <View width={110} height={136}>
    <Image skin="ui/tongyong/wpk_3.png" {...whole} />
    <Image name="image_default" skin="ui/yiren/tu_zb1.png" at={[9, 9, 92, 92]} visible={false} />
    <Box name="box_detail" at={[0, 0, 110, 110]}>
      <Image name="img_quality" skin="ui/tongyong/pzk_yr2.png" {...whole} />
      <Image name="img_icon" skin="ui/icon/zb_1.png" at={[12, 12, 86, 86]} />
      <Label name="lab_lv" look="number" at={[8, 74, 94, 30]} sample="12" />
    </Box>
    <Image name="image_type" skin="ui/tongyong/tu_sff1.png" at={[-6, -6]} />
    <Button name="btn_add" skin="ui/tongyong/tu_jia1.png" at={[58, 58, 50, 50]} visible={false} />
    <ArtistStars name="view_stars" scale={0.62} at={[2, 112]} />
    <Image name="image_sel" skin="ui/tongyong/wpk_3_xz.png" at={[-5, -5, 120, 120]} visible={false} />
    <Badge name="image_rp" at={[86, -8]} visible={false} />
  </View>
);
