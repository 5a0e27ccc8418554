import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { Sync } from '../../../net/Sync';
import type { GroupFightStar } from '../records/GroupMember';

type Placed = Pick<GroupFightStar, 'playerGuid' | 'starID'>;

/** Who stands in each place, as the server takes it: two fields for each, empty where nobody stands. */
export const arrangementText = (places: readonly (Placed | null | undefined)[]): string =>
  places.map((star) => (star ? `${star.playerGuid},${star.starID},` : ',,')).join('');

/** Puts an artist into a place, from 1 on. He leaves the one where he stood. */
export function placeStar(
  lineUp: Readonly<Record<number, Placed | null>>,
  place: number,
  star: Placed,
): (Placed | null)[] {
  const isSame = (other: Placed | null) =>
    other?.playerGuid === star.playerGuid && other.starID === star.starID;
  return Object.entries(lineUp).map(([at, other]) =>
    Number(at) === place ? star : isSame(other) ? null : other,
  );
}

/** Personal line-ups close so many seconds before the fight. */
const DEADLINE = HOUR;

/** Whether members cannot change whom they send any more. */
export const isClosed = (state: number, seconds: number): boolean =>
  state === 2 || (state === 1 && seconds > 0 && seconds <= DEADLINE);

const countdowns = ['{0}开启商会战', '将在{0}后开始', '领奖倒计时 {0}'];

/** How long the phase of the battle still lasts, in words; nothing once it is over. */
export function restOfBattle(): string {
  const [state, seconds] = app.groupMgr.getGroupBattleState() ?? [0, 0];
  return seconds > 0 ? countdowns[state].replace('{0}', Sync.getTimeShortStr9(seconds)) : '';
}
