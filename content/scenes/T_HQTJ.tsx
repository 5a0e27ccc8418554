/*
 * Lays out a popup with an item on top and the ways to obtain it below. The card sets the item
 * cell beside its name, description and the owned and needed amounts. The list takes the height
 * that is left.
 */
import { Box, Card, Inset, ItemCell, Label, List, Popup } from '../kit';

/**
 * Sample rows whose keys match names inside the cell, image_title being given a skin path.
 */
const ways = [
  { txt_name: '名曲挑战', lab_content: '挑战各地名曲获得碎片', image_title: 'ui/huoqulujing/tu_jq2_1.png' },
  { txt_name: '环球演出', lab_content: '完成巡回演出有几率获得', image_title: 'ui/huoqulujing/tu_jq2_1.png' },
  { txt_name: '商城', lab_content: '可以在商城购买哦！', image_title: 'ui/huoqulujing/tu_jq2_2.png' },
];

/**
 * In the 410 wide box, txt_have ends at 200 where txt_need begins.
 */
export default (
  <Popup title="获 取 途 径" width={660} height={860} fits>
    <Card flow="row" align="center" gap={20} padding={[20, 20, 24, 20]}>
      <ItemCell name="view_item" size={116} />
      <Box width={410} height={156}>
        <Label name="txt_name" look="heading" fontSize={30} at={[0, 0, 410, 42]} sample="名曲碎片" />
        <Label
          name="txt_desc"
          look="soft"
          wordWrap
          at={[0, 42, 410, 72]}
          valign="top"
          sample="收集后可在音乐盒中合成完整的名曲"
        />
        <Label name="txt_have" look="good" fontSize={24} at={[0, 118, 200, 38]} sample="拥有：12" />
        <Label name="txt_need" look="price" fontSize={24} at={[200, 118, 200, 38]} sample="需要：30" />
      </Box>
    </Card>
    <Inset grow>
      <List name="list" cell="component.HQTJ_TUI" columns={1} gap={10} sample={ways} />
    </Inset>
  </Popup>
);
