/*
 * Asks for a decision in a popup with no close button of its own kind set, only a message and a
 * row of buttons.
 */
import { Box, Button, Popup, RichText } from '../kit';

/**
 * Two pairs share two places: btn_0 and btn_2 at x 36, btn_1 and btn_3 at x 296. Switch them so
 * that one button per place is visible.
 */
export default (
  <Popup title="提 示" close="none">
    <RichText
      name="lb_content"
      align="center"
      fontSize={28}
      leading={8}
      height={220}
      sample="本次创作尚未完成，放弃后进度不会保留，确认放弃吗？"
    />
    <Box height={88}>
      <Button name="btn_0" label="取 消" skin="secondary" at={[36, 0]} />
      <Button name="btn_1" label="确 定" at={[296, 0]} />
      <Button name="btn_2" label="取 消" skin="secondary" at={[36, 0]} visible={false} />
      <Button name="btn_3" label="确 定" at={[296, 0]} visible={false} />
    </Box>
  </Popup>
);
