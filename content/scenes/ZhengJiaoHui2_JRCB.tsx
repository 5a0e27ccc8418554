import { Box, Inset, List, Window } from '../kit';
import { NoStocks } from '../kit/stocks';

/** Everything that has moved a value. */
export default (
  <Window title="变 动 记 录" height={900}>
    <Inset grow flow="stack">
      <Box at={[0, 0, 620, 740]}>
        <List
          name="list"
          cell="component.ZhengJiaoHui2T_JRCBUI"
          columns={1}
          gap={8}
          at={[0, 0, 620, 740]}
          hideScrollBar
          sample={7}
        />
        <NoStocks title="还没有记录" at={[0, 200, 620, 300]} />
      </Box>
    </Inset>
  </Window>
);
