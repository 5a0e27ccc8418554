import { Box, CloseArea, CloseHint, Image, Label, Page, Ribbon } from '../kit';

/** An artist has a new title. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[30, 260, 660, 660]} alpha={0.8} />
    <Image skin="ui/tongyong/window.png" at={[60, 470, 600, 400]} />
    <Ribbon title="荣 获 称 号" width={460} at={[130, 432]} />
    <Image name="image_title" skin="ui/chengjiu/tu_ch5.png" at={[165, 556, 390, 120]} />
    <Box at={[90, 704, 540, 130]}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 540, 130]} />
      <Label
        name="label_old_attr0"
        align="center"
        wordWrap
        at={[12, 10, 220, 108]}
        sample="录制唱片时属性+6%"
      />
      <Image skin="ui/tongyong/tu_you.png" at={[246, 41, 48, 48]} />
      <Label
        name="label_new_attr0"
        look="good"
        align="center"
        wordWrap
        at={[308, 10, 220, 108]}
        sample="录制唱片时属性+8%"
      />
    </Box>
    <CloseHint />
  </Page>
);
