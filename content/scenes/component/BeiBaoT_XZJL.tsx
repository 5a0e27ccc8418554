/*
 * Stacks a wrapping name, an item cell and a check box in a narrow card, one such card per item.
 */
import { CheckBox, Image, ItemCell, Label, View } from '../../kit';

export default (
  <View width={126} height={240}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 126, 240]} />
    <Label name="lab_name" fontSize={24} align="center" wordWrap at={[6, 8, 114, 66]} sample="海星的资料" />
    <ItemCell name="view_0" size={88} at={[19, 78]} />
    <CheckBox name="btn_check" at={[37, 176]} />
  </View>
);
