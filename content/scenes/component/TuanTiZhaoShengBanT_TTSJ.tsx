import { Box, Image, NameAndAbility, View } from '../../kit';

/** An artist who could belong to a group. */
export default (
  <View width={160} height={236}>
    <Box name="box_view" at={[0, 0, 160, 236]}>
      <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" at={[0, 0, 160, 236]} />
      <Image name="image_star" skin="ui/icon/star_15.png" at={[10, 12, 140, 140]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[6, 8, 148, 148]} />
      <Image skin="ui/tongyong/glass.png" at={[4, 160, 152, 72]} />
      <NameAndAbility at={[8, 160, 144]} />
      <Box name="image_limit" at={[0, 0, 160, 236]} visible={false}>
        <Image skin="ui/tongyong/veil.png" at={[2, 2, 156, 232]} alpha={0.5} />
        <Image skin="ui/yiren/tu_wyy.png" at={[28, 64, 104, 40]} />
      </Box>
      <Image name="image_sel_1" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 168, 244]} visible={false} />
    </Box>
  </View>
);
