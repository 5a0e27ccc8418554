import { Button, Image, Label, RichText, View } from '../../kit';

/** Something to do for the guild today. */
export default (
  <View width={620} height={122}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 122]} />
    <Label name="label_name" look="heading" fontSize={28} at={[24, 10, 180, 46]} sample="商会投资" />
    <Label name="label_point" look="price" fontSize={26} at={[214, 12, 200, 44]} sample="活跃度+20" />
    <RichText name="label_desc" look="soft" at={[24, 66, 420, 44]} sample="完成1次商会投资(0/1)" />
    <Button name="btn_go" label="前 往" skin="small" width={150} at={[452, 24]} />
    <Button name="btn_get" label="领 取" skin="small_green" width={150} at={[452, 24]} visible={false} />
    <Image name="image_got" skin="ui/jituan/tu_ylq.png" at={[452, 18, 150, 88]} visible={false} />
  </View>
);
