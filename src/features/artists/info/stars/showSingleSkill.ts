import { app } from '../../../../core/app';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { StringUtil } from '../../../../core/text/StringUtil';
import type { ViewOf } from '../../../../engine';
import type { Row } from '../../../../templates/rows';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { showArtistStars } from '../../../../ui/display/stars';
import { UIColor } from '../../../../ui/registry/UIColor';
import type { StarData } from '../../StarData';
import { ladderOf, raisedSkill, raises } from '../../starUp';
import { showSkillIcon } from '../showSkillIcon';

/** Skills with two values in their text: for these the text shows the new level alone. */
const twoValues: readonly number[] = [14, 15];
/** Skills whose first value never changes. */
const fixedFirst: readonly number[] = [4, 5];

/**
 * Shows the only skill of an artist with what the next star that raises it will bring, or as it is when none does.
 * Returns false when there is nothing to tell.
 */
export function showSingleSkill(view: ViewOf<'YiRen_XXUI'>, star: StarData): boolean {
  // Steps may raise skills that the artist does not have.
  const steps = ladderOf(star.starId).filter((step) => raisedSkill(step)[0] === 1);
  const coming = steps.find((step) => step.star > star.starXing && raises(step, star));
  const reached = steps.filter((step) => step.star <= star.starXing).at(-1);
  const step = coming ?? reached;
  const [, level] = raisedSkill(step);
  const [skill] = star.starTemp!.skill;
  const row = TemplateStore.getArtist_skillTempById(skill);
  if (!step || !row) return false;
  const now = star.starSpellLv[0] ?? 0;
  const isLater = !!coming && coming.star > star.starXing + 1;
  showSkillIcon(view.view_upgrade_skill_single, row, now);
  view.box_upgrade_pre.visible = isLater;
  if (isLater) showArtistStars(view.view_upgrade_next, step.star);
  view.txt_upgrade_skill_name.text = row.name;
  view.txt_upgrade_skill_lv.text = coming ? `（Lv.${now} +1）` : `（Lv.${now}）`;
  const text = coming ? risingText(row, level) : app.starMgr.getSkillDesc(skill, level);
  HtmlTextHelper.setHtmlText(view.txt_upgrade_skill_desc, text);
  return true;
}

/** What a skill does now, and in green what it will do at a level. */
function risingText(row: Row<'tb_artist_skill'>, level: number): string {
  const { skill_type, skill_add, add_type, describe, extra, id } = row;
  if (twoValues.includes(skill_type)) return app.starMgr.getSkillDesc(id, level);
  const valueAt = (at: number) => `${skill_add[at - 1] ?? 0}${add_type === 1 ? '%' : ''}`;
  const values = fixedFirst.includes(skill_type) ? [extra, valueAt(level - 1)] : [valueAt(level - 1)];
  const gain = HtmlUtil.addHtmlColor(`(+ ${valueAt(level)})`, UIColor.COLOR_GREEN);
  return StringUtil.substitute(describe, values) + gain;
}
