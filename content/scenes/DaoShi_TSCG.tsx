/*
 * Shows an old and a new value side by side under a title that springs in. Only row 0 has
 * contents; rows 1 to 3 are empty, hidden boxes spaced 70 apart, so row 1 stands at y 660.
 */
import { Box, CloseArea, CloseHint, Image, Label, Page, Ribbon } from '../kit';

/**
 * The title grows during frames 0 to 10, and the new value waits at scale 0 until frame 8, then
 * springs to full size by frame 18. The old value has no track and stays readable throughout.
 */
const appear = {
  fps: 30,
  tracks: {
    'box_title.scale': { 0: 0.4, 10: [1, 'backOut'] },
    'box_title.alpha': { 0: 0, 5: 1 },
    'box_new.scale': { 0: 0, 8: 0, 18: [1, 'backOut'] },
  },
} as const;

/** What a collection, or all that a tutor wears, gives now. */
export default (
  <Page animations={{ ani1: appear }}>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[60, 240, 600, 600]} alpha={0.7} />
    <Image skin="ui/tongyong/window.png" at={[4, 480, 712, 260]} mouseEnabled />
    <Box name="box_title" at={[110, 420, 500, 110]} middle>
      <Ribbon title="提 升 成 功" at={[30, 0]} width={440} />
    </Box>
    <Box name="box_attr0" at={[44, 590, 632, 64]}>
      <Image name="image_old" skin="ui/tongyong/item_3.png" at={[0, 8, 48, 48]} />
      <Label name="txt_old" look="price" fontSize={32} at={[56, 4, 214, 56]} sample="属性+1250" />
      <Image skin="ui/tongyong/tu_you.png" at={[284, 8, 48, 48]} />
      <Box name="box_new" at={[352, 0, 280, 64]} middle>
        <Image name="image_new" skin="ui/tongyong/item_3.png" at={[0, 8, 48, 48]} />
        <Label name="txt_new" look="good" fontSize={34} at={[56, 4, 224, 56]} sample="属性+1480" />
      </Box>
    </Box>
    {[1, 2, 3].map((i) => (
      <Box name={`box_attr${i}`} at={[44, 590 + 70 * i, 632, 64]} visible={false} />
    ))}
    <CloseHint />
  </Page>
);
