import { Box, CloseArea, CloseHint, Digits, Image, Label, Page, Ribbon } from '../kit';

/** All four pieces of an artist have reached the next level of the master. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[30, 270, 660, 660]} alpha={0.7} />
    <Image skin="ui/tongyong/window.png" at={[100, 420, 520, 400]} />
    <Ribbon title="强 化 大 师" width={460} at={[130, 376]} />
    <Image skin="ui/icon/wp_trophy.png" at={[290, 490, 140, 140]} />
    <Label look="heading" fontSize={32} align="center" text="装备强化大师" at={[100, 640, 520, 50]} />
    <Box name="box_lv" flow="row" justify="center" align="center" gap={8} at={[100, 694, 520, 80]}>
      <Label look="price" fontSize={40} text="Lv." />
      <Digits name="font_lv" font="big" sample="3" />
    </Box>
    <CloseHint />
  </Page>
);
