/*
 * Shows a one-line message on a dark strip that drops in, stays a while and leaves upwards.
 */
import { Box, Image, RichText, View } from '../kit';

/**
 * Keys are frames at 30 per second: in place at 9 (0.3 s), held until 54 (1.8 s), faded out at 64.
 */
const drop = {
  fps: 30,
  tracks: {
    'box_tip.dy': { 0: -120, 9: [0, 'backOut'], 54: 0, 64: [-50, 'sineIn'] },
    'box_tip.alpha': { 0: 0, 5: 1, 54: 1, 64: 0 },
  },
} as const;

export default (
  <View width={720} height={1280} mouseThrough animations={{ ani1: drop }}>
    <Box name="box_tip" at={[0, 250, 720, 84]}>
      <Image skin="ui/tongyong/night.png" at={[16, 0, 688, 84]} />
      <RichText
        name="label_Msg"
        look="white"
        fontSize={30}
        align="center"
        at={[40, 0, 640, 84]}
        sample="请勾选用户协议和隐私政策指引"
      />
    </Box>
  </View>
);
