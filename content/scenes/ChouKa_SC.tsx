import { Background, Box, CloseButton, Counter, List, Page, ShopRefresh } from '../kit';

/** The shop for the points of draws. */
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
    <ShopRefresh name="image_refresh_btm" at={[18, 1018]} />
    <Box name="box_top" at={[0, 0, 720, 80]} mouseThrough>
      <Counter name="btn_jf" icon="ui/icon/item_37.png" label="label_jf" add at={[16, 12]} sample="1280" />
      <Counter
        name="btn_diamond"
        icon="ui/icon/item_1.png"
        label="label_diamond"
        add
        at={[226, 12]}
        sample="1280"
      />
      <CloseButton x={632} y={0} />
    </Box>
  </Page>
);
