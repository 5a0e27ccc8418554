/*
 * Announces the rhythm record with a drum that pops in, a light turning behind it and a title that
 * follows; each track key joins an element's name to a property, so renaming an element breaks its
 * track.
 */
import { type Animation, Image, Label, Page } from '../kit';

/**
 * Runs 60 frames at 30 fps, two seconds. The title stays at alpha 0 until frame 8, when the drum
 * peaks at 1.2.
 */
const strike: Animation = {
  fps: 30,
  length: 60,
  auto: true,
  tracks: {
    'image_drum.scale': {
      0: 0.4,
      8: [1.2, 'sineOut'],
      12: 1,
      26: 1,
      29: 1.14,
      34: 1,
      44: 1,
      47: 1.14,
      52: 1,
    },
    'image_light.angle': { 0: 0, 60: 30 },
    'label_words.alpha': { 0: 0, 8: 0, 14: 1 },
    'label_words.dy': { 0: 50, 8: 50, 16: [0, 'backOut'] },
  },
};

/** A record for the rhythm game has come. */
export default (
  <Page animations={{ ani1: strike }}>
    <Image skin="ui/tongyong/reward.png" at={[0, 360, 720, 520]} />
    <Image name="image_light" skin="ui/luzhi_xzcd/tu_jq4_3.png" at={[60, 300, 600, 560]} middle />
    <Image name="image_drum" skin="ui/icon/wp_drum.png" at={[230, 420, 260, 260]} middle />
    <Label
      name="label_words"
      look="title"
      fontSize={60}
      text="节奏唱片降临！"
      align="center"
      at={[0, 710, 720, 90]}
    />
  </Page>
);
