import { CheckBox, Image, ItemCell, Label, View } from '../../kit';

export default (
  <View width={126} height={208}>
    <Image skin="ui/tongyong/card.png" x={0} y={0} width={126} height={208} />
    <Label name="lab_name" fontSize={24} align="center" x={4} y={8} width={118} height={36} sample="海星" />
    <ItemCell name="view_0" size={88} x={19} y={48} />
    <CheckBox name="btn_check" x={37} y={146} />
  </View>
);
