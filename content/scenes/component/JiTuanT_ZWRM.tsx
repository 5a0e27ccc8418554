import { Image, Label, View } from '../../kit';

/** A post that a member can get. */
export default (
  <View width={592} height={126}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 126]} />
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 592, 126]} visible={false} />
    <Image name="image_post" skin="ui/jituan/jt_zw_1.png" at={[18, 14, 96, 96]} />
    <Label name="label_desc" wordWrap at={[134, 14, 436, 96]} sample="会长：管理商会的一切事务" />
  </View>
);
