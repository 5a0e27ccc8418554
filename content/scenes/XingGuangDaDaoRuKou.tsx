import { Body, List, MoneyBar, Screen } from '../kit';

const rows = [1, 2, 3].map((i) => ({
  image_bg: `ui/xingguangdadao_rk/tu_rk${i}.jpg`,
  image_red: { visible: i === 2 },
  box_lock: { visible: i === 3 },
  box_time: { visible: false },
}));

/** The challenges of a line-up: the star avenue, the centre of the stage, and the market. */
export default (
  <Screen title="挑 战 赛" money={<MoneyBar at={[16, 12]} />} background="ui/tongyong/bg_night.jpg">
    <Body>
      <List
        name="list"
        cell="component.XingGuangDaDaoRuKouTUI"
        columns={1}
        gap={16}
        top={190}
        bottom={20}
        left={14}
        width={692}
        hideScrollBar
        sample={rows}
      />
    </Body>
  </Screen>
);
