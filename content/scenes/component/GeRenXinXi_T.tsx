import { ArtistStars, Image, Label, View } from '../../kit';

/** An artist whom the company is proud of. */
export default (
  <View width={188} height={230}>
    <Image name="img_box" skin="ui/gerenxinxi/tu_yrdi5.png" at={[0, 0, 188, 230]} />
    <Image name="img_star" skin="ui/icon/star_15.png" at={[20, 14, 148, 148]} />
    <Image name="img_pzk" skin="ui/tongyong/pzk_yr5.png" at={[12, 6, 164, 164]} />
    <ArtistStars name="view_stars" scale={0.8} at={[26, 148]} />
    <Label name="lab_name" align="center" fontSize={24} at={[4, 182, 180, 38]} sample="洛依依" />
  </View>
);
