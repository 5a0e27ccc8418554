/*
 * Builds a figure on a platform, with a caption at its feet and bonus signs around it. Most extras
 * start with visible off, but two do not: box_addValue is held back by alpha 0 and image_tips by
 * scale 0. Setting visible on those two shows nothing; the alpha or the scale has to be raised.
 * The speech bubble sits at y -44, above the view's own top edge, so a parent that clips would cut
 * it.
 */
import { BigNumber, Box, Button, Image, Label, View } from '../../kit';

/**
 * Lifts an arrow by 8 and sets it down again in 16 frames, two thirds of a second at 24 a second.
 * Ending where it starts lets it repeat without a jump. One definition serves view_up and
 * view_down because each holds a child named img_arrow. The const assertion keeps the easing name
 * a literal and the keyframe a fixed pair; without it both would widen to looser types.
 */
const pop = { fps: 24, tracks: { 'img_arrow.dy': { 0: 0, 8: [-8, 'sineInOut'], 16: 0 } } } as const;

/** Platform, artist, and below them name and share of the whole. */
export default (
  <View width={306} height={340}>
    <Box name="box_root" at={[0, 0, 306, 340]} middle>
      <Image name="image_bg" skin="ui/luzhi1/tu_mxszd1.png" at={[28, 6, 250, 282]} />
      <Image name="image_Avatar" at={[53, -6, 200, 254]} sample="effect/yuangong/star_4/20001.png" />
      <Button name="btn_add" skin="ui/tongyong/plus.png" at={[117, 100, 72, 72]} visible={false} />
      <Box name="box_bottom" at={[43, 250, 220, 90]}>
        <Image name="image_type" skin="ui/luzhi1/tu_msx1.png" at={[68, 0, 84, 84]} visible={false} />
        <Box name="box_sz" at={[0, 0, 220, 84]}>
          <Label
            glass={[6, 0, 208, 80]}
            name="label_name"
            fontSize={24}
            align="center"
            overflow="shrink"
            at={[16, 4, 188, 36]}
            sample="苏糖糖"
          />
          <Label
            name="label_force"
            look="white"
            color="#ffe27a"
            fontSize={28}
            align="center"
            at={[16, 38, 188, 38]}
            sample="12850"
          />
        </Box>
      </Box>
      <Image name="image_typeBg" skin="ui/tongyong/glass.png" at={[20, 196, 116, 62]} visible={false} />
      <Image name="image_style" skin="ui/luzhi1/tu_qfqf4.png" at={[26, 200, 104, 52]} visible={false} />
      <Image name="image_starType" skin="ui/luzhi1/tu_lx1.png" at={[228, 196, 52, 52]} />
      <Image name="image_jb" skin="ui/icon/wp_handshake.png" at={[226, 126, 60, 60]} visible={false} />
      <Box name="box_addValue" at={[73, 158, 170, 50]} alpha={0}>
        <BigNumber
          name="label_styleAdd"
          font="up"
          skin="ui/luzhi1/clip_qf1.png"
          value="+10%"
          at={[0, 4, 130, 44]}
        />
        <View name="view_up" at={[132, 6, 36, 36]} animations={{ ani1: pop }}>
          <Image name="img_arrow" skin="ui/tongyong/tu_shang.png" at={[0, 0]} />
        </View>
        <View name="view_down" at={[132, 6, 36, 36]} animations={{ ani1: pop }} visible={false}>
          <Image name="img_arrow" skin="ui/tongyong/tu_xia.png" at={[0, 0]} />
        </View>
      </Box>
      <Box name="image_tips" at={[33, -44, 240, 70]} middle scale={0}>
        <Image skin="ui/luzhi/speech.png" at={[0, 0, 240, 70]} />
        <Label text="我有点累了……" fontSize={24} align="center" at={[0, 0, 240, 64]} />
      </Box>
    </Box>
  </View>
);
