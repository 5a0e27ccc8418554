import { Image, Label, RichText, View } from '../../kit';

/** What a skill does, above its picture. */
export default (
  <View width={656} height={170}>
    <Image name="image_bg" skin="ui/yuangong/tu_jndi.png" at={[0, 0, 656, 170]} mouseEnabled />
    <Image name="image_arrow" skin="ui/yuangong/tu_jndi2.png" at={[40, 158]} angle={0} />
    <Image name="image_icon" skin="ui/yuangong/jn_1.png" at={[34, 38, 88, 88]} />
    <Image name="image_frame" skin="ui/tongyong/tu_jnk4.png" at={[28, 32, 100, 100]} />
    <Label name="txt_name" look="white" fontSize={30} at={[150, 24, 470, 48]} sample="录音专家" />
    <RichText
      name="txt_desc"
      look="white"
      valign="top"
      at={[150, 76, 470, 74]}
      sample="录制唱片时，歌曲评分提升4%"
    />
  </View>
);
