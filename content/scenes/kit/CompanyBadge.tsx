import { Digits, Image, View } from '../../kit';

export default (
  <View width={110} height={110}>
    <Image name="img_0" skin="ui/tongyong/jieji_1.png" x={0} y={0} width={110} height={110} visible={false} />
    <Image name="img_di" skin="ui/tongyong/jieji_1.png" x={0} y={0} width={110} height={110} />
    <Image name="img_z" skin="ui/tongyong/jieji_1_1.png" x={0} y={0} width={110} height={110} />
    <Digits name="font_num" value="3" align="center" x={0} y={62} width={110} height={46} />
  </View>
);
