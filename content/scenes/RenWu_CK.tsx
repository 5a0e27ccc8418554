import { Box, Button, CloseArea, CloseHint, Image, Label, Page, Sheet } from '../kit';

/** An honour in its full splendour. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[40, 170, 640, 640]} />
    <Image name="image_quality" skin="ui/renwu_hz/tu_di3.png" at={[210, 340, 300, 300]} />
    <Image name="image_icon" skin="ui/renwu_hz/tu_jiangbei.png" at={[270, 388, 180, 180]} />
    <Box at={[90, 690, 540, 230]}>
      <Sheet />
      <Label
        name="lab_name"
        look="heading"
        fontSize={40}
        align="center"
        at={[30, 34, 480, 60]}
        sample="金牌颁奖嘉宾"
      />
      <Label
        name="txt_desc"
        look="soft"
        align="center"
        wordWrap
        at={[40, 100, 460, 90]}
        sample="获得48次评奖第一(3/48)"
      />
    </Box>
    <Button name="btn_left" skin="prev" at={[80, 450]} />
    <Button name="btn_right" skin="next" at={[564, 450]} />
    <CloseHint />
  </Page>
);
