import { Box, Image, Label, View } from '../../kit';

/** An artist whom a member offers for the battle. */
export default (
  <View width={160} height={236}>
    <Box name="box_root" at={[0, 0, 160, 236]}>
      <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" at={[0, 0, 160, 236]} />
      <Image name="image_star" skin="ui/icon/star_15.png" at={[10, 12, 140, 140]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[6, 8, 148, 148]} />
      <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[2, 2, 48, 48]} />
      <Label
        glass={[4, 158, 152, 74]}
        name="label_name"
        fontSize={26}
        align="center"
        at={[8, 159, 144, 36]}
        sample="洛依依"
      />
      <Label
        name="label_force"
        look="white"
        color="#ffe27a"
        fontSize={26}
        align="center"
        at={[8, 194, 144, 36]}
        sample="能力：8.6万"
      />
      <Box name="box_index" at={[108, 2, 50, 50]} visible={false}>
        <Image skin="ui/tongyong/tu_di_red.png" at={[0, 0, 50, 50]} />
        <Label name="label_index" look="white" fontSize={26} align="center" at={[0, 0, 50, 48]} sample="3" />
      </Box>
      <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 168, 244]} visible={false} />
    </Box>
  </View>
);
