/*
 * Lays out a 404 by 100 list row with a title, a softer second line and a state picture near
 * either end.
 */
import { Image, Label, View } from '../../kit';

/**
 * The highlight starts hidden; the own flag starts visible, so rows without it must hide it.
 */
export default (
  <View width={404} height={100}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 404, 100]} />
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 404, 96]} visible={false} />
    <Image name="image_state0" skin="ui/denglu/tu_dian2.png" at={[18, 18]} />
    <Label name="ttx_name" fontSize={28} at={[56, 12, 276, 40]} sample="s1 - 新公司" />
    <Label name="txt_playe_name" look="soft" fontSize={24} at={[56, 50, 276, 34]} sample="命名者：虚位以待" />
    <Image name="image_state1" skin="ui/tongyong/tishi_4.png" at={[330, 2]} />
    <Image name="flag_self" skin="ui/denglu/tu_juese.png" at={[340, 42, 48, 48]} />
  </View>
);
