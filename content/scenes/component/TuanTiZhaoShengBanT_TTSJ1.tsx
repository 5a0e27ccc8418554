/*
 * Draws a card with a name and a bonus on top, four heads in a row below, and at the right a
 * button. image_max lies over the button's place and starts hidden, as do the four view_star
 * boxes.
 */
import { Box, Button, Image, Label, View } from '../../kit';
import { TraineeHead } from '../../kit/band';

/**
 * Sets both size and spacing: heads start at 22, 126, 230 and 334, and the last ends at 430, 20
 * before the button.
 */
const HEAD = 96;

/** Artists who know each other, and what that is good for. */
export default (
  <View width={620} height={196}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 196]} />
    <Label name="txt_name" look="heading" fontSize={28} at={[24, 10, 330, 50]} sample="放学后的天台" />
    <Image name="image_attr" skin="ui/tongyong/item_3.png" at={[398, 14, 42, 42]} />
    <Label name="txt_attr" look="good" at={[448, 12, 156, 46]} sample="声线:+120" />
    {[0, 1, 2, 3].map((i) => (
      <Box name={`box_star_${i}`} at={[22 + (HEAD + 8) * i, 70, HEAD, HEAD]}>
        <TraineeHead name={`view_head_${i}`} size={HEAD} at={[0, 0]} />
        <View name={`view_star_${i}`} at={[0, 0, HEAD, HEAD]} visible={false} />
      </Box>
    ))}
    <Button name="btn_active" label="激 活" skin="small_green" width={150} at={[450, 84]} />
    <Image name="image_max" skin="ui/tuantizhaoshengban/tu_yjh.png" at={[448, 74, 160, 90]} visible={false} />
  </View>
);
