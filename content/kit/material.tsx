/*
 * Lays out one song place of the mixing page, 164 by 276, as a list of parts and as a finished
 * view around them. Parts are ordered from back to front. The named ones can be found by the game,
 * and some start hidden, such as the mark for a used song.
 */
import { Box, Image, View } from './boxes';
import type { PropertiesOf } from './controls';
import { ItemStars, RecordIcon } from './game';
import { Label } from './texts';

/**
 * Left, top, width and height. It is centred, 22 + 60 = 82 being half of 164, and starts at 46,
 * just under the heading strip that ends at 45. The record icon takes only the position, so
 * another size here would not reach it.
 */
const cover = [22, 46, 120, 120] as const;

/** A place for a song that goes into a mix, or the song itself. */
export const materialParts = (isFirst: boolean) => [
  <Image name="image_bg" skin={`ui/hechengqi/tu_cp6${isFirst ? '' : '_1'}.png`} at={[0, 0, 164, 276]} />,
  <Image skin="ui/tongyong/night.png" at={cover} alpha={0.55} />,
  <Image name="image_quality" skin="ui/tongyong/pzk_yr3.png" at={cover} />,
  <RecordIcon name="view_cp" at={[cover[0], cover[1]]} />,
  <Image name="image_add" skin="ui/tongyong/plus.png" at={[54, 78, 56, 56]} mouseEnabled={false} />,
  <Image name="image_limit_type" skin="ui/tongyong/tu_bqqb4.png" at={[10, 40, 66, 36]} visible={false} />,
  <Image name="image_type" skin="ui/tongyong/tu_bqqb4.png" at={[10, 40, 66, 36]} />,
  <Image name="image_used" skin="ui/hechengqi/tu_yy.png" at={[20, 84, 124, 44]} visible={false} />,
  <Label name="txt_name" align="center" fontSize={24} at={[8, 168, 148, 34]} sample="纸伞" />,
  <ItemStars name="view_star" scale={0.68} at={[12, 201]} />,
  <Box name="image_eff_0" at={[8, 226, 148, 38]}>
    <Label name="txt_eff" look="price" fontSize={24} align="center" at={[0, 0, 148, 36]} sample="能力+9%" />
  </Box>,
];

/**
 * Without first, the value becomes false and the second background is used. The other properties
 * come after width and height, so a caller can override both.
 */
export const Material = ({ first, ...props }: PropertiesOf<'View'> & { first?: boolean }) => (
  <View width={164} height={276} {...props}>
    {materialParts(!!first)}
  </View>
);
