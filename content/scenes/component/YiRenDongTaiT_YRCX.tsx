import { ArtistStars, Image, Label, ProgressBar, View } from '../../kit';

/** An artist who could go, and how many fans he has. */
export default (
  <View width={580} height={140}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 580, 140]} />
    <Image name="img_quality" skin="ui/yirendongtai/tu_tx2_5.png" at={[16, 14, 110, 110]} />
    <Image name="img_head" skin="ui/icon/star_15.png" at={[21, 19, 100, 100]} />
    <Image name="img_quality_icon" skin="ui/tongyong/pzk_yr5.png" at={[14, 12, 114, 114]} />
    <Image name="img_style" skin="ui/tongyong/tu_sf1.png" at={[8, 6, 44, 44]} />
    <Label name="lab_name" look="heading" fontSize={30} at={[146, 10, 240, 44]} sample="Lv.35洛依依" />
    <ArtistStars name="view_stars" at={[392, 16]} />
    <ProgressBar name="pro_fans" tone="pink" at={[146, 82, 410, 36]} sample={0.6} />
    <Label
      name="lab_fans_num"
      color="#822f97"
      fontSize={24}
      align="right"
      at={[146, 50, 410, 34]}
      sample="12.8万/20万"
    />
    <Image name="img_select" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 588, 148]} visible={false} />
  </View>
);
