import { Image, ItemCell, Label, View } from '../../kit';

/** What places in the sales war bring. */
export default (
  <View width={660} height={124}>
    <Image skin="ui/tongyong/di_6_4.png" at={[0, 0, 660, 124]} />
    <Image name="image_title" skin="ui/tongyong/di_6_1.png" at={[0, 0, 660, 124]} />
    <Image name="image_rank" skin="ui/tongyong/tu_top1.png" at={[40, 26, 72, 72]} />
    <Label
      name="label_rank"
      look="heading"
      align="center"
      at={[10, 34, 140, 58]}
      sample={{ visible: false }}
    />
    {[0, 1, 2, 3].map((i) => (
      <ItemCell name={`view_item${i}`} size={94} at={[176 + 116 * i, 15]} />
    ))}
  </View>
);
