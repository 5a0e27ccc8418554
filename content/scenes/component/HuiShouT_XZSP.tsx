import { Button, Image, Input, Label, View } from '../../kit';

/** A contract, and how many parts of it the player gives away. */
export default (
  <View width={592} height={138}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 138]} />
    <Image name="image_frame" skin="ui/tongyong/pzk_5.png" at={[14, 14, 104, 104]} />
    <Image name="img_item" skin="ui/icon/ht_star_15.png" at={[24, 24, 84, 84]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[12, 12, 108, 108]} />
    <Label name="txt_name" fontSize={26} overflow="shrink" at={[130, 22, 160, 44]} sample="洛依依的资料" />
    <Label name="txt_desc" look="soft" at={[130, 70, 160, 40]} sample="拥有：25" />
    <Button name="btn_less" skin="less" at={[292, 32]} />
    <Input
      name="txt_input"
      text="0"
      align="center"
      restrict="0-9"
      maxChars={5}
      at={[364, 34, 76, 68]}
      padding="4,6,4,6"
    />
    <Button name="btn_add" skin="add" at={[442, 32]} />
    <Button name="btn_max" skin="max" at={[514, 32]} />
  </View>
);
