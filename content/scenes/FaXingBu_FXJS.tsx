/*
 * Lays out the result page for an idea, with a win picture and a fail picture in the same place.
 * The win box starts shown and the fail box hidden, so a failure has to switch both. The
 * animations find their targets by element name, so a renamed element loses its motion.
 */
import { Box, CloseArea, CloseHint, Icon, Image, ItemCell, Label, Page } from '../kit';

/**
 * The rewards are held at zero until frame 10 and are full size at frame 20, so they follow the
 * title, which settles at frame 12.
 */
const appear = {
  fps: 30,
  tracks: {
    'image_title.scale': { 0: 0, 12: [1, 'backOut'] },
    'box_reward.scale': { 0: 0, 10: 0, 20: [1, 'backOut'] },
  },
} as const;
/**
 * The stars pulse in opposition: one grows to 1.25 while the other shrinks to 0.9. Both end on
 * their first value, so a repeat shows no jump.
 */
const twinkle = {
  fps: 30,
  tracks: {
    'img_star0.scale': { 0: 1, 15: [1.25, 'sineOut'], 30: [1, 'sineIn'] },
    'img_star1.scale': { 0: 1.2, 15: [0.9, 'sineOut'], 30: [1.2, 'sineIn'] },
  },
} as const;
/**
 * At 30 fps the 300 frames make one full turn in ten seconds.
 */
const shine = { fps: 30, tracks: { 'img_light.angle': { 0: 0, 300: 360 } } } as const;

/** How the idea of somebody has worked out. */
export default (
  <Page animations={{ ani_in: appear, ani_star: twinkle, ani_light: shine }}>
    <CloseArea />
    <Box name="box_light" at={[-40, 150, 800, 800]} mouseEnabled={false}>
      <Image name="img_light" skin="ui/tongyong/rays.png" at={[0, 0, 800, 800]} alpha={0.8} middle />
    </Box>
    <Box name="box_win" at={[0, 300, 720, 300]} mouseEnabled={false}>
      <Icon picture="trophy" at={[250, 10]} size={220} />
      <Image name="img_star0" skin="ui/tongyong/xing1_1.png" at={[160, 60, 76, 76]} middle />
      <Image name="img_star1" skin="ui/tongyong/xing1_1.png" at={[486, 60, 76, 76]} middle />
    </Box>
    <Box name="box_fail" at={[0, 300, 720, 300]} visible={false} mouseEnabled={false}>
      <Icon picture="thumbs-up" at={[260, 20]} size={200} />
    </Box>
    <Image name="image_title" skin="ui/faxingbu/tu_cg2.png" at={[140, 540, 440, 110]} middle />
    <Image skin="ui/tongyong/reward.png" at={[0, 660, 720, 280]} />
    <Label
      name="txt_desc"
      look="white"
      fontSize={28}
      align="center"
      wordWrap
      at={[60, 676, 600, 84]}
      sample="采用阿乐的意见获得巨大成功,是时候庆功了!"
    />
    <Box name="box_reward" at={[160, 776, 400, 130]} middle>
      {[0, 1, 2].map((i) => (
        <ItemCell name={`view_item${i}`} size={116} at={[10 + 132 * i, 6]} />
      ))}
    </Box>
    <CloseHint />
  </Page>
);
