import { Box, Button, CheckBox, Image, Label, Page, Row } from '../kit';

const float = {
  auto: true,
  fps: 30,
  tracks: {
    'img_logo.dy': [[0, 0], [45, -14, 'sineInOut'], [90, 0, 'sineInOut']],
    'btn_enter.scale': [[0, 1], [45, 1.04, 'sineInOut'], [90, 1, 'sineInOut']],
  },
} as const;

const link = { labelSize: 24, labelColors: '#ffe08f' } as const;

export default (
  <Page background="ui/denglu/tu_beijing.jpg" animations={{ ani1: float }}>
    <Image name="img_logo" skin="ui/denglu/tu_logo.png" x={80} y={150} />
    <Box name="box_server" x={110} y={830} width={500} height={84}>
      <Image skin="ui/tongyong/glass.png" x={0} y={0} width={500} height={84} />
      <Image name="img_flag" skin="ui/denglu/tu_dian2.png" x={28} y={28} />
      <Label name="txt_name" look="white" fontSize={30} x={70} y={0} width={290} height={84} sample="s1 - 新公司" />
      <Label text="换区" fontSize={26} color="#ffe08f" x={376} y={0} width={60} height={84} />
      <Image skin="ui/tongyong/tu_you.png" x={438} y={24} width={36} height={36} />
    </Box>
    <Button name="btn_enter" label="进入游戏" x={190} y={946} width={340} height={108} labelSize={42} anchorX={0.5} anchorY={0.5} />
    <Box name="box_bottom" x={0} y={1120} width={720} height={120}>
      <Row x={0} y={0} width={720} height={72} justify="center" gap={2}>
        <CheckBox name="btn_check" selected />
        <Label look="white" fontSize={24} text="我已阅读并同意" margin={[0, 0, 0, 12]} />
        <Button name="btn_xy" skin="ui/tongyong/clear.png" label="《用户协议》" width={148} height={72} {...link} />
        <Label look="white" fontSize={24} text="和" />
        <Button name="btn_ys" skin="ui/tongyong/clear.png" label="《隐私政策》" width={148} height={72} {...link} />
      </Row>
    </Box>
    <Box name="box_version" x={0} y={1096} width={720} height={100} visible={false}>
      <Label look="white" fontSize={24} align="center" text="测试版本，数据不会保留" x={0} y={30} width={720} height={40} />
    </Box>
  </Page>
);
