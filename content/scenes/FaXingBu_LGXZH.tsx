/*
 * Shows the worker's picture bobbing over turning rays while a countdown in seconds and a progress
 * bar tell how far the idea has got.
 */
import { Box, Image, Label, Page, ProgressBar } from '../kit';

/**
 * The box rises 18 and is back at frame 16, about half a second, while the rays take 240 frames,
 * eight seconds, for a turn. The track moves the box, so the picture inside can be changed without
 * touching the motion.
 */
const work = {
  auto: true,
  fps: 30,
  tracks: {
    'box_icon.dy': { 0: 0, 8: [-18, 'sineOut'], 16: [0, 'sineIn'] },
    'img_light.angle': { 0: 0, 240: 360 },
  },
} as const;

/** Somebody carries out his idea. */
export default (
  <Page animations={{ ani_work: work }}>
    <Image name="img_light" skin="ui/tongyong/rays.png" at={[60, 230, 600, 600]} alpha={0.7} middle />
    <Box name="box_icon" at={[220, 380, 280, 280]} middle>
      <Image name="image_icon" skin="ui/icon/yg_1.png" at={[0, 0, 280, 280]} />
    </Box>
    <Box at={[90, 680, 540, 190]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 540, 190]} />
      <Label look="heading" text="正在执行" at={[150, 20, 150, 60]} />
      <Label name="txt_time" look="price" fontSize={46} align="center" at={[300, 16, 60, 66]} sample="2" />
      <Label look="heading" text="秒" at={[362, 20, 60, 60]} />
      <ProgressBar name="pro" tone="pink" at={[40, 104, 460, 44]} sample={0.6} />
    </Box>
  </Page>
);
