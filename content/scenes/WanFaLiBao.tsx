/*
 * Shows a shaking gift box, the progress towards it, its four reward cells and a claim button. The
 * parts stack from top to bottom by their heights, and the samples agree with each other: 3 of 5
 * fills the bar to 0.6.
 */
import { Box, Button, Image, ItemCell, Label, Popup, ProgressBar } from '../kit';

/**
 * The swings die down from 7 to 6 degrees and end at frame 15; the rest up to 36 is a pause, so a
 * round lasts 1.5 seconds at 24 fps.
 */
const shake = {
  fps: 24,
  tracks: { 'image_box.angle': { 0: 0, 3: -7, 6: 7, 9: -6, 12: 6, 15: 0, 36: 0 } },
} as const;

/** A gift for whoever has played something often enough. */
export default (
  <Popup
    title={<Image name="image_title" skin="ui/wanfalibao/bt_xxlb.png" width={300} height={70} />}
    padding={[70, 34, 44, 34]}
    animations={{ ani_box: shake }}
  >
    <Box height={230}>
      <Image skin="ui/tongyong/glow.png" at={[136, -20, 280, 270]} />
      <Image name="image_box" skin="ui/baoxiang/tu_bx4.png" at={[176, 10, 200, 200]} middle />
    </Box>
    <Label name="txt_desc" align="center" height={44} sample="完成指定次数挑战后可领取选秀礼包" />
    <Box height={88}>
      <ProgressBar name="pro" value={0.6} at={[26, 0, 500, 40]} />
      <Label name="txt_pro" look="soft" align="center" at={[26, 44, 500, 40]} sample="完成进度：3/5" />
    </Box>
    <Box name="box_reward" height={112}>
      {[0, 1, 2, 3].map((i) => (
        <ItemCell name={`view_item_${i}`} size={104} at={[30 + 130 * i, 4]} />
      ))}
    </Box>
    <Button name="btn_get" label="领 取" self="center" />
  </Popup>
);
