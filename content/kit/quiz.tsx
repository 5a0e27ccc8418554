import { HeadAndName } from './game';

/** The heads of the two who play against each other: the player is the first. */
export const Rival = ({ i, x, y, size = 150 }: { i: 0 | 1; x: number; y: number; size?: number }) => (
  <HeadAndName
    name={`view_head${i}`}
    size={size}
    at={[x, y]}
    sample={{ img_head: `ui/q_head/head_${3 + i}.jpg` }}
  />
);
