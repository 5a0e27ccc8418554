import { Box, Image, ItemStars, View } from '../../kit';

const whole = { x: 0, y: 0, width: 120, height: 120 } as const;

export default (
  <View width={120} height={120}>
    <Box name="box_root" {...whole} anchorX={0.5} anchorY={0.5}>
      <Image name="img_quality" skin="ui/tongyong/pzk_cp0.png" {...whole} />
      <Box name="box_head" {...whole}>
        <Image name="img_head" skin="ui/icon/cp_1.jpg" x={14} y={14} width={92} height={92} anchorX={0.5} anchorY={0.5} />
      </Box>
      <Box name="box_compose" {...whole} visible={false}>
        <Image name="image_head_0" skin="ui/icon/cp_1.jpg" x={12} y={12} width={62} height={62} />
        <Image name="image_head_1" skin="ui/icon/cp_2.jpg" x={46} y={46} width={62} height={62} />
      </Box>
      <ItemStars name="view_star" scale={0.56} x={3} y={94} />
      <Box name="box_lock" {...whole} visible={false}>
        <Image skin="ui/tongyong/black.png" x={8} y={8} width={104} height={104} alpha={0.5} />
        <Image skin="ui/tongyong/tu_suo.png" x={32} y={32} />
      </Box>
      <Box name="box_unlock" {...whole} visible={false}>
        <Image skin="ui/tongyong/black.png" x={8} y={8} width={104} height={104} alpha={0.5} />
        <Image name="image_unlock" skin="ui/changpianjia/tu_wsl.png" x={10} y={42} width={100} height={36} />
      </Box>
    </Box>
  </View>
);
