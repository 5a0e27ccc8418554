import { ArtistStars, Box, Button, Image, Label, View } from '../../kit';

/** A piece of equipment, with what can be done with it. */
export default (
  <View width={608} height={138}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 608, 138]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[14, 10, 102, 102]} />
    <Image name="img_item" skin="ui/icon/zb_4.png" at={[23, 18, 84, 84]} />
    <Image name="image_identify" skin="ui/tongyong/tu_sff1.png" at={[6, 2, 40, 40]} />
    <ArtistStars name="view_stars" scale={0.6} at={[14, 106]} />
    <Label name="txt_name" look="heading" fontSize={26} at={[132, 10, 200, 38]} sample="Lv.12 星光话筒" />
    <Image name="img_attr" skin="ui/tongyong/item_3.png" at={[336, 11, 36, 36]} />
    <Label name="txt_attr" look="good" fontSize={26} at={[376, 10, 80, 38]} sample="+236" />
    <Label
      name="txt_desc"
      look="soft"
      wordWrap
      valign="top"
      at={[132, 54, 316, 70]}
      sample="演唱艺人穿戴时，额外提升80点属性"
    />
    <Box name="box_attr_1" at={[336, 54, 120, 40]} visible={false} />
    <Label
      name="txt_user"
      look="price"
      fontSize={24}
      align="center"
      at={[452, 8, 152, 38]}
      sample="洛依依正在使用"
    />
    <Button name="btn_use" label="穿 戴" skin="small_green" at={[460, 50]} />
    <Button name="btn_replace" label="替 换" skin="small" at={[460, 50]} visible={false} />
    <Button name="btn_off" label="卸 下" skin="small_blue" at={[460, 50]} visible={false} />
  </View>
);
