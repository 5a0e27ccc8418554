import { Body, Box, Label, List, MoneyBar, Screen } from '../../kit';

/** Lasting privileges, each with a reward. */
export default (
  <Screen title="特权礼包" money={<MoneyBar at={[16, 12]} />} background="ui/tongyong/bg_hall.jpg">
    <Body>
      <Label name="txt_time" look="white" at={[14, 150, 692, 30]} />
      <List
        name="list"
        cell="activity.activity_c.LiBaoRuKouT_TQLBUI"
        columns={1}
        gap={14}
        at={[14, 192, 692, 1074]}
        top={192}
        bottom={14}
        hideScrollBar
        sample={3}
      />
      <Box name="box_click" at={[-100, -200, 920, 1900]} mouseEnabled visible={false} />
      <Box name="box_tip" at={[140, 300, 440, 160]} visible={false} mouseEnabled={false}>
        <Label
          night={[0, 0, 440, 160]}
          name="txt_name"
          color="#ffe27a"
          fontSize={28}
          at={[24, 10, 392, 46]}
          sample="特权"
        />
        <Label
          name="txt_desc"
          look="white"
          fontSize={24}
          wordWrap
          valign="top"
          at={[24, 60, 392, 90]}
          sample="特权期间，艺人攻略的收获可以三倍领取。"
        />
      </Box>
    </Body>
  </Screen>
);
