/*
 * Draws the four places of the artist on show, with their pieces, special attributes and
 * strengthen master, and sends the requests that concern all places at once. Drawing goes through
 * updataInfo, which reads the worn pieces by place and hands them to the parts. Requests are
 * answered later by result events, so the artist of a plan is remembered when it is asked for. The
 * master's level is remembered along with its artist, so that a rise can be told from a switch of
 * artists.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, type Node, timer, tween } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { ALL_ROUNDER } from '../../../objects/artists';
import { TemplateStore } from '../../../templates/TemplateStore';
import { setEquipGrid } from '../../../ui/display/composites';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { PageId } from '../../../ui/registry/PageId';
import { StarPanel } from '../info/StarPanel';
import { masterOf } from './growth';
import type { StarEquip } from './StarEquip';
import { badgeOf, frameOf, itemOf, specialText, totalText } from './showPiece';

const SLOTS = [0, 1, 2, 3];
const MASTER = 1;
/** What `star_equip_qh` does with all pieces of an artist. */
const Request = { PLAN: 2, WEAR: 5 } as const;
/**
 * How long the strengthen button rests after a tap.
 */
const LOCK = 500;
/**
 * One pulse fades for 1000 and returns for 1000, so it is over before the next one starts.
 */
const PULSE = 2500;
const colors = { active: '#98ff6f', idle: '#bea8ff' };
/** Where the master's level stands beside the next one, and alone. */
const MASTER_X = { beside: 0, alone: 170 };

/** What an artist wears. */
export class StarEquipTab extends StarPanel {
  protected readonly box = this.view.box_equip;
  protected readonly frame = this.view.box_equip_kuang;
  /** The level of the strengthen master when the artist was last shown, and whose it is. */
  private masterLv = 0;
  /**
   * 0 stands for nobody, so the first drawing after opening records a level but can't count as a
   * rise.
   */
  private masterStar = 0;
  /** Whose pieces the player wants to strengthen. */
  private asked = 0;
  /** Add buttons of empty places for which the player has something. */
  private inviting: Node[] = [];

  protected override onOpen(): void {
    const { view, scope } = this;
    // The level may have changed while the tab was closed; forgetting the artist keeps that from
    // being announced on the next opening.
    this.masterStar = 0;
    view.label_tips1.text = '尚无加成';
    view.label_tips2.text = '点击下方穿戴按钮前往穿戴';
    view.btn_equip_streng.disabled = false;
    view.tab_equip.selectHandler = Handler.create(this, this.selectPart);
    this.showPart(0);
    super.onOpen();
    for (const manager of [app.itemMgr, app.equipMgr])
      scope.listen(manager, EngineEvent.CHANGE, this.onChange);
    scope.result('OPRATE_STAR_EQUIP_ALL_QH', this.showPlan);
    scope.result('OPRATE_STAR_EQUIP_ALL_QH_SUCCESS', this.onStrengthened);
    for (const slot of SLOTS) scope.tap(view[`view_equip_${slot}`], this.openSlot, [slot]);
    scope.tap(view.btn_equip_quick, this.wearBest);
    scope.tap(view.btn_equip_streng, this.askForPlan);
    timer.loop(PULSE, this, this.invite);
  }

  /**
   * Emptying the list also ends running pulses and gives the buttons their full alpha back.
   */
  protected override onClose(): void {
    this.view.tab_equip.selectHandler = undefined;
    this.setInviting([]);
    super.onClose();
  }

  protected override enterRows(delay: number): void {
    const { box_star_equips, box_equip_attr_act } = this.view;
    // Entering without a delay also returns to the attributes, whichever part was shown before.
    if (delay === 0) this.showPart(0);
    this.enter(box_star_equips, -620, 17, delay);
    this.enter(box_equip_attr_act, -620, 25, delay + 150);
  }

  /**
   * The artist stores an equipment index for each place, and the manager turns it into the piece,
   * or null for an empty place.
   */
  private pieceAt(slot: number): StarEquip | null {
    return app.equipMgr.getWorn(this.star.equipIndex[slot]);
  }
  /** The types of pieces that the artist can wear. */
  private get types(): readonly number[] {
    return this.star.starTemp!.attr_type;
  }

  protected updataInfo(): void {
    const { star, view } = this;
    const { starMgr } = app;
    const pieces = SLOTS.map((slot) => this.pieceAt(slot));
    const worn = pieces.filter((piece) => piece !== null);
    // A redraw during the rest asks for the unlock again, so the button is free no later than 500
    // after the last drawing.
    if (view.btn_equip_streng.disabled) timer.once(LOCK, this, this.unlock);
    this.figures.show(star.starId);
    showArtistStars(view.view_base_stars, star.starXing);
    // The flag means two things. For an empty place it says that a piece lies ready, which makes
    // the add button pulse; for a filled one it says that the piece can be strengthened, which
    // lights the mark on the strengthen button.
    const waits = pieces.map((piece, slot) => this.showSlot(slot, piece));
    this.setInviting(
      SLOTS.filter((slot) => waits[slot] && !pieces[slot]).map((slot) => view[`view_equip_${slot}`].btn_add),
    );
    this.showSpecials(worn);
    // Gets the list with its gaps, since its cells go by place, while the specials only need the
    // pieces that exist.
    this.showMaster(pieces);
    view.box_no.visible = false;
    // It marks the button that strengthens what is worn.
    view.image_rp.visible = waits.some((isDue, slot) => isDue && pieces[slot]);
    view.image_quick_rp.visible = starMgr.starEuipWear(star);
    this.noticeMaster(worn);
  }

  /** Returns whether there is something to do that takes no other pieces. */
  private showSlot(slot: number, piece: StarEquip | null): boolean {
    const { view } = this;
    const { starMgr, equipMgr } = app;
    const type = this.types[slot];
    const cell = view[`view_equip_${slot}`];
    cell.image_sel.visible = false;
    view[`image_equip_attr_${slot}`].skin = getSkinByAttrType(type);
    view[`txt_equip_attr_${slot}`].text = piece ? totalText(piece) : '+0';
    if (!piece) {
      setEquipGrid(cell, null, type);
      // The dot and the result are the same for an empty place: some piece of this type that
      // nobody wears.
      cell.image_rp.visible = equipMgr.havaUnwearEquipByType(type);
      return cell.image_rp.visible;
    }
    const { equip_id, special_need: identy } = piece.temp!;
    const { _lv: level, _quality: quality, _grade: stars } = piece;
    setEquipGrid(cell, { level, quality, stars, equip_id, identy });
    cell.view_stars.visible = stars > 0;
    // Two reasons light the dot of a filled place: another piece of the type lies unworn, or this
    // one can be strengthened.
    cell.image_rp.visible =
      equipMgr.havaUnwearEquipByType(type, piece.index) || starMgr.singleStarEquipStreng(piece);
    // Narrower than the dot above: a spare piece alone must not count, because the result marks
    // the button that strengthens.
    return starMgr.singleStarEquipStreng(piece, true);
  }

  private showSpecials(worn: readonly StarEquip[]): void {
    const { view } = this;
    const { identity } = this.star.starTemp!;
    const lines = worn
      .filter(({ temp }) => temp!.special_attr)
      .map(({ temp }): [text: string, color: string] => {
        // A special attribute works if the artist has the identity that the piece asks for; an
        // all-rounder activates each of them.
        const isActive = temp!.special_need === identity || identity === ALL_ROUNDER;
        const text = specialText(temp!);
        return isActive ? [`${text}(已激活)`, colors.active] : [`${text}(未激活)`, colors.idle];
      });
    // Tells "pieces without specials" apart from "nothing worn", which has its own box below.
    if (worn.length > 0 && lines.length === 0) lines.push(['该装备无额外加成属性', colors.idle]);
    view.box_equip_empty.visible = worn.length === 0;
    // Labels without a line are emptied as well as hidden, so no text of the artist shown before
    // remains.
    for (const i of SLOTS) {
      const label = view[`txt_quip_ext_${i}`];
      label.visible = i < lines.length;
      [label.text, label.color] = lines[i] ?? ['', colors.idle];
    }
  }

  // The strengthen master.

  private showMaster(pieces: readonly (StarEquip | null)[]): void {
    const { view } = this;
    const levels = pieces.map((piece) => piece?._lv ?? 0);
    const worn = levels.filter((level) => level > 0);
    // The weakest worn piece decides. Empty places are left out here, unlike in noticeMaster,
    // where a missing piece means no master at all.
    const lowest = worn.length > 0 ? Math.min(...worn) : 0;
    const steps = TemplateStore.data.tb_equip_str;
    // Takes the first row above the lowest level, which is the nearest one only while the table is
    // sorted by level. With rows at 5 and 10, say, a lowest level of 6 leads to 10, and that
    // piece's bar stands at 6/10.
    const next = steps.find(({ level }) => level > lowest);
    // Past the last row there is no next one, and the bars go on measuring against the last.
    const goal = next ?? steps[steps.length - 1];
    pieces.forEach((piece, slot) => {
      const cell = view[`view_${slot}`];
      // Can exceed 1, as the goal follows the weakest piece and others may be ahead of it.
      cell.pro_lv.value = levels[slot] / goal.level;
      cell.txt_lv.text = `${levels[slot]}/${goal.level}`;
      if (!piece) return;
      const { special_need } = piece.temp!;
      const { name, picture } = itemOf(piece.temp);
      cell.txt_name.text = name;
      cell.img_item.skin = picture;
      cell.image_quality.skin = frameOf(piece._quality);
      cell.image_identify.visible = special_need !== 0;
      if (special_need) cell.image_identify.skin = badgeOf(special_need);
    });
    // Relies on ids that count up by one. Before the first row is reached no such id is found, and
    // the texts below fall back to 0; at the end the last row is itself the current one.
    const current = next ? steps.find(({ id }) => id === goal.id - 1) : goal;
    view.txt_lv_0.text = masterText(current?.id ?? 0);
    view.txt_add_0.text = bonusText(current?.add_attr ?? 0);
    view.txt_lv_1.text = masterText(goal.id);
    view.txt_add_1.text = bonusText(goal.add_attr);
    view.box_next.visible = !!next;
    view.box_cur.x = next ? MASTER_X.beside : MASTER_X.alone;
  }

  /** The player hears of a higher master, but not when he only looks at another artist. */
  private noticeMaster(worn: readonly StarEquip[]): void {
    const { starId } = this.star;
    const isComplete = worn.length === SLOTS.length;
    // Only four pieces make a master, so taking one off records 0, and putting it back announces
    // the master again.
    const level = isComplete ? (masterOf(Math.min(...worn.map(({ _lv }) => _lv)))?.id ?? 0) : 0;
    // Must compare before the two fields are overwritten below. Three pieces of level 5 record 0;
    // with the fourth the level becomes 1 and the page opens. Visiting another artist changes
    // masterStar, so coming back only records.
    if (starId === this.masterStar && level > this.masterLv)
      app.open(PageId.STAR_EQUIP_MASTER_UP_PAGE, level);
    this.masterStar = starId;
    this.masterLv = level;
  }

  // Parts: attributes, and the master.

  private selectPart(part: number): void {
    const { tab_equip } = this.view;
    ButtonTween.BtnTween(tab_equip[`item${part}`]);
    // The tab bar has already moved when this runs, so a refusal has to move it back, which
    // showPart does by setting the index.
    if (part === MASTER && SLOTS.some((slot) => !this.pieceAt(slot))) {
      app.showTip('穿戴四件装备，即可开启强化大师');
      this.showPart(0);
    } else this.showPart(part);
  }

  private showPart(part: number): void {
    const { tab_equip, box_equip_tab_attr, box_equip_tab_master } = this.view;
    // Setting the index may call selectPart, which ends here again; the comparison stops that
    // circle.
    if (tab_equip.selectedIndex !== part) tab_equip.selectedIndex = part;
    box_equip_tab_attr.visible = part !== MASTER;
    box_equip_tab_master.visible = part === MASTER;
  }

  // Empty places draw attention.

  private setInviting(buttons: Node[]): void {
    // Only buttons that drop out are reset. Those that stay keep their running pulse, so redrawing
    // doesn't make them jump.
    for (const button of this.inviting.filter((one) => !buttons.includes(one))) {
      tween.clearAll(button);
      button.alpha = 1;
    }
    this.inviting = buttons;
  }

  private invite(): void {
    // Reads the list afresh at each beat, so a place that has been filled since is no longer asked
    // to pulse.
    for (const button of this.inviting)
      tween.to(button, { alpha: 0.5 }, 1000, 'sineOut', () =>
        tween.to(button, { alpha: 1 }, 1000, 'sineOut'),
      );
  }

  // Taps.

  private openSlot(slot: number): void {
    const { index } = this.window;
    const piece = this.pieceAt(slot);
    if (piece) app.open(PageId.STAR_EQUIP_DETAIL_PAGE, piece, index, slot);
    else app.open(PageId.WEAR_SP, index, slot);
  }

  private wearBest(): void {
    const { star } = this;
    if (app.starMgr.starEuipWear(star)) app.network.call_star_equip_qh(Request.WEAR, star.starId, '');
    else app.showTip('没有可以更换的装备');
  }

  private askForPlan(): void {
    app.uiRoot.top.close(PageId.LOCK_MASK);
    // The player may turn to another artist before the answer comes; the plan still belongs to the
    // one stored here.
    this.asked = this.star.starId;
    app.network.call_star_equip_qh(Request.PLAN, this.asked, '');
    // Blocks a second request while the first is on its way, but only for the time of LOCK,
    // whether or not an answer has come.
    this.view.btn_equip_streng.disabled = true;
    timer.once(LOCK, this, this.unlock);
  }

  private unlock(): void {
    this.view.btn_equip_streng.disabled = false;
  }

  private showPlan({ text, object, sentence }: OperationResult): void {
    const { asked } = this;
    // An answer without text carries no plan, only a sentence that says why.
    if (!text) app.showTip(sentence);
    else app.open(PageId.STAR_EQUIP_STRENG_QUICK_PAGE, object, asked);
  }

  private onStrengthened({ sentence }: OperationResult): void {
    app.uiRoot.general.close(PageId.STAR_EQUIP_STRENG_QUICK_PAGE);
    app.showTip(sentence);
  }
}

const masterText = (level: number): string => `装备强化大师${level}级`;
const bonusText = (value: number): string => `装备全属性+${value}`;
