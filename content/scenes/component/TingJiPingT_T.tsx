import { Box, CheckBox, Image, ItemCell, Label, View } from '../../kit';

/** Something that is sold at a destination. */
export default (
  <View width={328} height={98}>
    <Image name="image_bg" skin="ui/tingjiping/tu_dd1.png" at={[0, 0, 328, 98]} />
    <Box name="box_bg" at={[0, 0, 328, 98]}>
      <ItemCell name="view_item" size={76} at={[12, 9]} />
      <Label name="txt_name" look="dark" at={[98, 24, 160, 48]} sample="招募券" />
      <CheckBox name="btn_check" at={[264, 24]} mouseEnabled={false} />
    </Box>
  </View>
);
