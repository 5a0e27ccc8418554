import { List, View } from '../../kit';

/** The days of the week, and the tasks of one of them. */
export default (
  <View width={720} height={980}>
    <List
      name="list_day"
      cell="activity.activity_c.QiRiZhuLi_T4UI"
      direction="horizontal"
      rows={1}
      gap={5}
      at={[16, 182, 690, 136]}
      hideScrollBar
      sample={7}
    />
    <List
      name="list"
      cell="activity.activity_c.QiRiZhuLi_T1UI"
      columns={1}
      gap={10}
      at={[14, 326, 692, 648]}
      top={326}
      bottom={6}
      hideScrollBar
      sample={4}
    />
  </View>
);
