import { Image, RichText, View } from '../../kit';

/** Something that a VIP level brings. */
export default (
  <View width={460} height={58}>
    <Image name="image_bg" skin="ui/tongyong/inset.png" at={[0, 0, 460, 58]} />
    <RichText
      name="label_desc"
      fontSize={24}
      align="center"
      at={[14, 10, 432, 38]}
      sample="钞票兑换每日5次"
    />
  </View>
);
