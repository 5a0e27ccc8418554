import { Image, Label, MusicBox, View } from '../../kit';

/** A kind of music box in the bag. */
export default (
  <View width={592} height={150}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 150]} />
    <MusicBox name="view_bx" size={118} at={[16, 12]} />
    <Label name="lab_num" look="number" fontSize={28} at={[46, 98, 88, 38]} sample="2" />
    <Label name="lab_name" look="heading" fontSize={30} at={[152, 10, 200, 46]} sample="白银音盒" />
    <Label
      name="lab_time"
      look="price"
      fontSize={24}
      align="right"
      at={[346, 14, 226, 40]}
      sample="开启时间:30分钟"
    />
    <Label name="lab_desc" look="soft" at={[152, 68, 420, 50]} sample="内含SR艺人装备与音乐币" />
    <Image
      name="img_sel"
      skin="ui/huanqiuxunhuisai_mq/tu_xz.png"
      at={[-2, -2, 596, 156]}
      mouseEnabled={false}
      visible={false}
    />
  </View>
);
