/*
 * Lays out the choice of the first artist: her figure and her traits on the stage, her two styles
 * below and four cards to pick from. ani_in brings the figure from the left and the traits from
 * the right. Every card is its own view with the same child names and its own ani1, so one can
 * glow without the others. Names count from 0 but skins from 1, so star0 shows btn_1.png.
 */
import { Box, Button, Image, Inset, Label, Page, Ribbon, View } from '../kit';

/**
 * Frame 0 is the look of a card that is not chosen: frame hidden, button in place. From frame 1
 * the frame pulses between 1 and 0.45 while the button rises by 10 and sinks back, 1.6 seconds in
 * all.
 */
const glow = {
  fps: 30,
  tracks: {
    'img_frame.alpha': { 0: 0, 1: 1, 24: [0.45, 'sineInOut'], 48: [1, 'sineInOut'] },
    'btn.dy': { 0: 0, 1: 0, 24: [-10, 'sineInOut'], 48: [0, 'sineInOut'] },
  },
} as const;

/** One of the artists on offer. */
const Card = ({ i }: { i: number }) => (
  <View
    name={`star${i}`}
    at={[22 + 172 * i, 952, 160, 186]}
    anchorX={0.5}
    anchorY={0.5}
    animations={{ ani1: glow }}
  >
    <Image name="img_frame" skin="ui/kaichang/tu_xuanzhong.png" at={[-8, -8, 176, 202]} alpha={0} />
    <Button name="btn" skin={`ui/kaichang/btn_${i + 1}.png`} stateNum={1} at={[0, 0, 160, 186]} />
  </View>
);

/** The game brings her as a figure that moves. */
const figure = {
  image_ava: {
    skin: 'effect/yuangong/star_4/20001.png',
    x: 50,
    y: 262,
    width: 400,
    height: 560,
    scaleX: 1,
    scaleY: 1,
  },
};

/** The first artist of the company is chosen on a stage of her own. */
export default (
  <Page
    background="ui/kaichang/tu_wutai.jpg"
    animations={{
      ani_in: {
        fps: 30,
        tracks: {
          'box_ava.dx': { 0: -180, 10: [0, 'backOut'] },
          'box_ava.alpha': { 0: 0, 6: 1 },
          'box_labels.dx': { 0: 160, 12: [0, 'backOut'] },
          'box_labels.alpha': { 0: 0, 8: 1 },
        },
      },
    }}
  >
    <Ribbon title="选择首位艺人" at={[140, 40]} width={440} />
    <Box name="box_ava" at={[0, 0, 500, 860]} sample={figure}>
      <Image name="image_ava" at={[166, 578, 280, 370]} scale={0.6} />
    </Box>
    <Box name="box_labels" at={[446, 210, 250, 560]}>
      <Image name="image_name" skin="ui/kaichang/tu_mz1.png" at={[0, 0, 240, 84]} />
      <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[88, 96, 64, 64]} />
      {[0, 1, 2, 3].map((i) => (
        <Image
          name={`image_label_${i}`}
          skin={`ui/kaichang/tu_bq1_${i + 1}.png`}
          at={[i % 2 ? 30 : 0, 180 + 82 * i, 210, 70]}
        />
      ))}
    </Box>
    <Inset skin="ui/tongyong/glass.png" at={[60, 856, 600, 80]} />
    <Label look="white" text="擅长曲风" at={[92, 874, 130, 44]} />
    {[0, 1].map((i) => (
      <View name={`box_qf_${i}`} at={[208 + 204 * i, 860, 190, 72]}>
        <Image name="img_icon" skin={`ui/icon/qufeng_${i + 1}.jpg`} at={[10, 4, 170, 64]} />
      </View>
    ))}
    {[0, 1, 2, 3].map((i) => (
      <Card i={i} />
    ))}
    <Button name="btn_go" label="就选TA了" width={300} at={[210, 1160]} />
  </Page>
);
