import { Badge, Image, Label, View } from '../../kit';

/** An artist with his title. */
export default (
  <View width={692} height={136}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 136]} />
    <Image name="image_quality_bg" skin="ui/yirendongtai/tu_tx2_5.png" at={[16, 12, 110, 110]} />
    <Image name="image_head" skin="ui/icon/star_15.png" at={[21, 17, 100, 100]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[14, 10, 114, 114]} />
    <Label name="label_name" look="heading" at={[148, 12, 220, 54]} sample="洛依依" />
    <Image skin="ui/icon/wp_busts-in-silhouette.png" at={[148, 76, 40, 40]} />
    <Label name="label_add0" look="price" fontSize={26} at={[196, 72, 180, 46]} sample="+12.8万" />
    <Image name="image_title" skin="ui/chengjiu/tu_ch4.png" at={[400, 2, 260, 80]} />
    <Label name="label_add1" look="soft" align="center" at={[400, 80, 260, 40]} sample="声望等级：9" />
    <Badge name="image_red" at={[656, -4]} />
  </View>
);
