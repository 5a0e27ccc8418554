/*
 * Shows up to four designers as tabs, with the songs of the selected one, a progress bar and a
 * chest. Opening wires the taps and a watch on GqczBit; draw then fills the tabs and ends in
 * select, which builds the song list and sets isFull. The chest reads isFull to decide between
 * showing the rewards for a moment and asking the server for them. The answer to such a request
 * arrives through the watched property, which frees the request and redraws the page.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { timer, tween } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { RECORD } from '../creationRules';
import { type Creation, GequEntryCell, readCreation } from './GequEntryCell';
import { type Designer, designers, frameOf, headOf, missingFor, READY } from './requirements';

const TABS = [0, 1, 2, 3];
const TAP_PAUSE = 500;
const BUBBLE = { cell: 90, grows: 300, stays: 2000 };
const STUDIO_STARS = 3;

/** How much the company has of what each designer has written, and what it gets for all of it. */
export class GequProgressPage extends PageBase {
  override readonly viewName = 'GeQuChuangZuo_CZJDUI';
  protected override _asset = [`${AssetPath.atlas_ui}gequchuangzuo.atlas`];
  protected override _isTweenOpen = false;

  private selected = 0;
  private isFull = false;
  private nextTap = 0;
  private rewards: RewardRow | undefined;
  /**
   * Between ask and answered a further request is held back, so two quick taps on the chest send
   * one call.
   */
  private readonly claiming = this.scope.asking();

  private get designer(): Designer | undefined {
    return designers()[this.selected];
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.view_reward.visible = false;
    view.list_cp.itemRender = GequEntryCell;
    this.rewards = new RewardRow(view.view_reward, 'view{0}', 0, 3);
    scope.add(() => this.rewards?.clear());
    for (const i of TABS) scope.tap(view[`view${i}`], this.onTab, [i]);
    scope.tap(view.box_bx, this.onChest);
    scope.watch(app.player, 'GqczBit', this.onClaimed);
    this.draw();
  }

  private onClaimed(): void {
    this.claiming.answered();
    this.draw();
  }

  private isLocked(i: number): boolean {
    // Tabs count from 0 and designer ids from 1: with current id 2, tabs 0 and 1 are open, 2 and 3
    // locked.
    return i >= app.player.GetCurDesignerId();
  }

  private draw(): void {
    for (const i of TABS) {
      const tab = this.view[`view${i}`];
      const designer = designers()[i];
      // The table may have fewer rows than there are tabs; a tab without a row is hidden.
      tab.visible = !!designer;
      if (!designer) continue;
      tab.txt_sjs_name.text = designer.name;
      tab.image_quality.skin = frameOf(designer);
      tab.image_sjs_head.skin = headOf(designer);
      tab.box_lock.visible = this.isLocked(i);
    }
    // Each redraw returns to the first tab, also the one after a claim.
    this.select(0);
  }

  private select(i: number): void {
    const { view } = this;
    this.selected = i;
    for (const k of TABS) view[`view${k}`].image_select.visible = k === i;
    const { designer } = this;
    if (!designer) return;
    const songs = designer.changpian_show.flatMap((id: number) => readCreation(id, RECORD) ?? []);
    const owned = songs.filter(({ isOwned }) => isOwned).length;
    // Counts the ids listed, so an id that yields no creation is absent from the list but still
    // part of the total.
    const total = designer.changpian_show.length;
    const isClaimed = app.player.GetGqczBit(designer.id);
    this.isFull = owned >= total;
    // Being owned and having enough fragments weigh 100 each, so quality decides only between
    // equals as long as it stays below 100. Owned with enough fragments and quality 3 gives 203,
    // not owned with enough and quality 5 gives 105.
    view.list_cp.array = songs.sort(
      highestFirst(
        ({ isOwned, count, total: needed, quality }: Creation) =>
          100 * Number(isOwned) + 100 * Number(count >= needed) + quality,
      ),
    );
    view.list_cp.scrollTo(0);
    view.image_icon.skin = `${AssetPath.ui}baoxiang/tu_bx2${isClaimed ? '_1' : ''}.png`;
    view.pro_jd.value = total > 0 ? owned / total : 0;
    view.txt_jd.text = `${owned}/${total}`;
  }

  private onTab(i: number): void {
    if (timer.elapsed < this.nextTap) return;
    // Set before the check for the selected tab, so a tap that changes nothing starts the pause
    // too.
    this.nextTap = timer.elapsed + TAP_PAUSE;
    if (i === this.selected) return;
    if (!this.isLocked(i)) {
      this.hideRewards();
      this.select(i);
      return;
    }
    const designer = designers()[i];
    if (!designer?.limlt.length) return;
    const missing = missingFor(designer);
    // The studio demand gets a line break behind it, so that a demand after it starts on a new
    // line.
    const texts = missing.map(({ kind, text }) => (kind === STUDIO_STARS ? `${text}<br>` : text));
    app.showTip(missing.length > 0 ? `${texts.join('')}解锁` : READY);
  }

  /** The chest opens once everything is there. Until then it tells what is in it. */
  private onChest(): void {
    const { designer } = this;
    if (!designer) return;
    if (!this.isFull) this.showRewards(designer.reward);
    else if (!app.player.GetGqczBit(designer.id))
      this.claiming.ask(true, () => app.network.call_gqcz_award(designer.id));
  }

  private showRewards(rewards: readonly number[]): void {
    const { view_reward: bubble } = this.view;
    if (bubble.visible) return;
    bubble.visible = true;
    this.rewards?.update(rewards);
    // Two numbers of the list take one cell: six numbers give 90 * 6 / 2 = 270.
    bubble.image_bg.width = (BUBBLE.cell * rewards.length) / 2;
    bubble.scaleBoth(0);
    tween.to(bubble, { scaleX: 1, scaleY: 1 }, BUBBLE.grows, 'sineOut');
    timer.once(BUBBLE.grows + BUBBLE.stays, this, this.hideRewards);
  }

  private hideRewards(): void {
    // Without this, a timer left from a bubble hidden early by a tab change would cut the next one
    // short.
    timer.clear(this, this.hideRewards);
    this.view.view_reward.visible = false;
  }
}
