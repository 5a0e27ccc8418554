/*
 * Shows a banner with an optional lock cover and a badge.
 */
import { Badge, Box, Image, Label, View } from '../../kit';

/**
 * box_click comes last and spans the whole banner, so it lies over the lock cover too; hiding
 * box_suo leaves it in place.
 */
export default (
  <View width={680} height={300}>
    <Image name="image_bg" skin="ui/chouka3/tu_yrrk.jpg" at={[0, 0, 680, 300]} />
    <Box name="box_suo" at={[0, 0, 680, 300]} visible={false}>
      <Image skin="ui/tongyong/night.png" at={[-7, -7, 694, 314]} />
      <Image skin="ui/tongyong/tu_suo.png" at={[300, 80, 80, 80]} />
      <Label look="white" fontSize={28} align="center" text="尚未开启" at={[190, 170, 300, 50]} />
    </Box>
    <Badge name="image_red" at={[640, 2]} visible={false} />
    <Box name="box_click" at={[0, 0, 680, 300]} mouseEnabled />
  </View>
);
