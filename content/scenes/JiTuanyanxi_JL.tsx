import { Box, Image, List, Window } from '../kit';
import { Empty } from '../kit/empty';

/** Who has brought what. */
export default (
  <Window title="筹备记录" height={960}>
    <Box height={820}>
      <Image skin="ui/tongyong/inset.png" at={[-10, 0, 640, 820]} />
      <Empty name="view_empty" title="还没有人添加食材" at={[0, 260, 620, 280]} />
      <List
        name="list"
        cell="component.JiTuanyanxiT_JLUI"
        columns={1}
        gap={8}
        at={[0, 10, 620, 800]}
        sample={7}
      />
    </Box>
  </Window>
);
