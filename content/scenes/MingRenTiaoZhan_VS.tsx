/*
 * Brings two opponents in from opposite edges and then drops the VS sign between them. ani1 has
 * auto set to false, so it waits to be started. Both boxes overshoot by 16 at frame 9 and rest at
 * frame 12, while the sign stays transparent until frame 9 and shrinks from scale 5 to its final
 * size by frame 20.
 */
import { Box, Image, Label, Page } from '../kit';

/**
 * Only the name 'my' gives the left-hand layout; any other falls to the right. The name also forms
 * box_my and box_boss, which the animation tracks refer to.
 */
const side = (name: string, y: number, sample: string) => (
  <Box name={`box_${name}`} at={[0, y, 720, 400]}>
    <Image skin="ui/tongyong/glow.png" at={[name === 'my' ? 0 : 300, -10, 420, 420]} alpha={0.9} />
    <Image skin="ui/tongyong/head.png" at={[name === 'my' ? 60 : 360, 30, 300, 300]} />
    <Image
      name={`image_${name}`}
      skin={name === 'my' ? 'ui/icon/lead_1.png' : 'ui/icon/star_15.png'}
      at={[name === 'my' ? 75 : 375, 45, 270, 270]}
    />
    <Box at={[name === 'my' ? 40 : 340, 320, 340, 70]}>
      <Label
        night={[0, 0, 340, 70]}
        name={`txt_${name}`}
        fontSize={36}
        align="center"
        at={[14, 0, 312, 66]}
        sample={sample}
      />
    </Box>
  </Box>
);

/** Two who meet for a city. */
export default (
  <Page
    background="ui/mingrentiaozhan/bg_duel.jpg"
    animations={{
      ani1: {
        fps: 30,
        auto: false,
        tracks: {
          'box_boss.x': { 0: 720, 9: [-16, 'sineOut'], 12: 0 },
          'box_my.x': { 0: -720, 9: [16, 'sineOut'], 12: 0 },
          'image_vs.scale': { 0: 5, 9: 5, 16: [0.9, 'sineIn'], 20: 1 },
          'image_vs.alpha': { 0: 0, 9: 0, 12: 1 },
        },
      },
    }}
  >
    {side('boss', 180, '地下唱片商')}
    {side('my', 690, '星辰唱片')}
    <Image name="image_vs" skin="ui/zhandou/tu_vs.png" at={[210, 520, 300, 240]} middle />
  </Page>
);
