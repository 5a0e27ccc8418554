import { Body, Box, Button, Label, List, MoneyBar, Screen } from '../../kit';

/** The packs of every day. */
export default (
  <Screen title="每日礼包" money={<MoneyBar at={[16, 12]} />} background="ui/tongyong/bg_warm.jpg">
    <Body>
      <List
        name="list"
        cell="activity.activity_c.LiBaoRuKouT_MRLBUI"
        columns={2}
        gap={12}
        at={[14, 192, 692, 930]}
        top={192}
        bottom={158}
        hideScrollBar
        sample={4}
      />
      <Box name="box_all" at={[0, 1136, 720, 144]} bottom={0}>
        <Label
          night={[-20, 0, 760, 184]}
          name="txt_all"
          wordWrap
          at={[30, 20, 390, 84]}
          sample="￥40一次性购买三种充值礼包"
        />
        <Label name="txt_time" look="white" at={[30, 100, 390, 34]} visible={false} />
        <Button name="btn_all" label="一键购买" width={250} at={[444, 18]} />
      </Box>
    </Body>
  </Screen>
);
