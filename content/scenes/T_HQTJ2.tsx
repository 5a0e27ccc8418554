/*
 * Lays out a popup with nothing but the list of ways to obtain something.
 */
import { Inset, List, Popup } from '../kit';

/**
 * Fills only the two texts of a cell.
 */
const ways = [
  { txt_name: '名曲挑战', lab_content: '挑战各地名曲获得碎片' },
  { txt_name: '环球演出', lab_content: '完成巡回演出有几率获得' },
];

export default (
  <Popup title="获 取 途 径" width={660} height={760} fits>
    <Inset grow>
      <List name="list" cell="component.HQTJ_TUI" columns={1} gap={10} sample={ways} />
    </Inset>
  </Popup>
);
