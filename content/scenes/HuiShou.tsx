/*
 * Lays out a screen with three tabs above three panels in its body. The two badges at the tab row
 * start hidden.
 */
import { Badge, Body, Counter, Screen, Tabs } from '../kit';
import { ContractShop, Recycling, Resets } from '../kit/recycling';

/**
 * Five cells share this track: they swell to 1.1 by frame 5 and are back at 1 by frame 12, half a
 * second at 24 fps.
 */
const pulse = { 0: 1, 5: [1.1, 'sineOut'], 12: [1, 'sineInOut'] } as const;

/** Where the company gets something back for what it no longer needs. */
export default (
  <Screen
    money={[
      <Counter name="box_money" icon="ui/icon/item_8.png" label="txt_money" add at={[16, 12]} sample="300" />,
      <Counter name="box_diamond" icon="ui/icon/item_1.png" label="label_diamond" add at={[226, 12]} />,
      <Tabs name="btn_tab" labels={['回 收', '资料商店', '重 置']} at={[16, 84, 600, 76]} />,
      <Badge name="image_0" at={[178, 78]} visible={false} />,
      <Badge name="image_1" at={[588, 78]} visible={false} />,
    ]}
    background="ui/huishou/bg_archive.jpg"
    animations={{
      ani1: {
        fps: 24,
        tracks: Object.fromEntries([0, 1, 2, 3, 4].map((i) => [`view_cell_${i}.scale`, pulse])),
      },
    }}
  >
    <Body>
      <Recycling />
      <ContractShop />
      <Resets />
    </Body>
  </Screen>
);
