/*
 * Lays out the purchase of extra attempts: what is bought and how many, the purchase limit on a
 * dark plate, and the price with its button at the bottom.
 */
import { Box, Card, Image, Label, Popup, Purchase, RichText } from '../kit';

/**
 * The plate and its text spread the same rectangle, so moving it here keeps the text on the plate.
 */
const limit = { at: [26, 0, 500, 52] } as const;

export default (
  <Popup title="购 买 次 数">
    <Card flow="row" align="center" justify="center" height={130} gap={12}>
      <Label name="txt_type" look="heading" width={160} align="right" sample="挑战次数" />
      <Label look="heading" text="+" />
      <Label name="lb_num" look="price" fontSize={48} width={160} sample="5" />
    </Card>
    <Box height={52}>
      <Image skin="ui/tongyong/night.png" {...limit} />
      <RichText
        name="lab_limit"
        look="white"
        fontSize={24}
        align="center"
        {...limit}
        sample="限购：2/10 （每日 00：00重置）"
      />
    </Box>
    <Purchase image="img_item" label="lb_cost" sample="140" />
  </Popup>
);
