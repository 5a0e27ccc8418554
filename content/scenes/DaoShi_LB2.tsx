/*
 * Puts two pages under one pair of tabs: view_tutor, visible at first, and view_tuJian, hidden in
 * the same area. Each has its own row of filter tabs above its own list, so the two filters keep
 * separate names and labels.
 */
import { Box, Button, Label, List, MoneyBar, Screen, Tabs, View } from '../kit';
import { Empty } from '../kit/tutor';

/**
 * Goes to the screen through its money property rather than among the children. The tabs end at y
 * 146, and the filter rows of both views begin at 100 + 60 = 160, so moving either affects the
 * gap.
 */
const top = [
  <MoneyBar at={[16, 8]} />,
  <Tabs name="btn_tab" labels={['我的导师', '导师图鉴']} at={[16, 72, 604, 74]} />,
];

/** The player's tutors, and a gallery of all that there are. */
export default (
  <Screen money={top} background="ui/tongyong/bg_warm.jpg">
    <View name="view_tutor" at={[0, 100, 720, 1180]}>
      <Tabs name="tab_quality" labels={['全部', 'SP', 'SSR', 'SR', 'R']} at={[14, 60, 692, 74]} />
      <List
        name="list_tutor"
        cell="component.DaoShiT_LBUI"
        columns={1}
        gap={10}
        at={[14, 150, 692, 856]}
        sample={4}
      />
      <Empty link at={[110, 292]} />
      <Box name="box_bottom" at={[0, 1030, 720, 150]}>
        <Label
          night={[14, 0, 692, 130]}
          fontSize={24}
          wordWrap
          text="为所有指导着艺人的导师升级与深造"
          at={[40, 14, 340, 100]}
        />
        <Button name="btn_oneKey" label="一键提升" middle at={[430, 18, 240, 92]} />
      </Box>
    </View>
    <View name="view_tuJian" at={[0, 100, 720, 1180]} visible={false}>
      <Tabs
        name="tab_attr"
        labels={['全部', '声线', '舞蹈', '创作', '音准', '魅力']}
        labelSize={26}
        at={[14, 60, 692, 74]}
      />
      <List
        name="list_tujian"
        cell="component.TuJianT_DSUI"
        columns={4}
        gap={12}
        at={[14, 150, 692, 970]}
        sample={8}
      />
    </View>
  </Screen>
);
