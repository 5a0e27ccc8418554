import { app } from '../../../core/base/app';
import { AppConfig } from '../../../core/base/platform/AppConfig';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageId } from '../../../ui/registry/PageId';

const dayNames = ['周天', '周一', '周二', '周三', '周四', '周五', '周六', '周天'];

/** A game of the park: on which weekdays it is open, what can be won, and where it is played. */
export class ParkGameEntry {
  constructor(
    /** From 1; lists and counters of the games begin at 0. */
    readonly id: number,
    readonly openTime: readonly number[],
    readonly awardList: readonly number[],
    readonly pageID: number,
    readonly bannerSkin: string,
  ) {}

  getOpenStr(): string {
    const { openTime } = this;
    return openTime.length > 0 ? `${openTime.map((day) => dayNames[day]).join('，')}开启` : '';
  }

  isOpen(): boolean {
    const today = Sync.getTimeWeekDay(app.now * 1000) || 7;
    return AppConfig.isDebug || this.openTime.includes(today);
  }

  get playsLeft(): number {
    return app.player.getGameCenterState(this.id - 1)[0];
  }
}

export function parkEntries(): ParkGameEntry[] {
  const config = TemplateStore.getGame_configTempById(1);
  if (!config) return [];
  const { dt_open_time, by_open_time, jz_open_time, dt_showreward, low_showreward, jz_showreward } = config;
  return [
    new ParkGameEntry(1, dt_open_time, dt_showreward, PageId.PARK_RESPOND_MAIN_PAGE, 'youleyuan/tu_2.jpg'),
    new ParkGameEntry(2, by_open_time, low_showreward, PageId.GAME_CENTER_MAIN, 'youleyuan/tu_1.jpg'),
    new ParkGameEntry(3, jz_open_time, jz_showreward, PageId.GRID_GAME_MAIN, 'youleyuan/tu_3.jpg'),
  ];
}
