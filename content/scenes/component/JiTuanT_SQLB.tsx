import { Button, Digits, Icon, Image, Label, View } from '../../kit';

/** Somebody who would like to join the guild. */
export default (
  <View width={620} height={132}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 132]} />
    <View name="view_head" at={[12, 12, 106, 106]}>
      <Image skin="ui/tongyong/head.png" at={[0, 0, 106, 106]} />
      <Image name="img_head" skin="ui/q_head/head_5.jpg" at={[10, 9, 86, 86]} />
      <Label name="label_name" at={[0, 80, 106, 26]} visible={false} />
    </View>
    <Image name="image_sex" skin="ui/tongyong/tu_nan.png" at={[130, 18, 34, 34]} />
    <Label name="label_name" fontSize={28} at={[172, 14, 180, 42]} sample="夏知行" />
    <Image skin="ui/tongyong/vip.png" at={[128, 72]} />
    <Digits name="font_vip" font="lv" value="5" align="center" scale={0.72} at={[178, 76, 46, 30]} />
    <Icon picture="flexed-biceps" size={36} at={[238, 72]} />
    <Label name="label_force" look="price" fontSize={26} at={[278, 70, 90, 42]} sample="5.2万" />
    <Button name="btn_refuse" label="拒绝" skin="small_blue" width={112} at={[370, 26]} />
    <Button name="btn_agree" label="同意" skin="small_green" width={112} at={[492, 26]} />
  </View>
);
