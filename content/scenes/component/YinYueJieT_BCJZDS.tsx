import { Image, Label, View, VipBadge } from '../../kit';

/** A company of the player's group. */
export default (
  <View width={620} height={130}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 130]} />
    <Image skin="ui/tongyong/head.png" at={[14, 10, 110, 110]} />
    <Image name="img_head" skin="ui/q_head/head_3.jpg" at={[23, 18, 92, 92]} />
    <Label name="label_name" look="heading" fontSize={30} at={[142, 14, 260, 50]} sample="橙子娱乐" />
    <VipBadge name="view_vip" at={[142, 72]} />
    <Label name="label_jiequ" look="soft" at={[250, 68, 170, 46]} sample="小型企业" />
    <Label look="soft" text="企业能力" align="center" at={[428, 16, 176, 44]} />
    <Label
      name="label_force"
      look="price"
      fontSize={34}
      align="center"
      at={[428, 60, 176, 52]}
      sample="12.8万"
    />
  </View>
);
