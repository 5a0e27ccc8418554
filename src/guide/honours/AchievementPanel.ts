/*
 * Runs the achievements tab: the honour level with its reward at the top, the list of achievements
 * and honours below, and a button that claims everything. Opening finds the best sale once, sets
 * up the watchers and draws both halves. Level points and level claims redraw the top, while
 * changes to the achievement and honour bits rebuild the list. Claims go to the server, and
 * `onResult` shows what they brought. The glow sprite belongs to the panel and lasts until it
 * closes.
 */
import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import { timer, tween } from '../../engine';
import type { OperationResult } from '../../net/protocol/OperationResult';
import { TemplateStore } from '../../templates/TemplateStore';
import { EffectSprite } from '../../ui/effects/EffectSprite';
import { TabPanelBase } from '../../ui/page/TabPanelBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { AchievementRow } from './AchievementRow';
import {
  achievementLevels,
  bestSale,
  type Entry,
  isClaimed,
  isLevelClaimed,
  isReached,
  listAchievements,
} from './achievements';

/** What `call_achievement_award` claims, beside single achievements. */
const Award = { LEVEL: 1, ALL: 2 } as const;

/**
 * Only the first seven cells slide in; any further ones are left where they are.
 */
const SLIDING = 7;
const OUTSIDE = -688;
const BUTTON = { from: -386, x: 334 };

/** Achievements, honours, and the level that they bring. */
export class AchievementPanel extends TabPanelBase<'RenWu_RCUI'> {
  /** The most that any record had sold when the tab opened. */
  getMaxSale = 0;
  /**
   * What the list shows and what `claimAll` searches for something to claim.
   */
  private entries: readonly Entry[] = [];
  private glow: EffectSprite | undefined;

  protected override onOpen(): void {
    const player = app.player;
    const { box_cj, list_cj, btn_cj_yj, btn_get, btn_go, box_dress } = this.view;
    box_cj.visible = true;
    // This must come before `initData`, which passes the value on. `AchievementRow` also reads the
    // field from the current tab, so it has to stay reachable from outside.
    this.getMaxSale = bestSale();
    list_cj.itemRender = AchievementRow;
    this.scope.watch(player, ['AchievementExp', 'AchievementExpBit'], this.initAchievement);
    this.scope.watch(player, ['ShowTimeBit', 'AchievementBit', 'AchievementBitMore'], this.initData);
    this.scope.result('OPRATE_ACHIEVEMENT', this.onResult);
    this.scope.tap(btn_cj_yj, this.claimAll);
    for (const node of [btn_get, btn_go, box_dress]) this.scope.tap(node, this.openLevel);
    this.initAchievement();
    this.initData();
  }

  protected override onClose(): void {
    this.glow?.destroy();
    // Forgetting the destroyed sprite lets the next opening build a new one.
    this.glow = undefined;
    tween.clearAll(this.view.btn_cj_yj);
    this.view.box_cj.visible = false;
  }

  // The level.

  private get level() {
    // The first level not yet claimed, in the order of `achievementLevels`; undefined once all are
    // claimed.
    return achievementLevels().find((row) => !isLevelClaimed(row));
  }

  private get isLevelReached(): boolean {
    const { level } = this;
    return !!level && app.player.GetAchievementExp() >= level.target;
  }

  private initAchievement(): void {
    const { txt_cj_lv, txt_pro, pro_cj, image_dress, btn_get, btn_go } = this.view;
    const { level, isLevelReached } = this;
    // With all levels claimed, the last one stays on show. Its own target stands in for the points
    // below, so the bar is full and the text reads, for example, 500/500.
    const shown = level ?? achievementLevels().at(-1);
    if (!shown) return;
    const points = level ? app.player.GetAchievementExp() : shown.target;
    txt_cj_lv.text = `Lv.${shown.id}`;
    txt_pro.text = `${points}/${shown.target}`;
    pro_cj.value = Math.min(points / shown.target, 1);
    const item = TemplateStore.getItemTempById(shown.reward[0]);
    image_dress.skin = item ? `${AssetPath.icon}${item.icon}.png` : '';
    btn_get.visible = isLevelReached;
    // Once every level is claimed, neither button shows. `box_dress` can still be tapped, which is
    // why `openLevel` also handles a missing level.
    btn_go.visible = !!level && !isLevelReached;
    this.showGlow(isLevelReached);
  }

  private showGlow(isShown: boolean): void {
    if (!isShown) {
      // The sprite is only cleared here and kept for the next time; destroying it is left to
      // `onClose`.
      this.glow?.clear();
      return;
    }
    if (!this.glow) {
      // Index 0 puts the glow beneath the other children of the box.
      this.glow = this.view.box_dress.addChildAt(new EffectSprite(EffectTable.EFFECT_REWARD2), 0);
      this.glow.position.set(15, 10);
      this.glow.scale.set(0.5);
      this.glow.blendMode = 'add';
    }
    // Each change of points comes through here, and a glow that is already playing must not start
    // over.
    if (!this.glow.isPlaying) this.glow.play(true);
  }

  private openLevel(): void {
    const { level } = this;
    if (!level) app.showTip('奖励已领取');
    else if (this.isLevelReached) app.network.call_achievement_award(Award.LEVEL, level.id);
    else app.uiRoot.general.open(PageId.DAILY_CJ_REWARD_PRE);
  }

  // The list.

  private initData(): void {
    // The entries change at once and only the drawing is put off, so a claim in between already
    // works with the new ones.
    this.entries = listAchievements(this.getMaxSale);
    timer.callLater(this, this.showList);
  }

  private showList(): void {
    const { list_cj, btn_cj_yj } = this.view;
    list_cj.array = this.entries;
    const cells = list_cj.cells.slice(0, SLIDING);
    cells.forEach((cell, i) => {
      tween.clearAll(cell);
      cell.x = OUTSIDE;
      tween.to(cell, { x: 0 }, 300, 'sineOut', undefined, 200 + 80 * i);
    });
    tween.clearAll(btn_cj_yj);
    btn_cj_yj.x = BUTTON.from;
    // The button starts later the more cells slide: seven give 200 + 140 = 340.
    tween.to(btn_cj_yj, { x: BUTTON.x }, 200, 'linear', undefined, 200 + 20 * cells.length);
  }

  private claimAll(): void {
    // Looks for at least one entry that is reached but not claimed, so that no call is sent for
    // nothing.
    const canClaim = this.entries.some((entry) => !isClaimed(entry) && isReached(entry, this.getMaxSale));
    if (canClaim) app.network.call_achievement_award(Award.ALL, 0);
    else app.showTip('暂无奖励可以领取');
  }

  private onResult({ name, object, rewards }: OperationResult): void {
    const { topUnder, general } = app.uiRoot;
    // Takes either the row of a single honour or the list of ids from claiming all, hence the
    // loose type and the cast.
    const showHonours = (honours: unknown, onClosed?: () => void) =>
      general.open(PageId.DAILY_GH_DETAIL_PAGE, (page) => page.setData(honours as number[]), onClosed);
    if (name === 'OPRATE_ACHIEVEMENT_SUCCESS') topUnder.showReward(rewards);
    else if (name === 'OPRATE_ACHIEVEMENT_SHOW_TIME_SUCCESS') {
      const { id, reward } = object;
      const show = () => void showHonours(TemplateStore.getGuanghuiTempById(id));
      // After a single honour the reward comes first, and its callback then opens the honour page.
      if (reward) topUnder.showReward(reward, null, true, show);
    } else if (name === 'OPRATE_ACHIEVEMENT_ALL_AWARD_SUCCESS') {
      const { id: honours = [], reward = [] } = object;
      const show = () => reward.length > 0 && topUnder.showReward(reward);
      // Here the order is reversed: the honours come first and the rewards follow when their page
      // closes. Without honours the rewards show at once.
      if (honours.length > 0) showHonours(honours, show);
      else show();
    }
  }
}
