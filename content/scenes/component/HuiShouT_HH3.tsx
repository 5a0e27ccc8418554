import { ArtistStars, Badge, Image, Label, View } from '../../kit';

/** Somebody of the staff who can begin anew. */
export default (
  <View width={160} height={236}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 160, 236]} />
    <Image name="img_head" skin="ui/icon/yg_15.png" at={[21, 16, 118, 118]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[14, 8, 132, 132]} />
    <ArtistStars name="view_star" scale={0.7} at={[20, 128]} />
    <Label
      name="txt_name"
      fontSize={24}
      align="center"
      overflow="shrink"
      at={[8, 158, 144, 36]}
      sample="Lv.12 杨帆"
    />
    <Label
      name="txt_rate"
      look="price"
      fontSize={24}
      align="center"
      overflow="shrink"
      at={[8, 190, 144, 36]}
      sample="能力：3250"
    />
    <Badge name="image_red" at={[128, 0]} visible={false} />
  </View>
);
