import { Box, Button, Image, ItemCell, Label, RichText, View } from '../../../kit';

/** A goal with what it brings, or a pack with its price. */
export default (
  <View width={692} height={180}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 180]} />
    <Image skin="ui/tongyong/night.png" at={[14, 10, 664, 48]} />
    <RichText
      name="lab_desc"
      look="white"
      fontSize={28}
      wordWrap={false}
      at={[28, 12, 640, 42]}
      sample="累计录制10张唱片<span style='color:#ff6866'>(6/10)</span>"
    />
    {[0, 1, 2, 3, 4].map((i) => (
      <ItemCell name={`item_${i}`} size={88} at={[24 + 94 * i, 72]} />
    ))}
    <Box name="box_price" at={[500, 60, 180, 36]} visible={false}>
      <Label look="soft" text="原价：" at={[10, 0, 80, 36]} />
      <Label name="lab_price" look="soft" at={[84, 0, 90, 36]} sample="￥30" />
      <Image skin="ui/tongyong/line.png" at={[80, 17, 70, 3]} />
    </Box>
    <Button name="btn_get" label="领 取" skin="small" width={170} at={[504, 92]} />
    <Button name="btn_go" label="前 往" skin="small_blue" width={170} at={[504, 92]} visible={false} />
    <Image name="image_limit" skin="ui/houtailibao/tu_wdc.png" at={[508, 84]} visible={false} />
    <Image name="image_got" skin="ui/renwu/tu_ylq.png" at={[508, 84]} visible={false} />
    <Image name="img_lost" skin="ui/yinyueshangcheng/tu_ysq.png" at={[508, 100]} visible={false} />
  </View>
);
