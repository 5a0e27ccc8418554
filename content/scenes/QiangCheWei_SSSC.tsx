import { Image, Label, List, View } from '../kit';

/** The dealer. */
export default (
  <View width={720} height={960}>
    <Image skin="ui/tongyong/night.png" at={[110, 0, 500, 56]} />
    <Label
      name="label_timer"
      look="white"
      align="center"
      at={[110, 2, 500, 52]}
      sample="下次刷新时间：05:30:00"
    />
    <List
      name="list_shop"
      cell="component.QiangCheWeiT_SSSC1UI"
      columns={2}
      gap={12}
      at={[18, 72, 684, 880]}
      hideScrollBar
      sample={4}
    />
  </View>
);
