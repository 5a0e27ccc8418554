import { Background, Box, Button, CloseButton, Image, Label, List, Page } from '../kit';

/** What the player has, with a button to get more. */
const money = (name: string, item: number, x: number) => (
  <Box at={[x, 12, 250, 56]}>
    <Image skin="ui/tongyong/glass.png" at={[14, 6, 226, 44]} />
    <Image skin={`ui/icon/item_${item}.png`} at={[0, 2, 52, 52]} />
    <Label name={`label_${name}`} look="white" align="center" at={[58, 6, 124, 44]} sample="1280" />
    <Button name={`btn_${name}`} skin="add" at={[186, 0]} scale={0.72} />
  </Box>
);

export default (
  <Page>
    <Background skin="ui/tongyong/bg_shop.jpg" />
    <Box name="box_list_item" at={[0, 80, 720, 944]}>
      <Box name="box_shop" at={[0, 0, 720, 944]}>
        <List
          name="list_item"
          cell="component.YinYueShangChengT_2UI"
          columns={1}
          gap={10}
          at={[18, 0, 684, 944]}
          hideScrollBar
          sample={3}
        />
      </Box>
    </Box>
    <Box name="image_refresh_btm" at={[18, 1018, 684, 120]}>
      <Image skin="ui/tongyong/card.png" at={[0, 8, 684, 112]} />
      <Label name="txt_refresh_timer" look="soft" at={[24, 36, 330, 48]} sample="下次刷新时间:05:30:12" />
      <Image skin="ui/tongyong/night.png" at={[372, 38, 112, 44]} />
      <Image skin="ui/icon/item_1.png" at={[356, 36, 48, 48]} />
      <Label name="txt_num" look="white" align="center" at={[404, 38, 76, 44]} sample="30" />
      <Button name="btn_refresh" label="刷 新" skin="small" width={160} at={[502, 24]} />
    </Box>
    <Box name="box_top" at={[0, 0, 720, 80]} mouseThrough>
      {money('jf', 37, 16)}
      {money('diamond', 1, 286)}
      <CloseButton x={632} y={0} />
    </Box>
  </Page>
);
