import { Box, Image, Label, View } from '../../kit';

/** A mail in the list. */
export default (
  <View width={590} height={116}>
    <Box name="box_view" at={[0, 0, 590, 116]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 590, 116]} />
      <Image name="image_icon" skin="ui/youjian/tu_youjian3.png" at={[18, 16, 84, 84]} />
      <Label name="lb_title" look="heading" fontSize={30} at={[120, 14, 330, 88]} sample="艺人通告" />
      <Label
        name="lb_time"
        look="soft"
        fontSize={26}
        align="right"
        at={[430, 14, 140, 88]}
        sample="剩余29天"
      />
    </Box>
  </View>
);
