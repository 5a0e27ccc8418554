import { Body, Box, Counter, List, Screen, ShopRefresh } from '../kit';

/** What star-glow coins buy. */
export default (
  <Screen
    title="星 辉 商 店"
    money={[
      <Counter name="box_xhb" icon="ui/icon/item_14.png" label="label_xhb" add at={[16, 12]} sample="860" />,
      <Counter name="box_diamond" icon="ui/icon/item_1.png" label="label_diamond" add at={[226, 12]} />,
    ]}
    background="ui/xingguangdadao/bg_shop.jpg"
  >
    <Body>
      <Box name="box_shop" left={0} right={0} top={190} bottom={0} mouseThrough>
        <List
          name="list_item"
          cell="component.YinYueShangChengT_2UI"
          columns={1}
          gap={10}
          left={18}
          top={0}
          bottom={146}
          width={684}
          hideScrollBar
          sample={3}
        />
        <ShopRefresh left={18} bottom={14} />
      </Box>
    </Body>
  </Screen>
);
