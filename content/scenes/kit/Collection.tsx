import { Box, Image, Label, View } from '../../kit';

const whole = { at: [0, 0, 110, 110] } as const;

/** A collection in the frame of its quality, with a gem for each stage and its level. */
export default (
  <View width={110} height={110}>
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" {...whole} />
    <Image name="image_icon" skin="ui/icon/cangpin_24.png" at={[11, 10, 88, 88]} />
    {[0, 1, 2, 3, 4].map((i) => (
      <Image name={`image_jj${i}`} skin="ui/icon/wp_gem-stone.png" at={[8 + 19 * i, 2, 20, 20]} />
    ))}
    <Box name="box_lv" at={[30, 78, 76, 30]}>
      <Label name="label_lv" look="number" at={[0, 0, 74, 30]} sample="12" />
    </Box>
  </View>
);
