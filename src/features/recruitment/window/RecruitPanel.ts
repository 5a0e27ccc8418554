/*
 * Runs the tab where the player picks a pool, sees the price and asks for one or ten draws. `pool`
 * is the state that the rest hangs on: choose sets it, showPool redraws the view for it, and draw
 * and openPreview pass it on. Changes of the player or his items arrive through the watchers set
 * up in onOpen, while tick looks once a second for what changes by time alone. Results of draws
 * are not handled here.
 */
import { app } from '../../../core/app';
import { EngineEvent, timer, tween } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getJiequName } from '../../../ui/display/texts';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { askForDraw, type CostView, discountOf, isFreeNow, showDrawCost, ticketRow } from '../purse';
import { Pool, type Times } from '../rules/costs';
import { DrawChests } from './DrawChests';

/** The server answers a draw within this time; further taps would be further draws. */
const PAUSE = 2000;
/** Among the children of the view: above its background, below its top. */
const PLACE = 2;

/** Draws from the two pools. The server decides; this asks, and shows what it costs. */
export class RecruitPanel extends TabPanelBase<'ChouKaUI'> {
  private pool: number = Pool.BASIC;
  /**
   * The discount last shown; tick compares it with the present one to notice a change that no
   * watched field announces.
   */
  private discount = 1;
  /** Draws are asked for from this time on. */
  private readyAt = 0;
  /**
   * Made anew at each opening, since its end is tied to the scope of that opening; hence the
   * optional calls elsewhere.
   */
  private chests: DrawChests | undefined;
  private turnedTo = 0;

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    // onClose takes this box out of the view, so a second opening has to put it back.
    if (!view.box_super.parent) view.addChildAt(view.box_super, PLACE);
    this.pool = Pool.BASIC;
    // A pause left from the last opening must not swallow the first tap of this one.
    this.readyAt = 0;
    const chests = new DrawChests(view, { chest: view.view_lj, label: view.lab_lj_jd });
    this.chests = chests;
    scope.add(() => chests.end());

    scope.tap(view.btn_one, this.draw, [1]);
    scope.tap(view.btn_ten, this.draw, [10]);
    scope.tap(view.view_type_0, this.choose, [Pool.BASIC]);
    scope.tap(view.view_type_1, this.choose, [Pool.THEMED]);
    scope.tap(view.box_up, this.openThemes);
    scope.tap(view.box_reward, this.openPreview);
    scope.tap(view.view_lj, this.openChest);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.updateCost);
    scope.watch(player, ['Diamond', 'ChouKaFreeTime', 'ActChouKaCount'], this.updateCost);
    scope.watch(player, ['ZhaoMuCount', 'ZhaoMuAwardBit'], this.updateChests);
    scope.watch(player, 'ZhuTiChouKaId', this.showTheme);
    scope.watch(player, ['ZhuTiChouKaEndTime', 'JieQu'], this.updateTheme);

    this.updateChests();
    this.showTheme();
    this.showPool();
    view.you2.gotoAndStop(0);
    for (const light of [view.deng, view.you1]) light.play();
    timer.loop(1000, this, this.tick);
  }

  /**
   * Besides stopping the lights, this undoes what an interrupted choose leaves behind: closed in
   * the middle of the turn, the view would otherwise stay deaf to taps. The time label is emptied
   * so that updateTime does not take the old text for a wait that has just ended.
   */
  protected override onClose(): void {
    const { view } = this;
    for (const light of [view.deng, view.you1, view.you2]) light.stop();
    for (const poster of [view.view_type_0, view.view_type_1]) poster.ani1.stop();
    view.mouseEnabled = true;
    view.lab_time.text = '';
    view.box_super.removeSelf();
  }

  // What is shown.

  private tick(): void {
    if (this.discount !== discountOf(this.pool)) this.updateCost();
    this.updateTime();
    this.updateTheme();
  }

  private updateCost(): void {
    const { view, pool } = this;
    // A pool without a ticket row has no price to show, and draw refuses it by the same test.
    if (!ticketRow(pool)) return;
    this.discount = discountOf(pool);
    const views: CostView[] = [
      {
        image: view.img_cost_0,
        label: view.lab_cost_0,
        badge: view.box_discount_0,
        digits: view.font_dis_0,
      },
      {
        image: view.img_cost_1,
        label: view.lab_cost_1,
        badge: view.box_discount_1,
        digits: view.font_dis_1,
      },
    ];
    showDrawCost(views[0], pool, 1);
    showDrawCost(views[1], pool, 10);
    this.updateTime();
  }

  /** When the next free draw comes. */
  private updateTime(): void {
    // The label doubles as memory: if it held a countdown and the new text is empty while the
    // basic pool is chosen, the wait has just ended and the price must turn to free. updateCost
    // calls back into this method, but by then the label is already empty, so the two do not go
    // round forever. A rest of 0.4 seconds is shown as 1, and a negative one as 0.
    const { lab_time, lab_cost_0 } = this.view;
    const isWaiting = this.pool === Pool.BASIC && !isFreeNow();
    const rest = app.player.GetChouKaFreeTime() - app.now;
    const text = isWaiting ? `${Sync.getTimeShortStr2(Math.max(Math.ceil(rest), 0))}后免费` : '';
    const isDue = lab_time.text !== '' && text === '' && this.pool === Pool.BASIC;
    lab_time.text = text;
    if (isDue && lab_cost_0.text !== '免费') this.updateCost();
  }

  private showPool(): void {
    const { view, pool } = this;
    const isThemed = pool === Pool.THEMED;
    [view.view_type_0, view.view_type_1].forEach((poster, i) => {
      // Poster 0 belongs to the basic pool and poster 1 to the themed one: with the basic pool, i
      // = 0 gives false === false, so the first is chosen.
      const isChosen = (i === 1) === isThemed;
      poster.btn_bg.selected = poster.btn_girl.selected = isChosen;
      poster.img_kuang.visible = isChosen;
    });
    view.box_fl.visible = view.box_normal.visible = view.box_normal_tip.visible = !isThemed;
    view.box_activity.visible = view.box_activity_tip.visible = isThemed;
    view.btn_pre.visible = view.btn_next.visible = false;
    this.showThemeSign();
    this.updateCost();
  }

  private showTheme(): void {
    const { view } = this;
    for (const poster of [view.view_type_0, view.view_type_1]) if (!poster.ani1.isPlaying) poster.ani1.play();
    const theme = this.theme;
    if (theme) {
      view.txt_activity_title.text = theme.name;
      for (const picture of [view.view_type_1.image_type_0, view.view_type_1.image_type_1])
        picture.skin = `${AssetPath.ui}chouka/tu_fg${theme.id}.png`;
    }
    this.showThemeSign();
    this.updateTheme();
  }

  private get theme() {
    // Nothing is found when the player's theme has no row; showTheme then keeps the old title and
    // pictures, and showThemeSign hides both signs.
    return TemplateStore.getPumping_activityTempById(app.player.GetZhuTiChouKaId());
  }

  /** The poster of the themed pool has its sign in two lights. */
  private showThemeSign(): void {
    const { image_type_bg_0, image_type_bg_1 } = this.view.view_type_1;
    const isThemed = this.pool === Pool.THEMED;
    image_type_bg_0.visible = !!this.theme && !isThemed;
    image_type_bg_1.visible = !!this.theme && isThemed;
  }

  private updateTheme(): void {
    const player = app.player;
    // Rounded down, so 0.4 seconds left show as 0, while -0.2 becomes -1 and leaves the last text
    // standing until a new end time arrives.
    const rest = Math.floor(player.GetZhuTiChouKaEndTime() - app.now);
    if (!this.isThemedOpen || rest < 0) return;
    this.view.txt_activity_end.text = `下次刷新：${Sync.getTimeShortStr2(rest)}`;
  }

  private updateChests(): void {
    this.chests?.update();
  }

  // What the player does.

  private get openPool(): number {
    // Without a config row the limit is 0.
    return TemplateStore.getConfigTempById(1)?.open_pool ?? 0;
  }
  private get isThemedOpen(): boolean {
    return app.player.GetJieQu() >= this.openPool;
  }

  private draw(times: Times): void {
    // Both buttons share one pause. A tap at 5000 sets readyAt to 7000, so a tap at 6500 is
    // dropped, whichever button it hits. A pool without tickets leaves before a pause begins.
    if (!ticketRow(this.pool) || timer.elapsed < this.readyAt) return;
    this.readyAt = timer.elapsed + PAUSE;
    askForDraw(this.pool, times);
  }

  /**
   * Switches the pool at once but blocks taps until the posters have turned, so that no second
   * turn can be started by a tap during the first. The way to the themed pool plays the animation
   * forwards; the way back runs it in reverse through `turned`.
   */
  private choose(pool: number): void {
    if (pool === this.pool) return;
    if (pool === Pool.THEMED && !this.isThemedOpen) {
      app.showTip(`${getJiequName(this.openPool)}后开启`);
      return;
    }
    const { view, scope } = this;
    this.pool = pool;
    view.mouseEnabled = false;
    if (pool === Pool.THEMED) scope.playOnce(view.you2, this.allowTaps);
    else {
      // The animation's length serves as both starting point and running time: with a duration of
      // 800, `turned` falls from 800 to 0 in 800, which is its normal speed backwards.
      this.turned = view.you2.duration;
      tween.to(this, { turned: 0 }, this.turned, 'linear', () => this.allowTaps());
    }
    this.showPool();
  }

  /** How far the posters have turned to the themed pool, as a time of their animation. */
  get turned(): number {
    return this.turnedTo;
  }
  /**
   * The tween writes this property at each step, so setting it must also move the picture; a plain
   * field would change without anything turning.
   */
  set turned(time: number) {
    this.turnedTo = time;
    this.view.you2.showTime(time);
  }

  private allowTaps(): void {
    this.view.mouseEnabled = true;
  }

  private openThemes(): void {
    app.uiRoot.general.open(PageId.SELECT_CARD_QF_PAGE);
  }

  private openPreview(): void {
    app.open(PageId.SELECT_CARD_REWARD, this.pool);
  }

  private openChest(): void {
    this.chests?.tap();
  }
}
