import { Button, HeadAndName, Image, Label, View, VipBadge } from '../../kit';

export default (
  <View width={590} height={132}>
    <Image skin="ui/tongyong/card.png" x={0} y={0} width={590} height={132} />
    <HeadAndName name="view_head" size={100} x={14} y={12} sample={{ label_name: { visible: false } }} />
    <Image name="image_sex" skin="ui/tongyong/tu_nv.png" x={128} y={18} />
    <Label name="lab_name" fontSize={28} x={170} y={14} width={150} height={44} sample="小糖果" />
    <VipBadge name="view_vip" x={128} y={68} />
    <Image name="image_title" skin="ui/chenghao/ch_0.png" x={232} y={66} width={120} height={44} />
    <Button name="image_state" skin="ui/qiyezhisen/tu_caiz1.png" x={366} y={22} width={84} height={84} />
    <Button name="btn_go" label="拜 访" skin="small" x={460} y={26} width={116} />
  </View>
);
