import { Image, Label, View } from '../../kit';

/** Leads to a ranking. */
export default (
  <View width={160} height={84}>
    <Image skin="ui/tongyong/night.png" at={[0, 6, 160, 72]} />
    <Image name="image_sel" skin="ui/tongyong/tab_on.png" at={[0, 6, 160, 72]} visible={false} />
    <Label name="txt_title" look="white" fontSize={26} align="center" at={[4, 14, 152, 52]} sample="唱片销量" />
  </View>
);
