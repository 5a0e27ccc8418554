import { Box, Button, Image, Label, List, View } from '../../kit';

/** What the coins of the world draft buy. */
export default (
  <View width={720} height={1104}>
    <Box name="box_shop" left={0} right={0} top={0} bottom={0} mouseThrough>
      <List
        name="list_shop"
        cell="component.YinYueShangChengT_2UI"
        columns={1}
        gap={10}
        left={18}
        top={0}
        bottom={140}
        width={684}
        hideScrollBar
        sample={3}
      />
      <Box width={684} height={120} left={18} bottom={10}>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 684, 120]} />
        <Label name="txt_shop_time" look="soft" at={[24, 34, 330, 48]} sample="下次刷新时间：05:30:12" />
        <Image skin="ui/tongyong/night.png" at={[376, 36, 112, 44]} />
        <Image skin="ui/icon/item_1.png" at={[360, 34, 48, 48]} />
        <Label name="txt_cost" look="white" align="center" at={[408, 36, 76, 44]} sample="20" />
        <Button name="btn_refresh" label="刷 新" skin="small" width={160} at={[502, 22]} />
      </Box>
    </Box>
  </View>
);
