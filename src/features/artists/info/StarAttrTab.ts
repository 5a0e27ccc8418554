/*
 * Fills the artist window's first tab with attributes, talent, car, skills, genres and
 * introduction. updataInfo draws it all from the current star and ends with placeSections, which
 * gets the section heights. A single StarSkillItem serves all the skill slots: onClickSkill fills
 * and shows it, while hideSkill puts it away together with the selection mark. The star, the
 * figures and the window are inherited.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, type PointerInput } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { carColors } from '../../../ui/display/composites';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { getCarGradeSkinById, getMusicLabelSkin, getSkinByAttrType } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { getAttrLabel } from '../../../ui/display/texts';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';
import type { StarData } from '../StarData';
import { placeSections } from './placeSections';
import { StarPanel } from './StarPanel';
import { StarSkillItem } from './StarSkillItem';
import { showSkillIcon } from './showSkillIcon';
import { showTalent } from './showTalent';

const SLOTS = [0, 1, 2, 3];
/** Where the mark around the first skill stands, and how far the next one is. */
const SPELL = { x: 20, step: 144 };
const CAR_ATTRIBUTES = [0, 1, 2, 3, 4];
const FIRST_SECTION = 21;
/** The sections in their order, each with its height. */
const sections = [
  ['box_0', 243],
  ['box_6', 157],
  ['box_5', 280],
  ['box_1', 160],
  ['box_2', 120],
  ['box_3', 0],
  ['box_4', 0],
] as const;

/** What an artist is and can do. */
export class StarAttrTab extends StarPanel {
  protected readonly box = this.view.box_base;
  protected readonly frame = this.view.box_base_kuang;
  private skill!: StarSkillItem;

  protected override onOpen(): void {
    const { view, scope } = this;
    // onClickSkill and hideSkill both use this item, so it has to exist before a tap or a change
    // of artist reaches them.
    this.skill = view.box_base.addChild(new StarSkillItem());
    this.skill.position.set(50, 500);
    view.panel_container.scrollTo(0);
    super.onOpen();
    // A click anywhere in the box puts the skill item away; onClickSkill stops its own event from
    // getting this far.
    scope.listen(view.box_base, EngineEvent.CLICK, this.hideSkill);
    scope.tap(view.image_add_car, this.openCar);
    scope.tap(view.image_car, this.openCar);
    for (const slot of SLOTS) scope.tap(view[`view_spell_${slot}`], this.onClickSkill, [slot]);
  }

  protected override onClose(): void {
    this.skill.destroy();
    super.onClose();
  }

  protected override leaveStar(): void {
    this.hideSkill();
  }

  protected override enterRows(delay: number): void {
    sections.forEach(([name], i) => {
      // The sections come in one after another: with a delay of 0, box_0 gets 0, box_6 gets 150
      // and box_5 gets 300.
      this.enter(this.view[name], -645, 10, delay + 150 * i);
    });
  }

  protected updataInfo(): void {
    const { star, view } = this;
    this.figures.show(star.starId, ArtistFigure.POSE);
    showArtistStars(view.view_base_stars, star.starXing);
    this.showAttributes(star);
    view.box_6.visible = showTalent(view, star.starTemp!.stunt);
    view.box_5.visible = isOpen(SystemId.SYS_CAR);
    if (view.box_5.visible) this.showCar(star);
    this.showSkills(star);
    this.showGenres(star);
    view.txt_star_desc.text = star.starTemp!.introduce;
    // Stays last, after the lines above have settled which sections are visible.
    placeSections(view, sections, FIRST_SECTION);
  }

  private showAttributes(star: StarData): void {
    const { view } = this;
    for (const i of SLOTS) {
      const type = star.starTemp!.attr_type[i];
      // An artist may have fewer than four attribute types; the slots left over are hidden and
      // emptied, so nothing of the artist before stays in them.
      const isThere = type !== undefined;
      view[`image_att${i}`].visible = isThere;
      view[`image_att${i}`].skin = isThere ? getSkinByAttrType(type) : '';
      view[`txt_base_attr_${i}`].text = isThere ? getAttrLabel(type) : '';
      view[`txt_att${i}`].text = isThere ? `+${TextHelper.sampleNum(star.getAttrByType(type) ?? 0)}` : '';
    }
  }

  private showCar({ carIndex }: StarData): void {
    const { view } = this;
    const { carMgr } = app;
    // An index of 0 means that the artist has no car. A car without a template row is shown as no
    // car too.
    const car = carIndex ? carMgr.getCarByIndex(carIndex) : undefined;
    const row = car && TemplateStore.getCarTempById(car.id);
    view.image_car.skin = '';
    view.box_car_info.visible = !!row;
    view.box_no_car.visible = !row;
    if (!car || !row) return;
    view.image_car.skin = carMgr.getCarSkin(car.id);
    view.image_car_grade.skin = getCarGradeSkinById(car.id);
    // The colours start at quality 2: a car of quality 4 takes entry 2, the third one.
    const name = HtmlUtil.addHtmlColor(row.name, carColors[row.quality - 2]);
    HtmlTextHelper.setHtmlText(view.label_car_name, `lv.${car.lv}&nbsp;${name}`);
    for (const i of CAR_ATTRIBUTES) {
      const type: number | undefined = row.attr[i];
      const line = view[`box_car_attr_${i}`];
      line.visible = type !== undefined;
      if (type === undefined) continue;
      line.img_icon.skin = carMgr.getAttrSkinByType(type);
      line.txt_val.text = car.getAttrByType(type);
    }
  }

  private showSkills({ starTemp, starSpellLv }: StarData): void {
    const { view } = this;
    const { skill: skills } = starTemp!;
    // One skill gets a box of its own with name and description; any other count, even none, goes
    // to the row of icons.
    const isSingle = skills.length === 1;
    view.box_skill_single.visible = isSingle;
    view.box_skill_more.visible = !isSingle;
    view.image_skill_sel.visible = false;
    if (isSingle) {
      const row = TemplateStore.getArtist_skillTempById(skills[0]);
      showSkillIcon(view.view_skill_single, row, starSpellLv[0]);
      view.txt_skil_name.text = row?.name ?? '';
      // A skill at level 0 is described as it would be at level 1.
      const text = app.starMgr.getSkillDesc(skills[0], Math.max(starSpellLv[0], 1));
      HtmlTextHelper.setHtmlText(view.txt_skil_desc, text);
      return;
    }
    for (const slot of SLOTS) {
      const icon = view[`view_spell_${slot}`];
      icon.visible = slot < skills.length;
      if (icon.visible)
        showSkillIcon(icon, TemplateStore.getArtist_skillTempById(skills[slot]), starSpellLv[slot]);
    }
    // Half of the 144 between two icons is added for each empty slot, which keeps the row centred:
    // four skills give 26, two give 170.
    view.box_skill_more.x = 72 * (SLOTS.length - skills.length) + 26;
  }

  private showGenres({ starTemp }: StarData): void {
    const { box_shanchang, image_s_0, image_s_1, image_s_2 } = this.view;
    const { best, style } = starTemp!;
    [image_s_0, image_s_1].forEach((image, i) => {
      image.visible = i < best.length;
      image.skin = image.visible ? getMusicLabelSkin(best[i]) : '';
    });
    image_s_2.visible = !!style;
    // The style picture follows the last genre: x is 331 after two genres and 165 after one.
    image_s_2.x = 331 - 166 * (2 - best.length);
    image_s_2.skin = style ? `${AssetPath.ui}yiren/tu_lx${style}.png` : '';
    // Each picture that is missing out of three moves the box 82 to the right: two genres and a
    // style give 112, one genre and a style give 194.
    box_shanchang.x = 112 + 82 * (3 - best.length - Number(!!style));
  }

  private onClickSkill(slot: number, event: PointerInput): void {
    const { view } = this;
    const { starTemp, starSpellLv, starId } = this.star;
    // Without this the click would go on to box_base, where hideSkill would close the item that is
    // about to be shown.
    event.stopPropagation();
    this.skill.visible = true;
    this.skill.setData(starTemp!.skill[slot], starSpellLv[slot], starId);
    // The third skill, slot 2, puts the mark at 20 + 144 * 2 = 308.
    view.image_skill_sel.x = SPELL.x + SPELL.step * slot;
    view.image_skill_sel.visible = true;
  }

  private hideSkill(): void {
    this.skill.visible = false;
    this.view.image_skill_sel.visible = false;
  }

  private openCar(): void {
    if (!this.accepts()) return;
    this.hideSkill();
    this.window.openCar();
  }
}
