import { beforeEach, expect, test, vi } from 'vitest';
import { setApp } from '../../core/app';
import { PlayerData } from '../../objects/player/PlayerData';
import { PageId } from '../../ui/registry/PageId';
import { hasWeekPaper, showDayPaper } from './papers';

const { BIT_IS_SEE_QIYE_RIBAO, BIT_IS_SEE_QIYE_ZHOUBAO } = PlayerData;
/** May 2030 begins on a Wednesday. */
const at = (day: number, hour = 12) => new Date(2030, 4, day, hour).getTime() / 1000;

let player: PlayerData;
let now: number;
const open = vi.fn();
const marks = new Set<number>();
beforeEach(() => {
  player = new PlayerData();
  open.mockClear();
  marks.clear();
  setApp({
    objectMgr: { mainPlayerData: player },
    sync: {
      // A getter, so that a time assigned to now after setApp still counts.
      get serverTimeBys() {
        return now;
      },
    },
    clientDataRemoteMgr: {
      getCommonBit: (mark: number) => marks.has(mark),
      setCommonBit: (mark: number) => marks.add(mark),
    },
    uiRoot: { general: { open } },
  } as never);
});

// By the table in papers.ts a company of Monday the 6th waits until its age exceeds 7 days, one of
// Saturday the 11th 2 days and one of Sunday the 12th 1 day: each time that is first so at
// midnight of the 14th.
test.each([
  ['a Monday', 6, 14],
  ['a Saturday', 11, 14],
  ['a Sunday', 12, 14],
])(
  'a company founded on %s has its first weekly paper on the Tuesday after the next Monday',
  (_, founded, due) => {
    player.SetRegTime(at(founded, 23));
    player.SetQiYeZhouBao('{}');
    now = at(due, 0) - 1;
    expect([hasWeekPaper(), marks.size]).toEqual([false, 0]);
    now = at(due, 0);
    expect([hasWeekPaper(), marks.size]).toEqual([true, 1]);
    player.SetPlayerBit(BIT_IS_SEE_QIYE_ZHOUBAO, true);
    expect(hasWeekPaper()).toBe(false);
  },
);

test('the paper of the day is shown while it is new, but not on the first day', () => {
  player.SetRegTime(at(6, 1));
  now = at(7, 0);
  showDayPaper();
  player.SetQiYeRiBao('{}');
  // The paper is there now, but 23 o'clock of the founding day still counts as age 0.
  now = at(6, 23);
  showDayPaper();
  expect(open).not.toHaveBeenCalled();
  now = at(7, 0);
  showDayPaper();
  player.SetPlayerBit(BIT_IS_SEE_QIYE_RIBAO, true);
  showDayPaper();
  expect(open.mock.calls).toEqual([[PageId.NEWSPAPER_DAY]]);
});
