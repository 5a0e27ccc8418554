import { BigNumber, Box, Button, Image, Sprite, View } from '../../kit';

/** A point with its number; the ring around it runs out. */
export default (
  <View width={168} height={168}>
    <Button
      name="btn_hit"
      skin="ui/luzhi2/btn_luzhi1.png"
      stateNum={3}
      at={[0, 0, 168, 168]}
      mouseEnabled={false}
    />
    <Box name="box_circle" at={[0, 0, 168, 168]} mouseEnabled={false}>
      <Image name="image_circle" skin="ui/luzhi2/tu_daojishi.png" at={[-14, -14, 200, 200]} />
      <Sprite name="image_mask" at={[0, 0, 168, 168]} />
    </Box>
    <BigNumber name="clip_Score" value="1" at={[34, 40, 100, 84]} mouseEnabled={false} />
  </View>
);
