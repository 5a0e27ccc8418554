/*
 * Lets the player fill three places with artists, by hand through the pool page or all at once
 * with the first of the pool. Each change goes through setLineup, which keeps the new ids and
 * redraws the rows. save compares them with the line-up read on opening and sends them if they
 * differ.
 */
import { app } from '../../../core/app';
import { showGenres } from '../../../ui/display/composites';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { StarData } from '../../artists/StarData';
import { followGuild } from '../followGuild';
import { isClosed } from './arrangement';
import type { GroupBattleGrzrPoolPage } from './GroupBattleGrzrPoolPage';
import { GroupBattleLineupRow } from './GroupBattleLineupRow';

const PLACES = [0, 1, 2] as const;

/** Whom of his artists the player sends into the battle. Nothing is told to the server until he saves. */
export class GroupBattleGrzrPage extends PageBase {
  override readonly viewName = 'JiTuanZhan_GRZRUI';
  protected override _asset = [`${AssetPath.atlas_ui}jituan_shz.atlas`];
  /**
   * Made once with the page; onOpen binds each to its part of the view.
   */
  private readonly rows = PLACES.map(() => new GroupBattleLineupRow());
  /** The artists as they were saved last, and as they are now; 0 for a free place. */
  private saved: readonly number[] = [];
  /**
   * Replaced as a whole and not changed in place, because saved and the pool page may hold the
   * same array.
   */
  private lineup: readonly number[] = [];

  protected override onOpen(): void {
    const { view, scope, rows } = this;
    followGuild(this, scope);
    for (const i of PLACES) {
      rows[i].init(view[`view_star${i}`]);
      scope.tap(rows[i], this.pick, [i]);
    }
    scope.tap(view.btn_onekey, this.takeStrongest);
    scope.tap(view.btn_save, this.save);
    const stars = app.groupMgr.getMyMemberInfo()?.fightStars ?? [];
    // Fills up to three entries, so a member with one artist 11 starts with 11, 0, 0.
    this.saved = PLACES.map((i) => stars[i]?.starID ?? 0);
    showGenres(view, app.groupMgr.getGroupBattleStyle());
    this.setLineup(this.saved);
  }

  private setLineup(lineup: readonly number[]): void {
    this.lineup = lineup;
    for (const i of PLACES) this.rows[i].show(lineup[i] ? app.starMgr.getStarById(lineup[i]) : null);
  }

  private pick(place: number): void {
    app.uiRoot.general.open(
      PageId.GROUP_BATTLE_GRZR_POOL,
      (page) => page.setData(place, this.lineup),
      this.onPicked.bind(this),
    );
  }

  /** Nobody stands in two places. */
  private onPicked({ index, curSelect, isSaveClose }: GroupBattleGrzrPoolPage): void {
    // Closing the pool without confirming leaves isSaveClose false, and this page may itself have
    // closed in the meantime.
    if (!isSaveClose || !curSelect || !this.isOpened) return;
    const { starId } = curSelect;
    // An artist who already stood elsewhere leaves that place free: choosing 13 for place 0 in 11,
    // 12, 13 gives 13, 12, 0.
    this.setLineup(this.lineup.map((id, i) => (i === index ? starId : id === starId ? 0 : id)));
    tellBonus(curSelect);
  }

  private takeStrongest(): void {
    // Relies on the order in which the pool comes, as nothing is sorted here; with two artists the
    // third place becomes 0.
    const pool = app.starMgr.getGroupBattleStarPool().slice(0, PLACES.length);
    this.setLineup(PLACES.map((i) => pool[i]?.starId ?? 0));
    for (const star of pool) tellBonus(star);
  }

  private save(): void {
    const { lineup, saved } = this;
    const hasChanged = lineup.some((id, i) => id !== saved[i]);
    const [state, seconds] = app.groupMgr.getGroupBattleState() ?? [0, 0];
    // An unchanged line-up passes even after the deadline, as nothing is sent for it. A changed
    // one is refused and the page stays open.
    if (hasChanged && isClosed(state, seconds)) {
      app.showTip('已截止');
      return;
    }
    // Each id is followed by a comma, the last one too, and free places are sent as 0: 11, 0, 13
    // becomes "11,0,13,".
    if (hasChanged) app.network.call_jituan_fight_shangzhen(lineup.map((id) => `${id},`).join(''));
    app.showTip('保存成功！~');
    this.close();
  }
}

function tellBonus({ battleAddRate }: StarData): void {
  if (battleAddRate > 0) app.showTip(`艺人曲风与主题契合，能力值提高${battleAddRate}%！`);
}
