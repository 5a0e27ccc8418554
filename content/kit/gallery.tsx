/*
 * Animates one box for 30 frames at 30 fps, so for one second: it swells past its size, settles by
 * frame 9, keeps rising to 96 above its place and fades from frame 20.
 */
import { Box, Image, View } from './boxes';
import { Digits, Label } from './texts';

interface FlightOptions {
  font: 'num' | 'big';
  /**
   * A scale, not pixels: 0.8 swells to 1 at frame 5 and settles at 0.8.
   */
  size: number;
  /**
   * Adds a glow behind the digits and a caption above them.
   */
  isCritical?: boolean;
}

/** Points rise from where they were won. */
export const ScoreFlight = ({ font, size, isCritical }: FlightOptions) => (
  <View
    width={220}
    height={100}
    mouseEnabled={false}
    animations={{
      ani1: {
        fps: 30,
        tracks: {
          'box_Num.scale': { 0: 0.3, 5: [size * 1.25, 'sineOut'], 9: [size, 'sineOut'] },
          'box_Num.dy': { 0: 0, 9: -30, 30: [-96, 'sineOut'] },
          'box_Num.alpha': { 0: 1, 20: 1, 30: 0 },
        },
      },
    }}
  >
    <Box name="box_Num" at={[0, 0, 220, 100]} middle>
      {isCritical && <Image skin="ui/tongyong/glow.png" at={[10, -30, 200, 160]} blendMode="add" />}
      {isCritical && (
        <Label look="title" fontSize={30} text="暴击！" align="center" at={[30, -18, 160, 44]} />
      )}
      <Digits name="clip_Num" font={font} align="center" at={[0, 24, 220, 60]} value="+60" />
    </Box>
  </View>
);
