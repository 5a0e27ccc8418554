/*
 * Stacks a portrait card in box_root. The veil comes after portrait and name but before image_type
 * and image_new, so those two marks stay bright when it is shown.
 */
import { Box, Image, Label, View } from '../../kit';

/**
 * The veil keeps its own numbers, 2 inside this area on each side, so they must follow if the size
 * changes.
 */
const whole = { at: [0, 0, 164, 210] } as const;

/** An artist in the gallery, in the dark as long as he works elsewhere. */
export default (
  <View width={164} height={210}>
    <Box name="box_root" {...whole} middle>
      <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" {...whole} />
      <Image name="image_star" skin="ui/icon/star_15.png" at={[12, 16, 140, 140]} />
      <Label
        glass={[4, 162, 156, 42]}
        name="label_name"
        fontSize={24}
        align="center"
        overflow="shrink"
        at={[8, 162, 148, 41]}
        sample="洛依依"
      />
      <Image
        name="image_black"
        skin="ui/tongyong/veil.png"
        at={[2, 2, 160, 206]}
        alpha={0.5}
        visible={false}
      />
      <Image name="image_type" skin="ui/tongyong/tu_sf1.png" at={[4, 4, 44, 44]} />
      <Image name="image_new" skin="ui/tongyong/tishi_4.png" at={[96, 4, 66, 38]} />
    </Box>
  </View>
);
