import { Box, Image, List, Window } from '../kit';
import { Empty } from '../kit/empty';

/** The last challenges, one's own and those of others. */
export default (
  <Window title="对 战 记 录" height={1060}>
    <Box grow>
      <Image skin="ui/tongyong/inset.png" left={0} right={0} top={0} bottom={0} />
      <List
        name="list"
        cell="component.JingJiChangT_TZJLUI"
        columns={1}
        gap={10}
        at={[10, 12, 600, 880]}
        hideScrollBar
        sample={6}
      />
      <Empty title="暂无对战记录" hint="去挑战其他公司吧" at={[0, 260, 620, 300]} />
    </Box>
  </Window>
);
