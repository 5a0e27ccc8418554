/*
 * Lays out the login page: a logo, the enter button, the chosen server with a way to change it,
 * and the row for agreeing to the terms. The nodes sit at fixed places on a page 720 wide, and one
 * animation moves the logo and the enter button by their names.
 */
import { Box, Button, CheckBox, Image, Label, Page, Row } from '../kit';

/**
 * Each track key is a node name, a dot and a property, so renaming img_logo or btn_enter also
 * means changing its key here. At 30 frames a second the 90 frames last 3 seconds, with the
 * turning point at 1.5. The first and last values are equal, so a repeat shows no jump.
 */
const float = {
  auto: true,
  fps: 30,
  tracks: {
    'img_logo.dy': { 0: 0, 45: [-14, 'sineInOut'], 90: [0, 'sineInOut'] },
    'btn_enter.scale': { 0: 1, 45: [1.04, 'sineInOut'], 90: [1, 'sineInOut'] },
  },
} as const;

/**
 * Shared by the two agreement buttons. The size 24 equals the font size of the plain labels around
 * them, so the whole row reads as one sentence.
 */
const link = { labelSize: 24, labelColors: '#ffe08f', labelPadding: '0,0,0,0' } as const;

/**
 * The box_version label lands at 1096 + 76 = 1172, inside the strip from 1166 to 1246 that
 * box_bottom takes, so the two would cover each other if both were visible. It starts hidden. The
 * agreement box, on the other hand, starts ticked.
 */
export default (
  <Page background="ui/denglu/tu_beijing.jpg" animations={{ ani1: float }}>
    <Image name="img_logo" skin="ui/denglu/tu_logo.png" at={[80, 150]} />
    <Button name="btn_enter" label="进入游戏" at={[190, 960, 340, 108]} labelSize={42} middle />
    <Box name="box_server" at={[130, 1076, 460, 72]}>
      <Image skin="ui/tongyong/glass.png" at={[0, 0, 460, 72]} />
      <Image name="img_flag" skin="ui/denglu/tu_dian2.png" at={[24, 22]} />
      <Label name="txt_name" look="white" at={[62, 0, 280, 72]} sample="s1 - 新公司" />
      <Label text="换区" color="#ffe08f" at={[348, 0, 56, 72]} />
      <Image skin="ui/tongyong/tu_you.png" at={[406, 18, 36, 36]} />
    </Box>
    <Box name="box_bottom" at={[0, 1166, 720, 80]}>
      <Row at={[0, 0, 720, 72]} justify="center" gap={2}>
        <CheckBox name="btn_check" selected />
        <Label look="white" fontSize={24} text="我已阅读并同意" margin={[0, 0, 0, 12]} />
        <Button
          name="btn_xy"
          skin="ui/tongyong/clear.png"
          label="《用户协议》"
          width={148}
          height={72}
          {...link}
        />
        <Label look="white" fontSize={24} text="和" />
        <Button
          name="btn_ys"
          skin="ui/tongyong/clear.png"
          label="《隐私政策》"
          width={148}
          height={72}
          {...link}
        />
      </Row>
    </Box>
    <Box name="box_version" at={[0, 1096, 720, 100]} visible={false}>
      <Label look="white" fontSize={24} align="center" text="测试版本，数据不会保留" at={[0, 76, 720, 40]} />
    </Box>
  </Page>
);
