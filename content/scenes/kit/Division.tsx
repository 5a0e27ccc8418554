import { Digits, Image, View } from '../../kit';

/** The badge of a racing division. */
export default (
  <View width={90} height={90}>
    <Image name="image_rank" skin="ui/icon/wp_trophy.png" at={[0, 0, 90, 90]} />
    <Digits name="clip_lv" value="1" align="center" at={[15, 52, 60, 34]} />
  </View>
);
