/*
 * Switches between two full-size looks, an ordinary one and a pink one that starts hidden.
 * Buttons, price and limit are siblings of both looks, so changing the look neither moves nor
 * hides them.
 */
import { Box, Button, Image, Label, View } from '../../kit';

/**
 * Fits the boxes and also the cards inside them, because each box starts at 0, 0 and its children
 * count from there.
 */
const whole = { at: [0, 0, 560, 116] } as const;
/**
 * Three buttons share this place and only btn_go starts visible; show one at a time. The price and
 * limit labels end at 396, 10 before it.
 */
const button = { x: 406, y: 20, width: 140 } as const;

/** A way to get an item; the first recharge has a look of its own. */
export default (
  <View width={560} height={116}>
    <Box name="box_root" {...whole}>
      <Image skin="ui/tongyong/card.png" {...whole} />
      <Image name="image_title" skin="ui/huoqulujing/tu_jq2_1.png" at={[16, 16, 80, 80]} />
      <Label name="txt_name" look="heading" fontSize={28} at={[112, 14, 290, 42]} sample="名曲挑战" />
      <Label name="lab_content" look="soft" at={[112, 56, 290, 42]} sample="挑战各地名曲获得碎片" />
    </Box>
    <Box name="box_act" {...whole} visible={false}>
      <Image skin="ui/tongyong/card_pink.png" {...whole} />
      <Image skin="ui/huoqulujing/tu_shouchong.png" at={[16, 12, 88, 88]} />
      <Label look="heading" fontSize={28} text="首充豪礼" at={[112, 14, 290, 42]} />
      <Label look="soft" text="任意充值即可领取稀有艺人" at={[112, 56, 300, 42]} />
    </Box>
    <Button name="btn_go" label="前 往" skin="small" {...button} />
    <Button name="btn_buy" label="购 买" skin="small_green" visible={false} {...button} />
    <Button name="btn_buy1" label="购 买" skin="small_green" visible={false} {...button} />
    <Image name="image_cost" skin="ui/icon/item_1.png" at={[300, 17, 36, 36]} visible={false} />
    <Label
      name="lb_cost"
      look="white"
      fontSize={24}
      align="right"
      at={[336, 14, 60, 42]}
      visible={false}
      sample="120"
    />
    <Label
      name="label_limit"
      look="soft"
      align="right"
      at={[260, 56, 136, 42]}
      visible={false}
      sample="限购 1/3"
    />
  </View>
);
