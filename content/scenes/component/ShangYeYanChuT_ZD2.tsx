import { ArtistStars, Image, Label, View } from '../../kit';

/** Somebody who fights or waits for his turn, or the shield of a venue. */
export default (
  <View width={168} height={196}>
    <Image skin="ui/luzhi/panel.png" at={[0, 0, 168, 196]} />
    <Image name="image_star" skin="ui/icon/star_15.png" at={[24, 10, 120, 120]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[18, 4, 132, 132]} />
    <Image name="image_shield" skin="ui/zhandou/tu_hudun.png" at={[24, 10, 120, 120]} visible={false} />
    <ArtistStars name="view_stars" scale={0.72} at={[23, 106]} />
    <Label
      name="label_name"
      look="white"
      fontSize={28}
      align="center"
      at={[8, 130, 152, 32]}
      sample="洛依依"
    />
    <Label
      name="label_force"
      look="white"
      color="#ffe27a"
      fontSize={26}
      align="center"
      at={[8, 160, 152, 32]}
      sample="能力：12.8万"
    />
  </View>
);
