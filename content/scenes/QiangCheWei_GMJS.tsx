/*
 * Slides a car in from the right, then brings up the title and the text box in turn, over rays
 * that turn for two seconds. Each track finds its target by name, so a renamed image or box needs
 * its track renamed too.
 */
import { Box, CloseArea, CloseHint, Image, Label, Page } from '../kit';

/**
 * Keys are frames, 30 to the second. A repeated value holds a part back: the title stays at alpha
 * 0 from frame 0 to 10. The car's x ends at 150, the same x as in its layout.
 */
const drive = {
  fps: 30,
  tracks: {
    'image_car.x': { 0: 900, 14: [150, 'backOut'] },
    'image_title.alpha': { 0: 0, 10: 0, 16: 1 },
    'image_title.scale': { 0: 1.6, 10: 1.6, 18: [1, 'backOut'] },
    'box_text.alpha': { 0: 0, 16: 0, 24: 1 },
    'img_rays.angle': { 0: 0, 60: 30 },
  },
} as const;

/** The company has a new car. */
export default (
  <Page animations={{ ani1: drive }}>
    <CloseArea />
    <Image name="img_rays" skin="ui/tongyong/rays.png" at={[40, 300, 640, 640]} middle />
    <Image name="image_title" skin="ui/qiangchewei/tu_xzj.png" at={[150, 290]} middle />
    <Image name="image_car" skin="ui/chezi/car_1.png" at={[150, 470, 420, 300]} />
    <Box name="box_text" at={[60, 800, 600, 120]}>
      <Image skin="ui/tongyong/night.png" at={[0, 0, 600, 120]} />
      <Image name="image_grade" skin="ui/qiangchewei_ty/tu_zjpz3.png" at={[24, 34, 84, 53]} />
      <Label
        name="label_desc"
        look="white"
        wordWrap
        align="center"
        at={[120, 14, 460, 92]}
        sample="小巧灵活，最适合在街头巷尾跑通告。"
      />
    </Box>
    <CloseHint />
  </Page>
);
