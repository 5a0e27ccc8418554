import { Digits, Icon, Image, View } from '../../kit';

/** A stage of the market. */
export default (
  <View width={132} height={176}>
    <Image name="image_bg" skin="ui/shichangzhanling/tu_gk3.png" at={[0, 44, 132, 132]} />
    <Digits name="font_num" font="lv" value="3" align="center" at={[16, 86, 100, 44]} />
    <Image name="image_head" skin="ui/icon/lead_1.png" at={[28, 0, 76, 76]} />
    <Image name="image_done" skin="ui/tongyong/tu_gou.png" at={[84, 116, 52, 52]} visible={false} />
    <Icon name="image_lock" picture="locked" size={48} at={[84, 118]} visible={false} />
  </View>
);
