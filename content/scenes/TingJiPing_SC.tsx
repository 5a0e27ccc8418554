import { Box, Image, Label, List, View } from '../kit';

/** Planes to buy. */
export default (
  <View width={720} height={1280}>
    <Image skin="ui/tingjiping/bg_hangar.jpg" at={[0, 0, 720, 1600]} mouseEnabled />
    <Label
      night={[60, 182, 600, 46]}
      fontSize={24}
      align="center"
      text="每种飞机都可以拥有一架"
      at={[70, 184, 580, 42]}
    />
    <Box name="box_shop" left={0} width={720} top={240} bottom={0}>
      <List
        name="list_shop"
        cell="component.TingJiPingT_FJSC2UI"
        columns={1}
        gap={10}
        left={14}
        width={692}
        top={0}
        bottom={10}
        hideScrollBar
        sample={5}
      />
    </Box>
  </View>
);
