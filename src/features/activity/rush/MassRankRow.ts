/*
 * Draws one line of a ranking: the medal or range of places, the player who stands there if one is
 * given, and the rewards. MassRankTabPanel builds the lines from the reward bands and the ranking
 * it received.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { showMedal } from '../../../ui/display/showMedal';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { type Band, bandReward } from './rush';

/** Places that bring the same; on the podium also who stands there. */
export interface RushPlace {
  readonly band: Band;
  readonly place: number;
  readonly type: number;
  /**
   * Undefined on the podium means that nobody stands there yet, and the row says so; below the
   * podium the name is left blank instead.
   */
  readonly entry: { readonly name: string; readonly val: number } | undefined;
}

const PODIUM = 3;
const CELLS = 3;
const STEP = 76;

export class MassRankRow extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.QuanMinChongBangT_1UI';
  private rewards!: RewardRow;

  protected override onCreate(): void {
    this.rewards = new RewardRow(this.view, 'item_{0}', 0, CELLS);
    this.view.img_me.visible = false;
    this.scope.add(() => this.rewards.clear());
  }

  override set dataSource(row: RushPlace | null) {
    if (!row) return;
    const { view } = this;
    const { band, place, type, entry } = row;
    const isOnPodium = place <= PODIUM;
    showMedal(place, view.img_top, view.img_bg, view.txt_rank, band.rank.join('-'));
    view.txt_name.text = entry ? TextHelper.getPlayerName(entry.name) : isOnPodium ? '虚位以待' : '';
    view.txt_val.text = entry ? TextHelper.sampleNum(entry.val) : '';
    // Item and count take turns in this array, so 4 numbers are 2 rewards, and the box begins at
    // 446 + 76 * (3 - 2) = 522. With 3 or more it stays at 446.
    const reward = bandReward(band, type);
    this.rewards.update(reward);
    // They end at the right edge.
    view.box_item.x = RIGHT + STEP * Math.max(CELLS - reward.length / 2, 0);
  }
}

/** Where the rewards begin when there are as many as have room. */
const RIGHT = 446;
