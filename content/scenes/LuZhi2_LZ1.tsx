/*
 * Lays out the performance of a song: five performer views on a lit stage, a score panel above
 * them, a progress strip near the bottom, speech bubbles, and result overlays. The groups are
 * plain arrays of elements that the page lists in a fixed order, so the stage and score come
 * first, the results with their shade come later, and the skip button comes last. Overlays start
 * out of sight in different ways: some have visible set to false, some have alpha 0, and box_end
 * sits at x -720, one page width to the left.
 */
import {
  Audience,
  BigNumber,
  Box,
  Button,
  HeadAndName,
  Image,
  Label,
  Page,
  ProgressBar,
  RecordIcon,
  Shade,
  Sprite,
  StageLights,
  View,
} from '../kit';

/**
 * Two places in the upper row at y 184, three in the lower row at y 465. The index decides the
 * name, so [273, 465] at index 3 becomes box_Stage4; reordering the entries moves the numbered
 * views.
 */
const places = [
  [164, 184],
  [395, 184],
  [48, 465],
  [273, 465],
  [510, 465],
] as const;
/**
 * Shared by image_way and sprite_mask so that both cover exactly the same rectangle. The stage
 * markers do not read it: they step by 123, a fifth of the width 615, and marker 5 starts at 30 +
 * 615 = 645, 22 short of the strip's right end at 667. A new width or x here needs new numbers
 * there too.
 */
const bar = { at: [52, 1148, 615, 26] } as const;

/** The score, how good that is, and the disc that turns. */
const score = [
  <Image skin="ui/luzhi/panel.png" at={[128, 18, 576, 150]} />,
  <Image skin="ui/luzhi/disc.png" at={[12, 6, 172, 172]} />,
  <RecordIcon name="view_cp" size={104} at={[46, 40]} />,
  <Image name="image_gold" skin="ui/icon/wp_trophy.png" at={[6, 112, 60, 60]} visible={false} />,
  <BigNumber name="clip_Score" font="sale" value="1284.5万" at={[90, 34, 540, 120]} middle scale={0.7} />,
  <Image name="image_level" skin="ui/tongyong/item_pingduan4.png" at={[560, 48, 130, 65]} middle />,
  <ProgressBar name="progress_Score" value={0.6} at={[204, 130, 470, 28]} />,
];

/** Where the song is. */
const way = [
  <Image skin="ui/tongyong/night.png" at={[44, 1142, 632, 38]} />,
  <Image name="image_way" skin="ui/tongyong/bar$bar.png" {...bar} />,
  <Sprite name="sprite_mask" {...bar} />,
  [1, 2, 3, 4, 5].map((i) => [
    <Image
      name={`image_showStage${i}`}
      skin="ui/luzhi2/tu_dian3.png"
      at={[30 + 123 * i, 1139]}
      alpha={0}
      middle
    />,
    <Image name={`image_stage${i}`} skin="ui/luzhi2/tu_dian1.png" at={[30 + 123 * i, 1139]} />,
  ]),
];

/**
 * The two hidden boxes need different handling: box_dcHead is held back by alpha 0, box_zj by
 * visible false, so setting the wrong property leaves either one unseen. The glass rectangle given
 * to label_zjName spans y 150 to 244 and so lies behind label_zjDesc as well.
 */
const talk = [
  <Box name="box_Tips1" at={[40, 840, 300, 74]} middle>
    <Image name="image_Tips1" skin="ui/luzhi/speech.png" at={[0, 0, 260, 70]} />
    <Label name="label_Tips1" fontSize={24} at={[25, 0, 250, 64]} sample="太好听了吧！" />
  </Box>,
  <Box name="box_Tips2" at={[390, 900, 300, 74]} middle>
    <Image name="image_Tips2" skin="ui/luzhi/speech.png" at={[0, 0, 260, 70]} />
    <Label name="label_Tips2" fontSize={24} at={[25, 0, 250, 64]} sample="再来一首！" />
  </Box>,
  <Box name="box_dcHead" at={[0, 760, 402, 190]} alpha={0} mouseThrough>
    <Image name="image_star" skin="ui/icon/star_4.png" at={[10, 20, 130, 130]} />
    <Box name="box_dcTips" at={[0, 40, 402, 130]}>
      <Image skin="ui/luzhi/speech.png" at={[10, 0, 392, 120]} />
      <Label
        name="label_dc"
        fontSize={24}
        wordWrap
        align="center"
        at={[30, 8, 352, 98]}
        sample="市场正热，这首歌一定大卖！"
      />
    </Box>
  </Box>,
  <Box name="box_zj" at={[9, 270, 290, 250]} visible={false}>
    <HeadAndName name="view_head" at={[90, 32]} />
    <Label
      glass={[0, 150, 290, 94]}
      name="label_zjName"
      color="#ffe27a"
      fontSize={24}
      align="center"
      at={[8, 154, 274, 40]}
      sample="小糖果"
    />
    <Label
      name="label_zjDesc"
      look="white"
      fontSize={24}
      align="center"
      at={[8, 196, 274, 40]}
      sample="前来助阵！"
    />
  </Box>,
];

/** What a round of the song has brought, and the end of the song. */
const results = [
  <Shade name="sprite_black" alpha={0.66} visible={false} />,
  <Box name="box_handScore" at={[0, 380, 720, 250]} visible={false}>
    <Box name="box_score" at={[0, 0, 720, 250]} middle>
      <Image skin="ui/tongyong/reward.png" at={[0, 0, 720, 250]} />
      <Image name="image_stage" skin="ui/luzhi2/tu_xqjd2.png" at={[275, 32]} />
      <Label
        name="label_handScore"
        look="white"
        color="#ffe27a"
        fontSize={80}
        align="center"
        at={[0, 112, 720, 100]}
        sample="12850"
      />
    </Box>
  </Box>,
  <Box name="box_end" at={[-720, 460, 720, 340]} mouseThrough>
    <Image skin="ui/tongyong/reward.png" at={[0, 0, 720, 340]} />
    <Image name="image_endHead" skin="ui/icon/npc_1.png" at={[30, 60, 220, 220]} middle />
    <Box name="image_end" at={[262, 80, 430, 180]} middle>
      <Image skin="ui/luzhi/speech.png" left={0} right={0} top={0} bottom={0} />
      <Label
        name="label_end"
        fontSize={30}
        wordWrap
        align="center"
        valign="top"
        at={[24, 30, 382, 110]}
        sample="太棒了，这首歌会火遍全城！"
      />
    </Box>
  </Box>,
];

/** The song is performed. */
export default (
  <Page background="ui/luzhi/bg_stage.jpg">
    <StageLights />
    {places.map((at, i) => (
      <View name={`box_Stage${i + 1}`} view="kit.PerformerUI" at={at} />
    ))}
    {score}
    <Audience y={900} />
    {way}
    {talk}
    {results}
    <Box name="box_node" at={[0, 0, 720, 1280]} mouseEnabled={false} />
    <Box name="box_bottom" at={[0, 1190, 720, 90]} mouseThrough>
      <Button name="btn_skip" label="跳 过" skin="small_blue" at={[566, 4]} />
    </Box>
  </Page>
);
