import { Box, Image } from './boxes';
import type { PropertiesOf } from './controls';
import { ItemCell } from './game';
import { Label } from './texts';

/** Up to four things to win, beside each other; the game centres them when there are fewer. */
export const Rewards = ({
  name = 'view_item',
  size = 84,
  gap = 14,
  shown = 4,
  ...props
}: PropertiesOf<'Box'> & { name?: string; size?: number; shown?: number }) => (
  <Box width={4 * size + 3 * gap} height={size} {...props}>
    {[0, 1, 2, 3].map((i) => (
      <ItemCell name={`${name}${i}`} size={size} at={[(size + gap) * i, 0]} visible={i < shown} />
    ))}
  </Box>
);

/** A market value and how it has changed, on a ground that tells whether it rose. */
export const MarketValue = ({ words = '公司市值', width = 400 }: { words?: string; width?: number }) => (
  <>
    <Image name="image_bg" skin="ui/tongyong/tu_shizhi1.png" at={[0, 0, width, 52]} />
    <Label look="white" color="#ffe27a" text={words} at={[24, 3, 112, 44]} />
    <Label name="label_value" look="white" fontSize={30} at={[140, 3, 130, 44]} sample="12.8万" />
    <Label name="label_add" look="white" at={[244, 3, 120, 44]} sample="+1200" />
  </>
);
