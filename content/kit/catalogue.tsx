import { Box, Image } from './boxes';
import type { PropertiesOf } from './controls';
import type { SceneChild } from './jsx-runtime';
import { Label } from './texts';

interface SectionOptions extends PropertiesOf<'Box'> {
  name: string;
  title: string;
  height: number;
  width?: number;
  /** Free room below, which belongs to the section as well. */
  gap?: number;
  /** How far from the left edge of its box the section begins. */
  left?: number;
  children?: SceneChild;
}

/** A card with a heading on a sheet that scrolls; the game puts each below the one before. */
export const Section = ({ title, height, width = 620, gap = 12, children, ...props }: SectionOptions) => (
  <Box width={width} height={height} {...props}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, width, height - gap]} />
    <Label look="heading" fontSize={28} text={title} at={[24, 10, 260, 42]} />
    {children}
  </Box>
);

/** Dark paper on which a section tells about a record. */
export const DarkSection = ({
  title,
  height,
  width = 688,
  gap = 12,
  left = 16,
  children,
  ...props
}: SectionOptions) => (
  <Box width={720} height={height} {...props}>
    <Image skin="ui/luzhi/panel.png" at={[left, 0, width, height - gap]} />
    <Label look="white" color="#ffe27a" fontSize={28} text={title} at={[left + 26, 10, 260, 42]} />
    {children}
  </Box>
);
