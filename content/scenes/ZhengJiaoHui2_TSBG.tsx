/*
 * Shows the old board's picture, an arrow and a larger picture of the new board, with a text and
 * up to four effects in a window below. The effect rows are 46 apart, so the last one ends at 3 ×
 * 46 + 44 = 182 and still fits the 190 high box.
 */
import { Box, CloseHint, Image, Label, Page } from '../kit';
import { CloseArea } from '../kit/windows';

/**
 * The track keys must match the image names in the page. At 30 frames a second the new board stays
 * at scale 0 until frame 12 (0.4 s), then grows past full size and settles at 1 on frame 26. The
 * rays take 300 frames, or 10 s, for half a turn.
 */
const rise = {
  fps: 30,
  tracks: {
    'image_new.scale': { 0: 0, 12: 0, 26: [1, 'backOut'] },
    'image_rays.angle': { 0: 0, 300: 180 },
  },
} as const;

/** The company has risen to a better board. */
export default (
  <Page background="ui/zhengjiaohui2/bg_tower.jpg" animations={{ ani1: rise }}>
    <CloseArea />
    <Image name="image_rays" skin="ui/tongyong/rays.png" at={[220, 160, 560, 560]} middle />
    <Image skin="ui/tongyong/ribbon.png" at={[110, 170, 500, 104]} />
    <Label look="title" text="市 值 升 板" align="center" at={[160, 178, 400, 68]} />
    <Image name="image_old" skin="ui/zhengjiaohui2/tu_gb3.png" at={[70, 390, 180, 180]} alpha={0.85} />
    <Image skin="ui/icon/wp_right-arrow.png" at={[272, 436, 84, 84]} />
    <Image name="image_new" skin="ui/zhengjiaohui2/tu_gb4.png" at={[380, 320, 280, 280]} middle />
    <Box at={[40, 650, 640, 340]}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 640, 340]} />
      <Label
        name="label_desc"
        look="heading"
        align="center"
        wordWrap
        at={[40, 24, 560, 90]}
        sample="公司登上了成长板！"
      />
      <Box name="box_eff" at={[80, 126, 480, 190]}>
        {[0, 1, 2, 3].map((i) => (
          <Label
            name={`label_eff${i}`}
            look="good"
            fontSize={28}
            align="center"
            at={[0, 46 * i, 480, 44]}
            sample={['唱片钞票收入×1.2', '行程核心粉丝+12%', '', ''][i]}
          />
        ))}
      </Box>
    </Box>
    <CloseHint />
  </Page>
);
