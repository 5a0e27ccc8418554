/*
 * Spins a disc between two hopping notes, starting by itself.
 */
import { Image, Page } from '../kit';

/**
 * One round lasts 60 frames, two seconds, and every track ends where it began. The notes take
 * turns: the key at frame 30 keeps img_note2 still, without which it would start rising from frame
 * 0.
 */
const play = {
  auto: true,
  fps: 30,
  tracks: {
    'img_disc.angle': { 0: 0, 60: 360 },
    'img_note1.dy': { 0: 0, 15: [-16, 'sineOut'], 30: [0, 'sineIn'], 60: 0 },
    'img_note2.dy': { 0: 0, 30: 0, 45: [-16, 'sineOut'], 60: [0, 'sineIn'] },
  },
} as const;

/** Shown over a page whose pictures are still on their way. */
export default (
  <Page animations={{ ani1: play }}>
    <Image skin="ui/tongyong/glass.png" at={[220, 480, 280, 280]} />
    <Image name="img_disc" skin="ui/tongyong/tu_jiazaitu.png" at={[290, 530, 140, 140]} middle />
    <Image name="img_note1" skin="ui/tongyong/tu_jiazaitu1.png" at={[262, 510, 52, 52]} />
    <Image name="img_note2" skin="ui/tongyong/tu_jiazaitu2.png" at={[410, 506, 52, 52]} />
    <Image skin="ui/tongyong/tu_jiazai.png" at={[270, 690, 180, 48]} />
  </Page>
);
