import { Body, List, MoneyBar, Screen } from '../../kit';

/** The way to all the gifts that are sold or given. */
export default (
  <Screen title="礼包中心" money={<MoneyBar at={[16, 12]} />} background="ui/tongyong/bg_shop.jpg">
    <Body>
      <List
        name="list"
        cell="activity.activity_c.LiBaoRuKouT_T1UI"
        columns={1}
        gap={14}
        at={[14, 186, 692, 1080]}
        top={186}
        bottom={14}
        hideScrollBar
        sample={5}
      />
    </Body>
  </Screen>
);
