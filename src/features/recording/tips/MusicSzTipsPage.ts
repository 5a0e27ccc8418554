/*
 * Lays out a hint whose height depends on what there is to tell. setData hides what an earlier
 * call left, then stacks the type lines and the skill from top to bottom, with y as the running
 * lower edge. showTypes returns the edge below its lines, and the skill goes there. Finally the
 * background gets that height and the closing timer starts again.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { timer } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getStarTypeIcon } from '../../../ui/display/pictures';
import { getStarTypeDesc } from '../../../ui/display/texts';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

const SHOWN = 1500;
const TOP = 15;
const TITLE = 50;
const TYPE_LINE = 80;
const SKILL = 105;

/** Tells for a moment what somebody who has just been seated brings. Another one takes over the page that is open. */
export class MusicSzTipsPage extends PageBase {
  override readonly viewName = 'LuZhi2_SZTSUI';
  protected override _isModal = false;

  protected override onOpen(): void {
    this.view.ani1.play(0, false);
  }

  /** A skill that works, and a type of which there are `count` artists now; 0 for neither. */
  setData(artist: number, skill: number, type: number, count: number): void {
    const { view } = this;
    const { image_title1, image_title2, box_skill, image_bg } = view;
    // The page may still show the hint before this one, so parts it used have to go before new
    // ones are placed.
    for (const part of [image_title1, image_title2, box_skill]) part.visible = false;
    for (const i of [1, 2, 3, 4] as const) view[`box_type${i}`].visible = false;
    let y = TOP;
    if (type && count) {
      image_title1.visible = true;
      image_title1.y = y;
      y = this.showTypes(type, count, y + TITLE);
    }
    const row = artist && skill ? findSkill(artist, skill) : undefined;
    if (row) {
      image_title2.visible = box_skill.visible = true;
      image_title2.y = y;
      box_skill.y = y + TITLE;
      this.showSkill(artist, row);
      y += TITLE + SKILL;
    }
    // Two type lines end at 15 + 50 + 2 * 80 = 225, and a skill below them brings this to 225 + 50
    // + 105 = 380. With neither, the bare 15 remains.
    image_bg.height = y;
    // A further call while the page is open puts the closing off: the time counts from the latest
    // setData.
    timer.once(SHOWN, this, this.close);
  }

  private showTypes(type: number, count: number, top: number): number {
    // Steps whose number of artists is reached. If steps ask for 2, 3 and 5 artists, a count of 3
    // keeps the first two.
    const rows = (TemplateStore.getStyleAddSort(type) ?? []).filter(({ num }) => num <= count);
    let y = top;
    for (const i of [1, 2, 3, 4] as const) {
      const row = rows[i - 1];
      // The filtered list has no gaps, so the first missing row ends it. A fifth row would have no
      // box.
      if (!row) break;
      const box = this.view[`box_type${i}`];
      const effect = HtmlUtil.addHtmlColor(row.effect, UIColor.COLOR_ORANGE);
      const what = StringUtil.substitute(getStarTypeDesc(row.eff_type), effect);
      box.visible = true;
      box.y = y;
      box.image_type.skin = getStarTypeIcon(row.type);
      box.label_type.innerHTML = `上阵${row.num}人：${what}`;
      y += TYPE_LINE;
    }
    return y;
  }

  private showSkill(artist: number, { id, name, icon }: Row<'tb_artist_skill'>): void {
    const { label_skill, label_skillDesc, view_skill } = this.view;
    // The star must exist here: findSkill has found the row through that same star.
    const { starTemp, starSpellLv } = app.starMgr.getStarById(artist)!;
    label_skill.text = name;
    label_skillDesc.innerHTML = app.starMgr.getStarSkillDesc(artist, id);
    view_skill.image_spell.skin = `${AssetPath.icon}${icon}.png`;
    view_skill.image_black.visible = false;
    // Levels stand at the same positions as the skill ids of the template, so the position of the
    // id finds its level.
    view_skill.txt_lv.text = starSpellLv[starTemp!.skill.indexOf(id)] || 1;
  }
}

/** The first of an artist's skills that has a level and works in this way. */
function findSkill(artist: number, type: number): Row<'tb_artist_skill'> | undefined {
  const star = app.starMgr.getStarById(artist);
  // An unknown artist ends up with an empty list and thus no skill. The level filter below has to
  // stay first, because it uses positions in the full list, which a filter before it would shift.
  const skills = star?.starTemp?.skill ?? [];
  return skills
    .filter((_, i) => (star!.starSpellLv[i] ?? 0) > 0)
    .map((id) => TemplateStore.getArtist_skillTempById(id))
    .find((row) => row?.skill_type === type) as Row<'tb_artist_skill'> | undefined;
}
