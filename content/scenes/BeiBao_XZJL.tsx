/*
 * Lays out a popup for choosing one reward: a horizontal list, an amount and a button to confirm.
 */
import { Amount, Box, Button, Inset, Label, List, Popup, Row } from '../kit';

/**
 * Four example cells, with only the second one ticked. Frames run from 3 to 6 and items from 5 to
 * 8, so each cell looks different.
 */
const choices = ['海星的资料', '小麦', '薄荷', '阿星'].map((lab_name, i) => ({
  lab_name,
  btn_check: { selected: i === 1 },
  view_0: {
    img_quality: `ui/tongyong/pzk_${i + 3}.png`,
    image_item: `ui/icon/item_${i + 5}.png`,
    label_count: '1',
  },
}));

export default (
  <Popup title="选 择 奖 励">
    <Inset height={268}>
      {/* The page moves the list inside of it. */}
      <Box name="box_list" at={[0, 14, 552, 240]}>
        <List
          name="list_reward"
          cell="component.BeiBaoT_XZJLUI"
          direction="horizontal"
          gap={8}
          at={[0, 0, 552, 240]}
          sample={choices}
        />
      </Box>
    </Inset>
    <Label name="lab_text" look="soft" text="选择一种奖励" align="center" visible={false} />
    <Amount self="center" />
    <Row justify="center">
      <Button name="btn_sure" label="确 定" />
    </Row>
  </Popup>
);
