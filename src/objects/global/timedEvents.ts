import { app } from '../../core/app';
import { DAY } from '../../core/time';
import { TemplateStore } from '../../templates/TemplateStore';
import { openingDay, serverDay, today } from './days';
import { daysOf, turnOf, turnsUntil } from './parkTurns';

/** An event, from its preview on, if it has one: until it starts, the player sees when it will. */
export interface TimedEventWindow {
  readonly type: number;
  /** What the event is about, by its type. */
  readonly parameter: number;
  readonly khd_opentime: number;
  readonly start_time: number;
  readonly end_time: number;
}

/** Events by their type. */
export const EventType = {
  PFLB: 0,
  KSZD: 1,
  XYZM: 2,
  DJZY: 3,
  ZJDB: 4,
  YXZX_CGW: 10,
  YXZX_MF: 11,
  YXZX_BY: 12,
} as const;

/** Events that the server can hold at any time, and where the player's data tells of them. */
const special = [
  [EventType.PFLB, 9],
  [EventType.XYZM, 8],
  [EventType.DJZY, 7],
  [EventType.ZJDB, 6],
] as const;

/** By the game that is played in the game centre. */
const games: readonly (number | undefined)[] = [
  undefined,
  EventType.YXZX_CGW,
  EventType.YXZX_BY,
  EventType.YXZX_MF,
];

const contests = () => TemplateStore.data.tb_kf_wujia ?? [];
const isBetween = (first: number, day: number, last: number) => first <= day && day <= last;

/** The event of the current game in the game centre, -1 for none. */
export const gameEvent = (): number => games[app.player.GetCurGameType()] ?? -1;

/** Whether one of the contests of the first days is held today. */
export function isContestDay(): boolean {
  const day = serverDay();
  return contests().some(({ open_time, stop_time }) => isBetween(open_time, day, stop_time));
}

/** What goes on or is announced today: one event of each type. */
export function listEvents(): TimedEventWindow[] {
  const events = new Map<number, TimedEventWindow>();
  for (const event of [...calendarEvents(), ...specialEvents(), ...gameEvents()])
    if (!events.has(event.type)) events.set(event.type, event);
  return [...events.values()];
}

/** The events that follow the opening of the server. */
function calendarEvents(): TimedEventWindow[] {
  const [begin, day] = [openingDay(), serverDay()];
  const midnightOf = (one: number) => begin + DAY * (one - 1);
  return (TemplateStore.data.tb_hy_open ?? [])
    .filter(({ type, khd_opentime, fwq_oepntime, fwq_endtime }) =>
      type === EventType.KSZD ? isContestDay() : isBetween(khd_opentime || fwq_oepntime, day, fwq_endtime),
    )
    .map(({ type, parameter, khd_opentime, fwq_oepntime, fwq_endtime }) => {
      const last =
        type === EventType.KSZD ? Math.max(...contests().map(({ stop_time }) => stop_time)) : fwq_endtime;
      return {
        type,
        parameter,
        khd_opentime: khd_opentime && midnightOf(khd_opentime),
        start_time: midnightOf(fwq_oepntime),
        end_time: midnightOf(last + 1),
      };
    });
}

function specialEvents(): TimedEventWindow[] {
  const now = app.now;
  return special
    .map(([type, slot]) => ({
      type,
      parameter: app.player.GetBackStageByte(slot),
      khd_opentime: 0,
      start_time: app.player.GetBackStageStartTime(slot),
      end_time: app.player.GetBackStageEndTime(slot),
    }))
    .filter(({ start_time, end_time }) => start_time > 0 && start_time < now && now < end_time);
}

/** The midnights that begin the days on which a game of the park is played, now or when its turn comes. */
export function gameDays(game: number): number[] {
  const current = app.player.GetCurGameType();
  if (!games[current]) return [];
  const turn = turnOf(Math.round((today() - openingDay()) / DAY));
  return daysOf(turn + turnsUntil(game, current)).map((day) => openingDay() + DAY * day);
}

function gameEvents(): TimedEventWindow[] {
  const days = gameDays(app.player.GetCurGameType());
  if (days.length === 0) return [];
  const [start_time] = days;
  const end_time = start_time + DAY * days.length;
  return [{ type: gameEvent(), parameter: 0, khd_opentime: 0, start_time, end_time }];
}

/** The next moment at which a special event begins or ends, in server seconds. */
export function nextChange(): number {
  const now = app.now;
  let next = Number.POSITIVE_INFINITY;
  for (const [, slot] of special) {
    for (const time of [app.player.GetBackStageStartTime(slot), app.player.GetBackStageEndTime(slot)])
      if (time > now) next = Math.min(next, time);
  }
  return next;
}

/** Whether an event can be taken part in now: not in its preview, and not after its end. */
export function isRunning(type: number): boolean {
  const event = app.activityMgr.getYysdDataByType(type);
  const now = app.now;
  return !!event && event.start_time <= now && now < event.end_time;
}
