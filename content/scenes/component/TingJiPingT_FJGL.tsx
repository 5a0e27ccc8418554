import { ArtistStars, Box, Image, Label, View } from '../../kit';
import { Privilege } from '../../kit/planes';

/** A plane of the company. */
export default (
  <View width={692} height={172}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 172]} />
    <Image skin="ui/tongyong/inset.png" at={[14, 14, 220, 144]} />
    <Image name="image_plane" skin="ui/tingjiping/tu_fj4.png" at={[18, 20, 212, 132]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr3.png" at={[14, 14, 220, 144]} />
    <Image name="image_new" skin="ui/tongyong/tishi_4.png" at={[0, 0]} visible={false} />
    <Label name="txt_name" look="heading" fontSize={30} at={[254, 14, 250, 48]} sample="游隼号 Lv.5" />
    <ArtistStars name="view_star" at={[254, 70]} />
    <Label name="txt_load" look="dark" at={[254, 112, 170, 44]} sample="载重：4" />
    <Box name="box_attr" at={[440, 100, 240, 58]}>
      <Label name="txt_attr" look="good" align="right" at={[0, 6, 228, 46]} sample="全属性：+120" />
    </Box>
    <Box name="box_pri" at={[470, 44, 210, 100]} visible={false}>
      <Box name="box_pri_pos" at={[0, 0, 200, 100]}>
        <Privilege name="view_pri_0" at={[10, 4]} />
        <Privilege name="view_pri_1" at={[108, 4]} />
      </Box>
      <Box name="image_no_pri" at={[0, 0, 200, 100]} visible={false}>
        <Label look="soft" align="center" text="没有特权" at={[0, 24, 200, 50]} />
      </Box>
    </Box>
    <Box name="box_sel" at={[-4, -4, 700, 180]} visible={false}>
      <Image skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 700, 180]} />
    </Box>
  </View>
);
