import { Box, Label, List, Tabs, Window } from '../kit';

/** What the best sellers of each market get. */
export default (
  <Window title="排 行 奖 励" height={930} close="backdrop">
    <Box height={800}>
      <Tabs name="tab_market" labels={['北美', '东南亚', '欧洲']} at={[40, 0, 540, 72]} />
      <List
        name="list_reward"
        cell="component.T_JLYLUI"
        columns={1}
        gap={8}
        at={[20, 88, 580, 650]}
        hideScrollBar
        sample={5}
      />
      <Label look="soft" text="每周一零点结算，奖励发往邮箱" align="center" at={[0, 748, 620, 44]} />
    </Box>
  </Window>
);
