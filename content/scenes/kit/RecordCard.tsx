import { Box, Image, ItemStars, Label, View } from '../../kit';

/** The cover in its frame, and below it what it sold. */
export default (
  <View width={160} height={200}>
    <Box name="view_cp" at={[0, 0, 160, 200]} middle>
      <Image name="image_quality" skin="ui/luzhi_tongyong/pzk_cp1.png" at={[0, 0, 160, 160]} />
      <Image name="image_cp" skin="ui/icon/cp_1.jpg" at={[13, 13, 134, 134]} />
      <ItemStars name="view_star" scale={0.68} at={[11, 140]} />
      <Box name="box_lock" at={[0, 0, 160, 160]} visible={false}>
        <Image skin="ui/tongyong/veil.png" at={[6, 6, 148, 148]} alpha={0.55} />
        <Image skin="ui/tongyong/tu_suo.png" at={[52, 44]} />
      </Box>
      <Box name="box_other" at={[0, 0, 160, 200]} visible={false}>
        <Box name="box_sale" at={[0, 164, 160, 36]}>
          <Label
            glass={[0, 0, 160, 36]}
            name="label_sale"
            fontSize={24}
            align="center"
            at={[4, 0, 152, 35]}
            sample="销量:12万"
          />
        </Box>
        <View name="box_head" at={[-6, -8, 58, 58]}>
          <Image skin="ui/tongyong/head.png" at={[0, 0, 58, 58]} />
          <Image name="img_head" skin="ui/icon/lead_1.png" at={[7, 6, 44, 44]} />
        </View>
      </Box>
      <Image name="image_zs" skin="ui/tongyong/tu_zs.png" at={[100, -8, 66, 38]} visible={false} />
      <Label
        name="label_vip"
        look="white"
        color="#ffe27a"
        fontSize={24}
        align="center"
        at={[0, 8, 160, 36]}
        visible={false}
        sample="VIP3开启"
      />
    </Box>
  </View>
);
