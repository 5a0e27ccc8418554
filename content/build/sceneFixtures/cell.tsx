/*
 * A small view of fixed size, fit for a list's cell.
 */
import { Label, View } from '../../kit';

export default (
  <View width={60} height={30}>
    <Label name="lab_name" width={60} height={30} sample="小糖果" />
  </View>
);
