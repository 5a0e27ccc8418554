import { Box, Image, Label, RichText, View } from '../../kit';

/** A bonus of the music boxes. */
export default (
  <View width={592} height={132}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 132]} />
    <Image name="img_buff" skin="ui/huanqiuxunhuisai_mq/tu_buff2.png" at={[18, 14, 96, 96]} />
    <Label name="lab_name" look="heading" fontSize={30} at={[134, 14, 240, 46]} sample="半价发条" />
    <RichText name="lab_desc" at={[134, 68, 440, 40]} sample="加速开启音盒半价" />
    <Box name="box_select" at={[0, 0, 592, 132]} mouseEnabled={false} visible={false}>
      <Image skin="ui/huanqiuxunhuisai_mq/tu_xz.png" at={[-2, -2, 596, 138]} />
      <Label look="good" text="当前加成" align="right" at={[420, 14, 150, 46]} />
    </Box>
  </View>
);
