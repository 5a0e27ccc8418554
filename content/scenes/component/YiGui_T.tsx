/*
 * Draws an outfit's picture on its background, with name, grade and marks for owned, being worn
 * and new notice. The light behind the picture is animated, but it sits in box_ur_only, which
 * starts hidden, so the glitter shows only after that box is made visible.
 */
import { Badge, Box, Image, Label, View } from '../../kit';

/**
 * Fades the light from 0.2 to 0.9 and back in 40 frames, about 1.3 seconds; equal ends let it
 * repeat without a jump. The track finds its target by the name img_light, so rename both
 * together.
 */
const glitter = {
  fps: 30,
  tracks: {
    'img_light.alpha': { 0: 0.2, 20: [0.9, 'sineInOut'], 40: [0.2, 'sineInOut'] },
  },
} as const;

/** An outfit on its artist. */
export default (
  <View width={150} height={214} animations={{ ani1: glitter }}>
    <Image name="image_bg" skin="ui/yigui/tu_ygk_2.png" at={[0, 0, 150, 214]} />
    <Box name="box_ur_only" at={[0, 0, 150, 214]} visible={false}>
      <Image name="img_light" skin="ui/tongyong/rays.png" at={[10, 14, 130, 130]} alpha={0.4} />
    </Box>
    <Image name="image_icon" skin="ui/icon/yz_star_15_1.png" at={[15, 10, 120, 160]} />
    <Label
      glass={[8, 160, 134, 42]}
      name="txt_name"
      fontSize={24}
      align="center"
      at={[12, 160, 126, 40]}
      sample="星光礼服"
    />
    <Image name="image_grade" skin="ui/yigui/tu_pfdj2.png" at={[6, 4]} />
    <Image name="image_have" skin="ui/tongyong/tu_gou.png" at={[104, 4, 42, 42]} visible={false} />
    <Box name="image_dressing" at={[8, 118, 134, 40]} visible={false}>
      <Image skin="ui/zhenrong/tu_ysz.png" at={[0, 0, 134, 40]} />
      <Label
        name="txt_dressing"
        look="white"
        fontSize={24}
        align="center"
        at={[2, 0, 130, 38]}
        sample="试穿中"
      />
    </Box>
    <Badge name="image_rp" at={[116, 2]} visible={false} />
  </View>
);
