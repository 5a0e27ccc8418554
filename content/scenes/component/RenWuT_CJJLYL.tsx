import { Box, Icon, Image, ItemCell, Label, View } from '../../kit';

/** The reward of a level. */
export default (
  <View width={550} height={108}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 550, 108]} />
    <Icon picture="trophy" size={64} at={[16, 18]} />
    <Label name="txt_desc" at={[94, 10, 260, 84]} wordWrap sample="荣誉等级达到Lv.3" />
    <Box name="box_reward" at={[356, 12, 180, 80]}>
      {[0, 1].map((i) => (
        <ItemCell name={`item${i}`} size={80} at={[92 * i, 0]} />
      ))}
    </Box>
    <Image name="image_get" skin="ui/renwu/tu_ylq_1.png" at={[396, 14]} visible={false} />
  </View>
);
