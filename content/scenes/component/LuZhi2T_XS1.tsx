import { Box, Image, Label, View } from '../../kit';

/** What somebody writes about the record. */
export default (
  <View width={440} height={72}>
    <Box name="box_root" at={[0, 0, 440, 72]}>
      <Image name="image_bg" skin="ui/luzhi/speech.png" at={[0, 0, 440, 72]} />
      <Label name="label_Content" fontSize={24} at={[24, 0]} height={66} sample="单曲循环一整天！" />
      <Box name="box_zan" at={[230, 12, 80, 44]}>
        <Image skin="ui/tongyong/tu_ax2.png" at={[0, 2, 38, 38]} />
        <Label name="label_zan" fontSize={22} at={[40, 0, 44, 42]} sample="99" />
      </Box>
    </Box>
  </View>
);
