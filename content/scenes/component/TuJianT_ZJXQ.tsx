/*
 * Shows a record's icon with its name beneath, in a cell of 206 by 262. The veil, the text across
 * it and the marker at the top right start hidden, so at first only icon and name are seen.
 */
import { Box, Image, Label, RecordIcon, View } from '../../kit';

/**
 * Equals the View's width and height; resize both together, or box_view no longer fills the cell.
 */
const whole = { at: [0, 0, 206, 262] } as const;

/** A song in the record rack. */
export default (
  <View width={206} height={262}>
    <Box name="box_view" {...whole} middle>
      <RecordIcon name="view_cp" size={196} at={[5, 0]} />
      <Image
        name="image_mask"
        skin="ui/tongyong/veil.png"
        at={[12, 8, 182, 182]}
        alpha={0.6}
        visible={false}
      />
      <Label
        name="label_mask"
        look="white"
        fontSize={34}
        align="center"
        at={[5, 70, 196, 56]}
        visible={false}
        sample="未收录"
      />
      <Image name="image_new" skin="ui/tongyong/tishi_4.png" at={[132, 4, 66, 38]} visible={false} />
      <Label
        name="label_name"
        night={[5, 204, 196, 46]}
        fontSize={28}
        align="center"
        at={[11, 204, 184, 46]}
        sample="红衣赋"
      />
    </Box>
  </View>
);
