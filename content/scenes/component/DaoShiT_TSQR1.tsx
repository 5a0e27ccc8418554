import { Label, View } from '../../kit';
import { Collection } from '../../kit/collection';

/** A collection that is used up, or babies with their count. */
export default (
  <View width={96} height={96}>
    <Collection size={96} at={[0, 0]} />
    <Label name="txt_count" look="number" at={[4, 66, 88, 28]} sample="" />
  </View>
);
