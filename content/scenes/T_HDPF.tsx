import { Box, CloseArea, CloseHint, Counter, Image, ItemCell, Label, Page, Ribbon } from '../kit';

/** An outfit that is in the wardrobe already has become something else. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[60, 250, 600, 600]} alpha={0.7} />
    <Image skin="ui/tongyong/window.png" at={[80, 430, 560, 380]} mouseEnabled />
    <Ribbon title="获 得 造 型" at={[140, 390]} width={440} />
    <ItemCell name="view_item" size={150} at={[285, 506]} />
    <Label look="soft" align="center" text="已拥有该造型，自动转换为" at={[100, 672, 520, 44]} />
    <Box at={[262, 722, 196, 60]}>
      <Counter icon="ui/icon/item_14.png" image="img_reward" label="lab_reward" sample="x40" />
    </Box>
    <CloseHint />
  </Page>
);
