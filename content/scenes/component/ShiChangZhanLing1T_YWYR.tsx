import { Image, Label, View } from '../../kit';

/** An artist whom the strategy game can be about. */
export default (
  <View width={144} height={208}>
    <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" at={[0, 0, 144, 208]} />
    <Image name="image_head" skin="ui/icon/star_5.png" at={[8, 10, 128, 128]} />
    <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[2, 2, 46, 46]} />
    <Label
      glass={[4, 136, 136, 68]}
      name="txt_name"
      fontSize={24}
      align="center"
      at={[8, 136, 128, 34]}
      sample="洛依依"
    />
    <Label
      name="txt_count"
      look="white"
      color="#ffe27a"
      fontSize={24}
      align="center"
      at={[8, 168, 128, 34]}
      sample="0/2"
    />
    <Image
      name="image_black"
      skin="ui/tongyong/veil.png"
      at={[0, 0, 144, 208]}
      alpha={0.55}
      visible={false}
    />
    <Image name="image_sel" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 152, 216]} visible={false} />
  </View>
);
