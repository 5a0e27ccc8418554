/*
 * Puts two totals and a help button in a fixed strip above a list, which shares the growing inset
 * with a placeholder for when it has no entries.
 */
import { Box, Button, Image, Inset, Label, List, Window } from '../kit';
import { Empty } from '../kit/empty';

/**
 * The second total starts at 8 + 276 = 284 and ends at 548, exactly where the help button begins.
 */
const Total = ({ i }: { i: number }) => (
  <Box at={[8 + 276 * i, 4, 264, 64]}>
    <Image skin="ui/tongyong/inset.png" at={[0, 0, 264, 64]} />
    <Image name={`image_att${i}`} skin={`ui/tongyong/item_${i + 1}.png`} at={[16, 9, 46, 46]} />
    <Label
      name={`txt_att${i}`}
      look="price"
      fontSize={30}
      align="center"
      at={[70, 9, 180, 46]}
      sample="+320"
    />
  </Box>
);

/** Who assists an artist, and what they add together. */
export default (
  <Window title="艺 人 助 手">
    <Box height={72}>
      <Total i={0} />
      <Total i={1} />
      <Button name="image_tip" skin="help" at={[548, -4]} />
    </Box>
    <Inset grow>
      <List name="list" cell="component.YiRenT_YRZSUI" columns={1} gap={10} sample={6} />
      <Empty title="暂无助手" hint="这位艺人更喜欢独来独往~" at={[0, 200, 620, 300]} />
    </Inset>
  </Window>
);
