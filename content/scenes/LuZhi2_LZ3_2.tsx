import { Box, Label, Page, Shade, SkillBanner } from '../kit';

/** Points to be joined by one line, in their order. */
export default (
  <Page background="ui/luzhi/bg_blue.jpg">
    <Shade alpha={0.4} />
    <Label
      look="white"
      color="#c8f4ff"
      fontSize={30}
      text="按住并依次连接所有音符"
      align="center"
      at={[0, 40, 720, 60]}
    />
    <Box name="box_line" at={[0, 0, 720, 1280]} mouseThrough />
    <Box name="box_game" at={[0, 0, 720, 1280]} />
    <SkillBanner y={500} />
  </Page>
);
