import { Image, ItemCell, Label, View } from '../../../kit';

/** What a day brings. */
export default (
  <View width={138} height={166}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 138, 166]} />
    <Label name="txt_title" fontSize={24} align="center" at={[4, 8, 130, 38]} sample="第 1 日" />
    <ItemCell name="grid" size={92} at={[23, 54]} />
  </View>
);
