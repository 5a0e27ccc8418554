import { CheckBox, Image, ItemCell, Label, View } from '../../kit';

export default (
  <View width={126} height={208}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 126, 208]} />
    <Label name="lab_name" fontSize={24} align="center" at={[4, 8, 118, 36]} sample="海星" />
    <ItemCell name="view_0" size={88} at={[19, 48]} />
    <CheckBox name="btn_check" at={[37, 146]} />
  </View>
);
