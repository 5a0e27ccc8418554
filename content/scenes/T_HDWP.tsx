/*
 * Announces rewards under an animated title, with a grid of items and room for one extra line
 * below. The three extra lines, box_gz, box_value and box_tl, all start hidden at height 662, ten
 * below a single row of rewards, so they exclude one another. The sample shows two rows: both the
 * list and its background are then 86 taller, 192 instead of 106 and 404 instead of 318.
 */
import { Box, CloseArea, CloseHint, Counter, Image, Label, List, Page, View } from '../kit';
import { MarketValue } from '../kit/listing';

/**
 * Nine entries fill a row of six and a row of three. Quality pictures wrap after seven, so the
 * eighth entry uses pzk_1 again, while counts run from 25 to 225.
 */
const rewards = Array.from({ length: 9 }, (_, i) => ({
  img_quality: `ui/tongyong/pzk_${(i % 7) + 1}.png`,
  image_item: `ui/icon/item_${i + 1}.png`,
  label_count: `${(i + 1) * 25}`,
}));

/** The title springs in, a light runs over it, the rays turn on. */
const show = {
  fps: 30,
  tracks: {
    'box_title.scale': { 0: 0.3, 9: [1, 'backOut'] },
    'img_copy.alpha': { 0: 0, 9: 0.9, 24: [0, 'sineOut'] },
    'img_copy.scale': { 0: 1, 9: 1, 24: [1.35, 'sineOut'] },
    'img_bg1.alpha': { 0: 0, 6: 1 },
  },
} as const;
/**
 * A full turn takes 600 frames, or 20 seconds. Ending on 360 rather than a smaller angle lets a
 * repeat join without a visible jump.
 */
const turn = {
  auto: true,
  fps: 30,
  tracks: {
    'img_rays.angle': { 0: 0, 600: 360 },
  },
} as const;

/**
 * img_copy repeats the title picture in the same rectangle and starts transparent; the show track
 * lights it up, enlarges it to 1.35 and fades it out again.
 */
export default (
  <Page animations={{ ani1: show, ani2: turn }}>
    <CloseArea />
    <Image name="img_rays" skin="ui/tongyong/rays.png" at={[0, 60, 720, 720]} middle />
    <Image name="img_bg1" skin="ui/tongyong/reward.png" at={[0, 420, 720, 318]} sample={{ height: 404 }} />
    <Box name="box_title" at={[110, 330, 500, 150]} middle>
      <Image skin="ui/tongyong/ribbon.png" at={[20, 44, 460, 96]} />
      <Image name="img_title" skin="ui/tongyong/bt_huode.png" at={[90, 44, 320, 80]} middle />
      <Image
        name="img_copy"
        skin="ui/tongyong/bt_huode.png"
        at={[90, 44, 320, 80]}
        blendMode="add"
        alpha={0}
        middle
      />
    </Box>
    <Box name="box_reward" at={[61, 546, 590, 106]}>
      <List
        name="list"
        cell="component.T_wpk2UI"
        repeatX={6}
        spaceX={18}
        spaceY={6}
        at={[0, 0, 590, 106]}
        sample={{ array: rewards, height: 192 }}
      />
    </Box>
    <Box name="box_gz" at={[210, 662, 300, 52]} visible={false}>
      <Label look="white" text="额外" at={[0, 0, 60, 52]} />
      <Counter icon="ui/icon/item_2.png" image="img_reward" label="lab_reward" at={[70, 0]} sample="x200" />
    </Box>
    <Box name="box_value" at={[160, 662, 400, 52]} visible={false}>
      <View name="view_value" at={[0, 0, 400, 52]}>
        <MarketValue />
      </View>
    </Box>
    <Box name="box_tl" at={[110, 662, 500, 52]} visible={false}>
      <Label look="white" text="录音室又有光盘可用了" align="center" at={[0, 0, 500, 52]} />
      <Label name="lab_tl" look="white" at={[0, 0, 500, 52]} />
    </Box>
    <CloseHint />
  </Page>
);
