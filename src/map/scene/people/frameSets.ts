import { AvatarAction } from '../../units/AvatarAction';

/** Ways to look in which the picture is mirrored. */
const EVEN = 0;
const ODD = 1;
const NEVER = -1;

/** The pictures of a movement seen from the front and from the back; those with a placeholder move. */
type FrameSet = readonly [front: string, back: string, mirrored: number];

const both = (frames: string, mirrored = NEVER): FrameSet => [frames, frames, mirrored];

const { WALK, STAND, SIT, WORKING, WORKING1, WORKING2, WORKING3, WORKING4 } = AvatarAction;
const walk: FrameSet = ['1000{0}.png', '1100{0}.png', EVEN];
const stand: FrameSet = ['10001.png', '11001.png', EVEN];
const sit: FrameSet = ['6000{0}.png', '6100{0}.png', ODD];

export const frameSets = {
  worker: {
    [WALK]: walk,
    [STAND]: stand,
    [SIT]: sit,
    [WORKING]: ['7000{0}.png', '7100{0}.png', EVEN],
    [WORKING1]: both('3000{0}.png'),
    [WORKING2]: both('2000{0}.png'),
    [WORKING3]: both('5000{0}.png'),
    [WORKING4]: both('4000{0}.png'),
  },
  guard: { [WALK]: walk, [STAND]: stand, [WORKING1]: ['2000{0}.png', '2100{0}.png', EVEN] },
  robot: {
    [WORKING]: both('4000{0}.png'),
    [WORKING1]: both('3000{0}.png'),
    [WORKING2]: both('2000{0}.png'),
  },
  boss: { [SIT]: sit },
} satisfies Record<string, Record<number, FrameSet>>;

export type PersonKind = keyof typeof frameSets;

/** The pictures of a person who looks to one of four sides, and whether they are mirrored; none for a pose unknown. */
export function skinOf(
  kind: PersonKind,
  action: number,
  toward: number,
): { frames: string; isMirrored: boolean } | undefined {
  const set = (frameSets[kind] as Record<number, FrameSet>)[action];
  return set && { frames: set[toward < 2 ? 0 : 1], isMirrored: toward % 2 === set[2] };
}
