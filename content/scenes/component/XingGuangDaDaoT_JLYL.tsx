import { Image, ItemCell, Label, View } from '../../kit';

/** The scores that bring the same. */
export default (
  <View width={620} height={176}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 176]} />
    <Label name="txt_range" look="heading" fontSize={28} at={[30, 10, 560, 44]} sample="分段区间：6000-1万" />
    {[0, 1, 2, 3].map((i) => (
      <ItemCell name={`view_item${i}`} size={100} at={[30 + 128 * i, 60]} />
    ))}
    <Image name="image_sel" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 620, 176]} visible={false} />
  </View>
);
