import { Image, ItemCell, Label, View } from '../../kit';

/** What some places of a ranking bring. */
export default (
  <View width={620} height={112}>
    <Image skin="ui/tongyong/di_6_4.png" at={[0, 0, 620, 112]} />
    <Image name="img_title" skin="ui/tongyong/di_6_1.png" at={[0, 0, 620, 112]} />
    <Image name="img_liang" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 620, 112]} visible={false} />
    <Image name="img_top" skin="ui/tongyong/tu_top1.png" at={[48, 24, 64, 64]} />
    <Label name="label_rank" look="heading" fontSize={32} align="center" at={[10, 26, 150, 58]} />
    {[0, 1, 2, 3].map((i) => (
      <ItemCell name={`view_item${i}`} size={88} at={[186 + 104 * i, 12]} />
    ))}
  </View>
);
