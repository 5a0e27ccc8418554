import { ArtistStars, Badge, CheckBox, Image, Label, View } from '../../kit';

/** An idle piece that can be chosen. */
export default (
  <View width={592} height={138}>
    <Image name="image_grid" skin="ui/yiren/tu_yr1.png" at={[0, 0, 592, 138]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[14, 10, 102, 102]} />
    <Image name="img_item" skin="ui/icon/zb_4.png" at={[23, 18, 84, 84]} />
    <Label name="txt_lv" look="number" at={[22, 78, 86, 30]} sample="Lv.1" />
    <ArtistStars name="view_star" scale={0.6} at={[14, 106]} />
    <Label name="txt_name" look="heading" fontSize={26} at={[132, 10, 180, 38]} sample="星光音箱" />
    <Image name="img_attr" skin="ui/tongyong/item_3.png" at={[320, 11, 36, 36]} />
    <Label name="txt_attr" look="good" fontSize={26} at={[360, 10, 110, 38]} sample="+60" />
    <Label
      name="txt_desc"
      look="soft"
      wordWrap
      valign="top"
      at={[132, 54, 340, 70]}
      sample="演唱艺人穿戴时，额外提升80点属性"
    />
    <CheckBox name="btn_check" at={[496, 33, 72, 72]} />
    <Badge name="image_red" at={[102, 2]} visible={false} />
  </View>
);
