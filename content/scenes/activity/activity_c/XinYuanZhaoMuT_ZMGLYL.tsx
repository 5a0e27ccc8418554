import { Image, ItemCell, Label, View } from '../../../kit';

/** A prize and its chance. */
export default (
  <View width={140} height={176}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 140, 176]} />
    <ItemCell name="item" size={100} at={[20, 18]} />
    <Label name="lab_rate" look="price" fontSize={26} align="center" at={[4, 124, 132, 40]} sample="2.50%" />
  </View>
);
