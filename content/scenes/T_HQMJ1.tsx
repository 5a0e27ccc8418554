/*
 * Lays out a popup with one column of ways to get the currency, under a line of explanation.
 */
import { Inset, Label, List, Popup } from '../kit';

/**
 * The first row hides btn_use, the others btn_buy and box_cost, so the samples cover both kinds of
 * row.
 */
const ways = [
  { txt_title: '钞票兑换', btn_use: { visible: false } },
  { txt_title: '8小时收益', btn_buy: { visible: false }, box_cost: { visible: false } },
  { txt_title: '1小时收益', btn_buy: { visible: false }, box_cost: { visible: false } },
  { txt_title: '4小时收益', btn_buy: { visible: false }, box_cost: { visible: false } },
];

export default (
  <Popup title="获 取 钞 票" width={680} height={930} fits>
    <Label look="soft" text="立即获得几个小时的企业效益" align="center" />
    <Inset grow>
      <List name="list" cell="component.HQMJ1_TUI" columns={1} gap={8} sample={ways} />
    </Inset>
  </Popup>
);
