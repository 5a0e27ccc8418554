import { Box, Image, List, Window } from '../kit';
import { Empty } from '../kit/empty';

/** The last shows, and who has taken them away. */
export default (
  <Window title="演 出 记 录" height={1060}>
    <Box grow>
      <Image skin="ui/tongyong/inset.png" left={0} right={0} top={0} bottom={0} />
      <List
        name="list"
        cell="component.ShangYeYanChuT_YCJLUI"
        columns={1}
        gap={10}
        at={[10, 12, 600, 880]}
        hideScrollBar
        sample={6}
      />
      <Empty title="暂无演出记录" hint="去占领一座场馆吧" at={[0, 260, 620, 300]} />
    </Box>
  </Window>
);
