import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin, getSkinByAttrType } from '../../../ui/display/pictures';
import { getAttrLabel } from '../../../ui/display/texts';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { showSkillIcon } from '../../artists/info/showSkillIcon';

/**
 * The view has four numbered places each for attributes and skills. Entries beyond them are not
 * shown.
 */
const SLOTS = [0, 1, 2, 3];
const GENRES = [0, 1, 2];
const { ui } = AssetPath;
/** What can be told of somebody before he has signed, with the room that it takes. */
const sections = [
  ['box_0', 215],
  ['box_1', 160],
  ['box_2', 120],
  ['box_4', 190],
] as const;
/**
 * The boxes are stacked from here, each one below the height of those before it: y becomes 29,
 * 244, 404 and 524.
 */
const FIRST = 29;

/** What there is to know about an artist who can be drawn. A link in a chat leads here. */
export class SelectCardTjxqPage extends PageBase {
  override readonly viewName = 'XiangQing_YRUI';
  protected override _asset = ['xiangqing', 'chouka'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  protected override _isTweenOpen = false;
  private artist = 0;
  private readonly performer = new ArtistFigure();

  setData(artist: number): void {
    // Digits that arrive as text are turned into a number, so the lookup in onOpen gets a numeric
    // id.
    this.artist = Number(artist);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    for (const control of [view.box_contract, view.box_pro, view.img_already, view.btn_receive])
      control.visible = false;
    // These two are not among the sections, so they are hidden and take up no room in the stack.
    view.box_5.visible = view.box_6.visible = false;
    view.image_ava.skin = '';
    view.image_ava.addChild(this.performer);
    // The figure is a field and outlives a single opening, so what it has loaded is cleared when
    // the scope ends.
    scope.add(() => this.performer.clear());
    const row = TemplateStore.getArtistTempById(this.artist);
    // An unknown id leaves the page open without details.
    if (row) this.showDetails(row);
  }

  private showDetails(row: Row<'tb_artist'>): void {
    const { view } = this;
    view.lab_name.text = row.name;
    view.img_kind.skin = `${ui}xiangqing/tu_pzk${row.quality}.png`;
    view.img_type.skin = `${ui}tongyong/tu_sf${row.identity}.png`;
    view.txt_star_desc.text = row.introduce;
    this.performer.loadSkeleton(row.id, 85, 245, false, ArtistFigure.POSE);
    this.showAttributes(row);
    this.showSkills(row);
    this.showGenres(row);
    let y = FIRST;
    // The heights are fixed, so a section keeps its room even if some of its slots are hidden.
    for (const [name, height] of sections) {
      view[name].y = y;
      y += height;
    }
    view.panel_container.refresh();
  }

  private showAttributes({ attr_type, attr_val }: Row<'tb_artist'>): void {
    const { view } = this;
    for (const i of SLOTS) {
      // Types and values are matched by index. With two attributes, slots 0 and 1 are filled,
      // while 2 and 3 are hidden and emptied so that nothing of an earlier artist remains.
      const isThere = i < attr_type.length;
      view[`image_att${i}`].visible = isThere;
      view[`image_att${i}`].skin = isThere ? getSkinByAttrType(attr_type[i]) : '';
      view[`txt_type${i}`].text = isThere ? getAttrLabel(attr_type[i]) : '';
      view[`txt_att${i}`].text = isThere ? `+${attr_val[i]}` : '';
    }
  }

  private showSkills({ skill }: Row<'tb_artist'>): void {
    const { view } = this;
    view.box_skill_single.visible = false;
    view.box_skill_more.visible = true;
    for (const i of SLOTS) {
      const cell = view[`view_spell_${i}`];
      const row = TemplateStore.getArtist_skillTempById(skill[i]);
      // A slot without a skill row is hidden, yet showSkillIcon is still called for it and has to
      // cope with a missing row.
      cell.visible = !!row;
      showSkillIcon(cell, row, 1);
    }
  }

  private showGenres({ best }: Row<'tb_artist'>): void {
    const { view } = this;
    for (const i of GENRES) {
      const image = view[`img_sc_${i}`];
      image.visible = i < best.length;
      // Relies on the line before: a genre is read only where the index lies within best.
      image.skin = image.visible ? getMusicLabelSkin(best[i]) : '';
    }
  }
}
