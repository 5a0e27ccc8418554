import { Image, Label, View } from '../../kit';

/** The head of a city in a list; a tap opens it. */
export default (
  <View width={656} height={84}>
    <Image skin="ui/mendianjingying/tu_biaoti.png" at={[0, 0, 656, 80]} />
    <Label name="txt_name" look="white" fontSize={32} at={[34, 6, 480, 62]} sample="青岛" />
    <Image name="image_arrow" skin="ui/mendianjingying/tu_jlyl5_1.png" at={[584, 13, 48, 48]} />
    <Image name="image_lock" skin="ui/tongyong/tu_suo.png" at={[582, 10, 52, 52]} visible={false} />
  </View>
);
