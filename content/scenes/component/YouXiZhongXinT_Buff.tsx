import { Image, Label, View } from '../../kit';

/** What helps now, and for how long. */
export default (
  <View width={132} height={64} mouseEnabled={false}>
    <Image skin="ui/tongyong/night.png" at={[26, 10, 104, 44]} />
    <Image name="image_Icon" skin="ui/youxizhongxin/tu_daoju1.png" at={[0, 2, 60, 60]} />
    <Label name="label_Time" look="white" fontSize={24} align="center" at={[58, 10, 72, 44]} sample="00:05" />
  </View>
);
