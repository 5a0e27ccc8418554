import { Image, View } from '../../kit';

/** Leads to a ranking. */
export default (
  <View width={134} height={74}>
    <Image name="image_tab" skin="ui/paihangbang/btn_0.png" at={[0, 0]} />
    <Image name="image_sel" skin="ui/tongyong/wpk_3_xz.png" at={[-2, -2, 138, 78]} visible={false} />
  </View>
);
