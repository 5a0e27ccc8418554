import { Image, Label, RichText, View } from '../../kit';

/** A line of a log of values, and whether it is the one that was asked for. */
export default (
  <View width={620} height={92}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 92]} />
    <Image name="image_bg" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 620, 92]} visible={false} />
    <Label name="label_time" look="soft" align="center" at={[14, 20, 90, 52]} sample="13:00" />
    <RichText
      name="label_desc"
      fontSize={24}
      at={[112, 8, 440, 76]}
      sample="好消息传来，股价变动+0.34，影响至13:30"
    />
    <Image name="image_state" skin="ui/zhengjiaohui_tongyong/tu_cb1_1.png" at={[564, 26, 36, 40]} />
  </View>
);
