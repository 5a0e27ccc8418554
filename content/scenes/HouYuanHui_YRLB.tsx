import { Box, CloseButton, Icon, Image, Label, List, Page, TabButton, View } from '../kit';

/** Whose club is looked at, and who could have the next. */
export default (
  <Page>
    <Box name="box_tween_open" at={[0, 150, 560, 1000]}>
      <Image skin="ui/tongyong/window.png" at={[-30, 0, 560, 1000]} mouseEnabled />
      <TabButton name="btn_check" label="后援会" at={[22, 26, 200, 76]} selected />
      <TabButton name="btn_check_1" label="可创建" at={[232, 26, 200, 76]} />
      <List
        name="list"
        cell="component.HouYuanHuiT_YRLBUI"
        columns={1}
        gap={10}
        at={[22, 116, 470, 850]}
        hideScrollBar
        sample={5}
      />
      <View name="box_empty" at={[22, 380, 470, 240]} visible={false}>
        <Icon picture="sparkling-heart" size={120} at={[175, 0]} />
        <Label name="label_tips1" look="soft" align="center" at={[0, 130, 470, 44]} />
        <Label name="label_tips2" look="soft" align="center" at={[0, 176, 470, 44]} />
      </View>
      <CloseButton at={[470, -18]} />
    </Box>
  </Page>
);
