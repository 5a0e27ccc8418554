import { Image, ItemCell, View } from '../../kit';

/** A place for what has been found. */
export default (
  <View width={110} height={110}>
    <Image skin="ui/mingxinggonglue/tu_kong.png" at={[0, 0, 110, 110]} />
    <ItemCell name="view_item" size={92} at={[9, 9]} />
  </View>
);
