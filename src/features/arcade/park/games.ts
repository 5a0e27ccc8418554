import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import type { Label } from '../../../engine';
import { EventType } from '../../../objects/global/timedEvents';

/** A game of the park: its place in lists and counters, its event, what can be won, its rules, and what is told when no play is left. */
export interface ParkGame {
  readonly place: number;
  readonly event: number;
  readonly prizes: 'dt_showreward' | 'low_showreward' | 'jz_showreward';
  readonly rules: number;
  readonly usedUp: string;
}

export const parkGames = {
  quiz: { place: 0, event: EventType.YXZX_CGW, prizes: 'dt_showreward', rules: 116, usedUp: '次数已用尽~' },
  shooting: {
    place: 1,
    event: EventType.YXZX_BY,
    prizes: 'low_showreward',
    rules: 115,
    usedUp: '游戏次数不足！~',
  },
  grid: { place: 2, event: EventType.YXZX_MF, prizes: 'jz_showreward', rules: 136, usedUp: '次数不足！~' },
} satisfies Record<string, ParkGame>;

const playsLeft = ({ place }: ParkGame): number => app.player.getGameCenterState(place)[0];

/** Whether the player can start a game now; if not, he is told why. */
export function mayStart(game: ParkGame): boolean {
  if (app.activityMgr.getGameCenterActType() !== game.event) app.showTip('游戏未开启！~');
  else if (playsLeft(game) <= 0) app.showTip(game.usedUp);
  else return true;
  return false;
}

export function showPlays(label: Label, game: ParkGame, text = '剩余次数：{0}次'): void {
  const left = playsLeft(game);
  label.text = left > 0 ? StringUtil.substitute(text, left) : '每日0点重置';
}
