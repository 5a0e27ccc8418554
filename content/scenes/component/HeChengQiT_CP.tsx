import { Image, View } from '../../kit';
import { materialParts } from '../../kit/material';

/** A song that could go into a mix. */
export default (
  <View width={164} height={276}>
    {materialParts(false)}
    <Image name="image_select" skin="ui/hechengqi/tu_xz.png" at={[-6, -6, 176, 288]} visible={false} />
  </View>
);
