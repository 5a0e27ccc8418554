import { Image, ItemCell, Label, View } from '../../kit';

/** A fragment, and how much of it is there. */
export default (
  <View width={293} height={132}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 293, 132]} />
    <ItemCell name="grid" size={96} at={[16, 16]} />
    <Label name="txt_name" fontSize={24} at={[122, 20, 164, 44]} sample="歌词残页" />
    <Label name="txt_count" look="price" at={[122, 66, 164, 44]} sample="1/2" />
  </View>
);
