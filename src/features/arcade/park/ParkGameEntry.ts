import { app } from '../../../core/app';
import { AppConfig } from '../../../core/platform/AppConfig';
import { Sync } from '../../../net/Sync';
import { gameDays } from '../../../objects/global/timedEvents';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageId } from '../../../ui/registry/PageId';
import { type ParkGame, parkGames } from './games';

const dayNames = ['周天', '周一', '周二', '周三', '周四', '周五', '周六'];

/** A game of the park: when it is open, what can be won, and where it is played. */
export class ParkGameEntry {
  constructor(
    /** From 1; lists and counters of the games begin at 0. */
    readonly id: number,
    private readonly game: ParkGame,
    readonly awardList: readonly number[],
    readonly pageID: number,
    readonly bannerSkin: string,
  ) {}

  /** The weekdays on which it is played next, Sunday being 0. */
  get openTime(): number[] {
    return gameDays(this.id).map((day) => Sync.getTimeWeekDay(day * 1000));
  }

  getOpenStr(): string {
    const { openTime } = this;
    return openTime.length > 0 ? `${openTime.map((day) => dayNames[day]).join('，')}开启` : '';
  }

  isOpen(): boolean {
    return AppConfig.isDebug || app.activityMgr.getGameCenterActType() === this.game.event;
  }

  get playsLeft(): number {
    return app.player.getGameCenterState(this.id - 1)[0];
  }
}

export function parkEntries(): ParkGameEntry[] {
  const config = TemplateStore.getGame_configTempById(1);
  if (!config) return [];
  const { quiz, shooting, grid } = parkGames;
  const entry = (game: ParkGame, page: number, banner: string) =>
    new ParkGameEntry(game.place + 1, game, config[game.prizes], page, `youleyuan/${banner}.jpg`);
  return [
    entry(quiz, PageId.PARK_RESPOND_MAIN_PAGE, 'tu_2'),
    entry(shooting, PageId.GAME_CENTER_MAIN, 'tu_1'),
    entry(grid, PageId.GRID_GAME_MAIN, 'tu_3'),
  ];
}
