import { Image, ItemCell, Label, View } from '../../kit';

/** What a place in a ranking brings. */
export default (
  <View width={580} height={112}>
    <Image name="image_rank1" skin="ui/tongyong/di_6_4.png" x={0} y={0} width={580} height={112} />
    <Image name="image_rank0" skin="ui/tongyong/tu_top1.png" x={26} y={12} sample={{ visible: false }} />
    <Label name="label_rank" look="heading" align="center" x={8} y={0} width={124} height={106} sample="4-10" />
    {[0, 1, 2, 3].map((i) => (
      <ItemCell name={`grid${i}`} x={144 + 104 * i} y={13} />
    ))}
  </View>
);
