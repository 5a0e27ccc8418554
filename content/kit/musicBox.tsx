import { Image, View } from './boxes';
import type { PropertiesOf } from './controls';
import { shaking } from './shaking';

const SIDE = 160;

/** A music box, which shakes as soon as it can be opened. */
export const MusicBox = ({ size = SIDE, ...props }: PropertiesOf<'View'> & { size?: number }) => (
  <View
    width={SIDE}
    height={SIDE}
    scale={size / SIDE}
    animations={{
      wei: shaking('image_icon'),
    }}
    {...props}
  >
    <Image name="image_icon" skin="ui/huanqiuxunhuisai_bx/tu_yyh3.png" at={[0, 0, SIDE, SIDE]} middle />
  </View>
);
