import { Image, Label, View } from '../../kit';

/** A company on the right side of the tree. */
export default (
  <View width={210} height={84}>
    <Image skin="ui/pingjiang_tongyong/wpk5_3.png" at={[0, 0, 210, 84]} />
    <Image skin="ui/tongyong/head.png" at={[130, 2, 76, 76]} />
    <Image name="img_head" skin="ui/q_head/head_5.jpg" at={[137, 8, 63, 63]} />
    <Label
      name="label_name"
      look="white"
      fontSize={24}
      align="center"
      at={[6, 18, 122, 42]}
      sample="蓝海音乐"
    />
    <Image name="image_fail" skin="ui/pingjiang_tongyong/tu_sb.png" at={[118, 42, 42, 42]} visible={false} />
    <Image
      name="image_win"
      skin="ui/pingjiang_tongyong/tu_sl.png"
      at={[118, 42, 42, 42]}
      visible={false}
      sample={{ visible: true }}
    />
  </View>
);
