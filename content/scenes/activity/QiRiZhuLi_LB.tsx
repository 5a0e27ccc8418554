import { List, View } from '../../kit';

/** A list of goals below the banner. */
export default (
  <View width={720} height={980}>
    <List
      name="list"
      cell="activity.activity_c.QiRiZhuLi_T1UI"
      columns={1}
      gap={10}
      at={[14, 184, 692, 790]}
      top={184}
      bottom={6}
      hideScrollBar
      sample={5}
    />
  </View>
);
