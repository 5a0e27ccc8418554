import { Box, Button, Image, ItemCell, Label, View } from '../../../kit';

/** A pack that comes anew each day. */
export default (
  <View width={340} height={452}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 340, 452]} />
    <Label
      name="$name"
      look="heading"
      fontSize={30}
      align="center"
      at={[20, 14, 300, 46]}
      sample="录音礼包"
    />
    <Image name="$icon" skin="ui/meirilibao/tu_qmlb1_1.png" at={[70, 60, 200, 160]} />
    <Box name="$boxGrid" at={[17, 228, 306, 94]}>
      {[0, 1, 2].map((i) => (
        <ItemCell name={`$grid${i}`} size={92} at={[106 * i, 0]} />
      ))}
    </Box>
    <Label name="$limit" look="soft" align="center" at={[20, 326, 300, 36]} sample="限购1次" />
    <Button name="$price" skin="small" width={220} label="￥6" at={[60, 364]} />
    <Image name="$empty" skin="ui/yinyueshangcheng/tu_ysq.png" at={[85, 360]} visible={false} />
  </View>
);
