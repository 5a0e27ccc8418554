/*
 * Stacks three boxes of one size, one for each state of a slot: filled with a record, open for
 * adding one, or locked. Only the second is visible at first, so whatever switches the state has
 * to hide one box as it shows another.
 */
import { Box, Image, ItemStars, Label, RecordIcon, View } from '../../kit';

/**
 * Shared by the three boxes and their backgrounds. It repeats the size of the view, so a change of
 * one needs the other.
 */
const whole = [0, 0, 536, 122] as const;

/** A record that the player wishes for, or the place for one. */
export default (
  <View width={536} height={122}>
    <Box name="image_1" at={whole} visible={false}>
      <Image skin="ui/tongyong/card.png" at={whole} />
      <RecordIcon name="view_cp" size={96} at={[14, 10]} />
      <Label name="label_name" fontSize={28} at={[126, 14, 250, 42]} sample="霓虹心跳" />
      <ItemStars name="view_star" scale={0.9} at={[124, 66]} />
      <Image name="image_style" skin="ui/tongyong/tu_bqqb4.png" at={[432, 18, 84, 44]} />
      <Image name="image_record" skin="ui/tongyong/tu_gou.png" at={[452, 60, 50, 50]} />
    </Box>
    <Box name="image_2" at={whole} middle>
      <Image skin="ui/tongyong/inset.png" at={whole} />
      <Image skin="ui/tongyong/tu_jia1.png" at={[24, 22, 76, 76]} />
      <Label name="label_add" look="soft" fontSize={28} at={[126, 30, 380, 60]} sample="点击添加" />
    </Box>
    <Box name="image_3" at={whole} visible={false}>
      <Image skin="ui/tongyong/inset.png" at={whole} />
      <Image skin="ui/tongyong/tu_suo.png" at={[32, 30, 60, 60]} />
      <Label name="label_lock" look="soft" fontSize={28} at={[126, 30, 380, 60]} sample="VIP5后解锁" />
    </Box>
  </View>
);
