/*
 * Plays an envelope opening at 30 frames a second and leaves a card with one of two layouts on it.
 * Tracks are keyed by node name and property, so renaming a node means renaming its tracks. The
 * flap folds to nothing by frame 14, its back unfolds from there to 18, and the card rises from
 * frame 16 to 27, which is 0.9 seconds in. Drawing order makes the trick work: the card comes
 * after box_letter and before box_front, so it seems to slide out from between them.
 */
import { type Animation, Box, Image, View } from '../kit';

/**
 * Folder of the pictures that belong to this scene; shared ones, such as the rays and the VS sign,
 * are written with their full path. Inside the card, box_0 and box_1 take the same rectangle, so
 * just one should be visible at a time.
 */
const art = 'ui/pingjiang';

/** The envelope comes down, opens, and lets out its card. */
const open: Animation = {
  fps: 30,
  tracks: {
    'box_letter.scale': { 0: 0.2, 7: [1.08, 'sineOut'], 10: 1 },
    'box_letter.alpha': { 0: 0, 4: 1 },
    // The flap turns from the front to the back.
    'image_flap.scaleY': { 0: 1, 10: 1, 14: [0, 'sineIn'] },
    'image_back.scaleY': { 0: 0, 14: 0, 18: [-1, 'sineOut'] },
    'box_card.dy': { 0: 330, 16: 330, 27: [0, 'backOut'] },
    'box_card.scale': { 0: 0.8, 16: 0.8, 27: 1 },
    'box_card.alpha': { 0: 0, 14: 0, 17: 1 },
    'image_rays.alpha': { 0: 0, 17: 0, 24: 0.9 },
    'image_rays.angle': { 0: 0, 90: 60 },
    'image_shine.alpha': { 0: 0, 16: 0, 19: 1, 30: 0 },
    'image_shine.scale': { 0: 0.4, 16: 0.4, 30: [2.2, 'sineOut'] },
  },
};

/** What the next stage is about. */
export default (
  <View width={720} height={1280} mouseThrough animations={{ ani1: open }}>
    <Image name="image_rays" skin="ui/tongyong/rays.png" at={[-20, 60, 760, 760]} middle />
    <Box name="box_letter" at={[60, 470, 600, 440]} middle>
      <Image skin={`${art}/tu_xf1.png`} at={[40, 140, 520, 300]} />
      <Image name="image_back" skin={`${art}/tu_xf3.png`} at={[40, 146, 520, 200]} scaleY={0} />
    </Box>
    <Box name="box_card" at={[90, 236, 540, 390]} middle>
      <Image skin={`${art}/tu_xk.png`} at={[0, 0, 540, 390]} />
      <Image name="img_area" skin={`${art}/bt_jjs_2.png`} at={[60, 30, 420, 84]} />
      <Box name="box_0" at={[-10, 112, 560, 270]}>
        <Image name="image_icon0" skin={`${art}/tu_bs1.png`} at={[-46, 20, 120, 120]} />
        <Image name="image_icon1" skin={`${art}/tu_bs1.png`} at={[486, 20, 120, 120]} />
        <Image name="img_type_0" skin={`${art}/tu_shu5.png`} at={[40, 24, 210, 210]} />
        <Image skin={`${art}/tu_jt.png`} at={[244, 93, 72, 72]} />
        <Image name="img_type_1" skin={`${art}/tu_shu4.png`} at={[310, 24, 210, 210]} />
      </Box>
      <Box name="box_1" at={[-10, 112, 560, 270]} visible={false}>
        <Image name="image_icon2" skin={`${art}/tu_bs3.png`} at={[50, 30, 190, 190]} />
        <Image skin="ui/zhandou/tu_vs.png" at={[215, 75, 130, 104]} />
        <Image name="image_icon3" skin={`${art}/tu_bs3.png`} at={[320, 30, 190, 190]} />
      </Box>
    </Box>
    <Box name="box_front" at={[60, 470, 600, 440]}>
      <Image skin={`${art}/tu_xf2.png`} at={[40, 140, 520, 300]} />
      <Image name="image_flap" skin={`${art}/tu_xf3.png`} at={[40, 140, 520, 200]} anchorX={0.5} />
    </Box>
    <Image
      name="image_shine"
      skin="ui/tongyong/glow.png"
      at={[160, 420, 400, 400]}
      middle
      alpha={0}
      blendMode="add"
    />
  </View>
);
