import { Image, Label, View } from '../../kit';

/** The number of a map. */
export default (
  <View width={88} height={80} mouseEnabled>
    <Image skin="ui/shangyeyanchu1/tu_dt1.png" at={[0, 0, 88, 80]} />
    <Image name="image_sel" skin="ui/shangyeyanchu1/tu_dt2.png" at={[0, 0, 88, 80]} visible={false} />
    <Label name="txt_num" look="white" fontSize={32} bold align="center" at={[0, 4, 88, 62]} sample="1" />
  </View>
);
