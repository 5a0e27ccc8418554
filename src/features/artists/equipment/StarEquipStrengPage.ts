/*
 * Raises a single piece, by level on one tab and by grade on the other. Both tabs draw on one step
 * worked out from the piece, which holds the cost, the limit and how many other pieces are
 * consumed, and which is null at the end. A tap only sends a request; the new level arrives as a
 * change event of the equipment manager, and refresh then redraws everything from the piece.
 * Pieces to be consumed are picked on another page, come back through an event of the star
 * manager, and are kept only until the next refresh. setData must come before the page opens.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { readList } from '../../../core/readJson';
import { EngineEvent, Handler, type Node, tween } from '../../../engine';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { getJiequName } from '../../../ui/display/texts';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { CostItemGrid } from '../../../ui/page/cells/CostItemGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { isGuided } from '../../../ui/root/gates';
import { StarMgr } from '../StarMgr';
import { gradeStep, gradeValue, levelStep, type Step } from './growth';
import type { StarEquip } from './StarEquip';
import { frameOf, itemOf } from './showPiece';

const { ui } = AssetPath;
const [LEVEL, GRADE] = [0, 1];
const CELLS = [0, 1, 2, 3];
/** Half the room of a cost cell. */
const HALF = 48;
/**
 * Where the box for consumed pieces stands when all four cost cells are filled; each free cell
 * moves it 48 to the left.
 */
const TWINS_X = 380;
/**
 * All boxes start at the same x outside their places; the stagger grows by 120 per box, so the
 * three get 0, 120 and 240.
 */
const SLIDE = { from: -720, to: [26, 26, 146], every: 120 };
const colors = { enough: '#00FF00', few: '#FF0000' };
/**
 * Grade 0 is a real grade, so "not shown yet" needs a value outside the range. Levels use 0 for
 * that.
 */
const NONE = -1;

/** Raises the level or the grade of a piece. */
export class StarEquipStrengPage extends PageBase {
  override readonly viewName = 'YiRen_QHUI';
  protected override _asset = [`${AssetPath.atlas_ui}yiren.atlas`];
  protected override _isTweenOpen = false;
  private _data!: StarEquip;
  private _select = LEVEL;
  /** The numbers of the pieces that the advance is to consume. */
  private _costSel: readonly number[] = [];
  /** Level and grade when the player last saw them. */
  private _EquipLv = 0;
  private _EquipGrade = NONE;
  private costs: readonly CostItemGrid[] = [];
  private sparks: readonly EffectSprite[] = [];
  private readonly raising = this.scope.asking<string>();

  setData(piece: StarEquip): void {
    this._data = piece;
  }

  protected override onOpen(): void {
    const { scope, view, _data: piece } = this;
    const { name, picture } = itemOf(piece.temp);
    // The grade tab is hidden for a piece that has no grade and can't get one.
    view.btn_tab.item1.visible = piece._grade > 0 || gradeStep(piece) !== null;
    view.txt_name.text = name;
    view.image_equip.skin = picture;
    view.view_item_ex.image_item.skin = picture;
    view.view_item_ex.img_quality.skin = `${ui}tongyong/pzk_${piece._quality}.png`;
    this.costs = CELLS.map((i) => new CostItemGrid(view[`view_item${i}`]));
    this.sparks = [view.box_act_0, view.box_act_1].map((box) => {
      const effect = box.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH));
      effect.blendMode = 'add';
      return effect;
    });
    this.sparks[0].position.set(40, 35);
    this.sparks[0].scaleBoth(1.2);
    this.sparks[1].position.set(55, 82);
    scope.tap(view.btn_jie, this.raise);
    scope.tap(view.box_tm, this.chooseTwins);
    scope.listen(app.equipMgr, EngineEvent.CHANGE, this.refresh);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showDots);
    scope.listen(app.starMgr, StarMgr.EVENT_STAR_EQUIP_COST_SEL, this.onChosen);
    // The handler must be in place before the index is set below, as that assignment is what leads
    // to the first drawing. If the tab bar already stands on the wanted index, setting it would
    // change nothing, so selectTab is called directly.
    view.btn_tab.selectHandler = Handler.create(this, this.selectTab);
    if (view.btn_tab.selectedIndex === this._select) this.selectTab(this._select);
    else view.btn_tab.selectedIndex = this._select;
  }

  /**
   * Cells and effects are made anew in each onOpen, so they have to go here or they would pile up.
   * The slide may still be running when the player closes early.
   */
  protected override onClose(): void {
    for (const cell of this.costs) cell.destroy();
    for (const effect of this.sparks) effect.destroy();
    for (const box of this.sliding) tween.clearAll(box);
  }

  private get sliding(): readonly Node[] {
    const { box_act_0, box_act_1, box_act_2 } = this.view;
    return [box_act_0, box_act_1, box_act_2];
  }
  /** What the shown tab can do next, null at the end. */
  private get step(): Step | null {
    // Worked out again on each read, so it follows the piece at once; methods that need it more
    // than once read it into a local first.
    return this._select === LEVEL ? levelStep(this._data) : gradeStep(this._data);
  }

  private selectTab(tab: number): void {
    this._select = tab;
    // Contents are drawn before the boxes slide in, so that the old tab's numbers don't travel
    // along.
    this.refresh();
    this.sliding.forEach((box, i) => {
      // A quick change of tabs can meet a slide that is still running; without clearing it, two
      // tweens would move the same box.
      tween.clearAll(box);
      box.x = SLIDE.from;
      tween.to(box, { x: SLIDE.to[i] }, 250, 'sineOut', undefined, SLIDE.every * i);
    });
    if (tab === GRADE) app.uiRoot.top.close(PageId.LOCK_MASK);
  }

  private refresh(): void {
    const { view, _data: piece, _select: tab, step } = this;
    // Every redraw empties the choice, because a change of equipment may mean that the chosen
    // pieces are gone. The player then has to choose again.
    this._costSel = [];
    this.showDots();
    showArtistStars(view.view_equip_star, piece._grade);
    view.view_equip_star.visible = piece._grade > 0;
    view.image_quality.skin = frameOf(piece._quality);
    view.box_lv.visible = tab === LEVEL;
    view.box_upgrade.visible = tab === GRADE;
    // These show the state after the step, so they vanish together once there is no next step, and
    // the picture for the end takes over.
    for (const box of [view.box_up, view.box_attr_1, view.box_lv_up, view.box_grade_up]) box.visible = !!step;
    view.image_max.visible = !step;
    view.image_max.skin = `${ui}yiren/${tab === LEVEL ? 'tu_qhmj' : 'tu_sjmj'}.png`;
    view.btn_jie.label = tab === LEVEL ? '强 化' : '升 阶';
    if (tab === LEVEL) this.showLevel(step);
    else this.showGrade(step);
    this.showStep(step);
    this.showTwins();
    // Has to follow showLevel, which stores the level that is compared here. During this guide the
    // page closes itself as soon as level 2 or more has been shown.
    if (isGuided(GuideId.QUEST_YIREN_EQUIP_QH) && this._EquipLv >= 2) this.close();
  }

  private showDots(): void {
    const { view, _data: piece } = this;
    view.image_rp_0.visible = app.starMgr.singleStarEquipStrengLv(piece);
    view.image_rp_1.visible = app.starMgr.singleStarEquipStrengGrade(piece);
  }

  private showLevel(step: Step | null): void {
    const { view, _data: piece } = this;
    this.showAttribute(piece._attrType);
    view.txt_attr.text = short(piece._attrVal);
    view.txt_lv.text = `Lv.${piece._lv}`;
    // The first drawing finds 0 and stays quiet. A piece opened at level 4 stores 4, and a later
    // redraw at 5 differs from it, so the sparks play once and 5 is stored.
    if (this._EquipLv !== 0 && this._EquipLv !== piece._lv) this.celebrate();
    this._EquipLv = piece._lv;
    if (!step) return;
    view.txt_lv_1.text = `Lv.${piece._lv + 1}`;
    view.txt_attr_1.text = short(step.value);
  }

  private showGrade(step: Step | null): void {
    const { view, _data: piece } = this;
    this.showAttribute(piece._attrGradeType);
    showArtistStars(view.view_star, piece._grade);
    view.view_star.visible = piece._grade > 0;
    view.txt_attr.text = `+${gradeValue(piece._quality, piece._grade)}`;
    // Same rule as for levels, with NONE in place of 0, so that going from grade 0 to 1 is
    // celebrated as well. Each tab compares only when it is drawn, so a change made on the other
    // one shows up on the next visit.
    if (this._EquipGrade !== NONE && this._EquipGrade !== piece._grade) this.celebrate();
    this._EquipGrade = piece._grade;
    if (!step) return;
    showArtistStars(view.view_star_1, piece._grade + 1);
    view.txt_attr_1.text = `+${step.value}`;
  }

  private showAttribute(type: number): void {
    const picture = getSkinByAttrType(type);
    for (const image of [this.view.image_attr, this.view.image_attr_1]) image.skin = picture;
  }

  private celebrate(): void {
    for (const effect of this.sparks) effect.play();
  }

  /** What the step costs, and whether the district allows it. */
  private showStep(step: Step | null): void {
    const { view } = this;
    const cost = step?.cost ?? [];
    // The cost is a flat list of item, count, item, count. Two items make a length of 4, so 4 - 2
    // = 2 cells are free. The cap at four keeps the number from going below 0 if a step costs more
    // kinds than there are cells.
    const free = CELLS.length - Math.min(cost.length / 2, CELLS.length);
    // Without a step this counts as allowed, which keeps the limit text hidden at the end, where
    // the button is hidden too.
    const isAllowed = !step || app.player.GetJieQu() >= step.limit;
    this.costs.forEach((cell, i) => {
      cell.visible = 2 * i < cost.length;
      if (2 * i < cost.length) cell.setData(cost[2 * i], cost[2 * i + 1]);
    });
    view.box_tm.visible = !!step?.twins;
    // Centres what is visible. With two free cells the row starts at 48 * 2 = 96, or at 48 if the
    // box for pieces needs room beside it, and that box then stands at 380 - 96 = 284.
    view.box_items.x = HALF * free - (step?.twins ? HALF : 0);
    view.box_tm.x = TWINS_X - HALF * free;
    view.btn_jie.visible = !!step && isAllowed;
    view.box_limit.visible = !isAllowed;
    view.txt_limit.text = step ? `需要到达${getJiequName(step.limit)}后可升级` : '';
  }

  // Pieces that the advance consumes.

  private showTwins(): void {
    const { view, _costSel: chosen } = this;
    const { view_item_ex: cell } = view;
    const needed = this.step?.twins ?? 0;
    // The cell shows the piece's picture darkened until something is chosen, and only then the
    // count, such as 1/2 in red or 2/2 in green.
    const hasChosen = chosen.length > 0;
    view.label_tm_equip.visible = !hasChosen;
    cell.img_black.visible = !hasChosen;
    for (const part of [cell.image_item, cell.label_count]) part.visible = hasChosen;
    for (const part of [cell.image_add, cell.box_eff]) part.visible = false;
    cell.label_count.text = `${chosen.length}/${needed}`;
    cell.label_count.color = chosen.length >= needed ? colors.enough : colors.few;
  }

  private onChosen(list: string): void {
    // An empty message leaves the earlier choice as it is.
    if (!list) return;
    this._costSel = readList<number>(list);
    this.showTwins();
  }

  private chooseTwins(): void {
    const { _data: piece, step } = this;
    const count = step?.twins ?? 1;
    app.open(PageId.STAR_EQUIP_COST_SEL_PAGE, piece.id, count);
  }

  private raise(): void {
    const { _data: piece, _select: tab, _costSel: chosen, step } = this;
    // Items are checked before pieces, so the player isn't sent to choose pieces for a step that
    // he can't pay for.
    if (!step || !app.itemMgr.checkItemCount(step.cost)) return;
    // A step that consumes no pieces has 0 here and passes with an empty choice. Otherwise the
    // page for choosing opens at once, and the player has to tap the button again afterwards.
    if (chosen.length < step.twins) {
      app.showTip('请添加消耗材料');
      this.chooseTwins();
      return;
    }
    // The key is made of the piece with its level and grade. A second tap before the server's
    // change has arrived has the same key and sends nothing; once the level or grade has risen,
    // the key is a new one.
    this.raising.askNext(`${piece.index} ${piece._lv} ${piece._grade}`, () =>
      app.network.call_star_equip_qh(tab, piece.index, step.twins > 0 ? JSON.stringify(chosen) : ''),
    );
  }
}

/** The server counts in 32 bits, which leaves a tail of digits. */
const short = (value: number): string => `${Math.round(100 * value) / 100}`;
