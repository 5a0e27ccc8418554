import { Image, View } from '../../kit';
import { Cells } from '../../kit/award';

/** What a place, or several together, brings. */
export default (
  <View width={620} height={112}>
    <Image name="image_bg" skin="ui/tongyong/di_6_4.png" at={[0, 0, 620, 112]} />
    <Image name="img_type" skin="ui/tongyong/tu_top1.png" at={[34, 22, 64, 64]} />
    <Image name="img_type1" skin="ui/pingjiang_tongyong/tu_rw_2.png" at={[10, 28]} visible={false} />
    <Cells name="view_" count={6} size={76} step={80} at={[134, 15]} />
  </View>
);
