import { Body, Box, Counter, Image, List, MoneyBar, Screen, ShopRefresh } from '../kit';

/** The shop for vouchers of created songs. */
export default (
  <Screen
    title="唱 片 商 店"
    background="ui/gequchuangzuo/bg_shop.jpg"
    money={<MoneyBar only={['dollar', 'yyb', 'diamond']} at={[38, 10]} />}
  >
    <Body>
      <Box at={[14, 186, 692, 70]}>
        <Counter name="box_dhq" icon="ui/icon/item_27.png" label="txt_dhq" add at={[0, 6]} sample="128" />
        <Image name="image_tip" skin="ui/tongyong/tishi_5.png" at={[186, 0]} visible={false} />
      </Box>
      <Box name="box_shop" top={262} bottom={160} left={0} width={720}>
        <List
          name="list_item"
          cell="component.YinYueShangChengT_2UI"
          columns={1}
          gap={10}
          top={0}
          bottom={0}
          left={18}
          width={684}
          hideScrollBar
          sample={3}
        />
      </Box>
    </Body>
    <Box name="box_bottom" at={[0, 1136, 720, 144]} mouseThrough>
      <ShopRefresh at={[18, 0]} />
    </Box>
  </Screen>
);
