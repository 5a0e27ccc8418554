/*
 * Lays out a purchase with a choice of quantity: the item with its description, an amount control,
 * the total price and one button. The amount and the total both sit in box_item, so hiding that
 * box removes them together.
 */
import { Amount, Box, Button, Card, Counter, Image, ItemCell, Label, Popup } from '../kit';

/**
 * Shared by btn_buy and btn_sure, which cover the same place; btn_sure starts hidden, so a switch
 * has to hide one and show the other.
 */
const buttons = { x: 166, y: 0, width: 220 } as const;

export default (
  <Popup title={<Image name="image_title" skin="ui/tongyong/bt_gm.png" width={240} height={70} />}>
    <Card flow="row" align="center" gap={20} padding={[20, 20, 24, 20]}>
      <ItemCell name="view_0" size={116} />
      <Box width={370} height={150}>
        <Label name="label_name" look="heading" fontSize={30} at={[0, 0, 370, 44]} sample="环球演出邀请函" />
        <Label
          name="txt_num"
          look="soft"
          wordWrap
          at={[0, 48, 370, 102]}
          sample="用于开启一次海外巡回演出，可在商城购买或通过活动获得"
        />
      </Box>
    </Card>
    <Box name="box_item" height={150}>
      <Amount at={[56, 0]} />
      <Box name="box_price" at={[136, 94, 270, 52]}>
        <Label text="总价" at={[0, 2, 70, 48]} />
        <Counter
          colored
          icon="ui/icon/item_1.png"
          image="image_cost"
          label="label_price"
          at={[70, 0]}
          sample="360"
        />
      </Box>
    </Box>
    <Box name="box_buy" height={0} visible={false} />
    <Box height={88}>
      <Button name="btn_buy" label="购 买" {...buttons} />
      <Button name="btn_sure" label="确 定" visible={false} {...buttons} />
    </Box>
  </Popup>
);
