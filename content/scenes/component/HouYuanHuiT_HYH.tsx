import { ArtistStars, Badge, Image, Label, ProgressBar, View } from '../../kit';

/** An artist with his fan club, in the colour of his fans. */
export default (
  <View width={684} height={176}>
    <Image name="img_banner" skin="ui/houyuanhui/tu_huiyuan1.png" at={[0, 0, 684, 176]} />
    <Image skin="ui/tongyong/inset.png" at={[22, 18, 136, 136]} />
    <Image name="img_head" skin="ui/icon/star_15.png" at={[28, 24, 124, 124]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[18, 14, 144, 144]} />
    <Label name="txt_name" look="heading" fontSize={32} at={[214, 10, 270, 52]} sample="Lv.34 洛依依" />
    <ArtistStars name="view_star" size={150} at={[490, 18]} />
    <Label name="txt_fans_lv" at={[214, 60, 220, 44]} sample="后援会等级：2" />
    <Image name="img_heart" skin="ui/houyuanhui/tu_xin1.png" at={[436, 62, 40, 40]} />
    <Label name="txt_pro" look="price" at={[482, 60, 170, 44]} sample="1286" />
    <ProgressBar name="pro_jd" tone="pink" at={[214, 112, 430, 36]} value={0.62} />
    <Badge name="img_red0" at={[650, -4]} visible={false} />
  </View>
);
