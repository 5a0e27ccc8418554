import { Button, Image, ItemCell, Label, View } from '../../kit';

/** A kind of red packet. */
export default (
  <View width={620} height={164}>
    <Image skin="ui/tongyong/card_pink.png" at={[0, 0, 620, 164]} />
    <ItemCell name="view_item" size={120} at={[20, 20]} />
    <Label name="txt_name" look="heading" fontSize={32} at={[160, 26, 270, 52]} sample="钻石红包" />
    <Label name="txt_num" look="soft" fontSize={26} at={[160, 86, 270, 46]} sample="拥有数量:2" />
    <Button name="btn_send" label="发 送" skin="small" width={160} at={[440, 44]} />
  </View>
);
