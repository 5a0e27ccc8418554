import { BigNumber, Box, Digits, Image, Sprite, View } from '../../kit';

/** A note to hold until its ring is full. */
export default (
  <View width={180} height={180}>
    <Box name="box_root" at={[0, 0, 180, 180]} middle>
      <Box name="box_hold" at={[-10, -10, 200, 200]} mouseThrough>
        <Image name="image_holdCircle" skin="ui/luzhi_jzcz/tu_quan2.png" at={[0, 0, 200, 200]} />
        <Sprite name="sprite_mask" at={[0, 0, 200, 200]} mouseThrough />
      </Box>
      <Image name="image_bg" skin="ui/luzhi_jzcz/tu_jzcz2_6.png" at={[0, 0]} />
      <Digits
        name="clip_num"
        skin="ui/luzhi_jzcz/clip_jzcz6.png"
        sheet="0123456789"
        value="3"
        align="center"
        at={[30, 48, 120, 80]}
      />
      <BigNumber name="clip_score" font="white" value="" at={[-60, 50, 300, 74]} middle />
    </Box>
    <Image
      name="image_circle"
      skin="ui/luzhi_jzcz/tu_quan.png"
      at={[-130, -130]}
      middle
      mouseEnabled={false}
    />
  </View>
);
