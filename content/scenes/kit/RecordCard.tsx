import { Box, Image, ItemStars, Label, View } from '../../kit';

export default (
  <View width={160} height={200}>
    <Box name="view_cp" at={[0, 0, 160, 200]} middle>
      <Image name="image_quality" skin="ui/luzhi_tongyong/pzk_cp1.png" at={[0, 0, 160, 160]} />
      <Image name="image_cp" skin="ui/icon/cp_1.jpg" at={[13, 13, 134, 134]} />
      <Image name="image_zs" skin="ui/tongyong/tu_zs.png" at={[98, -8, 66, 44]} visible={false} />
      <ItemStars name="view_star" scale={0.7} at={[9, 134]} />
      <Box name="box_other" at={[0, 112, 160, 46]} visible={false}>
        <Box name="box_sale" at={[0, 0, 160, 46]}>
          <Image skin="ui/tongyong/glass.png" at={[6, 0, 148, 40]} />
          <Label
            name="label_sale"
            look="white"
            fontSize={22}
            align="center"
            at={[8, 0, 144, 40]}
            sample="销量:12万"
          />
        </Box>
        <View name="box_head" at={[110, -52, 50, 50]}>
          <Image name="img_head" skin="ui/icon/lead_1.png" at={[0, 0, 50, 50]} />
        </View>
      </Box>
      <Box name="box_lock" at={[0, 0, 160, 160]} visible={false}>
        <Image skin="ui/tongyong/black.png" at={[8, 8, 144, 144]} alpha={0.5} />
        <Image skin="ui/tongyong/tu_suo.png" at={[52, 44]} />
      </Box>
      <Label
        name="label_vip"
        look="white"
        fontSize={24}
        align="center"
        at={[0, 160, 160, 40]}
        visible={false}
        sample="VIP3开启"
      />
    </Box>
  </View>
);
