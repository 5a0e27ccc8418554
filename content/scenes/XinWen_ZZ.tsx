import { Box, CloseArea, CloseHint, Image, Label, Page } from '../kit';

/** A flash in the middle of the screen, over the city. */
export default (
  <Page>
    <CloseArea />
    <Box name="box_star" at={[0, 360, 720, 560]} mouseThrough>
      <Image skin="ui/tongyong/reward.png" at={[0, 60, 720, 440]} />
      <Image skin="ui/tongyong/rays.png" at={[-10, 40, 420, 420]} alpha={0.55} />
      <Image skin="ui/tongyong/ribbon.png" at={[180, 10, 360, 96]} />
      <Label look="title" text="重磅新闻" align="center" at={[180, 16, 360, 64]} />
      <Image skin="ui/tongyong/head.png" at={[64, 150, 220, 220]} />
      <Image name="image_ava" skin="ui/icon/star_2.png" at={[82, 166, 184, 184]} />
      <Label
        name="lab_typer"
        look="white"
        fontSize={32}
        wordWrap
        valign="top"
        leading={8}
        at={[316, 160, 368, 260]}
        sample="当红艺人雨桐正式签约星辰唱片，粉丝们一片欢呼！"
      />
    </Box>
    <CloseHint />
  </Page>
);
