import { MathUtil } from '../../core/math/MathUtil';
import { AppConfig } from '../../core/platform/AppConfig';
import type { UpdateMask } from '../sync/UpdateMask';
import { GlobalConfigData } from './GlobalConfigData';

const SERVERS = 9999;

export class GlobalConfigObj extends GlobalConfigData {
  override _after_update = this.onUpdate;

  constructor() {
    super();
    // The next server may be another one, and a create leaves out what is 0.
    AppConfig.isMerge = false;
  }

  onUpdate(_flags: number, ints: UpdateMask): void {
    if (ints.GetBit(GlobalConfigObj.GLOBALCONFIG_INT_MERGE_FINISH_TIME)) {
      AppConfig.isMerge = this.GetMergeFinishTime() > 0;
    }
  }

  GetAllServerName(): string[] {
    return Array.from({ length: SERVERS }, (_, i) => this.GetServerName(i)).filter((name) => name !== '');
  }

  getRandomServer(): string | undefined {
    const names = this.GetAllServerName();
    return names[MathUtil.randomRange(0, Math.max(names.length - 1, 0))];
  }

  /** When the server opened, in seconds, whatever the name says. */
  GetOpenDayNum(): number {
    return this.GetOpenTime();
  }
}
