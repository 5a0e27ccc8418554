/*
 * Shows the logo, the version and a health notice above a progress bar, while the disc on the bar
 * turns and the logo floats.
 */
import { Box, Image, Label, Page } from '../kit';

/**
 * A full turn in two seconds; 360 looks the same as 0, so the round closes without a jump.
 */
const turn = {
  auto: true,
  fps: 30,
  tracks: {
    'image_pro.angle': { 0: 0, 60: 360 },
  },
} as const;
/**
 * Kept apart from the turn because its round is longer, 90 frames against 60.
 */
const float = {
  auto: true,
  fps: 30,
  tracks: {
    'img_logo.dy': { 0: 0, 45: [-14, 'sineInOut'], 90: [0, 'sineInOut'] },
  },
} as const;

/**
 * The shade in box_bottom runs from page y 995 to 1440, which is 160 past the page's 1280, so
 * taller screens stay covered.
 */
export default (
  <Page background="ui/denglu/tu_beijing.jpg" animations={{ ani2: turn, ani1: float }}>
    <Image name="img_logo" skin="ui/denglu/tu_logo.png" at={[80, 150]} />
    <Label name="lab_version" look="white" fontSize={24} at={[24, 24, 260, 34]} sample="版本号：1.0.0" />
    <Label
      name="txt_info1"
      look="white"
      fontSize={24}
      align="right"
      at={[300, 14]}
      width={396}
      text={'适度游戏益脑，沉迷游戏伤身\n合理安排时间，享受健康生活'}
    />
    <Box name="box_bottom" at={[0, 1165, 720, 115]}>
      <Image skin="ui/tongyong/shade.png" at={[0, -170, 720, 445]} />
      <Label
        name="txt_info"
        look="white"
        align="center"
        leading={6}
        at={[20, -76, 680, 86]}
        sample={'录制时选择合适的艺人上阵录制出优秀唱片的概率更大~\n64%'}
      />
      <Box name="box_pro" at={[0, 22, 720, 44]}>
        <Image skin="ui/tongyong/bar.png" at={[80, 4, 570, 38]} />
        <Image name="progress_1" skin="ui/denglu/tu_jdt.png" at={[88, 10, 554, 24]} sample={{ width: 355 }} />
        <Image name="image_pro" skin="ui/denglu/tu_changpian.png" at={[405, -16]} middle />
      </Box>
    </Box>
  </Page>
);
