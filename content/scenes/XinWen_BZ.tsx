/*
 * Shows a news page that announces a stage of the star avenue, with a picture above a card of
 * text.
 */
import { Background, Box, CloseArea, CloseHint, Image, Label, Page } from '../kit';

/**
 * The close area comes before box_draft, which covers the same screen; mouseThrough lets presses
 * on its empty parts reach that area.
 */
export default (
  <Page>
    <Background skin="ui/tongyong/bg_violet.jpg" />
    <CloseArea />
    <Box name="box_draft" at={[0, 0, 720, 1280]} mouseThrough>
      <Image skin="ui/tongyong/rays.png" at={[-40, 120, 800, 800]} alpha={0.7} />
      <Image skin="ui/xinwen/tu_xgdd.png" at={[100, 270, 520, 480]} />
      <Image skin="ui/tongyong/card.png" at={[40, 820, 640, 200]} />
      <Image skin="ui/tongyong/ribbon.png" at={[180, 770, 360, 96]} />
      <Label look="title" text="星光大道" align="center" at={[180, 776, 360, 64]} />
      <Label
        name="lab_typer"
        fontSize={32}
        align="center"
        wordWrap
        at={[72, 872, 576, 120]}
        sample="恭喜星辰唱片来到星光大道第3-1关！"
      />
    </Box>
    <CloseHint />
  </Page>
);
