/*
 * Lays out two stages of the tutors' scoring: first a band with five faces, then a score bar above
 * one row for each tutor. box_2 starts hidden and its rows cover the area of box_1, so the first
 * has to go when the second comes. The faces are placed from the centre outwards: icon0 stands in
 * the middle of the page, and the later ones alternate left and right. Their names count from 0,
 * but their pictures and the rows count from 1, so icon0 belongs with view_1.
 */
import {
  Audience,
  BigNumber,
  Box,
  CloseButton,
  Image,
  Label,
  Page,
  ProgressBar,
  Shade,
  StageLights,
  View,
} from '../kit';

/**
 * Child names repeat in every row, so a label or star must be looked up through its view_ parent.
 * Rows are 184 high at a step of 193; the fifth starts at 772 and ends at 956, just inside the 965
 * of box_content.
 */
const Row = ({ i }: { i: number }) => (
  <View name={`view_${i}`} at={[0, 193 * (i - 1), 694, 184]}>
    <Image skin="ui/luzhi/panel.png" at={[0, 0, 694, 184]} />
    <Image skin="ui/tongyong/head.png" at={[16, 18, 142, 142]} />
    <Image name="image_icon" skin={`ui/icon/daoshi_${i}.png`} at={[26, 27, 122, 122]} />
    <Label name="label_name" look="white" fontSize={30} at={[178, 18, 200, 46]} sample="林大师" />
    {[0, 1, 2, 3, 4].map((n) => (
      <Image name={`star${n}`} skin="ui/tongyong/xing1_1.png" at={[388 + 48 * n, 20, 44, 44]} middle />
    ))}
    <Label
      name="label_score"
      look="white"
      color="#ffe27a"
      fontSize={28}
      at={[178, 68, 490, 44]}
      sample="录制分数+ 3250"
    />
    <Label
      name="label_desc"
      look="white"
      color="#e4d4ff"
      fontSize={24}
      overflow="shrink"
      at={[178, 116, 490, 46]}
      sample="导师评价：副歌一响，我就知道它会红。"
    />
  </View>
);

/** What each tutor has added to the record. */
export default (
  <Page background="ui/luzhi/bg_stage.jpg">
    <StageLights />
    <Audience y={1010} />
    <Shade alpha={0.4} />
    <Box name="box_1" at={[-90, 460, 900, 260]} mouseThrough>
      <Image skin="ui/tongyong/reward.png" at={[0, 0, 900, 260]} />
      <Label look="title" text="导师正在评分……" align="center" at={[0, 24, 900, 70]} />
      {[387, 255, 519, 149, 636].map((x, i) => (
        <Image name={`icon${i}`} skin={`ui/icon/daoshi_${i + 1}.png`} at={[x, 110, 126, 126]} middle />
      ))}
    </Box>
    <Box name="box_2" at={[0, 0, 720, 1280]} visible={false} mouseThrough>
      <Image skin="ui/luzhi_dspj/panel.png" at={[16, 14, 600, 150]} />
      <BigNumber name="clip_Score" value="1284.5万" at={[30, 26, 400, 84]} middle />
      <Image name="image_level" skin="ui/tongyong/item_pingduan4.png" at={[450, 34, 140, 70]} middle />
      <ProgressBar name="progress_Score" value={0.6} at={[44, 116, 544, 28]} />
      <Image name="image_bg" at={[0, 190, 720, 965]} />
      <Box name="box_content" at={[0, 190, 720, 965]} centerY={30}>
        {[1, 2, 3, 4, 5].map((i) => (
          <Row i={i} />
        ))}
      </Box>
    </Box>
    <Box name="box_top" at={[0, 0, 720, 120]} mouseThrough>
      <CloseButton at={[632, 40]} />
    </Box>
  </Page>
);
