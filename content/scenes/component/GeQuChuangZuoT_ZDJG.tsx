import { Box, Image, ItemCell, Label, View } from '../../kit';

/** One of five robberies. */
export default (
  <View width={600} height={152}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 600, 152]} />
    <Label name="label_title" look="heading" fontSize={28} at={[24, 16, 170, 50]} sample="第1次争夺" />
    <Image name="image_state" skin="ui/gequchuangzuo/tu_shengli1.png" at={[30, 72, 120, 56]} />
    {[0, 1, 2, 3].map((i) => (
      <ItemCell name={`view_item${i}`} size={88} at={[198 + 98 * i, 32]} />
    ))}
    <Label name="label_none" text="没有得到碎片" look="soft" at={[210, 48, 360, 56]} visible={false} />
    <Box name="box_fail" at={[198, 32, 380, 88]} visible={false}>
      <Label text="阵容能力不足" look="soft" align="center" at={[0, 0, 380, 88]} />
    </Box>
  </View>
);
