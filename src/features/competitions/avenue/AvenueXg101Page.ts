/*
 * Shows the five stages around the player's current one, the chest at their end and the income of
 * the avenue. showStages redraws the map at the opening and whenever AosId changes, and visit lets
 * the player into the current stage alone. What the avenue has earned arrives as a server result
 * and opens a page of its own. updateBenifit is public, for a caller that knows of a victory; it
 * rolls the income label up and plays a short sign of the rise.
 */
import { app } from '../../../core/app';
import { timer, tween, type ViewOf } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { halfOf, stageAt } from '../../../templates/avenueStages';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { getJiequName } from '../../../ui/display/texts';
import { PageBase } from '../../../ui/page/PageBase';
import { MoneyLabel } from '../../../ui/page/services/MoneyLabel';
import { ProfitTipMode } from '../../../ui/popups/notices/ProfitTipsPage';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen, isWanted } from '../../../ui/root/gates';
import { openPage } from '../../../ui/root/openPage';
import { showRules } from '../../../ui/root/showRules';
import { currentStage, editLineup, SETTLED } from './lineup';
import { showCoins } from './showCoins';

const RULES = 18;
const CELLS = 4;
const CHESTS = 5;
const FADE = { time: 200, step: 80 };
const ROLL = { time: 1000, speed: 20 };
const RISE = { from: 1100, to: 3000 };
const tiles = [0, 1, 2, 3, 4];

/** The star avenue: half a chapter of its stages, the chest behind them, and what all of it earns. */
export class AvenueXg101Page extends PageBase {
  override readonly viewName = 'XingGuangDaDaoUI';
  protected override _asset = [`${AssetPath.atlas_ui}xingguangdadao.atlas`];
  protected override _isTweenOpen = false;
  private income!: MoneyLabel;

  protected override onOpen(): void {
    const { view, scope } = this;
    this.income = new MoneyLabel(view.txt_income, ROLL.time, ROLL.speed);
    // An income of 0 falls back to the starting value from the config.
    this.income.show(
      app.player.GetXingHuiBiShouYi() || (TemplateStore.getConfigTempById(1)?.star_add_award ?? 0),
    );
    this.initGridView('view_item{0}', 0, CELLS, true);
    showCoins(scope, view);
    view.btn_add.visible = isOpen(SystemId.SYS_YRTG);
    scope.watch(app.player, 'AosId', this.showStages);
    scope.result('OPRATE_AOS_AOS_SHOUYI', this.onIncome);
    for (const i of tiles) scope.tap(view[`view_round_${i}`], this.visit, [i]);
    scope.tap(view.image_tip, showRules, [RULES]);
    scope.tap(view.image_hint, this.toggleHint);
    scope.tap(view.btn_lineup, editLineup);
    scope.tap(view.btn_rank, () => openPage(PageId.AVENUE_RANK_PAGE));
    scope.tap(view.btn_shop, () => app.uiRoot.general.open(PageId.AVENUE_XHSD_PAGE, null, null, view));
    scope.tap(view.btn_add, () => app.open(PageId.PROFIT_TIPS_PAGE, ProfitTipMode.XGDD));
    this.showStages();
    // The watch and the result handler are in place by now, so whatever this call brings finds
    // them ready.
    app.network.call_goto_aos();
    const stage = currentStage()?.row.id;
    if (!stage || !isWanted(QuestType.AVENUE)) return;
    // The guide needs the position within the half: stage 17 in a half from 16 to 20 is at index
    // 1, so it points at view_round_1.
    this.addWeakGuide(QuestType.AVENUE, false, `view_round_${halfOf(stage).indexOf(stage)}`);
    scope.play([[SETTLED, this.updateTask]]);
  }

  protected override onClose(): void {
    this.income.stop();
    // Fades that are still waiting or running would otherwise go on with tiles of a closed page.
    for (const i of tiles) tween.clearAll(this.view[`view_round_${i}`]);
  }

  private showStages(): void {
    const { view } = this;
    const stage = currentStage();
    if (!stage) {
      for (const i of tiles) view[`view_round_${i}`].visible = false;
      view.txt_title.text = '已通关';
      return;
    }
    const { row, attribute } = stage;
    const half = halfOf(row.id);
    view.txt_title.text = `第${row.highest_id}关`;
    view.image_attr.skin = getSkinByAttrType(attribute);
    // Chapters above the fifth share its picture: chapter 7 shows box_5.
    view.image_box.skin = `${AssetPath.icon}box_${Math.min(CHESTS, row.highest_id)}.png`;
    for (const i of tiles) this.showTile(view[`view_round_${i}`], half[i], i);
    // The chest belongs to the last stage of the half. A player at 2-7 sees 2-10 and what that
    // stage holds.
    const last = stageAt(half[half.length - 1])?.row;
    view.txt_box.text = `${last?.highest_id}-${last?.checkpoint}通关宝箱`;
    this.updateGridView(last?.stage_award ?? []);
  }

  private showTile(tile: ViewOf<'XingGuangDaDaoUI'>['view_round_0'], id: number, i: number): void {
    const row = stageAt(id)?.row;
    tile.visible = !!row;
    if (!row) return;
    const current = app.player.GetAosId();
    const isClosed = row.limit > app.player.GetJieQu();
    // Two things can lock a tile: a district that is too low, or a stage still ahead. The first
    // can hit the current stage as well, and it wins in the text below, since clearing the stage
    // before would not help.
    const isLocked = isClosed || id > current;
    tile.txt_num.text = `${row.highest_id}-${row.checkpoint}`;
    tile.txt_name.text = '';
    tile.image_pic.skin = `${AssetPath.ui}xingguangdadao/${row.banner}.jpg`;
    tile.image_done.visible = id < current;
    tile.image_sel.visible = id === current;
    tile.image_mask.visible = tile.box_lock.visible = isLocked;
    tile.txt_lock.text = isClosed
      ? `${getJiequName(row.limit)}解锁`
      : `通关${row.highest_id}-${row.checkpoint - 1}后解锁`;
    // A redraw can come in the middle of a fade, so the old one ends before the tile turns
    // invisible again. Each tile starts 80 later than the one before: the fifth waits 320 and is
    // done at 520.
    tween.clearAll(tile);
    tile.alpha = 0;
    tween.to(tile, { alpha: 1 }, FADE.time, 'sineOut', undefined, FADE.step * i);
  }

  private visit(i: number): void {
    const row = currentStage()?.row;
    // Taps on other tiles do nothing, not even a tip. With stage 17 current, index 1 gets past
    // this line.
    if (!row || halfOf(row.id)[i] !== row.id) return;
    if (row.limit > app.player.GetJieQu()) app.showTip(`达到${getJiequName(row.limit)}后解锁`);
    else openPage(PageId.AVENUE_STAR_DETAIL_PAGE);
  }

  private toggleHint(): void {
    const { box_desc } = this.view;
    box_desc.visible = !box_desc.visible;
  }

  // What it earns.

  private onIncome({ object }: OperationResult): void {
    // The fields may be missing. A missing award becomes NaN, which is not above 0, so no page
    // opens; a missing time counts as 0.
    const { time, award } = object ?? {};
    if (Number(award) > 0) app.open(PageId.AVENUE_BENIFIT, Number(time) || 0, Number(award));
  }

  /** A victory may have raised the income. */
  updateBenifit(): void {
    const income = app.player.GetXingHuiBiShouYi();
    // The page may be closed when the victory is told, and an income that has not grown needs no
    // show.
    if (!this.view || income <= this.income.value) return;
    this.income.rollTo(income, 0);
    // The sign comes at 1100, just after the label has rolled for 1000, and goes at 3000.
    timer.once(RISE.from, this, this.showRise, [true]);
    // Both timers have the same caller and method; the false at the end keeps this one from
    // replacing the first.
    timer.once(RISE.to, this, this.showRise, [false], false);
  }

  private showRise(isRising: boolean): void {
    const { image_up, ani_up } = this.view;
    image_up.visible = isRising;
    if (isRising) ani_up.play();
    else ani_up.stop();
  }
}
