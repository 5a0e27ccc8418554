/*
 * Wraps the view of one card and keeps no state beside it: visible and isSelect read from the view
 * and write to it. A card begins hidden. Whoever uses it makes it visible, fills it with setData
 * and then lets it drop in with show.
 */
import { tween, type ViewOf } from '../../../engine';
import { setTutorSpellSkill } from '../../../ui/display/composites';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { TutorSkillSlot } from '../data/choices';

const ABOVE = -80;

/** A tutor with the skill that he offers. */
export class TutorSkillCard {
  constructor(readonly viewUI: ViewOf<'LuZhi2_DSZD#view_1UI'>) {
    // The box merely displays the state. A tap is meant for the card as a whole, whose owner then
    // sets isSelect.
    viewUI.check_select.mouseEnabled = false;
    viewUI.image_select.visible = false;
    this.visible = false;
  }

  get visible(): boolean {
    return this.viewUI.visible;
  }
  set visible(isVisible: boolean) {
    this.viewUI.visible = isVisible;
  }

  get isSelect(): boolean {
    return this.viewUI.check_select.selected;
  }
  /**
   * Check mark and frame change together here, so the selection should not be set on the view
   * directly.
   */
  set isSelect(isSelected: boolean) {
    this.viewUI.check_select.selected = isSelected;
    this.viewUI.image_select.visible = isSelected;
  }

  setData({ tutor, skillID, skillLv, skillName, skillDesc }: TutorSkillSlot): void {
    const view = this.viewUI;
    view.image_icon.skin = tutor?.temp ? `${AssetPath.icon}${tutor.temp.icon}.png` : '';
    view.image_quality.skin = getArtistRateImg(tutor?.quality ?? 0);
    setTutorSpellSkill(view.view_skill, skillID, skillLv);
    view.label_skillName.text = skillName;
    HtmlTextHelper.setHtmlText(view.label_desc, skillDesc);
  }

  /** It drops into its place. */
  show(delay: number): void {
    const { box_root } = this.viewUI;
    // The start values are set at once, so the card stays unseen until its delay is over. The
    // inner box moves and not viewUI, whose x the page sets. A delay of 160 ends the drop at 360.
    box_root.y = ABOVE;
    box_root.alpha = 0;
    tween.to(box_root, { y: 0, alpha: 1 }, 200, 'sineOut', undefined, delay);
  }
}
