import { Image, Label, RichText, View } from '../../kit';

/** What has moved a stock. */
export default (
  <View width={660} height={56}>
    <Image skin="ui/tongyong/inset.png" at={[0, 0, 660, 56]} />
    <Label name="label_time" look="soft" align="center" at={[10, 6, 86, 44]} sample="13:00" />
    <RichText name="label_desc" fontSize={24} at={[104, 8, 496, 42]} sample="买家越来越多，股价变动+0.34" />
    <Image name="image_state" skin="ui/zhengjiaohui_tongyong/tu_cb1_1.png" at={[612, 8, 36, 40]} />
  </View>
);
