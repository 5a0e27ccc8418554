import { Button, Image, ItemCell, Label, View } from '../../kit';

/** A score, and what reaching it brings. */
export default (
  <View width={692} height={140}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 140]} />
    <Image name="image_icon" skin="ui/dingliuzhizhan/tu_jf1.png" at={[16, 20, 100, 100]} />
    <Label name="txt_title" fontSize={26} at={[126, 18, 166, 42]} sample="积分达到100" />
    <Label
      night={[126, 72, 124, 44]}
      name="txt_pro"
      fontSize={24}
      align="center"
      at={[130, 74, 116, 40]}
      sample="60/100"
    />
    {[0, 1, 2].map((i) => (
      <ItemCell name={`view_item${i}`} size={72} at={[292 + 78 * i, 34]} />
    ))}
    <Button name="btn_get" label="领 取" skin="small_green" width={150} at={[526, 36]} />
    <Image name="image_got" skin="ui/dingliuzhizhan/tu_ylq.png" at={[536, 32, 130, 76]} visible={false} />
  </View>
);
