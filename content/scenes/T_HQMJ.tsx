/*
 * Lays out a purchase popup: a card with the goods, a strip with the limit, and the price at the
 * foot. In the card, box_yyb and image_icon take nearly the same place, and box_yyb starts hidden.
 * label_tip starts hidden too, as its top at 196 runs into label_num, which ends at 222.
 */
import { Box, Card, Image, Label, Popup, Purchase, RichText } from '../kit';

/**
 * One rectangle for both the dark strip and label_limit, so the text stays on its background when
 * either is moved.
 */
const limit = { at: [96, 0, 360, 52] } as const;

/** Buys a fixed amount of a currency, a few times a day. */
export default (
  <Popup title={<Image name="image_title" skin="ui/tongyong/bt_gm.png" width={180} height={70} />}>
    <Card height={240} flow="stack">
      <Image skin="ui/tongyong/glow.png" at={[156, -22, 240, 240]} />
      <Box name="box_yyb" at={[176, 10, 200, 150]} visible={false}>
        <Image skin="ui/icon/item_2.png" at={[42, 20, 110, 110]} />
      </Box>
      <Image name="image_icon" skin="ui/icon/item_40.png" at={[206, 16, 140, 140]} />
      <Label
        name="label_num"
        look="price"
        fontSize={38}
        align="center"
        at={[96, 166, 360, 56]}
        sample="2000"
      />
      <Label name="label_tip" look="soft" align="center" at={[16, 196, 520, 36]} visible={false} />
    </Card>
    <Box height={52}>
      <Image skin="ui/tongyong/night.png" {...limit} />
      <RichText
        name="label_limit"
        look="white"
        fontSize={24}
        align="center"
        {...limit}
        sample="限购：3/5 （每日 00:00重置）"
      />
    </Box>
    <Purchase image="image_cost" label="label_cost" sample="50" />
  </Popup>
);
