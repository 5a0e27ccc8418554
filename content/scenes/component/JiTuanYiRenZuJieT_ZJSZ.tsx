import { ArtistStars, Box, Button, Image, Label, View } from '../../kit';

/** An artist who can be lent, and what he earns there. */
export default (
  <View width={684} height={190}>
    <Box name="box_root" at={[0, 0, 684, 190]} middle>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 684, 190]} />
      <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" at={[14, 12, 158, 158]} />
      <Image name="image_star" skin="ui/icon/star_15.png" at={[20, 18, 146, 146]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[14, 12, 158, 158]} />
      <ArtistStars name="view_stars" scale={0.8} at={[26, 138]} />
      <Label name="label_name" fontSize={32} at={[190, 14, 200, 50]} sample="洛依依" />
      <Image name="image_style" skin="ui/jituan_yrzj/tu_lx1.png" at={[398, 14, 52, 52]} />
      <Image name="image_label0" skin="ui/tongyong/tu_bqqb1.png" at={[190, 72, 90, 48]} />
      <Image name="image_label1" skin="ui/tongyong/tu_bqqb4.png" at={[290, 72, 90, 48]} />
      <Image skin="ui/icon/item_10.png" at={[188, 126, 46, 46]} />
      <Label name="label_income" look="price" at={[240, 126, 240, 46]} sample="收益:8/小时" />
      <Button name="btn_go" label="租 借" skin="small_green" width={170} at={[492, 58]} />
    </Box>
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" middle at={[0, 0, 684, 190]} visible={false} />
  </View>
);
