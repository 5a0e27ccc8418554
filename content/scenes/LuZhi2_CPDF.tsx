/*
 * Lays out the page with a record's score, a line of comment and a bonus line on one board, over
 * turning rays and a disc. The two animations reach their targets by the names set in the page, so
 * renaming an image, the board or the title means changing its track key too. panel_condition
 * starts hidden in the same rectangle as panel_word, so the two are meant to take turns.
 */
import {
  type Animation,
  Audience,
  BigNumber,
  Box,
  CloseArea,
  CloseHint,
  Image,
  Label,
  Page,
  StageLights,
} from '../kit';

/**
 * Over 240 frames at 24 fps, ten seconds, the rays turn once and the disc twice. Both end on whole
 * turns, so a repeat starts without a jump.
 */
const lights: Animation = {
  fps: 24,
  tracks: { 'image_rays.angle': { 0: 0, 240: 360 }, 'image_disc.angle': { 0: 0, 240: 720 } },
};
/**
 * The board is opaque by frame 5, before its scale overshoots and settles at frame 9, 0.3 seconds
 * in.
 */
const enter: Animation = {
  fps: 30,
  tracks: {
    'box_board.scale': { 0: 0.6, 9: [1, 'backOut'] },
    'box_board.alpha': { 0: 0, 5: 1 },
    'label_title.dy': { 0: -60, 10: [0, 'backOut'] },
  },
};

/** The score counts up. */
export default (
  <Page background="ui/luzhi/bg_gold.jpg" animations={{ dian: lights, cx: enter }}>
    <StageLights />
    <Audience y={900} />
    <Image
      name="image_rays"
      skin="ui/luzhi_xzcd/tu_jq4_3.png"
      at={[-140, 60, 1000, 1000]}
      middle
      alpha={0.8}
    />
    <Image name="image_disc" skin="ui/luzhi/disc.png" at={[190, 210, 340, 340]} middle />
    <Label
      name="label_title"
      look="title"
      fontSize={56}
      text="唱 片 评 分"
      align="center"
      at={[0, 110, 720, 90]}
    />
    <Box name="box_board" at={[30, 470, 660, 400]} middle>
      <Image skin="ui/luzhi/panel_gold.png" at={[0, 0, 660, 400]} />
      <BigNumber name="clip_Score" font="sale" value="1284.5万" at={[20, 50, 620, 120]} middle />
      <Box name="panel_word" at={[30, 190, 600, 120]}>
        <Image skin="ui/luzhi/speech.png" at={[0, 0, 600, 120]} />
        <Label
          name="label_word"
          fontSize={30}
          wordWrap
          align="center"
          at={[24, 8, 552, 98]}
          sample="副歌一响起，全场都跟着唱！"
        />
      </Box>
      <Box name="panel_condition" at={[30, 190, 600, 120]} visible={false} />
      <Box name="box_sl" at={[60, 326, 540, 50]}>
        <Label
          name="label_sl"
          look="white"
          color="#ffe27a"
          align="center"
          at={[0, 0, 540, 48]}
          sample="熟练度加成:唱片分数+12%"
        />
      </Box>
    </Box>
    <CloseArea />
    <CloseHint />
  </Page>
);
