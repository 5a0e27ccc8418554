import { Box, List, Window } from '../kit';
import { Empty } from '../kit/empty';

/** Who has sold what for the guild. */
export default (
  <Window title="销 售 记 录" height={930}>
    <Box height={806}>
      <List
        name="list"
        cell="component.JiTuanXiaoShouZhanT_JLUI"
        columns={1}
        gap={8}
        at={[0, 0, 620, 800]}
        sample={7}
      />
      <Empty title="暂无销售记录" hint="快去为商会销售唱片吧" at={[30, 240, 560, 300]} />
    </Box>
  </Window>
);
