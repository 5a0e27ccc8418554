/*
 * Centres a block of 560 by 260 in a frame that starts hidden. The caller's properties are spread
 * last, so they can replace even the frame's name and visibility.
 */
import { Box, View } from './boxes';
import type { PropertiesOf } from './controls';
import { Icon } from './game';
import { Label } from './texts';

interface EmptyOptions {
  title?: string;
  hint?: string;
  /**
   * Without it no link is made. It covers y 182 to 258, across the hint at 194 to 236, so giving
   * both makes them overlap.
   */
  link?: string;
  picture?: string;
  /** With texts of its own that code writes: `view_empty.label_tips1`. */
  own?: boolean;
}

/** What stands in the place of a list that has nothing to show. */
export const Empty = ({
  title,
  hint,
  link,
  picture = 'open-file-folder',
  own = false,
  ...props
}: PropertiesOf<'Box'> & EmptyOptions) => {
  // The capital letter matters: JSX would read a lower-case name as a literal tag.
  const Frame = own ? View : Box;
  return (
    <Frame name={own ? 'view_empty' : 'box_empty'} visible={false} {...props}>
      <Box width={560} height={260} centerX={0} centerY={0} mouseThrough>
        <Icon picture={picture} size={130} at={[215, 0]} alpha={0.8} />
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
    </Frame>
  );
};
