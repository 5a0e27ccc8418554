/*
 * Puts an artist's picture, type sign and name into one clickable box, with two marks that start
 * hidden.
 */
import { Box, Image, Label, View } from '../../kit';

/**
 * img_already and img_get use the same picture at the same spot, so only their names tell them
 * apart.
 */
export default (
  <View width={186} height={236}>
    <Box name="box_reward" at={[0, 0, 186, 236]} mouseEnabled>
      <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" at={[0, 0, 186, 236]} />
      <Image name="img_star" skin="ui/icon/star_15.png" at={[18, 14, 150, 150]} />
      <Image name="img_type" skin="ui/tongyong/tu_sf1.png" at={[8, 8, 50, 50]} />
      <Label
        name="lab_name"
        look="white"
        fontSize={26}
        align="center"
        at={[10, 178, 166, 44]}
        sample="洛依依"
      />
      <Image name="img_already" skin="ui/chouka/tu_yyy.png" at={[86, 130]} visible={false} />
      <Image name="img_get" skin="ui/chouka/tu_yyy.png" at={[86, 130]} visible={false} />
    </Box>
  </View>
);
