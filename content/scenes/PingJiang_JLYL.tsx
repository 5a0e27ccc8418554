/*
 * Lists the reward for each place beneath a countdown label, with seven placeholder rows that show
 * how the badge changes down the table.
 */
import { Box, Icon, Label, List, Window } from '../kit';

/**
 * Each row shows exactly one of two badges. Rows 1 to 3 use img_type with their own number; rows 4
 * to 7 use img_type1, numbered two lower, so row 4 takes tu_rw_2. Backgrounds stop at 4, which the
 * last four rows share.
 */
const rows = [1, 2, 3, 4, 5, 6, 7].map((row) => ({
  img_type: row > 3 ? { visible: false } : `ui/tongyong/tu_top${row}.png`,
  img_type1: row > 3 ? `ui/pingjiang_tongyong/tu_rw_${row - 2}.png` : { visible: false },
  image_bg: `ui/tongyong/di_6_${Math.min(row, 4)}.png`,
}));

/** What the places of the award show are worth. */
export default (
  <Window title="排名奖励">
    <Box width={620} height={50}>
      <Label
        night
        name="lab_time"
        fontSize={26}
        align="center"
        at={[130, 0, 360, 50]}
        sample="距离颁奖：05:12:33"
      />
      <Icon name="image_star1" picture="sparkles" size={56} at={[66, -4]} />
      <Icon name="image_star2" picture="sparkles" size={56} at={[498, -4]} />
    </Box>
    <List name="list_reward" cell="component.PingJiangT_JLYLUI" columns={1} gap={8} sample={rows} />
  </Window>
);
