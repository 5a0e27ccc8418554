import { Button, Image, ItemCell, RichText, View } from '../../../kit';

/** What comes for so much paid. */
export default (
  <View width={692} height={170}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 170]} />
    <Image skin="ui/tongyong/night.png" at={[10, 8, 672, 48]} />
    <RichText
      name="txt_name"
      look="white"
      at={[28, 8, 636, 48]}
      sample="累计充值30元<span style='color:#98ff6f'>(已累计:36/30)</span>"
    />
    {[0, 1, 2, 3].map((i) => (
      <ItemCell name={`view_item${i}`} size={86} at={[28 + 104 * i, 68]} />
    ))}
    <Button name="btn_go" skin="small_blue" width={190} label="前往充值" at={[476, 74]} visible={false} />
    <Button name="btn_get" skin="small_green" width={190} label="领 取" at={[476, 74]} />
    <Image name="image_close" skin="ui/houtailibao/tu_wkq.png" at={[486, 70]} visible={false} />
    <Image name="image_miss" skin="ui/houtailibao/tu_wdc.png" at={[486, 70]} visible={false} />
    <Image name="image_got" skin="ui/renwu/tu_ylq.png" at={[496, 64]} visible={false} />
  </View>
);
