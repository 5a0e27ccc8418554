import { Body, Box, Counter, List, Screen, ShopRefresh } from '../kit';

/** What can be had for the coins of the festival. */
export default (
  <Screen
    title="音乐节商店"
    money={[
      <Counter
        name="box_coin"
        icon="ui/icon/item_16.png"
        label="label_coin"
        add
        at={[16, 12]}
        sample="860"
      />,
      <Counter name="box_diamond" icon="ui/icon/item_1.png" label="label_diamond" add at={[226, 12]} />,
    ]}
    background="ui/yinyuejie/bg_shop.jpg"
  >
    <Body>
      <Box name="box_shop" at={[0, 190, 720, 950]} top={190} bottom={144} mouseThrough>
        <List
          name="list_item"
          cell="component.YinYueShangChengT_2UI"
          columns={1}
          gap={10}
          at={[18, 0, 684, 950]}
          top={0}
          bottom={0}
          hideScrollBar
          sample={3}
        />
      </Box>
    </Body>
    <Box name="box_bottom" at={[0, 1146, 720, 134]} mouseThrough>
      <ShopRefresh at={[18, 0]} />
    </Box>
  </Screen>
);
