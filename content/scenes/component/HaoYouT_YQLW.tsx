import { Button, Image, ItemCell, Label, View } from '../../kit';

/** A step of a friendship with its gift. */
export default (
  <View width={592} height={140}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 140]} />
    <ItemCell name="grid_0" size={104} at={[24, 16]} />
    <ItemCell name="grid_1" size={104} at={[144, 16]} />
    <Label
      name="label_tips"
      look="soft"
      wordWrap
      align="center"
      at={[280, 26, 290, 84]}
      sample="好感度达到120后可领取"
    />
    <Button name="btn_get" label="领 取" skin="small_green" width={150} at={[414, 32]} visible={false} />
    <Image name="img_got" skin="ui/haoyou_pyq/tu_ylq.png" at={[412, 40, 150, 56]} visible={false} />
  </View>
);
