/*
 * Lists the rewards by place under a line with the remaining time. To the right of the time,
 * txt_noRank and box_myGroup occupy the same spot, and the former starts hidden, so showing one
 * requires hiding the other.
 */
import { Box, Label, List, Window } from '../kit';

/**
 * Rows 1 to 3 show a picture, tu_top1 to tu_top3, and hide the text; later rows do the reverse.
 * img_liang is visible in row 4 alone.
 */
const rows = [1, 2, 3, 4, 5, 6].map((row) => ({
  label_rank: row > 3 ? `${10 * row - 39}-${10 * row - 30}` : { visible: false },
  img_title: { visible: row < 4 },
  img_top: row > 3 ? { visible: false } : `ui/tongyong/tu_top${row}.png`,
  img_liang: { visible: row === 4 },
}));

/** What each place of a ranking brings. */
export default (
  <Window title="排名奖励">
    <Box width={620} height={56}>
      <Label night={[0, 0, 620, 54]} name="txt_time" at={[20, 2, 330, 50]} sample="剩余时间：05:30:12" />
      <Label
        name="txt_noRank"
        look="white"
        align="right"
        text="未上榜"
        at={[360, 2, 240, 50]}
        visible={false}
      />
      <Box name="box_myGroup" at={[360, 2, 240, 50]}>
        <Label
          name="txt_rank"
          look="white"
          color="#ffe27a"
          align="right"
          at={[0, 0, 240, 50]}
          sample="我的排名:7"
        />
      </Box>
    </Box>
    <List name="list_reward" cell="component.YinYueJieT_JLYLUI" columns={1} gap={8} sample={rows} />
  </Window>
);
