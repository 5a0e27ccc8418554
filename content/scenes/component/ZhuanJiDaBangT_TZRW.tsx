import { Button, Image, ItemCell, Label, RichText, View } from '../../kit';

/** A task of the album chart with what it brings. */
export default (
  <View width={620} height={186}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 186]} />
    <Label name="lab_title" look="heading" fontSize={30} at={[24, 8, 180, 46]} sample="街头巷尾" />
    <Image skin="ui/tongyong/night.png" at={[14, 52, 592, 44]} />
    <RichText
      name="lab_desc"
      look="white"
      fontSize={24}
      wordWrap={false}
      at={[30, 52, 560, 42]}
      sample="单曲打榜销量达到<span style='color:#98ff6f'>50000</span>(12800/50000)"
    />
    {[0, 1, 2, 3].map((i) => (
      <ItemCell name={`item${i}`} size={78} at={[24 + 92 * i, 100]} />
    ))}
    <Button name="btn_get" label="领 取" skin="small" width={160} at={[440, 102]} />
    <Label
      name="lab_limit"
      look="soft"
      text="未达成"
      align="center"
      at={[440, 102, 160, 72]}
      visible={false}
    />
    <Image name="img_flag" skin="ui/renwu/tu_ylq.png" at={[450, 96]} visible={false} />
  </View>
);
