import { Box, Image, Label, ProgressBar, View } from '../../kit';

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
      <Label name="label_state" fontSize={24} wordWrap align="center" at={[4, 56, 96, 70]} sample="可改装" />
      <ProgressBar name="pro" tone="green" value={0.4} at={[12, 128, 80, 14]} visible={false} />
    </Box>
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 112, 158]} visible={false} />
  </View>
);
