/*
 * Lays out a 90 by 90 skill icon with a dark disc that starts hidden and a centred level number on
 * a tag near the lower edge.
 */
import { Image, Label, View } from '../../kit';

export default (
  <View width={90} height={90}>
    <Image name="image_spell" skin="ui/icon/wp_musical-score.png" at={[10, 10, 70, 70]} />
    <Image name="image_black" skin="ui/tongyong/disc.png" at={[4, 4, 82, 82]} alpha={0.55} visible={false} />
    <Image name="img_pz" skin="ui/tongyong/tu_jnk3.png" at={[0, 0]} />
    <Image name="image_lv" skin="ui/tongyong/tag.png" at={[22, 62, 46, 32]} />
    <Label name="txt_lv" look="white" fontSize={24} align="center" at={[22, 60, 46, 32]} sample="5" />
  </View>
);
