import { BigNumber, Box, Digits, Image, View } from '../../kit';

/** A note to strike when the ring reaches it. */
export default (
  <View width={180} height={180}>
    <Box name="box_root" at={[0, 0, 180, 180]} middle>
      <Image name="image_bg" skin="ui/luzhi_jzcz/tu_jzcz2_1.png" at={[0, 0]} />
      <Digits
        name="clip_num"
        skin="ui/luzhi_jzcz/clip_jzcz1.png"
        sheet="0123456789"
        value="1"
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
