import { BigNumber, Box, Button, Sprite, View } from '../../kit';

/** A point with its number; its light runs out. */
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
      <Sprite name="image_mask" at={[0, 0, 168, 168]} alpha={0.55} />
    </Box>
    <BigNumber name="clip_Score" value="1" at={[34, 40, 100, 84]} mouseEnabled={false} />
  </View>
);
