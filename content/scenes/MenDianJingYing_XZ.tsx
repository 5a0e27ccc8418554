import { Body, Box, Label, List, Screen } from '../kit';

/** Where the company opens its first store. */
export default (
  <Screen title="选 择 省 份" background="ui/mendianjingying/bg_ditu.jpg">
    <Body>
      <Box at={[30, 190, 660, 96]}>
        <Label
          night={[0, 0, 660, 96]}
          fontSize={28}
          align="center"
          wordWrap
          text="第一家唱片店开在哪里？销售旅程从这里开始！"
          at={[20, 6, 620, 82]}
        />
      </Box>
      <List
        name="list0"
        cell="component.MenDianJingYingT_XZUI"
        columns={2}
        gap={16}
        x={26}
        top={304}
        bottom={24}
        height={952}
        sample={8}
      />
    </Body>
  </Screen>
);
