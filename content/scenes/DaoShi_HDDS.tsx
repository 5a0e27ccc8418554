import { Background, Box, Button, Image, Label, Page } from '../kit';
import { Genres, Portrait, Stars } from '../kit/tutor';

/** A tutor has joined the company. */
export default (
  <Page>
    <Background skin="ui/tongyong/bg_warm.jpg" />
    <Image name="image_bg" skin="ui/tongyong/rays.png" at={[0, 60, 720, 720]} alpha={0.8} />
    <Image skin="ui/daoshi/bt_xds.png" at={[130, 96, 460, 110]} />
    <Portrait size={400} at={[160, 230]} />
    <Image name="box_yhd" skin="ui/yinyueshangcheng/tu_yhd.png" at={[410, 520, 150, 120]} />
    <Box name="box_name" at={[110, 610, 500, 84]}>
      <Label
        night={[0, 0, 500, 84]}
        name="txt_name"
        fontSize={36}
        align="center"
        at={[60, 8, 380, 64]}
        sample="姜大师"
      />
      <Image skin="ui/icon/wp_pencil.png" at={[432, 18, 48, 48]} />
    </Box>
    <Box name="box_attr" at={[0, 716, 720, 190]}>
      <Image skin="ui/tongyong/card.png" at={[60, 0, 600, 180]} />
      <Stars at={[100, 34]} />
      <Label
        name="txt_max"
        look="soft"
        fontSize={26}
        align="right"
        at={[330, 28, 296, 44]}
        sample="最高星级：5"
      />
      <Genres at={[270, 104]} />
    </Box>
    <Box name="box_desc" at={[60, 920, 600, 130]}>
      <Label
        night={[0, 0, 600, 130]}
        name="txt_desc"
        fontSize={28}
        wordWrap
        align="center"
        at={[30, 10, 540, 106]}
        sample="国乐泰斗，弹琴时连窗外的鸟都会停下。"
      />
    </Box>
    <Button name="btn_close" label="欢 迎" at={[250, 1090]} />
  </Page>
);
