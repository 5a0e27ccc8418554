import { Image, ItemCell, Label, View } from '../../kit';

/** What a place in a ranking brings. */
export default (
  <View width={580} height={112}>
    <Image name="image_rank1" skin="ui/tongyong/di_6_4.png" at={[0, 0, 580, 112]} />
    <Image name="image_rank0" skin="ui/tongyong/tu_top1.png" at={[26, 12]} sample={{ visible: false }} />
    <Label name="label_rank" look="heading" align="center" at={[8, 0, 124, 106]} sample="4-10" />
    {[0, 1, 2, 3].map((i) => (
      <ItemCell name={`grid${i}`} at={[144 + 104 * i, 13]} />
    ))}
  </View>
);
