import { Image, Page } from '../kit';

const middle = { anchorX: 0.5, anchorY: 0.5 } as const;

const play = {
  auto: true,
  fps: 30,
  tracks: {
    'img_disc.angle': [[0, 0], [60, 360]],
    'img_note1.dy': [[0, 0], [15, -16, 'sineOut'], [30, 0, 'sineIn'], [60, 0]],
    'img_note2.dy': [[0, 0], [30, 0], [45, -16, 'sineOut'], [60, 0, 'sineIn']],
  },
} as const;

/** Shown over a page whose pictures are still on their way. */
export default (
  <Page animations={{ ani1: play }}>
    <Image skin="ui/tongyong/glass.png" x={220} y={480} width={280} height={280} />
    <Image name="img_disc" skin="ui/tongyong/tu_jiazaitu.png" x={290} y={530} width={140} height={140} {...middle} />
    <Image name="img_note1" skin="ui/tongyong/tu_jiazaitu1.png" x={262} y={510} width={52} height={52} />
    <Image name="img_note2" skin="ui/tongyong/tu_jiazaitu2.png" x={410} y={506} width={52} height={52} />
    <Image skin="ui/tongyong/tu_jiazai.png" x={270} y={690} width={180} height={48} />
  </Page>
);
