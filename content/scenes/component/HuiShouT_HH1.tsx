import { ArtistStars, Badge, Image, Label, View } from '../../kit';

/** An artist who can begin anew. */
export default (
  <View width={160} height={218}>
    <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" at={[0, 0, 160, 218]} />
    <Image name="image_Star" skin="ui/icon/star_15.png" at={[12, 12, 136, 136]} />
    <Image name="img_type" skin="ui/tongyong/tu_sf1.png" at={[4, 4, 46, 46]} />
    <ArtistStars name="view_star" scale={0.78} at={[14, 138]} />
    <Label
      glass={[4, 168, 152, 44]}
      name="label_Name"
      fontSize={24}
      align="center"
      overflow="shrink"
      at={[6, 168, 148, 42]}
      sample="洛依依 Lv.45"
    />
    <Badge name="image_red" at={[128, 0]} visible={false} />
  </View>
);
