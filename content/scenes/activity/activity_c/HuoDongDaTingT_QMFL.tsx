import { Button, Image, ItemCell, Label, View } from '../../../kit';

/** What everybody gets when the fund has been bought so many times. */
export default (
  <View width={592} height={176}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 176]} />
    <Label name="lab_day" fontSize={26} at={[24, 10, 544, 44]} sample="本服累计购买次数达到:200次" />
    <ItemCell name="item_0" size={92} at={[24, 64]} />
    <ItemCell name="item_1" size={92} at={[132, 64]} />
    <Button name="btn_get" label="领 取" skin="small" width={170} at={[400, 70]} />
    <Label
      name="lab_limit"
      look="soft"
      text="未达成"
      align="center"
      at={[400, 84, 170, 48]}
      visible={false}
    />
    <Image name="img_got" skin="ui/renwu/tu_ylq.png" at={[420, 56]} visible={false} />
  </View>
);
