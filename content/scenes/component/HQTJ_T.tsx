import { Box, Button, Image, Label, View } from '../../kit';

const whole = { x: 0, y: 0, width: 560, height: 116 } as const;
const button = { x: 406, y: 20, width: 140 } as const;

/** A way to get an item; the first recharge has a look of its own. */
export default (
  <View width={560} height={116}>
    <Box name="box_root" {...whole}>
      <Image skin="ui/tongyong/card.png" {...whole} />
      <Image name="image_title" skin="ui/huoqulujing/tu_jq2_1.png" x={16} y={16} width={80} height={80} />
      <Label name="txt_name" look="heading" fontSize={28} x={112} y={14} width={290} height={42} sample="名曲挑战" />
      <Label name="lab_content" look="soft" x={112} y={56} width={290} height={42} sample="挑战各地名曲获得碎片" />
    </Box>
    <Box name="box_act" {...whole} visible={false}>
      <Image skin="ui/tongyong/card_pink.png" {...whole} />
      <Image skin="ui/huoqulujing/tu_shouchong.png" x={16} y={12} width={88} height={88} />
      <Label look="heading" fontSize={28} text="首充豪礼" x={112} y={14} width={290} height={42} />
      <Label look="soft" text="任意充值即可领取稀有艺人" x={112} y={56} width={300} height={42} />
    </Box>
    <Button name="btn_go" label="前 往" skin="small" {...button} />
    <Button name="btn_buy" label="购 买" skin="small_green" visible={false} {...button} />
  </View>
);
