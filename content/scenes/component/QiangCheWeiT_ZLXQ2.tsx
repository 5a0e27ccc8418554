import { Image, Label, View } from '../../kit';

/** The name of a hall, above what is shown there. */
export default (
  <View width={608} height={92}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 608, 88]} />
    <Image skin="ui/icon/wp_automobile.png" at={[18, 14, 60, 60]} />
    <Label name="txt_name" look="heading" fontSize={30} at={[96, 18, 360, 50]} sample="一号展厅" />
    <Image name="image_lock" skin="ui/icon/wp_locked.png" at={[534, 18, 52, 52]} visible={false} />
    <Image name="img_show" skin="ui/qiangchewei_qczl/tu_jlyl5_1.png" at={[534, 18, 52, 52]} />
  </View>
);
