import { Label, List, View } from '../kit';

/** The dealer. */
export default (
  <View width={720} height={960}>
    <Label
      night={[110, 0, 500, 56]}
      name="label_timer"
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
