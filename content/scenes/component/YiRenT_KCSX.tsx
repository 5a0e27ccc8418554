import { Box, Image, Label, View } from '../../kit';

/** What a chapter unlocks, and whether the artist has it. */
export default (
  <View width={592} height={112}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 112]} />
    <Image skin="ui/yiren/tu_ks1.png" at={[16, 16, 76, 76]} />
    <Label name="txt_id" look="white" fontSize={34} align="center" at={[20, 26, 68, 52]} sample="1" />
    <Label
      name="txt_desc_0"
      look="good"
      fontSize={26}
      wordWrap
      at={[108, 14, 466, 84]}
      visible={false}
      sample="声线+60(已激活)"
    />
    <Box name="box_lock" at={[108, 14, 466, 84]}>
      <Label
        name="txt_desc_1"
        look="soft"
        wordWrap
        at={[0, 0, 400, 84]}
        sample="商业演出与全民选秀能力+5%(学习音准考核后激活)"
      />
      <Image skin="ui/tongyong/tu_suo.png" at={[410, 14, 54, 54]} />
    </Box>
  </View>
);
