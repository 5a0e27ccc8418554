/*
 * Lays out an exchange popup: the goods on a card, the purchase limit below and the cost with its
 * purchase control at the bottom.
 */
import { Box, Card, Image, Label, Popup, Purchase, RichText } from '../kit';

/**
 * Shared by the dark backing and the limit text, so the two stay aligned when moved.
 */
const limit = { at: [166, 0, 220, 52] } as const;

/**
 * box_yyb and box_dollor fill the same rectangle with two different pairs of icons. The second
 * starts hidden, and showing it means hiding the first and setting img_icon to match.
 */
export default (
  <Popup title="兑 换">
    <Card height={230} flow="stack">
      <Image skin="ui/tongyong/glow.png" at={[166, -20, 220, 220]} />
      <Box name="box_yyb" at={[176, 10, 200, 150]}>
        <Image skin="ui/icon/item_2.png" at={[10, 24, 100, 100]} angle={-8} />
        <Image skin="ui/icon/item_2.png" at={[84, 18, 110, 110]} angle={8} />
      </Box>
      <Box name="box_dollor" at={[176, 10, 200, 150]} visible={false}>
        <Image skin="ui/icon/item_19.png" at={[10, 24, 100, 100]} angle={-8} />
        <Image skin="ui/icon/item_19.png" at={[84, 18, 110, 110]} angle={8} />
      </Box>
      <Box name="box_text" at={[178, 164, 260, 52]}>
        <Image name="img_icon" skin="ui/icon/item_2.png" at={[0, 2, 48, 48]} />
        <Label name="label_name" look="price" fontSize={34} at={[56, 0, 203, 52]} sample="128.5万" />
      </Box>
    </Card>
    <Box height={52}>
      <Image skin="ui/tongyong/night.png" {...limit} />
      <RichText name="label_limit" look="white" fontSize={24} align="center" {...limit} sample="限购:3/10" />
    </Box>
    <Purchase image="image_cost" label="label_cost" sample="120" />
  </Popup>
);
