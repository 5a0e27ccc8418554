/*
 * Shows a division beside two rows of three reward cells. The upper row can give way to
 * label_none, which starts hidden over the same space as box_reward.
 */
import { Box, Image, ItemCell, Label, View } from '../../kit';
import { Division } from '../../kit/racing';

/**
 * Drives both rows: the upper uses i and the lower i + 3, giving view_item0 to view_item5 without
 * a repeat. Cells of 92 at 0, 100 and 200 end at 292, inside boxes 300 wide.
 */
const cells = [0, 1, 2];

/** A grade of the league: what rising from it brings, and what each day does. */
export default (
  <View width={600} height={256}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 600, 256]} />
    <Division size={130} at={[20, 44]} />
    <Image name="image_now" skin="ui/qiangchewei_scwf/tu_dq.png" at={[16, 8, 104, 40]} />
    <Label
      name="label_hall"
      look="good"
      fontSize={24}
      align="center"
      at={[6, 186, 160, 60]}
      wordWrap
      sample=""
    />
    <Label look="soft" text="晋级奖励" at={[176, 30, 110, 80]} />
    <Label name="label_none" look="soft" text="最高段位" at={[296, 30, 280, 80]} visible={false} />
    <Box name="box_reward" at={[290, 16, 300, 104]}>
      {cells.map((i) => (
        <ItemCell name={`view_item${i}`} size={92} at={[100 * i, 4]} />
      ))}
    </Box>
    <Label look="soft" text="每日奖励" at={[176, 146, 110, 80]} />
    <Box at={[290, 132, 300, 104]} mouseThrough>
      {cells.map((i) => (
        <ItemCell name={`view_item${i + 3}`} size={92} at={[100 * i, 4]} />
      ))}
    </Box>
  </View>
);
