/*
 * Shows a record with its name, type and two bonuses, and one action at the right. btn_active,
 * btn_check and btn_buy share one place and only btn_check starts visible, so showing another
 * means hiding it. btn_buy is a box with a price drawn over a button that ignores the mouse, so
 * listen on the box.
 */
import { Box, Button, Image, Label, RecordIcon, View } from '../../kit';

/**
 * The index gives place, names and picture: 1 stands at 266 with item_2.png and ends at 378. A
 * third would run from 382 to 494, into the buttons at 412.
 */
const Bonus = ({ i }: { i: number }) => (
  <Box name={`box_attr_${i}`} at={[150 + 116 * i, 96, 112, 42]}>
    <Image name={`image_attr_${i}`} skin={`ui/tongyong/item_${i + 1}.png`} at={[0, 2, 38, 38]} />
    <Label name={`txt_attr_${i}`} look="good" fontSize={26} at={[42, 0, 70, 42]} sample="+100" />
  </Box>
);

/** A record that suits an artist, with what it adds. */
export default (
  <View width={592} height={152}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 152]} />
    <RecordIcon name="view_cp" size={118} at={[18, 16]} />
    <Label name="txt_name" fontSize={28} at={[150, 10, 236, 44]} sample="夏天的风" />
    <Image name="image_type" skin="ui/tongyong/tu_bq5.png" at={[150, 56, 72, 38]} />
    <Bonus i={0} />
    <Bonus i={1} />
    <Image name="image_got" skin="ui/yiren/tu_yjh.png" at={[408, 34, 170, 84]} visible={false} />
    <Button name="btn_active" label="激 活" skin="small_green" width={160} at={[412, 40]} visible={false} />
    <Button name="btn_check" label="详 情" skin="small_blue" width={160} at={[412, 40]} />
    <Box name="btn_buy" at={[412, 40, 160, 72]} middle visible={false}>
      <Button skin="small" label=" " width={160} at={[0, 0]} mouseEnabled={false} />
      <Image name="image_cost" skin="ui/icon/item_27.png" at={[16, 8, 50, 50]} />
      <Label name="label_price" look="white" fontSize={28} align="center" at={[66, 10, 82, 46]} sample="50" />
    </Box>
  </View>
);
