/*
 * Draws a furniture card whose content sits in box_root, so it can be moved or scaled as one.
 * box_jd comes last and therefore covers the rest; its box_mask starts empty, to be drawn on at
 * run time.
 */
import { Box, Image, Label, RichText, Sprite, View } from '../../kit';

/**
 * Used by box_root and its background, which must stay equally large.
 */
const whole = { at: [0, 0, 222, 264] } as const;

/** Furniture to drag; while it is held the dark disc fills up. */
export default (
  <View width={222} height={264}>
    <Box name="box_root" {...whole} middle>
      <Image name="image_bg" skin="ui/zhuangxiu/tu_zxdk1.png" {...whole} />
      <Label name="lab_name" fontSize={26} align="center" at={[6, 8, 210, 40]} sample="青春绿植角" />
      <Image name="img_photo" skin="ui/zhuangxiu_jj/f1_2.png" at={[41, 50, 140, 120]} />
      <RichText name="label_eff" fontSize={24} align="center" at={[6, 204, 210, 40]} sample="放置效益+5%" />
      <Image name="image_used" skin="ui/tongyong/tu_gou.png" at={[79, 82]} sample={{ visible: false }} />
      <Box name="box_jd" at={[0, 20, 222, 223]} alpha={0.35} visible={false}>
        <Sprite name="box_mask" at={[0, 0, 222, 223]} />
      </Box>
    </Box>
  </View>
);
