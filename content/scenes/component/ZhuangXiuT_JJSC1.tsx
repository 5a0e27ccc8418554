/*
 * Puts two shop cells side by side: 2 × 340 + 12 = 692.
 */
import { List, View } from '../../kit';

export default (
  <View width={692} height={320}>
    <List
      name="list"
      cell="component.ZhuangXiuT_JJSCUI"
      repeatX={2}
      spaceX={12}
      at={[0, 0, 692, 320]}
      sample={2}
    />
  </View>
);
