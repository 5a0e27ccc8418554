import { Image, ItemCell, Label, View } from '../../kit';

/** What some places of a group may win. */
export default (
  <View width={692} height={256}>
    <Image name="img_bg" skin="ui/yinyuejie/tu_jlyl1.png" at={[0, 0, 692, 256]} />
    <Image name="img_box" skin="ui/baoxiang/tu_bx6.png" at={[18, 62, 140, 140]} />
    <Label look="soft" text="第" at={[30, 14, 36, 46]} />
    <Label name="label_rank" look="heading" fontSize={36} align="center" at={[58, 12, 66, 50]} sample="2-3" />
    <Label look="soft" text="名" at={[126, 14, 36, 46]} />
    <Label name="label_desc" fontSize={26} at={[178, 22, 496, 50]} sample="冠军可得260枚音乐节纪念币" />
    <Image skin="ui/tongyong/inset.png" at={[172, 86, 504, 132]} />
    {[0, 1, 2, 3, 4].map((i) => (
      <ItemCell name={`view_item${i}`} size={88} at={[186 + 97 * i, 108]} />
    ))}
  </View>
);
