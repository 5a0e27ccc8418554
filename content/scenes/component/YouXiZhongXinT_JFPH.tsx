import { Image, Label, View } from '../../kit';

/** A place in the ranking of the day. */
export default (
  <View width={640} height={80}>
    <Image name="img_an" skin="ui/tongyong/inset.png" at={[0, 2, 640, 76]} />
    <Image name="img_liang" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 640, 80]} visible={false} />
    <Image name="img_Title_icon" skin="ui/tongyong/top_1.png" at={[26, 8, 64, 64]} />
    <Label
      name="lb_Title_icon_num"
      look="heading"
      align="center"
      at={[16, 14, 84, 52]}
      visible={false}
      sample="4"
    />
    <Label name="lb_playerName" fontSize={28} at={[124, 14, 290, 52]} sample="橙子娱乐" />
    <Label name="lb_piaofang" look="price" align="right" at={[420, 14, 190, 52]} sample="2600" />
  </View>
);
