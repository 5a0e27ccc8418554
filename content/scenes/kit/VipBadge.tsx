import { Digits, Image, View } from '../../kit';

export default (
  <View width={96} height={40}>
    <Image skin="ui/tongyong/vip.png" x={0} y={0} />
    <Digits name="font_lv" font="lv" value="5" align="center" scale={0.72} x={50} y={4} width={46} height={30} />
  </View>
);
