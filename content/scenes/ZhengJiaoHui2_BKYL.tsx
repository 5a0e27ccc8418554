import { Body, List, Screen } from '../kit';

/** All boards, and how the company stands to each. */
export default (
  <Screen title="板 块 预 览" background="ui/zhengjiaohui2/bg_tower.jpg">
    <Body>
      <List
        name="list"
        cell="component.ZhengJiaoHui2T_BKYLUI"
        columns={1}
        gap={12}
        at={[14, 186, 692, 1080]}
        top={186}
        bottom={14}
        hideScrollBar
        sample={5}
      />
    </Body>
  </Screen>
);
