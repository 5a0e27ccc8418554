import { Box, CloseArea, CloseHint, Image, Label, Page, Ribbon, View } from '../kit';

/** An outfit has come into the wardrobe. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[0, 190, 720, 720]} />
    <Box at={[110, 300, 500, 110]}>
      <Ribbon title="获 得 造 型" at={[30, 0]} width={440} />
    </Box>
    <View name="view_dress" view="component.YiGui_TUI" at={[240, 430]} scale={1.6} />
    <Label
      glass={[150, 800, 420, 60]}
      name="txt_effect"
      color="#ffe27a"
      fontSize={30}
      align="center"
      at={[160, 802, 400, 54]}
      sample="效果：全属性+5%"
    />
    <CloseHint />
  </Page>
);
