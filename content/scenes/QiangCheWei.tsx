import { Body, Box, Counter, Image, Screen, Tabs, View } from '../kit';

/** The garage, the workshop and the dealer. */
export default (
  <Screen
    title={<Image name="image_title" skin="ui/qiangchewei/bt_ck.png" />}
    money={
      <Box at={[0, 0, 620, 76]} mouseThrough>
        <Counter name="box_coin" icon="ui/icon/item_30.png" label="label_coin" add at={[16, 12]} />
        <Counter name="box_diamond" icon="ui/icon/item_1.png" label="label_diamond" add at={[230, 12]} />
      </Box>
    }
    background="ui/qiangchewei/bg_garage.jpg"
  >
    <Body>
      <Tabs name="btn_tab" labels={['车 库', '制 造', '4S商城']} at={[60, 190, 600, 76]} />
      <Image name="image_red0" skin="ui/hud/tu_tips1.png" at={[232, 182]} visible={false} />
      <Image name="image_red1" skin="ui/hud/tu_tips1.png" at={[436, 182]} visible={false} />
      <Box name="box_tab" at={[0, 290, 720, 970]} top={290} bottom={20} mouseThrough>
        <View name="view_garage" view="QiangCheWei_CKUI" at={[0, 0]} top={0} bottom={0} />
        <View name="view_make" view="QiangCheWei_ZZCJUI" at={[0, 0]} visible={false} />
        <View name="view_shop" view="QiangCheWei_SSSCUI" at={[0, 0]} visible={false} />
      </Box>
    </Body>
  </Screen>
);
