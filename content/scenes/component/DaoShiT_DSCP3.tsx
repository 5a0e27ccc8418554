import { Button, Image, Label, RichText, View } from '../../kit';
import { Collection, Value } from '../../kit/collection';

/** A collection that a tutor could wear. */
export default (
  <View width={608} height={142}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 608, 142]} />
    <Collection at={[16, 14]} />
    <Label name="txt_name" look="heading" fontSize={28} at={[140, 10, 184, 42]} sample="百年小提琴" />
    <Value at={[326, 11]} width={80} sample="+1250" />
    <RichText name="txt_desc" look="soft" at={[140, 54, 310, 36]} sample="「黄金年代」音准+600" />
    <Label name="txt_desc1" look="soft" at={[140, 90, 310, 36]} sample="" />
    <Label name="txt_wear" look="price" fontSize={24} at={[140, 92, 310, 36]} sample="老麦穿戴中" />
    <Button name="btn_replace" label="穿 戴" skin="small_green" at={[460, 36]} />
  </View>
);
