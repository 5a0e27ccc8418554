import { ArtistStars, Box, Image, Label, NameAndAbility, View } from '../../kit';

/** An artist who can stand in a line-up, or the place for one. */
export default (
  <View width={160} height={236}>
    <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" at={[0, 0, 160, 236]} />
    <Image name="image_star" skin="ui/icon/star_15.png" at={[10, 12, 140, 140]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[6, 8, 148, 148]} />
    <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[2, 2, 48, 48]} />
    <ArtistStars name="box_Star" scale={0.8} at={[14, 128]} />
    <Image skin="ui/tongyong/glass.png" at={[4, 160, 152, 72]} />
    <NameAndAbility at={[8, 160, 144]} />
    <Box name="box_attr" at={[20, 194, 120, 36]} visible={false}>
      <Image name="image_attr" skin="ui/tongyong/item_1.png" at={[0, 0, 34, 34]} />
      <Label name="txt_attr" look="white" color="#ffe27a" fontSize={24} at={[40, 0, 80, 34]} sample="3250" />
    </Box>
    <Box name="image_lining" at={[4, 48, 152, 72]} visible={false}>
      <Label
        night={[0, 0, 152, 72]}
        name="txt_lining"
        fontSize={24}
        align="center"
        wordWrap
        at={[8, 2, 136, 68]}
        sample="已上阵"
      />
    </Box>
    <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[44, 44, 72, 72]} visible={false} />
    <Image name="image_limit" skin="ui/tongyong/veil.png" at={[2, 2, 156, 232]} alpha={0.5} visible={false} />
    <Box name="box_tool" at={[104, 2, 52, 52]} visible={false}>
      <Image skin="ui/tongyong/tu_gou.png" at={[0, 0, 52, 52]} />
    </Box>
    <Image name="image_sel" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 168, 244]} visible={false} />
    <Image name="image_sel_1" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 168, 244]} visible={false} />
  </View>
);
