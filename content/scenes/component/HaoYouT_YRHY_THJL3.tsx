/*
 * Shows one line of text on a bubble centred in the row.
 */
import { Image, Label, View } from '../../kit';

export default (
  <View width={640} height={58}>
    <Image skin="ui/haoyou_pyq/replies.png" at={[20, 3, 600, 52]} />
    <Label name="txt_content" at={[44, 3, 556, 52]} sample="老板老板！刚才在便利店，有人找我签名了！" />
  </View>
);
