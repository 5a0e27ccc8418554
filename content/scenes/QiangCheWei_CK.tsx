import { Box, Image, List, View } from '../kit';
import { Empty } from '../kit/empty';

/** The garage of the company. */
export default (
  <View width={720} height={960}>
    <List
      name="list"
      cell="component.QiangCheWeiT_CKUI"
      columns={2}
      gap={12}
      at={[14, 0, 692, 960]}
      top={0}
      bottom={0}
      hideScrollBar
      sample={6}
    />
    <Box name="view_empty" visible={false} at={[80, 300, 560, 300]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 560, 300]} />
      <Empty title="尚无座驾" hint="去4S商城看看吧~" at={[0, 20, 560, 260]} visible />
    </Box>
  </View>
);
