import { Image, Label, View } from '../../../kit';

/** A tab of an offer, in both its looks. */
export default (
  <View width={146} height={76} mouseEnabled>
    <View name="box_0" at={[0, 0, 146, 76]}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 146, 74]} />
      <Label name="txt_name" fontSize={24} align="center" at={[6, 0, 134, 72]} sample="签字笔特惠" />
    </View>
    <View name="box_1" at={[0, 0, 146, 76]} visible={false}>
      <Image skin="ui/tongyong/card_pink.png" at={[0, 0, 146, 74]} />
      <Label name="txt_name" look="price" align="center" at={[6, 0, 134, 72]} sample="签字笔特惠" />
    </View>
  </View>
);
