import { Box, Image, ItemStars, Label, View } from '../../kit';

export default (
  <View width={160} height={200}>
    <Box name="view_cp" x={0} y={0} width={160} height={200} anchorX={0.5} anchorY={0.5}>
      <Image name="image_quality" skin="ui/luzhi_tongyong/pzk_cp1.png" x={0} y={0} width={160} height={160} />
      <Image name="image_cp" skin="ui/icon/cp_1.jpg" x={13} y={13} width={134} height={134} />
      <Image name="image_zs" skin="ui/tongyong/tu_zs.png" x={98} y={-8} width={66} height={44} visible={false} />
      <ItemStars name="view_star" scale={0.7} x={9} y={134} />
      <Box name="box_other" x={0} y={112} width={160} height={46} visible={false}>
        <Box name="box_sale" x={0} y={0} width={160} height={46}>
          <Image skin="ui/tongyong/glass.png" x={6} y={0} width={148} height={40} />
          <Label name="label_sale" look="white" fontSize={22} align="center" x={8} y={0} width={144} height={40} sample="销量:12万" />
        </Box>
        <View name="box_head" x={110} y={-52} width={50} height={50}>
          <Image name="img_head" skin="ui/icon/lead_1.png" x={0} y={0} width={50} height={50} />
        </View>
      </Box>
      <Box name="box_lock" x={0} y={0} width={160} height={160} visible={false}>
        <Image skin="ui/tongyong/black.png" x={8} y={8} width={144} height={144} alpha={0.5} />
        <Image skin="ui/tongyong/tu_suo.png" x={52} y={44} />
      </Box>
      <Label name="label_vip" look="white" fontSize={24} align="center" x={0} y={160} width={160} height={40} visible={false} sample="VIP3开启" />
    </Box>
  </View>
);
