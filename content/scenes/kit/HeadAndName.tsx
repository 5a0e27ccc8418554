/*
 * Centres the name under the head: 150 wide from -20, its middle is 55, half of 110.
 */
import { Image, Label, View } from '../../kit';

export default (
  <View width={110} height={146}>
    <Image skin="ui/tongyong/head.png" at={[0, 0]} />
    <Image name="img_head" skin="ui/q_head/head_0.jpg" at={[9, 8, 92, 92]} />
    <Label name="label_name" align="center" fontSize={24} at={[-20, 110, 150, 36]} sample="小糖果" />
  </View>
);
