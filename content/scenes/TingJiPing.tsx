import { Badge, Body, Box, Button, Counter, Image, MoneyBar, Screen, Tabs, View } from '../kit';

/** Where the private planes stand: flights, the hangar, and other planes to buy. */
export default (
  <Screen
    money={[
      <Counter
        name="box_mater"
        icon="ui/icon/wp_nut-and-bolt.png"
        label="txt_mater"
        add
        at={[16, 12]}
        sample="128"
      />,
      <MoneyBar only={['diamond']} at={[226, 12]} />,
      <Image skin="ui/tingjiping/bt_tjp.png" at={[450, 6]} />,
      <Tabs name="btn_tab" labels={['派 遣', '飞机管理', '飞机商店']} at={[16, 82, 508, 74]} />,
      <Badge name="image_0" at={[154, 78]} visible={false} sample={{ visible: true }} />,
      <Badge name="image_1" at={[326, 78]} visible={false} />,
      <Button name="image_doubt" skin="help" at={[542, 78]} />,
    ]}
    background="ui/tingjiping/bg_map.jpg"
  >
    <Body>
      <Box name="box_pages" left={0} right={0} top={0} bottom={0} mouseThrough>
        <View name="view_tour" view="TingJiPing_PQUI" left={0} right={0} top={0} bottom={0} />
        <View
          name="view_manage"
          view="TingJiPing_GLUI"
          left={0}
          right={0}
          top={0}
          bottom={0}
          visible={false}
        />
        <View name="view_shop" view="TingJiPing_SCUI" left={0} right={0} top={0} bottom={0} visible={false} />
      </Box>
    </Body>
  </Screen>
);
