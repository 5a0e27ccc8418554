import { Image, Label, View } from '../../kit';

/** What a privilege of a plane does. */
export default (
  <View width={330} height={112}>
    <Image skin="ui/tongyong/window.png" at={[0, 0, 330, 112]} />
    <Label name="txt_name" look="price" at={[24, 12, 282, 40]} sample="顺风飞行" />
    <Label name="txt_desc" look="soft" at={[24, 54, 282, 40]} sample="飞行时间缩短8%" />
  </View>
);
