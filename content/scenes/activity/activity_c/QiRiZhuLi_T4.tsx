/*
 * Draws a small day tile whose later layers cover the earlier ones: the lock box over the reward,
 * the selection frame over that, and the badge last. These three start hidden, each under its own
 * name.
 */
import { Badge, Box, Digits, Icon, Image, ItemCell, Label, View } from '../../../kit';

/**
 * Also fits the shade inside box_suo, because that box itself starts at 0, 0.
 */
const whole = [0, 0, 94, 134] as const;

/** A day of the week with what can be won on it. */
export default (
  <View width={94} height={134}>
    <Image skin="ui/qirizhuli/tu_day.png" at={whole} />
    <Label look="white" fontSize={20} text="第" at={[14, 6, 24, 36]} />
    <Digits name="img_day" align="center" value="1" scale={0.72} at={[24, 10, 47, 40]} />
    <Label look="white" fontSize={20} text="天" at={[60, 6, 24, 36]} />
    <ItemCell name="view_reward" size={70} at={[12, 50]} mouseEnabled={false} />
    <Box name="box_suo" at={whole} visible={false}>
      <Image skin="ui/qirizhuli/tu_zhezhao.png" at={whole} />
      <Icon picture="locked" size={44} at={[25, 64]} />
    </Box>
    <Image name="box_select" skin="ui/qirizhuli/tu_day_xz.png" at={whole} visible={false} />
    <Badge name="img_red" at={[60, 36]} visible={false} />
  </View>
);
