import { Audience, Box, Image, Label, Page, ProgressBar, RichText, Shade, StageLights } from '../kit';

/** Notes to be struck, held and struck together in time. */
export default (
  <Page background="ui/luzhi/bg_blue.jpg">
    <StageLights />
    <Audience y={1010} />
    <Shade alpha={0.4} />
    <Box name="box_top" at={[0, 0, 720, 130]} mouseThrough>
      <Image skin="ui/luzhi/panel_blue.png" at={[12, 14, 696, 104]} />
      <Image name="image_disc" skin="ui/luzhi/disc.png" at={[52, 18, 90, 90]} middle />
      <Image name="img_head" skin="ui/icon/cp_1.jpg" at={[26, 24, 78, 78]} />
      <ProgressBar name="progress_day" tone="pink" value={0.4} at={[160, 80, 520, 24]} />
      <Box name="box_score" at={[160, 20, 520, 60]}>
        <Label
          name="label_Score"
          look="white"
          color="#ffe27a"
          fontSize={48}
          align="center"
          at={[0, 0, 520, 60]}
          sample="12850"
        />
      </Box>
    </Box>
    <Label
      name="label_combo"
      look="white"
      color="#ffe27a"
      fontSize={52}
      align="center"
      at={[160, 130, 400, 70]}
      middle
      mouseEnabled={false}
      sample="连击 ×12"
    />
    <Box name="box_ways" at={[0, 100, 720, 1100]} mouseEnabled={false} />
    <Box name="box_stage" at={[0, 100, 720, 1100]} />
    <Label
      name="label_timer"
      look="white"
      color="#ffe27a"
      fontSize={140}
      align="center"
      at={[160, 520, 400, 200]}
      mouseEnabled={false}
      sample="2"
    />
    <Box name="box_start" at={[0, 400, 720, 220]} alpha={0} mouseThrough>
      <Image skin="ui/tongyong/reward.png" at={[0, 0, 720, 220]} />
      <Label look="title" fontSize={64} text="节 奏 创 作" align="center" at={[0, 36, 720, 90]} />
      <Label look="white" text="跟着音乐点击音符" align="center" at={[0, 134, 720, 44]} />
    </Box>
    <RichText
      name="label_guide"
      look="white"
      fontSize={38}
      align="center"
      at={[20, 900, 680, 70]}
      sample="当参考圈接近边缘时点击"
    />
    <Box name="box_tips" at={[0, 880, 720, 300]} visible={false} mouseThrough>
      <Image skin="ui/icon/npc_1.png" at={[10, 80, 210, 210]} />
      <Box name="image_headTips" at={[210, 60, 490, 160]} middle>
        <Image skin="ui/luzhi/speech.png" at={[0, 0, 490, 160]} />
        <Label
          name="label_headTips"
          fontSize={32}
          wordWrap
          align="center"
          at={[24, 16, 442, 120]}
          sample="跟着节奏，一起来试试吧！"
        />
      </Box>
    </Box>
  </Page>
);
