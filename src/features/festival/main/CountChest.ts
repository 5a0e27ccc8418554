/*
 * Runs the chest on the festival page: a progress bar, a preview of its contents and the claim
 * box. The constructor draws it for nothing recorded; afterwards the page calls show() whenever
 * the count or the chest bit may have changed, and showRewards() when the company level does.
 */
import { app } from '../../../core/app';
import type { ViewOf } from '../../../engine';
import { rowOfLevel } from '../../../templates/rowOfLevel';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { ToggleTip } from '../../../ui/page/tools/ToggleTip';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { hasChest } from '../festivalDay';
import { SONGS } from '../rules';

const PREVIEW_TIME = 3000;
const CELLS = 3;
const chest = `${AssetPath.ui}baoxiang/tu_bx2`;

/** What waits for whoever has recorded all songs of a day: a tap shows it and, once it is earned, takes it. */
export class CountChest {
  private readonly tip: ToggleTip;
  private readonly rewards: RewardRow;

  constructor(private readonly view: ViewOf<'YinYueJieUI'>) {
    this.tip = new ToggleTip(view.view_box, view.box_preview, PREVIEW_TIME);
    this.rewards = new RewardRow(view, 'view_pre{0}', 0, CELLS, true);
    this.showRewards();
    this.show(0);
  }

  showRewards(): void {
    const row = rowOfLevel(TemplateStore.data.tb_box_award, app.player.GetCompanyLv());
    this.rewards.update(row?.award ?? []);
  }

  show(recorded: number): void {
    const { view } = this;
    const { wei, image_icon } = view.view_box;
    // Earned and not yet taken: once the chest bit is set, the claim box hides even though the
    // count still stands at SONGS.
    const isEarned = recorded >= SONGS && !hasChest();
    view.pro.value = recorded / SONGS;
    view.label_pro.text = `${recorded}/${SONGS}`;
    image_icon.skin = `${chest}${hasChest() ? '_1' : ''}.png`;
    view.box_claim.visible = isEarned;
    // An animation that is already playing is left alone, so repeated calls do not restart its
    // loop.
    if (!isEarned) wei.gotoAndStop(0);
    else if (!wei.isPlaying) wei.play(0, true);
  }

  clear(): void {
    this.tip.clear();
    this.rewards.clear();
  }
}
