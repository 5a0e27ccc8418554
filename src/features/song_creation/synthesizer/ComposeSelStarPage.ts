/*
 * Builds the line-up for a new record. onOpen turns the genres of the song into slots; a tap on
 * one opens the selection page, whose answer comes back as an event to seat, which updates the
 * slots, sums their ability and redraws the marks and the total. Confirming either sends the
 * line-up or, with places still free, opens the tips page. The page moves on when the player's
 * CphcInfo changes, whichever of the two pages sent the request.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { ClientData } from '../../../core/platform/ClientData';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { clock, timer, tween } from '../../../engine';
import { GRASSROOTS } from '../../../objects/artists';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { StarMgr } from '../../artists/StarMgr';
import { abilityMarks, turnsOf } from './ability';
import { SingerSlot } from './SingerSlot';
import { goOnWith } from './steps';
import { type ComposeInfo, readCompose } from './synthesis';

const places = [0, 1, 2, 3, 4] as const;
/** Places stand below each other, and the light that passes over them too. */
const Row = { X: 330, FROM: -400, FIRST: 130, HEIGHT: 112 } as const;
const RISE_DELAY = 800;
/** An eighth of what is missing is counted in this time. */
const EIGHTH = 20;
const Ink = { REACHED: '#ffffff', OPEN: '#cfc4ff', STROKE: '#9f34a9' } as const;

/** The player seats the singers of his new record. The better they are, the more often the wheel turns. */
export class ComposeSelStarPage extends PageBase {
  override readonly viewName = 'HeChengQi_KSLZUI';
  protected override _asset = [`${AssetPath.atlas_ui}hechengqi.atlas`];
  protected override _isTweenOpen = false;

  private slots: readonly SingerSlot[] = [];
  private marks: readonly number[] = [];
  /**
   * The place that waits for an answer from the selection page. While it is -1, seat finds no slot
   * and ignores the event.
   */
  private filling = -1;
  private ability = 0;
  private shownAbility = 0;
  private light!: EffectSprite;
  private readonly request = this.scope.asking();

  protected override onOpen(): void {
    const { view, scope } = this;
    const info = readCompose(app.player.GetCphcInfo());
    const song = info && TemplateStore.getChangpianTempById(info.id);
    view.btn_recommend.visible = view.box_act.visible = !!song;
    // Slots and marks are built from both; without them the page stays open with its main parts
    // hidden and nothing wired up.
    if (!info || !song) return;
    this.marks = abilityMarks(info, app.player.GetCompanyScale());
    this.makeSlots(info, song.compound_type);
    this.showMarks();
    this.makeLight();
    scope.watch(app.player, 'CphcInfo', this.goOn);
    scope.listen(app.starMgr, StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, this.seat);
    scope.tap(view.btn_recommend, this.confirm);
    this.slideIn();
  }

  private makeSlots({ force_add }: ComposeInfo, genres: readonly number[]): void {
    const { view, scope } = this;
    for (const i of places) view[`view_star_${i}`].visible = i < genres.length;
    // There is one slot for each genre, up to five. With three genres, places 3 and 4 are hidden
    // and have no slot, so the length of slots is the size of the line-up.
    this.slots = genres.slice(0, places.length).map((genre, i) => {
      const slot = new SingerSlot(view[`view_star_${i}`], genre, force_add);
      scope.tap(view[`view_star_${i}`], this.chooseStar, [i]);
      scope.add(() => slot.clear());
      return slot;
    });
  }

  // The line-up.

  private chooseStar(place: number): void {
    const { slots } = this;
    // A free slot holds 0, which becomes an empty list and vanishes: 7, 0, 9 gives 7, 9.
    const seated = slots.flatMap(({ star }) => star || []);
    const { force_add = 0 } = readCompose(app.player.GetCphcInfo()) ?? {};
    this.filling = place;
    app.uiRoot.general.open<number>(PageId.PVE_EDIT_SEL_STAR_PAGE, (page) =>
      page.setDataApBest(seated, slots[place].limit, force_add),
    );
  }

  private seat(chosen: string): void {
    const { slots, filling } = this;
    // Only the first id counts. An empty list, or one that begins with 0, leaves the line-up as it
    // is.
    const [artist] = readList<number>(chosen);
    if (!artist || !slots[filling]) return;
    // A singer who already sits in another slot leaves it first, so that he is not in the line-up
    // twice. Moved from place 1 to place 3, he leaves a 0 in place 1.
    slots.find(({ star }, i) => star === artist && i !== filling)?.set(0);
    if (slots[filling].set(artist)) timer.once(RISE_DELAY, this, this.flash, [filling]);
    this.fillUp();
    // Summed after fillUp, so that the places filled there count as well.
    this.ability = slots.reduce((sum, slot) => sum + slot.ability, 0);
    this.showMarks();
  }

  /** Nobody else is left: the other places go to whoever is there. */
  private fillUp(): void {
    const seated = this.slots.map(({ star }) => star);
    const isAnybodyLeft = app.starMgr.starList.some(({ starId }) => !seated.includes(starId));
    // Filling needs both a free place and a player whose singers are all seated. With three
    // singers for five places, GRASSROOTS takes the last two; it is the one id that may appear
    // more than once.
    if (!seated.includes(0) || isAnybodyLeft) return;
    for (const slot of this.slots) if (!slot.star) slot.set(GRASSROOTS);
    app.showTip('其他位置没有可以上阵的艺人，已自动填充草根艺人！');
  }

  private confirm(): void {
    const { slots } = this;
    app.clientDataRemoteMgr.setCommonBit(ClientData.COMPOSE_POP_SUCC, false);
    const stars = slots.map(({ star }) => star);
    // A 0 means a free place, and such a line-up is not sent from here: the tips page gets the
    // slots and asks for the player's consent.
    if (stars.includes(0)) app.open(PageId.COMPOSE_TIPS_PAGE, slots);
    else this.request.ask(true, () => app.network.call_cphc_record(JSON.stringify(stars), '[2]'));
  }

  private goOn(): void {
    const info = readCompose(app.player.GetCphcInfo());
    if (info) goOnWith(info);
    // The change may have come from a request made on the tips page, which stays open until now.
    app.uiRoot.general.close(PageId.COMPOSE_TIPS_PAGE);
    this.close();
  }

  // The abilities.

  private showMarks(): void {
    const { view, ability, marks } = this;
    const [turns, progress] = turnsOf(marks, ability);
    marks.forEach((mark, i) => {
      const isReached = ability >= mark;
      const label = view[`txt_ability_${i}`];
      label.text = TextHelper.sampleNum(mark);
      label.color = isReached ? Ink.REACHED : Ink.OPEN;
      label.stroke = isReached ? 2 : 0;
      label.strokeColor = Ink.STROKE;
      view[`image_point_${i}`].skin = `${AssetPath.ui}hechengqi/tu_di9_${isReached ? 2 : 1}.png`;
    });
    view.txt_times.text = `混音次数：${turns}`;
    // A tween still running towards the former progress would compete with the new one.
    tween.clearAll(view.pro_ability);
    tween.to(view.pro_ability, { value: progress }, 250);
    timer.frameLoop(1, this, this.countUp);
    this.countUp();
  }

  /** The total rises quickly, then slowly, and falls at once. */
  private countUp(): void {
    const { ability } = this;
    // In every 20 of clock time the gap shrinks to 7/8: from 0 towards 800 the total shows 100,
    // then 187.5. The exponent makes two frames of 10 equal to one of 20, so the speed does not
    // hang on the frame rate.
    this.shownAbility = ability - (ability - this.shownAbility) * (7 / 8) ** (clock.delta / EIGHTH);
    // The gap alone would never quite close, so rounding up ends it: 799.2 counts as 800. After a
    // fall the shown value is already above the new total, and the loop ends in the first step.
    if (Math.ceil(this.shownAbility) >= ability) {
      this.shownAbility = ability;
      timer.clear(this, this.countUp);
    }
    this.view.txt_total.text = `总能力：${TextHelper.sampleNum(this.shownAbility)}`;
  }

  // What moves.

  private makeLight(): void {
    this.light = this.view.box_act.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH));
    this.light.blendMode = 'add';
    this.light.scale.set(0.6, 0.7);
    this.light.position.set(60, 180);
    this.scope.add(() => this.light.destroy());
  }

  private flash(place: number): void {
    // One light serves all places and is moved before it plays: place 2 has it at 130 + 112 * 2 =
    // 354.
    this.light.y = Row.FIRST + Row.HEIGHT * place;
    this.light.play();
  }

  private slideIn(): void {
    const { view } = this;
    const { box_act, btn_recommend } = view;
    box_act.y = 342;
    box_act.alpha = btn_recommend.alpha = 0;
    tween.to(box_act, { y: 142, alpha: 1 }, 250, 'sineOut');
    tween.to(btn_recommend, { alpha: 1 }, 250, 'sineOut', undefined, 800);
    for (const i of places) {
      view[`view_star_${i}`].x = Row.FROM;
      // The rows come in one after the other: place 0 waits 250, place 4 waits 450.
      tween.to(view[`view_star_${i}`], { x: Row.X }, 250, 'sineOut', undefined, 250 + 50 * i);
    }
  }
}
