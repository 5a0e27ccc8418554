/*
 * Stacks a day's background, item and label in one box, then lays the state images over them.
 * Those four start hidden. img_bu and img_twice share one position, so showing both would make
 * them overlap.
 */
import { Box, Image, ItemCell, Label, View } from '../../../kit';

/**
 * Shared by the box, background and mask, so the three keep the same size.
 */
const whole = { at: [0, 0, 148, 170] } as const;

/** A day of the monthly sign-in with its present. */
export default (
  <View width={148} height={170}>
    <Box name="box_sign" {...whole} middle>
      <Image name="img_bg" skin="ui/meiriqiandao/tu_mrqddi_4.png" {...whole} />
      <ItemCell name="view_item" size={88} at={[30, 18]} />
      <Label
        name="lab_day"
        look="soft"
        fontSize={24}
        align="center"
        overflow="shrink"
        at={[8, 118, 132, 38]}
        sample="第 12 天"
      />
      <Image name="img_mask" skin="ui/meiriqiandao/tu_zhezhao.png" {...whole} visible={false} />
      <Image name="img_already" skin="ui/renwu/tu_ylq.png" at={[12, 46, 124, 60]} visible={false} />
      <Image name="img_bu" skin="ui/meiriqiandao/tu_buqian.png" at={[24, 118]} visible={false} />
      <Image name="img_twice" skin="ui/meiriqiandao/tu_zailing.png" at={[24, 118]} visible={false} />
    </Box>
  </View>
);
