import { ArtistStars, Box, Image, Label, View } from '../../kit';

/** An artist of the player, or the place for one. */
export default (
  <View width={212} height={360}>
    <Box name="box_root" at={[0, 0, 212, 360]}>
      <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" at={[0, 0, 212, 360]} />
      <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[62, 126, 88, 88]} visible={false} />
      <Box name="box_star" at={[0, 0, 212, 360]}>
        <Image name="image_star" skin="ui/icon/star_15.png" at={[16, 14, 180, 180]} />
        <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[12, 10, 188, 188]} />
        <ArtistStars name="view_stars" at={[21, 166]} />
        <Label
          glass={[6, 204, 200, 150]}
          name="label_name"
          fontSize={28}
          align="center"
          at={[10, 206, 192, 42]}
          sample="Lv.45 洛依依"
        />
        <Image name="image_style0" skin="ui/tongyong/tu_bqqb4.png" at={[16, 252, 84, 44]} />
        <Image name="image_style1" skin="ui/tongyong/tu_bqqb7.png" at={[112, 252, 84, 44]} />
        <Label
          name="label_force"
          look="white"
          color="#ffe27a"
          fontSize={27}
          align="center"
          at={[10, 304, 192, 44]}
          sample="能力：8.6万"
        />
        <Image name="image_up" skin="ui/tongyong/tu_shang.png" at={[158, 16, 44, 44]} />
      </Box>
      <Box name="image_in" at={[10, 80, 192, 54]} visible={false}>
        <Image skin="ui/zhenrong/tu_ysz.png" at={[0, 0, 192, 54]} />
        <Label look="white" fontSize={28} align="center" text="已上阵" at={[0, 0, 192, 50]} />
      </Box>
      <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 220, 368]} visible={false} />
    </Box>
  </View>
);
