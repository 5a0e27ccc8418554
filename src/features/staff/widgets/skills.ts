/*
 * Puts a person's skills into a view that has two boxes for them, one with words and one with
 * pictures alone. showSkills picks the box by the number of ids, then walks the places and has
 * showSkill fill each one whose skill has a row. showSkill also works by itself for a single skill
 * view.
 */
import { StringUtil } from '../../../core/text/StringUtil';
import type { Image, Label, Node } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { AssetPath } from '../../../ui/registry/AssetPath';

interface SkillView {
  readonly image_icon: Image;
  readonly image_frame: Image;
  readonly txt_name?: Label;
  readonly txt_desc?: Node;
}

interface SkillPlaces {
  readonly box_skill2: Node;
  readonly box_skill4: Node;
  readonly [name: `view_skill${number}`]: SkillView & Node;
  readonly [name: `view_skill${number}_${number}`]: SkillView & Node;
}

const { ui } = AssetPath;
const PLACES = 4;
/** More skills than these have no room for words. */
export const WITH_WORDS = 2;

/**
 * The effect and the first entry of extra fill the places in the text; further entries are not
 * used.
 */
export const describeSkill = ({ skill_describe, effect, extra }: Row<'tb_staff_skill'>): string =>
  StringUtil.substitute(skill_describe, effect, extra[0]);

/** The pictures of a skill, and its words where the view has room for them. */
export function showSkill(view: SkillView, skill: Row<'tb_staff_skill'>): void {
  const { image_icon, image_frame, txt_name, txt_desc } = view;
  image_icon.skin = `${ui}yuangong/${skill.icon}.png`;
  image_frame.skin = `${ui}tongyong/tu_jnk${skill.stars}.png`;
  if (txt_name) txt_name.text = skill.skill_name;
  if (txt_desc) HtmlTextHelper.setHtmlText(txt_desc, describeSkill(skill));
}

/** One or two skills with words; otherwise up to four pictures. */
export function showSkills(view: SkillPlaces, ids: readonly number[]): void {
  const { box_skill2, box_skill4 } = view;
  // Two ids give the box with words, three give the pictures. An empty list also counts as
  // pictures, so box_skill4 is then the visible one.
  const hasWords = ids.length > 0 && ids.length <= WITH_WORDS;
  box_skill2.visible = hasWords;
  box_skill4.visible = !hasWords;
  for (let i = 0; i < PLACES; i++) {
    // Past the end of the list the lookup uses id 0. A place without a row is hidden, which also
    // clears away a skill left from an earlier, longer list.
    const row = TemplateStore.getStaff_skillTempById(ids[i] ?? 0);
    const place = hasWords ? view[`view_skill${i}`] : view[`view_skill4_${i}`];
    if (!place) continue;
    place.visible = !!row;
    if (row) showSkill(place, row);
  }
}
