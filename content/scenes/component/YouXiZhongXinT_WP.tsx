/*
 * Lays out a hanging prize and its three animations, which share box_Swing and start from angle 0.
 * One sways, one shakes with shrinking turns while it swells briefly, and one shakes while
 * box_Item drops by 360. In that last one the picture spins and fades, and image_quality, which
 * lies outside box_Item, fades out by frame 6 instead of falling.
 */
import { type Animation, Box, Image, View } from '../../kit';

/**
 * Starts and ends at 0, so a repeat shows no jump: swing(5) goes 0, -5, 5, 0 at frames 0, 12, 36,
 * 48.
 */
const swing = (degrees: number): Animation['tracks'] => ({
  'box_Swing.angle': {
    0: 0,
    12: [-degrees, 'sineOut'],
    36: [degrees, 'sineInOut'],
    48: [0, 'sineIn'],
  },
});

/** A prize on its hook. The rope runs through the upper edge. */
export default (
  <View
    width={135}
    height={200}
    animations={{
      daiji: { tracks: swing(5) },
      jizhong: {
        fps: 30,
        tracks: {
          'box_Swing.angle': { 0: 0, 3: 22, 7: -17, 11: 12, 15: -7, 19: 0 },
          'box_Swing.scale': { 0: 1, 2: 1.14, 8: [1, 'sineOut'] },
        },
      },
      jiluo: {
        fps: 30,
        tracks: {
          'box_Swing.angle': { 0: 0, 3: -14, 8: 9, 13: -4, 17: 0 },
          'box_Item.dy': { 0: 0, 3: [-26, 'sineOut'], 18: [360, 'sineIn'] },
          'image_ItemIcon.angle': { 0: 0, 18: 220 },
          'image_ItemIcon.alpha': { 0: 1, 11: 1, 18: 0 },
          'image_quality.alpha': { 0: 1, 2: 1, 6: 0 },
        },
      },
    }}
  >
    <Box name="box_Swing" at={[0, 0, 135, 200]} anchorX={0.5} anchorY={0.08}>
      <Image name="image_ItemBottom" skin="ui/youxizhongxin/tu_di2_1.png" at={[0, 0, 135, 200]} middle />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[14, 46, 107, 107]} />
      <Box name="box_Item" at={[0, 20, 135, 160]}>
        <Image name="image_ItemIcon" skin="ui/icon/item_1.png" at={[25.5, 37, 84, 84]} middle />
      </Box>
      <Image
        name="image_Freeze"
        skin="ui/youxizhongxin/tu_bing.png"
        at={[0, 0, 135, 200]}
        middle
        visible={false}
      />
    </Box>
  </View>
);
