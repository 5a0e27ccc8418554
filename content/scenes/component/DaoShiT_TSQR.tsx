/*
 * Places two equal panels left and right of an arrow, both built by one helper.
 */
import { Image, Label, RichText, View } from '../../kit';
import { Collection, Value } from '../../kit/collection';

/**
 * Both sides use the same child names, so a label must be looked up within view_old or view_new.
 * isNew changes just the look and sample of the value.
 */
const Side = ({ name, x, isNew }: { name: string; x: number; isNew?: boolean }) => (
  <View name={name} at={[x, 0, 282, 178]}>
    <Collection size={100} at={[10, 14]} />
    <Label name="txt_name" look="heading" fontSize={26} at={[118, 16, 162, 40]} sample="百年小提琴" />
    <Value at={[118, 66]} look={isNew ? 'good' : 'price'} width={112} sample={isNew ? '+1480' : '+1250'} />
    <RichText name="txt_group" look="soft" at={[12, 124, 264, 40]} sample="「黄金年代」音准+600" />
  </View>
);

/** A collection before and after it has devoured others. */
export default (
  <View width={604} height={178}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 604, 178]} />
    <Side name="view_old" x={4} />
    <Image skin="ui/tongyong/tu_you.png" at={[282, 46, 40, 40]} />
    <Side name="view_new" x={320} isNew />
  </View>
);
