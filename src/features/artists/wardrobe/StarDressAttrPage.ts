/*
 * Adds up the bonuses of all outfits of an artist, owned or not, and shows the same total beside
 * each of his attributes. Above them stands the skill that an outfit unlocks, if there is one.
 * setData has to come before the page opens, as everything is drawn once in onOpen.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { getAttrLabel } from '../../../ui/display/texts';
import { PageBase } from '../../../ui/page/PageBase';
import type { StarData } from '../StarData';
import { showSkillPhoto } from './OutfitDetails';
import { bonusOf, type Outfit, outfitsOf, skillOf } from './outfits';
import { isActive } from './ownOutfits';

const SLOTS = [0, 1, 2, 3];
/** Where the attributes stand when there is no skill above them. */
const ALONE = 160;

/** What all outfits of an artist would add together. */
export class StarDressAttrPage extends PageBase {
  override readonly viewName = 'YiGui_FZGLUI';
  private star!: StarData;

  setData(star: StarData): void {
    this.star = star;
  }

  protected override onOpen(): void {
    const { view } = this;
    const artist = this.star.starTemp!;
    const outfits = outfitsOf(artist);
    // If several outfits have a skill, the last one in the list is shown.
    this.showSkill(outfits.filter(skillOf).at(-1));
    const { points, percent } = bonusOf(outfits);
    // A total of 0 is falsy and drops out below. Points and percent together read like +120 + 5%,
    // and with neither the text is +0.
    const gains = [points && `+${TextHelper.sampleNum(points)}`, percent && ` + ${percent}%`];
    for (const i of SLOTS) {
      const type = artist.attr_type[i];
      // An artist can have fewer than four attributes, and the views of the slots left over stay
      // as they are.
      if (type === undefined) continue;
      view[`image_attr_${i}`].skin = getSkinByAttrType(type);
      view[`txt_attr_name_${i}`].text = getAttrLabel(type);
      view[`txt_attr_${i}`].text = gains.filter(Boolean).join('') || '+0';
    }
    this.scope.tap(view.btn_sure, this.close);
  }

  private showSkill(outfit: Outfit | undefined): void {
    const { view } = this;
    const skill = outfit && skillOf(outfit);
    view.box_act_0.visible = !!skill;
    // Without a skill its box is hidden, and the attributes move to the height set by ALONE.
    if (!outfit || !skill) {
      view.box_act_1.y = ALONE;
      return;
    }
    view.txt_skill_name.text = skill.name;
    HtmlTextHelper.setHtmlText(view.txt_skill_desc, `效果：${skill.effect}`);
    view.txt_skill_active.text = isActive(outfit) ? '已激活' : `获得${outfit.name}后解锁`;
    showSkillPhoto(view.image_skill, outfit);
  }
}
