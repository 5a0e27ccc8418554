/*
 * Lays out a window with a progress bar on top and a list of gifts that takes the remaining
 * height. The count lies over the bar as a separate label, so both must agree: 72/120 is 0.6.
 */
import { Box, Icon, Inset, Label, List, ProgressBar, Window } from '../kit';

export default (
  <Window title="友 情 礼 物">
    <Box height={72}>
      <Icon picture="red-heart" size={68} at={[4, 2]} />
      <ProgressBar name="progressBar_mz" tone="pink" at={[84, 16, 530, 40]} sample={0.6} />
      <Label
        name="lab_desc_mz"
        look="white"
        fontSize={24}
        align="center"
        at={[84, 15, 530, 40]}
        sample="72/120"
      />
    </Box>
    <Inset grow>
      <List name="list" cell="component.HaoYouT_YQLWUI" columns={1} gap={12} sample={6} />
    </Inset>
  </Window>
);
