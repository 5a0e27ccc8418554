/*
 * Lays out a popup that shows a package in a card and its contents in a list below. The card only
 * has a name and a fixed line of text beside the item cell.
 */
import { Card, Column, Inset, ItemCell, Label, List, Popup } from '../kit';

/**
 * The three rows differ in txt_kind: a fixed amount, a chance, and a choice of one in three.
 */
const contents = [
  { txt_name: '高级招募券', txt_desc: '可以免费进行一次高级招募。', txt_kind: '可获得:2' },
  { txt_name: '录音耳机', txt_desc: '听见每一个细节，用于艺人课程。', txt_kind: '概率获得' },
  { txt_name: '钻石', txt_desc: '闪闪发光的宝石，可以购买各种珍贵的道具。', txt_kind: '3选1' },
];

export default (
  <Popup title="奖 励 预 览" width={660} height={900} fits>
    <Card flow="row" align="center" gap={20} padding={[20, 20, 24, 20]}>
      <ItemCell name="view_item" size={116} />
      <Column width={410} gap={4}>
        <Label name="txt_name" look="heading" fontSize={30} width={410} height={44} sample="新人礼包" />
        <Label look="soft" text="打开后可以获得以下物品" width={410} height={40} />
      </Column>
    </Card>
    <Inset grow>
      <List name="list" cell="component.HQTJ_T1UI" columns={1} gap={10} sample={contents} />
    </Inset>
  </Popup>
);
