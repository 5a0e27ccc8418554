import { Image, Label, RecordIcon, RichText, View } from '../../kit';

/** A record that waits to be sold or mixed. */
export default (
  <View width={620} height={168}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 168]} />
    <Image skin="ui/luzhi/disc.png" at={[66, 22, 120, 120]} />
    <RecordIcon name="view_cp" size={128} at={[20, 18]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[14, 12, 140, 140]} />
    <RichText name="txt_name" look="heading" fontSize={30} at={[206, 12, 230, 48]} sample="霓虹心跳" />
    <Image name="image_type" skin="ui/tongyong/tu_bq2.png" at={[206, 66, 76, 38]} />
    <Image name="image_state" skin="ui/tongyong/item_pingduan4.png" at={[500, 12, 92, 46]} />
    <Label look="soft" text="销量" at={[300, 66, 56, 38]} />
    <Label name="txt_sale" look="price" fontSize={30} at={[358, 62, 200, 46]} sample="48万" />
    <Label name="label_time" look="soft" at={[206, 112, 380, 40]} sample="剩余时间：19:42:08" />
    <Image name="image_select" skin="ui/tongyong/tu_gou.png" at={[534, 92, 64, 64]} visible={false} />
  </View>
);
