/*
 * Lays out a poster row that serves several states by showing and hiding parts which share the
 * same space. box_tip lies across both item cells and box_force, box_limit2 across label_time, and
 * box_limit across the lower part of btn_0. Whoever shows one of these has to hide what lies
 * beneath it, or the texts run into each other. image_ywc is drawn last, tilted over the time and
 * the button.
 */
import { Box, Button, Icon, Image, ItemCell, Label, View } from '../../kit';

/**
 * Matches the size of the view, so the frame surrounds the poster, which is inset by 7 on each
 * side: 7 + 626 + 7 = 640 and 7 + 152 + 7 = 166.
 */
const whole = { at: [0, 0, 640, 166] } as const;

/** A gig on its poster, or the place for one. */
export default (
  <View width={640} height={166}>
    <Image name="image_bg" skin="ui/tonggao/tg_17.jpg" at={[7, 7, 626, 152]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr6.png" {...whole} />
    <Label
      name="label_type0"
      look="white"
      color="#ffe27a"
      fontSize={26}
      at={[28, 16, 154, 40]}
      sample="上午行程1："
    />
    <Label name="label_type1" look="white" fontSize={30} at={[184, 16, 250, 40]} sample="星光综艺夜" />
    <ItemCell name="view0" size={84} at={[26, 66]} />
    <ItemCell name="view1" size={84} at={[120, 66]} />
    <Box name="box_force" at={[214, 66, 190, 40]}>
      <Icon picture="trophy" size={36} at={[0, 2]} />
      <Label name="label_force" look="white" fontSize={28} at={[42, 0, 148, 40]} sample="1.28万" />
    </Box>
    <Box name="box_tip" at={[28, 66, 400, 78]} visible={false}>
      <Label name="label_tip" look="white" fontSize={26} wordWrap at={[0, 0, 400, 78]} />
    </Box>
    <Box name="box_limit2" at={[388, 16, 228, 60]} visible={false}>
      <Label name="label_limit2" look="white" fontSize={24} align="center" wordWrap at={[0, 0, 228, 60]} />
    </Box>
    <Label
      name="label_time"
      look="white"
      fontSize={26}
      align="center"
      wordWrap
      at={[440, 10, 180, 70]}
      sample={'剩余时间\n01:28:05'}
    />
    <Button name="btn_0" skin="small" label="加 速" width={172} at={[444, 82]} />
    <Box name="box_limit" at={[210, 108, 416, 44]} visible={false}>
      <Label night={[0, 0, 416, 44]} name="label_limit" fontSize={24} align="center" at={[10, 0, 396, 42]} />
    </Box>
    <Image
      name="image_ywc"
      skin="ui/tonggao/tu_ywc.png"
      at={[442, 40, 180, 84]}
      angle={-8}
      middle
      visible={false}
    />
  </View>
);
