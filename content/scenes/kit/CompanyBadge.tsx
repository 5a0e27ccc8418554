/*
 * Stacks two visible pictures of 110 by 110 with a centred number near the foot; img_0 starts
 * hidden in the same place.
 */
import { Digits, Image, View } from '../../kit';

export default (
  <View width={110} height={110}>
    <Image name="img_0" skin="ui/tongyong/tu_qy2.png" at={[0, 0, 110, 110]} visible={false} />
    <Image name="img_di" skin="ui/tongyong/tu_qy2.png" at={[0, 0, 110, 110]} />
    <Image name="img_z" skin="ui/tongyong/tu_qy2_1.png" at={[0, 0, 110, 110]} />
    <Digits name="font_num" value="3" align="center" at={[0, 62, 110, 46]} />
  </View>
);
