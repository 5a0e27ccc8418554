import { Box, Button, Image, Label, RichText, View } from '../../kit';
import { Company } from '../../kit/stocks';

/** A stock that the player has. It slides over the whole width of the screen. */
export default (
  <View width={720} height={130}>
    <Box name="box_row" at={[14, 0, 692, 130]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 130]} />
      <Company size={98} />
      <Label name="label_have" fontSize={24} at={[364, 14, 314, 42]} sample="当前持有：500股" />
      <RichText
        night={[126, 70, 404, 44]}
        name="label_change"
        at={[140, 70, 384, 44]}
        sample="盈亏：6400(+400)"
      />
      <Button name="btn_use" label="交 易" skin="small" at={[544, 54]} />
    </Box>
  </View>
);
