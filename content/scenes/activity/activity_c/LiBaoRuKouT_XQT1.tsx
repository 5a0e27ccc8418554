import { Button, Image, ItemCell, Label, RichText, View } from '../../../kit';

/** A pack of which each player can buy so many. */
export default (
  <View width={692} height={170}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 170]} />
    <Image skin="ui/tongyong/night.png" at={[10, 8, 672, 48]} />
    <RichText
      name="$name"
      look="white"
      at={[28, 8, 430, 48]}
      valign="middle"
      sample="艺人大礼包<span style='color:#98ff6f'>(限购:1/3)</span>"
    />
    <Label name="$limit" look="white" align="right" at={[470, 8, 190, 46]} sample="限购2次" />
    {[0, 1, 2, 3].map((i) => (
      <ItemCell name={`$grid${i}`} size={86} at={[28 + 104 * i, 68]} />
    ))}
    <Button name="$price" skin="small" width={190} label="￥30" at={[476, 74]} />
    <Image name="$empty" skin="ui/yinyueshangcheng/tu_ysq.png" at={[486, 70]} visible={false} />
  </View>
);
