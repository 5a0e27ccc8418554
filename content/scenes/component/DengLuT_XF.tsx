import { Image, Label, View } from '../../kit';

export default (
  <View width={404} height={100}>
    <Image skin="ui/tongyong/card.png" x={0} y={0} width={404} height={100} />
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" x={0} y={0} width={404} height={96} visible={false} />
    <Image name="image_state0" skin="ui/denglu/tu_dian2.png" x={18} y={18} />
    <Label name="ttx_name" fontSize={28} x={56} y={12} width={276} height={40} sample="s1 - 新公司" />
    <Label name="txt_playe_name" look="soft" fontSize={24} x={56} y={50} width={276} height={34} sample="命名者：虚位以待" />
    <Image name="image_state1" skin="ui/tongyong/tishi_3.png" x={330} y={2} />
    <Image name="flag_self" skin="ui/denglu/tu_juese.png" x={340} y={42} width={48} height={48} />
  </View>
);
