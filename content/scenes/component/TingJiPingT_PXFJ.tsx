import { View } from '../../kit';

/** A plane among those for a flight: the row of the hangar, a little smaller. */
export default (
  <View width={620} height={162}>
    <View
      name="view_plane"
      view="component.TingJiPingT_FJGLUI"
      at={[6, 5]}
      scale={0.88}
      sample={{ box_attr: { visible: false }, box_pri: { visible: true } }}
    />
  </View>
);
