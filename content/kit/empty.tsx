import { Box } from './boxes';
import type { PropertiesOf } from './controls';
import { Icon } from './game';
import { Label } from './texts';

/** What stands in the place of a list that has nothing to show. */
export const Empty = ({
  title,
  hint,
  link,
  ...props
}: PropertiesOf<'Box'> & { title: string; hint?: string; link?: string }) => (
  <Box name="box_empty" visible={false} {...props}>
    <Box width={560} height={260} centerX={0} centerY={0}>
      <Icon picture="open-file-folder" size={130} at={[215, 0]} alpha={0.8} />
      <Label name="label_tips1" look="heading" text={title} align="center" at={[0, 140, 560, 50]} />
      <Label name="label_tips2" look="soft" text={hint} align="center" at={[0, 194, 560, 42]} />
      {link && (
        <Label
          name="label_chat"
          look="price"
          text={link}
          align="center"
          at={[130, 182, 300, 76]}
          mouseEnabled
        />
      )}
    </Box>
  </Box>
);
