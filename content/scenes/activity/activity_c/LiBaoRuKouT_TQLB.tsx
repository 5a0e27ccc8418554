import { Badge, Box, Button, Image, ItemCell, Label, View } from '../../../kit';

/** A privilege: for sale, or owned. */
export default (
  <View width={692} height={264}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 264]} />
    <Image skin="ui/tongyong/glow.png" at={[4, 12, 220, 220]} mouseEnabled={false} />
    <Image name="$icon" skin="ui/tequanlibao/tu_gonglue.png" at={[29, 36, 170, 170]} mouseEnabled />
    <Box name="box_eff" at={[29, 36, 170, 170]} mouseEnabled={false} />
    <Label name="$name" look="heading" at={[232, 18, 430, 48]} sample="艺人攻略特权" />
    <Label name="$desc" look="soft" at={[232, 66, 430, 40]} sample="攻略收获三倍领取" />
    {[0, 1, 2].map((i) => (
      <ItemCell name={`$grid${i}`} size={88} at={[232 + 98 * i, 122]} />
    ))}
    <Label name="txt_limit" look="soft" align="center" at={[520, 118, 160, 36]} sample="每周限购1次" />
    <Box name="btn_buy" at={[526, 156, 150, 80]} mouseEnabled>
      <Button skin="small" label="　" width={150} mouseEnabled={false} />
      <Box name="box_price" at={[16, 0, 118, 66]} mouseEnabled={false}>
        <Image name="$moneyType" skin="ui/icon/item_1.png" at={[0, 14, 38, 38]} />
        <Label name="$price" look="white" fontSize={28} at={[42, 0, 76, 64]} sample="120" />
      </Box>
    </Box>
    <Box name="box_time" at={[520, 124, 160, 90]} visible={false}>
      <Label
        name="txt_time"
        look="good"
        fontSize={24}
        align="center"
        wordWrap
        at={[0, 0, 160, 90]}
        sample="剩余时间\n6天23时59分8秒"
      />
    </Box>
    <Image name="image_forever" skin="ui/tequanlibao/tu_yj.png" at={[514, 132]} visible={false} />
    <Badge name="image_red" at={[656, 4]} visible={false} />
  </View>
);
