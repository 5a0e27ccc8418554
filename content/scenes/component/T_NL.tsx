/*
 * Lays out a strip at the top of a full-screen view with a label, a value, an arrow and a gain.
 * Two timelines on the outer view bring box_tip in and out, while a third belongs to view_up and
 * moves just the arrow inside it. The arrow can therefore bob while the strip itself moves.
 */
import { Box, Image, Label, View } from '../../kit';

/**
 * Lifts the arrow by 8 and lowers it again within 16 frames, ending where it began, so a repeat
 * has no jump.
 */
const rise = {
  fps: 30,
  tracks: {
    'img_arrow.dy': { 0: 0, 8: [-8, 'sineOut'], 16: [0, 'sineIn'] },
  },
} as const;
/**
 * The strip is opaque by frame 6 but still growing until frame 10.
 */
const appear = {
  fps: 30,
  tracks: {
    'box_tip.alpha': { 0: 0, 6: 1 },
    'box_tip.scale': { 0: 0.6, 10: [1, 'backOut'] },
  },
} as const;
/**
 * Holds still for the first 12 frames, 0.4 seconds, so the text can still be read; then it fades
 * and rises by 50 within 8 frames.
 */
const leave = {
  fps: 30,
  tracks: {
    'box_tip.alpha': { 0: 1, 12: 1, 20: 0 },
    'box_tip.dy': { 0: 0, 12: 0, 20: [-50, 'sineIn'] },
  },
} as const;

/** The company's ability rises. It is told over the money, where it covers neither titles nor buttons. */
export default (
  <View width={720} height={1280} mouseThrough animations={{ ani_in: appear, ani_out: leave }}>
    <Box name="box_top" at={[0, 0, 720, 72]} mouseThrough>
      <Box name="box_tip" at={[0, 2, 720, 62]} middle>
        <Image skin="ui/tongyong/night.png" at={[0, 0, 720, 62]} />
        <Label look="white" fontSize={26} text="企业能力" at={[150, 0, 130, 62]} />
        <Label
          name="txt_ability"
          look="white"
          fontSize={36}
          color="#ffe27a"
          align="center"
          at={[280, 0, 170, 62]}
          sample="12.3万"
        />
        <View name="view_up" at={[456, 13, 36, 36]} animations={{ ani1: rise }}>
          <Image name="img_arrow" skin="ui/tongyong/tu_shang.png" at={[0, 0]} />
        </View>
        <Label
          name="txt_add"
          look="white"
          fontSize={28}
          color="#9cff7a"
          at={[498, 0, 150, 62]}
          sample="+1280"
        />
      </Box>
    </Box>
  </View>
);
