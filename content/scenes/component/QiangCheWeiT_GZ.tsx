import { Box, Image, Label, View } from '../../kit';

/** A part of a car, and whether it can be refitted. */
export default (
  <View width={104} height={150}>
    <Box name="box_part" at={[0, 0, 104, 150]}>
      <Image skin="ui/tongyong/card_blue.png" at={[0, 0, 104, 150]} />
      <Label
        name="label_name"
        look="heading"
        fontSize={28}
        align="center"
        at={[4, 12, 96, 44]}
        sample="轮胎"
      />
      <Label name="label_state" fontSize={24} wordWrap align="center" at={[4, 62, 96, 72]} sample="可改装" />
    </Box>
  </View>
);
