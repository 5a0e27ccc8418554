import { Image, View } from './boxes';
import type { PropertiesOf } from './controls';

const SIDE = 160;

/** A music box, which shakes as soon as it can be opened. */
export const MusicBox = ({ size = SIDE, ...props }: PropertiesOf<'View'> & { size?: number }) => (
  <View
    width={SIDE}
    height={SIDE}
    scale={size / SIDE}
    animations={{
      wei: { fps: 24, tracks: { 'image_icon.angle': { 0: 0, 3: -9, 6: 9, 9: -7, 12: 7, 15: 0, 34: 0 } } },
    }}
    {...props}
  >
    <Image name="image_icon" skin="ui/huanqiuxunhuisai_bx/tu_yyh3.png" at={[0, 0, SIDE, SIDE]} middle />
  </View>
);
