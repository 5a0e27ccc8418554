import { Button, Image, Label, View } from '../../kit';
import { Collection } from '../../kit/collection';

/** Something that a collection can be fed with. */
export default (
  <View width={112} height={134}>
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 120, 120]} visible={false} />
    <Collection at={[1, 1]} />
    <Image name="image_mark" skin="ui/daoshi/tu_gou1.png" at={[66, 66, 48, 48]} visible={false} />
    <Label name="txt_count" look="number" align="center" at={[2, 104, 108, 30]} sample="" />
    <Button
      name="btn_reduce"
      skin="ui/tongyong/btn_less.png"
      stateNum={3}
      at={[52, -12, 72, 72]}
      visible={false}
    />
  </View>
);
