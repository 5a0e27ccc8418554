import { ArtistStars, Image, Label, View } from '../../kit';

/** An artist who can be borrowed, with his boss. */
export default (
  <View width={336} height={176}>
    <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" at={[0, 0, 336, 176]} />
    <Image name="image_star" skin="ui/icon/star_15.png" at={[12, 14, 124, 124]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[8, 10, 132, 132]} />
    <ArtistStars name="view_stars" scale={0.72} at={[12, 134]} />
    <Image name="image_style" skin="ui/tongyong/tu_bqqb4.png" at={[66, 8, 72, 38]} />
    <Label name="label_name" fontSize={24} overflow="shrink" at={[150, 8, 126, 40]} sample="Lv.36 洛依依" />
    <View name="view_player" at={[276, 8, 52, 52]}>
      <Image skin="ui/tongyong/head.png" at={[0, 0, 52, 52]} />
      <Image name="img_head" skin="ui/q_head/head_2.jpg" at={[6, 5, 40, 40]} />
    </View>
    {[1, 2, 3].map((i) => [
      <Image name={`image_attr${i}`} skin={`ui/tongyong/item_${i}.png`} at={[150, 18 + 36 * i, 32, 32]} />,
      <Label name={`label_attr${i}`} fontSize={24} at={[190, 16 + 36 * i, 110, 36]} sample="3250" />,
    ])}
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-2, -2, 340, 180]} visible={false} />
  </View>
);
