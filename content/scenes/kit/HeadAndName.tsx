import { Image, Label, View } from '../../kit';

export default (
  <View width={110} height={146}>
    <Image skin="ui/tongyong/head.png" x={0} y={0} />
    <Image name="img_head" skin="ui/q_head/head_0.jpg" x={9} y={8} width={92} height={92} />
    <Label name="label_name" align="center" fontSize={24} x={-20} y={110} width={150} height={36} sample="小糖果" />
  </View>
);
