import { Button, Image, Label, View, VipBadge } from '../../kit';

/** Somebody who can bless, or be blessed. */
export default (
  <View width={592} height={124}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 124]} />
    <View name="view_head" at={[14, 10, 100, 100]}>
      <Image skin="ui/tongyong/head.png" at={[0, 0, 100, 100]} />
      <Image name="img_head" skin="ui/q_head/head_5.jpg" at={[9, 8, 82, 82]} />
      <Label name="label_name" at={[0, 70, 100, 30]} visible={false} />
    </View>
    <Label name="lab_name" fontSize={28} at={[130, 10, 190, 46]} sample="苏诗涵" />
    <VipBadge name="view_vip" size={84} at={[322, 16]} />
    <Label name="lab_force" look="price" fontSize={26} at={[130, 62, 190, 40]} sample="能力:12.8万" />
    <Label name="lab_cy" look="soft" text="商会成员" at={[322, 62, 110, 40]} />
    <Button name="btn_zf" label="邀请" skin="small" width={140} at={[436, 18]} />
    <Image name="img_state" skin="ui/huanqiuxunhuisai_mq/tu_yyq.png" at={[442, 32]} visible={false} />
  </View>
);
