import { Button, Icon, Image, Label, View } from '../../kit';

/** A guild that the player can join. */
export default (
  <View width={660} height={140}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 660, 140]} />
    <Image name="image_logo" skin="ui/groupIcon/jt_logo2.png" at={[14, 12, 114, 114]} />
    <Label name="label_name" look="heading" fontSize={30} at={[144, 14, 200, 48]} sample="金唱片" />
    <Label name="label_lv" look="price" fontSize={24} at={[350, 16, 120, 44]} sample="等级:3" />
    <Icon picture="flexed-biceps" size={36} at={[142, 76]} />
    <Label name="label_force" look="price" fontSize={26} at={[184, 72, 140, 44]} sample="68.4万" />
    <Label name="label_member" fontSize={24} at={[326, 72, 150, 44]} sample="成员:15/22" />
    <Button name="btn_apply" label="申 请" skin="small" width={156} at={[486, 30]} />
    <Button name="btn_join" label="加 入" skin="small_green" width={156} at={[486, 30]} visible={false} />
    <Label
      name="label_time"
      look="soft"
      fontSize={30}
      align="center"
      at={[486, 40, 156, 56]}
      visible={false}
      sample="04:32"
    />
  </View>
);
