import { ArtistStars, Image, Label, RichText, View } from '../kit';

/** Somebody who works in a department. */
export default (
  <View width={596} height={134}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 596, 134]} />
    <Image name="image_head" skin="ui/icon/yg_14.png" at={[20, 14, 100, 100]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[14, 8, 112, 112]} />
    <ArtistStars name="view_stars" scale={0.62} at={[18, 96]} />
    <Label name="txt_name" look="heading" fontSize={28} at={[146, 10, 250, 52]} sample="韩笑 LV.12" />
    <Label name="txt_state" look="good" align="right" at={[430, 10, 142, 52]} sample="积极" />
    <Label look="soft" text="能力" at={[146, 66, 56, 50]} />
    <RichText
      night={[198, 68, 186, 46]}
      name="txt_ability"
      fontSize={24}
      align="center"
      at={[208, 68, 170, 46]}
      sample="1280（+120）"
    />
    <Label look="soft" text="效益" at={[386, 66, 56, 50]} />
    <Label name="txt_benefit" fontSize={24} align="right" at={[440, 66, 132, 50]} sample="1.2万/小时" />
  </View>
);
