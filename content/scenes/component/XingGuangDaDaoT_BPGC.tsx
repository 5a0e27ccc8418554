import { Box, Image, View } from '../../kit';

/** A block of the row that the player clears. */
export default (
  <View width={84} height={96} mouseEnabled>
    <Image name="image_attr" skin="ui/xingguangdadao_tz/tu_sx3.png" at={[0, 0, 84, 96]} />
    <Box name="box_eff" at={[0, 0, 84, 90]} mouseEnabled={false} />
    <Image
      name="image_link"
      skin="ui/xingguangdadao_tz/tu_lian.png"
      at={[70, 26, 34, 40]}
      mouseEnabled={false}
    />
  </View>
);
