import { Box, Image, Label, View } from '../../kit';

const rise = { fps: 30, tracks: { 'img_arrow.dy': [[0, 0], [8, -8, 'sineOut'], [16, 0, 'sineIn']] } } as const;
const appear = {
  fps: 30,
  tracks: { 'box_tip.alpha': [[0, 0], [6, 1]], 'box_tip.scale': [[0, 0.6], [10, 1, 'backOut']] },
} as const;
const leave = { fps: 30, tracks: { 'box_tip.alpha': [[0, 1], [20, 1], [30, 0]], 'box_tip.dy': [[0, 0], [20, 0], [30, -50, 'sineIn']] } } as const;

/** The company's ability rises. */
export default (
  <View width={720} height={1280} mouseThrough animations={{ ani_in: appear, ani_out: leave }}>
    <Box name="box_tip" x={0} y={330} width={720} height={84} anchorX={0.5} anchorY={0.5}>
      <Image skin="ui/tongyong/band.png" x={0} y={0} />
      <Label look="white" fontSize={30} text="企业能力" x={150} y={0} width={130} height={84} />
      <Label name="txt_ability" look="white" fontSize={40} color="#ffe27a" align="center" x={280} y={0} width={170} height={84} sample="12.3万" />
      <View name="view_up" x={456} y={24} width={36} height={36} animations={{ ani1: rise }}>
        <Image name="img_arrow" skin="ui/tongyong/tu_shang.png" x={0} y={0} />
      </View>
      <Label name="txt_add" look="white" fontSize={30} color="#9cff7a" x={498} y={0} width={150} height={84} sample="+1280" />
    </Box>
  </View>
);
