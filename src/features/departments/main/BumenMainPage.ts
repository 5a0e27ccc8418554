/*
 * Runs the main window of a department, from its level, ability and income to its job places and
 * the entries of its own panel. On opening it fills the fixed parts, binds the taps, follows the
 * data and then draws everything once; later changes redraw just the parts they touch. What the
 * panel offers and which events matter to it come from tables looked up by the department's panel.
 * Most taps pass through one gate that drops quick repeats and closes the guide's mask when the
 * action succeeds. The mask itself is opened later by a timer, once the target can be seen.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { clock, EngineEvent, type Node, timer } from '../../../engine';
import { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { showArtistStars } from '../../../ui/display/stars';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import { isSeen } from '../../../ui/page/services/GuidePointer';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { UIColor } from '../../../ui/registry/UIColor';
import { UIEvent } from '../../../ui/registry/UIEvent';
import { isGuided, isOpen } from '../../../ui/root/gates';
import { freeInput } from '../../../ui/root/input';
import type { PageLayer } from '../../../ui/root/PageLayer';
import { departments } from '../departments';
import { isExtensionWanted, starsOf } from '../extensions';
import { DiskCounter } from './DiskCounter';
import { type Entry, entries, sources } from './entries';
import { type JobView, showJob } from './JobPlace';

/**
 * These indexes serve both for the views view_yg_0 to view_yg_3 and for the department's job list,
 * so the two have to stay in the same order.
 */
const places = [0, 1, 2, 3];
/** A second tap comes by accident. */
const PAUSE = 200;
/**
 * How long the hint stays, in milliseconds.
 */
const TIP_TIME = 2000;
/**
 * The wait before the first look for the guide's target, and again between two tries while another
 * page is on top.
 */
const TARGET_DELAY = 400;
const SECOND_GLOW = 300;

const closeMask = () => app.uiRoot.top.close(PageId.LOCK_MASK);

/** A department: how far it has come, who works there, and everything that it does. */
export class BumenMainPage extends PageBase {
  override readonly viewName = 'BuMenUI';
  protected override _asset = [`${AssetPath.atlas_ui}bumen.atlas`];
  protected override _isTweenOpen = false;
  private type: number = PlayerData.BM_TYPE_LYP;
  /**
   * Starting at minus infinity makes the first tap pass, whatever the clock says.
   */
  private lastTap = Number.NEGATIVE_INFINITY;
  private readonly raising = this.scope.asking<number>();

  /** The type of the department, which is the id of its building too. */
  setData(type: number): void {
    this.type = type;
  }

  protected override onOpen(): void {
    const { view, scope, type } = this;
    const { name, icon, title, place, panel, quest, hint } = departments[type];
    view.txt_name.text = name;
    view.image_icon.skin = icon;
    view.image_title.skin = title;
    view.image_place.skin = place;
    view.txt_tip.text = hint;
    view.box_tip.visible = false;
    view.image_red_info.visible = false;
    // The view holds the panels of the departments side by side, so the others have to be hidden
    // as well as the right one shown.
    for (const other of Object.values(departments)) view[other.panel].visible = other.panel === panel;
    this.initMoneyView();
    // A main quest about extending this very department takes precedence over the department's
    // usual quest.
    this.addWeakGuide(isExtensionWanted(type) ? QuestType.EXTENSION : quest);
    this.bind();
    this.follow();
    // The full redraw closes the mask, so it has to run before showTarget opens one.
    this.updataInfo();
    this.updateTask();
    if (type === PlayerData.BM_TYPE_LYP) {
      const disks = new DiskCounter(view.view_luzhi);
      scope.add(() => disks.end());
    }
    freeInput();
    // When the window closes, the target is forgotten, so that the next visit does not point at it
    // again, and the mask goes too.
    scope.add(() => {
      app.guideMgr.hud_pk_target = '';
      closeMask();
    });
    scope.listen(app.uiRoot, UIEvent.PAGE_OPEN_CLOSE, this.onCovered);
    timer.once(TARGET_DELAY, this, this.showTarget);
  }

  /**
   * The colour of the upgrade price depends on the banknotes in hand, so a change of money has to
   * redraw it.
   */
  override updateDollar(change?: object): void {
    super.updateDollar(change);
    this.updataBuildCost();
  }

  private bind(): void {
    const { view, scope } = this;
    scope.tap(view.btn_lvup, this.act, [() => this.raise()]);
    scope.tap(view.btn_build, this.act, [() => this.lead(PageId.BUMEN_BUILD)]);
    scope.tap(view.btn_info, this.act, [() => this.lead(PageId.BUMEN_INFO_PAGE)]);
    // The hint and the job places below are bound without act: quick repeats are not dropped
    // there, and the mask is not closed by act.
    scope.tap(view.btn_tip, this.showHint);
    for (const i of places) scope.tap(this.placeAt(i), this.appoint, [i]);
    for (const entry of this.entries) scope.tap(entry.control, this.act, [() => this.visit(entry)]);
  }

  private follow(): void {
    const { scope } = this;
    const data = app.player;
    scope.watch(data, ['buildJobStaff', 'buildLv'], this.onRisen);
    scope.watch(data, 'BuMenFight', this.onAbility);
    scope.watch(data, 'BuildBenefit', this.onBenefit);
    scope.watch(data, 'BuildExtendLv', this.onExtended);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.onItems);
    const { player: fields, events } = sources[departments[this.type].panel];
    if (fields.length) scope.watch(data, fields, this.showEntries);
    // The source is a function and is called here, so its manager is looked up when the window
    // opens.
    for (const [source, event] of events) scope.listen(source(), event, this.showEntries);
  }

  // What the window shows.

  updataInfo(): void {
    const level = app.player.GetbuildLv(this.type - 1);
    this.view.txt_lv.text = `${level}`;
    this.showAbility();
    this.showBenefit();
    this.showJobs();
    this.showEntries();
    this.updataBuildCost();
    this.updataBuild();
    closeMask();
  }

  private showAbility(): void {
    this.view.txt_ability.text = `部门能力：${TextHelper.sampleNum(app.player.GetBuMenFight(this.type - 1))}`;
  }

  private showBenefit(): void {
    this.view.txt_benefit.text = `${TextHelper.sampleNum(60 * app.player.GetBuildBenefit(this.type - 1))}/时`;
  }

  private showJobs(): void {
    const jobs = app.staffMgr.getBuMenJobList(this.type);
    const isWanted = app.staffMgr.checkJobRed(this.type);
    // A department with fewer than four jobs leaves jobs[i] undefined, and showJob hides that
    // place.
    for (const i of places) showJob(this.placeAt(i), jobs[i], isWanted);
  }

  private showEntries(): void {
    for (const { system, lock, red, isWaiting } of this.entries) {
      const isEntry = !system || isOpen(system);
      // The dot needs an open system first. For a closed one isWaiting is not even called, and an
      // entry without isWaiting has no dot.
      red.visible = isEntry && !!isWaiting?.();
      if (lock) lock.visible = !isEntry;
    }
  }

  private updataBuildCost(): void {
    const { view } = this;
    const row = this.levelRow;
    // After the last level there is no row: the cost box disappears and the price is not read. The
    // red dot is set before that return, so it is kept up to date in both cases.
    view.box_cost.visible = !!row;
    view.image_red_lv.visible = app.player.getBuildingUpStateById(this.type);
    if (!row) return;
    const [, price] = row.cost;
    view.txt_cost.text = TextHelper.sampleNum(price);
    // Having exactly the price is enough, so 500 banknotes for a price of 500 show in white.
    view.txt_cost.color = app.player.GetBanknote() >= price ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private updataBuild(): void {
    this.view.image_red_build.visible = app.player.getBuildingKuoJian(this.type);
    showArtistStars(this.view.view_stars, starsOf(this.type), false, true);
  }

  // What has changed.

  private onRisen(): void {
    this.updataInfo();
    this.glow(this.view.txt_lv, 'EFFECT_BUMEN_LEVEL');
    timer.once(SECOND_GLOW, this, this.glow, [this.view.txt_lv, 'EFFECT_BUMEN_LEVEL2']);
  }

  private onAbility(): void {
    this.showAbility();
    this.glow(this.view.txt_ability, 'EFFECT_REFRESH');
  }

  private onBenefit(): void {
    this.showBenefit();
    this.glow(this.view.txt_benefit, 'EFFECT_REFRESH');
  }

  private onItems(): void {
    this.updataBuild();
    this.showEntries();
  }

  private onExtended(): void {
    this.updataBuild();
    this.showJobs();
  }

  /** Plays an effect around a label. */
  private glow(label: Node, name: 'EFFECT_REFRESH' | 'EFFECT_BUMEN_LEVEL' | 'EFFECT_BUMEN_LEVEL2'): void {
    const effect = new EffectSprite(EffectTable[name], true);
    // The centre of the label, in the coordinates of its parent: a label at x 100 that is 60 wide
    // gives 130. The effect is therefore added to that parent and not to the label.
    effect.position.set(label.x + label.width / 2, label.y + label.height / 2);
    effect.blendMode = 'add';
    // The effect removes itself when it has finished. The listener is set before play so that the
    // end cannot be missed.
    effect.listenOnce(EngineEvent.COMPLETE, effect, effect.destroy, []);
    (label.parent as Node).addChild(effect);
    effect.play();
  }

  // What the player does.

  /** Runs what a tap asks for, unless it follows another one too closely. False leaves the guide's hand there. */
  private act(action: () => boolean): void {
    // After a tap at 1000, one at 1150 is dropped and one at 1200 passes. A dropped tap does not
    // move lastTap, so steady tapping is slowed down but not blocked.
    if (clock.now - this.lastTap < PAUSE) return;
    this.lastTap = clock.now;
    if (action()) closeMask();
  }

  /**
   * The checks go from the last level to the items and then to the company's scale, and the first
   * that fails ends the attempt. False keeps the mask open in act, so a guided player can try
   * again.
   */
  private raise(): boolean {
    const row = this.levelRow;
    if (!row) app.showTip('已满级~');
    if (!row || !app.itemMgr.checkItemCount(row.cost)) return false;
    if (app.player.GetCompanyScale() < row.limit) {
      const scale = TemplateStore.getQiyeTempById(row.limit)?.name ?? '';
      app.showTip(`达到${HtmlUtil.addHtmlColor(scale, UIColor.COLOR_ORANGE)}可继续升级！`);
      return false;
    }
    return this.raising.askNext(row.id, () => app.network.call_build_level(this.type));
  }

  private lead(pageId: number): boolean {
    app.open(pageId, this.type);
    return true;
  }

  private visit({ system, open }: Entry): boolean {
    if (system && !app.guideMgr.getSysopen(system)) return false;
    // The entry decides through its result whether this window closes. The tap counts as done
    // either way, so act closes the mask.
    if (open(this.view)) this.close();
    return true;
  }

  private appoint(place: number): void {
    // While the player is guided the mask stays open here.
    if (!isGuided()) closeMask();
    app.uiRoot.general.open<number>(PageId.STAFF_APPOINT_PAGE, (page) => page.setData(this.type, place));
  }

  private showHint(): void {
    const { box_tip } = this.view;
    // A tap while the hint is showing does not play the opening again.
    if (!box_tip.visible) ButtonTween.openBox(box_tip);
    box_tip.visible = true;
    timer.once(TIP_TIME, this, this.hideHint);
  }

  private hideHint(): void {
    this.view.box_tip.visible = false;
  }

  /** Points at what the player has been sent here for. */
  private showTarget(): void {
    const { guideMgr, uiRoot } = app;
    const target = this.getGuideTarget(guideMgr.hud_pk_target);
    // A target that is missing or out of sight is given up for good by clearing it. If it is
    // merely covered by another page, the search is repeated later, and a mask that is already
    // open is not opened twice.
    if (!target || !isSeen(target, this.view)) guideMgr.hud_pk_target = '';
    else if (uiRoot.general.getTopKey() !== PageId.BUMEN_MAIN_PAGE)
      timer.once(TARGET_DELAY, this, this.showTarget);
    else if (!uiRoot.top.getPage(PageId.LOCK_MASK))
      uiRoot.top.open(PageId.LOCK_MASK, (mask) => mask.setData(target, isGuided()));
  }

  /** The mask must not lock a page that opens above. */
  private onCovered(layer: PageLayer, page: number): void {
    // The event also reports closing, so isOpened tells the two apart. This window's own opening
    // is left out, since it covers nothing of itself.
    if (layer === app.uiRoot.general && page !== PageId.BUMEN_MAIN_PAGE && layer.isOpened(page)) closeMask();
  }

  private get entries(): readonly Entry[] {
    // Each read builds a new list from the view, so entries must not be compared by identity
    // between two reads.
    return entries[departments[this.type].panel](this.view);
  }

  private placeAt(index: number): JobView {
    return this.view[`view_yg_${index}`];
  }

  /** What the next level takes; none after the last. */
  private get levelRow(): Row<'tb_bumen_lv'> | null {
    // The row is looked up by the current level, so it holds the cost of leaving that level.
    return TemplateStore.getBumen_lvTempById(app.player.GetbuildLv(this.type - 1));
  }
}
