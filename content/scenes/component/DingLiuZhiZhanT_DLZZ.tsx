import { Button, Image, Label, View } from '../../kit';

/** Somebody to challenge in the auditions. */
export default (
  <View width={692} height={126}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 126]} />
    <Image skin="ui/tongyong/head.png" at={[14, 10, 104, 104]} />
    <Image name="image_head" skin="ui/q_head/head_5.jpg" at={[23, 18, 86, 86]} />
    <Label name="txt_name" fontSize={28} at={[134, 14, 360, 44]} sample="橙子娱乐" />
    <Label name="txt_score" look="price" fontSize={26} at={[134, 64, 180, 42]} sample="积分：80" />
    <Label name="txt_force" look="soft" fontSize={26} at={[318, 64, 200, 42]} sample="能力：12.8万" />
    <Button name="btn_go" label="挑 战" skin="small" width={150} at={[526, 24]} />
  </View>
);
