/*
 * Lays out a strip 84 high with a caption, a progress bar and a percentage, over which a glow can
 * flash through the animation sy. The bar and label_pro are separate elements, so both need the
 * same progress: 0.4 goes with 40%.
 */
import { Icon, Image, Label, ProgressBar, View } from '../kit';

/**
 * The glow rises to 0.9 by frame 10 and is gone by frame 24, which is 0.8 seconds at 30 fps. It
 * starts and ends at 0, the alpha img_light has at rest, so nothing stays lit afterwards.
 */
const shine = {
  fps: 30,
  tracks: { 'img_light.alpha': { 0: 0, 10: 0.9, 24: 0 } },
} as const;

/** How far the next turn of the fans' wheel is. */
export default (
  <View width={720} height={84} animations={{ sy: shine }}>
    <Image skin="ui/tongyong/night.png" at={[120, 8, 480, 68]} />
    <Icon picture="megaphone" size={64} at={[132, 10]} />
    <Label text="粉丝考核" look="white" fontSize={24} at={[204, 10, 130, 32]} />
    <Image name="img_light" skin="ui/tongyong/glow.png" at={[190, 0, 410, 84]} alpha={0} />
    <ProgressBar name="pro" tone="pink" value={0.4} at={[204, 42, 376, 24]} />
    <Label name="label_pro" look="number" fontSize={24} align="right" at={[440, 10, 138, 32]} sample="40%" />
  </View>
);
