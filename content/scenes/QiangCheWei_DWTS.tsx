import { Box, Image, ItemCell, Label, Popup } from '../kit';
import { Division } from '../kit/racing';

/** The team has risen, and gets what the last grade has promised. */
export default (
  <Popup title="段 位 提 升" close="beside">
    <Box height={300} mouseEnabled={false}>
      <Image skin="ui/tongyong/rays.png" at={[96, -30, 360, 360]} alpha={0.8} />
      <Division size={250} at={[151, 20]} />
    </Box>
    <Box name="box_reward" height={176}>
      <Label look="soft" fontSize={26} align="center" text="晋级奖励" at={[126, 0, 300, 44]} />
      {[0, 1, 2, 3].map((i) => (
        <ItemCell name={`view_item${i}`} size={108} at={[36 + 124 * i, 54]} />
      ))}
    </Box>
  </Popup>
);
