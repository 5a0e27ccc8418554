import { Box, Card, Image, Label, Popup, Purchase } from '../kit';

/** Buys more of what is short right now. */
export default (
  <Popup title={<Image name="image_title" skin="ui/tongyong/bt_gm.png" width={280} height={90} />}>
    <Label name="label_desc" look="heading" align="center" sample="本次购买可获得" />
    <Card name="box_goods" flow="row" align="center" justify="center" gap={20} height={150}>
      <Image name="image_icon" skin="ui/icon/item_33.png" width={104} height={104} />
      <Label name="label_num" look="price" fontSize={44} width={190} sample="X500" />
    </Card>
    <Box name="box_tip" height={64}>
      <Label
        name="label_tip"
        look="soft"
        align="center"
        wordWrap
        at={[0, 0, 552, 64]}
        sample="兑换的筹码仅用于本次竞拍中，请酌情兑换"
      />
    </Box>
    <Label name="label_limit" look="soft" align="center" sample="剩余次数：3" />
    <Purchase image="image_cost" label="label_cost" sample="20" />
  </Popup>
);
