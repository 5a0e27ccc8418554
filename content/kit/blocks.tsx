/*
 * Lays out eight blocks from right to left and three hidden flashes above them. The example data
 * also marks a block as linked when it has the kind of the one before.
 */
import { Box, Image, View } from './boxes';
import type { PropertiesOf } from './controls';

/**
 * Eight of these make up the 712 of the row, so block 0 starts at 623 and block 7 at 0.
 */
const WIDTH = 89;
/**
 * Example kinds by index. Blocks 1, 5 and 6 repeat the one before and so show a link.
 */
const kinds = [3, 3, 2, 1, 3, 3, 3, 2];

/** A row of blocks to clear; the first stands on the right. Light flashes where some were. */
export const Blocks = (props: PropertiesOf<'Box'>) => (
  <Box name="box_tiles" width={712} height={100} mouseThrough {...props}>
    {kinds.map((kind, i) => (
      <View
        name={`view_item_${i}`}
        view="component.XingGuangDaDaoT_BPGCUI"
        at={[WIDTH * (7 - i), 0]}
        sample={{
          image_attr: `ui/xingguangdadao_tz/tu_sx${kind}.png`,
          image_link: { visible: i > 0 && kinds[i - 1] === kind },
        }}
      />
    ))}
    {[0, 1, 2].map((i) => (
      <Image
        name={`image_flash${i}`}
        skin="ui/tongyong/glow.png"
        at={[WIDTH * i, -32, 150, 160]}
        anchorX={0.5}
        anchorY={0.5}
        blendMode="add"
        mouseEnabled={false}
        visible={false}
      />
    ))}
  </Box>
);
