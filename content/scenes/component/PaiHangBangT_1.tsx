import { Image, Label, View } from '../../kit';

/** Leads to a ranking. */
export default (
  <View width={160} height={84}>
    <Image skin="ui/tongyong/night.png" at={[0, 6, 160, 72]} />
    <Image name="image_sel" skin="ui/tongyong/wpk_3_xz.png" at={[-2, 4, 164, 76]} visible={false} />
    <Label
      name="txt_title"
      look="white"
      fontSize={26}
      align="center"
      at={[4, 14, 152, 52]}
      sample="唱片销量"
    />
  </View>
);
