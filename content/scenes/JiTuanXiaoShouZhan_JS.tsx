import { Box, CloseArea, CloseHint, Image, ItemCell, Label, Page, Ribbon } from '../kit';

/** What a goal of the sales war brings. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[-40, 160, 800, 800]} />
    <Box at={[0, 0, 720, 1280]} mouseThrough>
      <Image skin="ui/tongyong/window.png" at={[30, 430, 660, 290]} />
      <Ribbon title="目 标 奖 励" y={390} centerX={0} />
      <Label
        name="label_desc"
        align="center"
        wordWrap
        at={[60, 490, 600, 60]}
        sample="恭喜您的商会完成了销售战节点目标"
      />
      <Box name="box_reward" at={[89, 572, 600, 110]} mouseThrough>
        {[0, 1, 2, 3, 4].map((i) => (
          <ItemCell name={`view_item${i}`} size={96} at={[112 * i, 0]} />
        ))}
      </Box>
    </Box>
    <CloseHint />
  </Page>
);
