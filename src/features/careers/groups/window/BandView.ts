/*
 * Draws a group on the view of the main page: its name and genres, the six visible places, and the
 * heads of its trainees. It keeps no group of its own; each call to show reads the team anew and
 * may be repeated after any change. What it does keep are the lights of the places and the running
 * slide, which clear has to end when the view goes. After that it cannot be shown again, as the
 * lights are destroyed.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { tween, type ViewOf } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { showGenres } from '../../../../ui/display/composites';
import type { EffectSprite } from '../../../../ui/effects/EffectSprite';
import { slideInCells } from '../../../../ui/page/services/slideInCells';
import { LEADS } from '../rules';
import { groupPicture, showHead, showMember, stageLight } from '../showMember';
import type { Team } from '../Team';

/** Of the places of a group the player sees these. */
export const SHOWN = [0, 1, 2, 3, 4, 5];
const HEADS = [0, 1, 2, 3];
const NAME_WIDTH = 14;

/** A group on its stage: who plays, what free places ask for, and the trainees behind. */
export class BandView {
  private readonly lights: readonly EffectSprite[];
  /**
   * Does nothing until a first slide has run, so that clear and enter can call it at any time.
   */
  private endSlide = () => {};

  constructor(private readonly view: ViewOf<'TuanTiZhaoShengBanUI'>) {
    // One light for each visible place, in the same order, so the number of a place finds its
    // light.
    this.lights = SHOWN.map((place) => stageLight(this.placeAt(place)));
  }

  placeAt(place: number) {
    return this.view[`view_member${place}`];
  }

  show(team: Team, isNew: boolean): void {
    const { view } = this;
    view.box_info.visible = true;
    view.label_name.text = `Lv.${team.lv} ${TextHelper.getLimitStr(team.name, NAME_WIDTH)}`;
    showGenres(view, team.temp?.type);
    for (const place of SHOWN) this.showPlace(team, place);
    const trainees = app.teamMgr.getTraineIdsById(team.id);
    // With five trainees four heads are shown, and this button tells of the rest. With fewer than
    // four, the missing ones get the sign of an empty place.
    view.btn_cha.visible = trainees.length > HEADS.length;
    for (const i of HEADS) showHead(view[`view_traine${i}`], trainees[i]);
    if (isNew) this.enter();
  }

  clear(): void {
    this.endSlide();
    for (const light of this.lights) light.destroy();
    for (const button of this.buttons) tween.clearAll(button);
  }

  private showPlace(team: Team, place: number): void {
    const view = this.placeAt(place);
    const isLead = place < LEADS;
    const isOpen = team.pos_unlocks[place];
    // An open place without an artist holds 0; it counts as empty, just as a locked one does.
    const star = isOpen && team.starids[place] ? app.starMgr.getStarById(team.starids[place]) : null;
    view.image_bg.skin = groupPicture(isLead ? 'tu_cy1' : 'tu_cy');
    view.image_type.skin = groupPicture(isLead ? 'tu_cwcy' : 'tu_ptcy');
    view.box_info.visible = !!star;
    view.image_type.visible = !star;
    // A place is in one of three states: locked with a price, open and waiting for somebody, or
    // taken.
    view.box_add.visible = isOpen && !star;
    view.btn_buy.visible = view.box_cost.visible = !isOpen;
    view.label_cost.text = TextHelper.sampleNum(TemplateStore.getTt_configTempById(1)?.open[place] ?? 0);
    if (!star) return;
    // Has to be read before the artist is put in. The light plays only if the picture changes, so
    // a mere refresh does not flash over all the places.
    const before = view.image_star.skin;
    showMember(view, star, '能力：{0}');
    if (view.image_star.skin !== before) this.lights[place].play();
  }

  private get buttons() {
    const { btn_collect, btn_cha } = this.view;
    return [btn_collect, btn_cha];
  }

  private enter(): void {
    const { box_0, box_1, box_2, box_3, box_4 } = this.view;
    // A slide still running from the last group would move the same boxes as the new one.
    this.endSlide();
    this.endSlide = slideInCells({ cells: [box_0, box_1, box_2, box_3, box_4] }, 0, 80);
    for (const button of this.buttons) {
      // An older tween would go on scaling the button against the new one, which starts from
      // nothing.
      tween.clearAll(button);
      button.scaleBoth(0);
      tween.to(button, { scaleX: 1, scaleY: 1 }, 300, 'backOut', undefined, 400);
    }
  }
}
