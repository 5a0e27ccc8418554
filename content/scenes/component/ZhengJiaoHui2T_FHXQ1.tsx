import { Box, Image, Label, View } from '../../kit';
import { Rewards } from '../../kit/listing';

/** The name of a board, or one of its rewards. */
export default (
  <View width={592} height={140}>
    <Box name="box_title" at={[0, 0, 592, 140]} visible={false}>
      <Image skin="ui/tongyong/ribbon.png" at={[86, 24, 420, 96]} />
      <Label
        name="label_title"
        look="title"
        fontSize={38}
        align="center"
        at={[146, 30, 300, 64]}
        sample="创业板"
      />
    </Box>
    <Box name="box_info" at={[0, 0, 592, 140]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 140]} />
      <Label name="label_target" fontSize={24} at={[20, 8, 552, 38]} sample="市值目标：1.2万/1.8万" />
      <Rewards at={[20, 48]} size={80} gap={12} />
      <Image name="image_got" skin="ui/zhengjiaohui2/tu_ylq.png" at={[392, 54, 184, 64]} visible={false} />
    </Box>
  </View>
);
