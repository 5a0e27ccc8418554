import { ArtistStars, Badge, Box, Image, Label, ProgressBar, View } from '../../kit';

/** An artist beside his fan club, or one who could have his own. */
export default (
  <View width={470} height={154}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 470, 154]} />
    <Image name="img_head" skin="ui/icon/star_15.png" at={[20, 18, 112, 112]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[12, 10, 128, 128]} />
    <Label name="lab_name" look="heading" fontSize={28} at={[154, 8, 178, 46]} sample="Lv.34洛依依" />
    <ArtistStars name="view_star" size={118} at={[338, 18]} />
    <Label name="txt_fans_lv" fontSize={24} at={[154, 52, 180, 42]} sample="后援会等级：2" />
    <Image name="img_heart" skin="ui/houyuanhui/tu_xin1.png" at={[336, 56, 32, 32]} />
    <Label name="txt_pro" look="price" fontSize={24} at={[372, 52, 86, 42]} sample="1286" />
    <ProgressBar name="pro_jd" tone="pink" at={[154, 98, 290, 34]} value={0.62} />
    <Box name="box_create" at={[336, 46, 122, 50]} visible={false}>
      <Label night fontSize={24} align="center" text="可创建" at={[0, 2, 122, 44]} />
    </Box>
    <Badge name="img_red0" at={[438, -4]} visible={false} />
  </View>
);
