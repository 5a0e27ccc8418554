/*
 * Shows a single-column list of banners that stretches between fixed top and bottom margins.
 */
import { Body, List, MoneyBar, Screen } from '../kit';

/**
 * The order here is the order on screen, so hb2 comes first, and only that first entry has img_red
 * visible.
 */
const banners = ['hb2', 'hb1'].map((name, i) => ({
  btn_go: { skin: `ui/pvp/tu_${name}.jpg` },
  img_red: { visible: i === 0 },
}));

/** Where the player meets others. */
export default (
  <Screen title="同 台 竞 技" money={<MoneyBar at={[16, 12]} />} background="ui/tongyong/bg_night.jpg">
    <Body>
      <List
        name="list"
        cell="component.PVPT_1UI"
        columns={1}
        gap={18}
        top={190}
        bottom={24}
        left={14}
        width={692}
        hideScrollBar
        elasticDistance={100}
        sample={banners}
      />
    </Body>
  </Screen>
);
