import { Badge, Image, View } from '../../kit';

/** Leads to a ranking of the rush, or to its shop. */
export default (
  <View width={225} height={96}>
    <Image name="img_icon" skin="ui/paihangbang/btn_12.png" at={[0, 2]} />
    <Image name="img_sel" skin="ui/tongyong/wpk_3_xz.png" at={[-2, -2, 228, 98]} />
    <Badge name="img_point" at={[186, -2]} />
  </View>
);
