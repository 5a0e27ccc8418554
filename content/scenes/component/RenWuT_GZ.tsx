import { Image, ItemCell, Label, ProgressBar, View } from '../../kit';

/** What the paparazzi bring in of an item. */
export default (
  <View width={656} height={112}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 656, 112]} />
    <ItemCell name="view_reward" size={84} at={[16, 12]} />
    <Label name="lab_task" look="heading" fontSize={28} at={[116, 8, 180, 44]} sample="乐理笔记" />
    <Label name="lab_des" look="soft" at={[240, 8, 340, 44]} sample="(录制唱片时获得)" />
    <ProgressBar name="pro" sample={0.4} at={[116, 56, 444, 36]} />
    <Label name="lab_jd" look="white" fontSize={24} align="center" at={[116, 55, 444, 36]} sample="8/20" />
    <Image name="img_md" skin="ui/icon/wp_camera-with-flash.png" at={[572, 20, 68, 68]} />
  </View>
);
