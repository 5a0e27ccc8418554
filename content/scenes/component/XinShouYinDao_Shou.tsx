import { Image, View } from '../../kit';

const tap = {
  fps: 30,
  tracks: {
    'img_hand.dx': { 0: 16, 10: [0, 'sineOut'], 20: [16, 'sineIn'] },
    'img_hand.dy': { 0: 20, 10: [0, 'sineOut'], 20: [20, 'sineIn'] },
    'img_hand.scale': { 0: 1.08, 10: 0.94, 20: 1.08 },
  },
} as const;

/** The hand that shows where to tap; its finger tip is the origin. */
export default (
  <View width={110} height={120} animations={{ ani1: tap }}>
    <Image name="img_hand" skin="ui/tongyong/shou.png" at={[-8, -4]} />
  </View>
);
