import { Button, Image, Label, RecordIcon, View } from '../../kit';

/** The best record of a genre. */
export default (
  <View width={620} height={134}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 134]} />
    <RecordIcon name="view_cp" size={102} at={[16, 14]} />
    <Label name="txt_name" fontSize={28} at={[134, 14, 220, 46]} sample="夏夜晚风" />
    <Image name="image_label" skin="ui/tongyong/tu_bq4.png" at={[360, 16, 84, 42]} />
    <Label name="txt_sale" look="price" at={[134, 68, 220, 46]} sample="1.2万" />
    <Image name="image_state" skin="ui/tongyong/item_pingduan3.png" at={[361, 73, 80, 40]} />
    <Button name="btn_select" label="选 择" skin="small" at={[462, 30]} />
  </View>
);
