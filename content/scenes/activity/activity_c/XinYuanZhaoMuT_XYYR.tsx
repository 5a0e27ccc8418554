import { Box, Image, Label, View } from '../../../kit';

/** An artist who can be wished for. */
export default (
  <View width={192} height={276}>
    <Image name="image_bg" skin="ui/tongyong/tu_di_yr6.png" at={[0, 0, 192, 276]} />
    <Image name="image_star" skin="ui/icon/star_20.png" at={[23, 17, 146, 146]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr6.png" at={[14, 8, 164, 164]} />
    <Image name="image_sf" skin="ui/tongyong/tu_sf1.png" at={[6, 6, 50, 50]} />
    <Label
      glass={[6, 174, 180, 96]}
      name="txt_name"
      fontSize={26}
      align="center"
      at={[8, 176, 176, 42]}
      sample="程曜"
    />
    {[0, 1].map((i) => (
      <Image
        name={`image_style${i}`}
        skin={`ui/tongyong/tu_bqqb${4 + i}.png`}
        at={[14 + 84 * i, 220, 80, 42]}
      />
    ))}
    <Box name="image_lining" at={[10, 78, 172, 50]} visible={false}>
      <Image skin="ui/zhenrong/tu_ysz.png" at={[0, 0, 172, 50]} />
      <Label look="white" text="已选择" align="center" at={[0, 0, 172, 48]} />
    </Box>
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-3, -3, 198, 282]} visible={false} />
  </View>
);
