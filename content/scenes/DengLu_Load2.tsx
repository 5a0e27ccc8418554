import { Box, Image, Label, Page } from '../kit';

const turn = { auto: true, fps: 30, tracks: { 'image_pro.angle': [[0, 0], [60, 360]] } } as const;
const float = {
  auto: true,
  fps: 30,
  tracks: { 'img_logo.dy': [[0, 0], [45, -14, 'sineInOut'], [90, 0, 'sineInOut']] },
} as const;

export default (
  <Page background="ui/denglu/tu_beijing.jpg" animations={{ ani2: turn, ani1: float }}>
    <Image name="img_logo" skin="ui/denglu/tu_logo.png" x={80} y={150} />
    <Label name="lab_version" look="white" fontSize={24} x={24} y={24} width={260} height={34} sample="版本号：1.0.0" />
    <Label
      name="txt_info1"
      look="white"
      fontSize={20}
      align="right"
      x={300}
      y={14}
      width={396}
      text={'适度游戏益脑，沉迷游戏伤身\n合理安排时间，享受健康生活'}
    />
    <Box name="box_bottom" x={0} y={1165} width={720} height={115}>
      <Image skin="ui/tongyong/shade.png" x={0} y={-170} width={720} height={445} />
      <Label
        name="txt_info"
        look="white"
        align="center"
        leading={6}
        x={20}
        y={-76}
        width={680}
        height={86}
        sample={'录制时选择合适的艺人上阵录制出优秀唱片的概率更大~\n64%'}
      />
      <Box name="box_pro" x={0} y={22} width={720} height={44}>
        <Image skin="ui/tongyong/bar.png" x={80} y={4} width={570} height={38} />
        <Image name="progress_1" skin="ui/denglu/tu_jdt.png" x={88} y={10} width={554} height={24} sample={{ width: 355 }} />
        <Image name="image_pro" skin="ui/denglu/tu_changpian.png" x={405} y={-16} anchorX={0.5} anchorY={0.5} />
      </Box>
    </Box>
  </Page>
);
