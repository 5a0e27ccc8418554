import { Box, Image } from './boxes';
import type { PropertiesOf } from './controls';

/** Guilds for the pictures of the workshop. */
export const guildSample = ['金唱片', '蓝调俱乐部', '环球音乐会'] as const;

/** The genres that count double for the battle. */
export const GenreTags = ({ gap = 102, ...props }: PropertiesOf<'Box'> & { gap?: number }) => (
  <Box width={gap + 96} height={48} {...props}>
    <Image name="image_style0" skin="ui/tongyong/tu_bq4.png" at={[0, 0, 96, 48]} />
    <Image name="image_style1" skin="ui/tongyong/tu_bq7.png" at={[gap, 0, 96, 48]} />
  </Box>
);
