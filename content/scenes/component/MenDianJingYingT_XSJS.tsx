import { Icon, Image, ItemCell, Label, View } from '../../kit';

/** A store, and what it has earned. */
export default (
  <View width={552} height={118}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 552, 118]} />
    <Icon picture="convenience-store" size={78} at={[18, 18]} />
    <Label name="txt_name" fontSize={28} at={[106, 20, 200, 76]} sample="街角唱片铺" />
    {[0, 1, 2, 3].map((i) => (
      <ItemCell name={`view_item${i}`} size={84} at={[440 - 96 * i, 16]} visible={i < 1} />
    ))}
  </View>
);
