/*
 * Puts a cover with its disc on the left, name and text in the middle and a score at the upper
 * right. The description in box_1 and the sales in box_2 start at the same point, so one must be
 * hidden when the other is shown; the description comes first. The two arrows beside the score
 * share a place in the same way.
 */
import { type Animation, Box, Image, Label, View } from '../../kit';

/**
 * Swells the score box to 1.25 by frame 4 and brings it back to 1 by frame 10, about 0.42 seconds
 * at 24 frames a second. It ends at the size it began with, so it can be played again. The track
 * finds its target by the name box_pf, which must stay in step with the box below.
 */
const jump: Animation = {
  fps: 24,
  tracks: { 'box_pf.scale': { 0: 1, 4: [1.25, 'sineOut'], 10: [1, 'backOut'] } },
};

/** The record that is sold now: what people think of it, and how often it went. */
export default (
  <View width={700} height={216} animations={{ pf: jump }}>
    <Image skin="ui/luzhi/panel.png" at={[0, 0, 700, 216]} />
    <Image skin="ui/luzhi/disc.png" at={[82, 22, 166, 166]} />
    <Image name="image_cp" skin="ui/icon/cp_1.jpg" at={[24, 22, 166, 166]} />
    <Image name="image_style" skin="ui/tongyong/tu_bqqb4.png" at={[262, 24, 76, 40]} />
    <Label
      name="label_name"
      look="white"
      fontSize={32}
      overflow="shrink"
      wordWrap
      at={[350, 10, 196, 68]}
      sample="霓虹心跳"
    />
    <Box name="box_1" at={[262, 84, 300, 100]}>
      <Label
        name="label_desc"
        look="white"
        color="#e4d4ff"
        fontSize={24}
        wordWrap
        valign="top"
        at={[0, 0, 290, 100]}
        sample="红灯停，绿灯跳舞。"
      />
    </Box>
    <Box name="box_2" at={[262, 84, 410, 116]} visible={false}>
      <Label look="white" color="#e4d4ff" fontSize={24} text="销量" at={[0, 0, 90, 36]} />
      <Label
        name="label_sale"
        look="white"
        color="#ffe27a"
        fontSize={56}
        at={[0, 36, 400, 72]}
        sample="128.5万"
      />
    </Box>
    <Box name="box_pf" at={[556, 10, 138, 94]} middle>
      <Label
        night={[0, 8, 138, 78]}
        name="label_pf1"
        color="#ffe27a"
        fontSize={46}
        align="center"
        at={[6, 8, 92, 76]}
        sample="9.2"
      />
      <View name="view_up" at={[96, 30, 36, 36]}>
        <Image name="img_arrow" skin="ui/tongyong/tu_shang.png" at={[0, 0]} />
      </View>
      <View name="view_down" at={[96, 30, 36, 36]} visible={false}>
        <Image name="img_arrow" skin="ui/tongyong/tu_xia.png" at={[0, 0]} />
      </View>
    </Box>
  </View>
);
