import { Box, Image, Label, View } from '../../kit';

/** A place in the line-up of a guild. */
export default (
  <View width={160} height={222}>
    <Image name="image_bg" skin="ui/jituan_shz/tu_yrpz_0.png" at={[0, 0, 160, 222]} />
    <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[44, 66, 72, 72]} />
    <Box name="box_star" at={[0, 0, 160, 222]}>
      <Image name="image_star" skin="ui/icon/star_15.png" at={[12, 14, 136, 136]} />
      <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[106, 4, 48, 48]} />
      <Label
        glass={[5, 144, 150, 73]}
        name="label_name"
        fontSize={24}
        align="center"
        at={[8, 145, 144, 36]}
        sample="林星辰"
      />
      <Label
        name="label_force"
        look="white"
        color="#ffe27a"
        fontSize={24}
        align="center"
        at={[8, 179, 144, 36]}
        sample="能力：8.6万"
      />
    </Box>
    <Image skin="ui/tongyong/tu_di_red.png" at={[-2, -2, 46, 46]} />
    <Label name="label_index" look="white" fontSize={24} align="center" at={[-2, -2, 46, 44]} sample="1" />
  </View>
);
