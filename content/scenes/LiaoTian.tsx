/*
 * Builds a chat sheet with four channel tabs over one message area. The conversation, the empty
 * notice and the hidden list_sl share that area.
 */
import { Image, List, TabButton, Tabs } from '../kit';
import { Empty } from '../kit/empty';
import { Talk, TallSheet } from '../kit/social';

/**
 * The index gives each tab its name and place, from x = 71 to 506; a fifth would end at 791, past
 * the 720 wide strip.
 */
const channels = ['本 服', '商 会', '私 聊', '评 奖'];

export default (
  <TallSheet title="聊 天">
    <Tabs name="btn_tab" at={[0, 188, 720, 76]}>
      {channels.map((label, i) => (
        <TabButton name={`item${i}`} label={label} at={[71 + 145 * i, 0, 140, 76]} />
      ))}
    </Tabs>
    <Image skin="ui/tongyong/inset.png" at={[24, 270, 672, 800]} />
    <List
      name="list_sl"
      cell="component.LiaoTianT_SLUI"
      columns={1}
      gap={4}
      at={[30, 284, 660, 770]}
      visible={false}
    />
    <Empty title="还没有消息" hint="有人说话时会显示在这里" at={[80, 500, 560, 300]} />
    <Talk top={284} />
  </TallSheet>
);
