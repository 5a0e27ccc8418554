/*
 * Puts people on a `WorkPoint` one after another and checks the order of what follows. `watchSeat`
 * writes the seat's events and the calls to its users into one list, so their order among each
 * other shows too.
 */
import { expect, test } from 'vitest';
import type { KeyPoint } from '../config/mapRecords';
import { Vec2 } from '../path/Vec2';
import type { Worker } from '../units/Worker';
import { SeatState, WorkPoint } from './WorkPoint';

/** Everything that happens at a seat, in order. */
function watchSeat() {
  const events: string[] = [];
  const place = { id: 3, index: 2, value_x: 50, value_y: 60, pos: new Vec2(50, 60) } as KeyPoint;
  const seat = new WorkPoint(place);
  const { FREE, ASSIGNED, IN_USE, RELEASED } = SeatState;
  const nameOf = { [FREE]: 'free', [ASSIGNED]: 'assigned', [IN_USE]: 'in use', [RELEASED]: 'released' };
  // The state is read when the event arrives, which shows that `USER_CHANGE` comes while the seat
  // is still `ASSIGNED`.
  const note = (event: string) => () => events.push(`${event}: ${nameOf[seat.userState]}`);
  seat.on(WorkPoint.USER_CHANGE, null, note('user'));
  seat.on(WorkPoint.USER_STATE_CHANGE, null, note('state'));
  const person = (name: string) =>
    ({
      sitDown: (at: KeyPoint) => events.push(`${name} sits down at ${at.value_x}`),
      standUp: (at: KeyPoint) => events.push(`${name} stands up at ${at.value_x}`),
    }) as unknown as Worker;
  return { events, seat, person };
}

test('a seat is assigned, used and released', () => {
  const { events, seat, person } = watchSeat();
  const [lin, su] = [person('Lin'), person('Su')];
  // 100 * 3 + 2 makes 302.
  expect([seat.id, seat.userState]).toEqual([302, SeatState.FREE]);
  seat.user = lin;
  // The same user again is ignored, so the list holds one set of entries. `splice(0)` then empties
  // it for the next step.
  seat.user = lin;
  expect(events.splice(0)).toEqual(['user: assigned', 'Lin sits down at 50', 'state: in use']);
  seat.user = su;
  expect(events.splice(0)).toEqual([
    'user: assigned',
    'Lin stands up at 50',
    'Su sits down at 50',
    'state: in use',
  ]);
  // An abandoned seat ends as `RELEASED`; `FREE` is the state before its first user.
  seat.user = undefined;
  expect(events).toEqual(['user: assigned', 'Su stands up at 50', 'state: released']);
});
