import { app } from '../../../../core/app';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { StringUtil } from '../../../../core/text/StringUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { EngineEvent, type PointerInput, Sprite } from '../../../../engine';
import { GRASSROOTS } from '../../../../objects/artists';
import type { Row } from '../../../../templates/rows';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { carColors } from '../../../../ui/display/composites';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { getItemIcon, getMusicLabelSkin, getSkinByAttrType } from '../../../../ui/display/pictures';
import { getAttrDesByType, getAttrLabel } from '../../../../ui/display/texts';
import { ArtistFigure } from '../../../../ui/effects/ArtistFigure';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import { placeSections } from '../../../artists/info/placeSections';
import { StarSkillItem } from '../../../artists/info/StarSkillItem';
import { showSkillIcon } from '../../../artists/info/showSkillIcon';
import { showTalent } from '../../../artists/info/showTalent';
import { canSignForQuest } from '../../../artists/questWork';
import type { StarData } from '../../../artists/StarData';

const SLOTS = [0, 1, 2, 3] as const;
const NAME_WIDTH = 16;
const PREVIEW = 1;
const FIRST_SECTION = 29;
/** The sections in their order, each with its height. */
const sections = [
  ['box_0', 215],
  ['box_6', 157],
  ['box_5', 250],
  ['box_1', 160],
  ['box_2', 120],
  ['box_4', 190],
] as const;
/** Where the mark around the first skill stands, and how far the next one is. */
const SPELL = { x: 44, step: 146 };

/** An artist of the catalogue. The player signs him here once he has all parts of the contract. */
export class TujianYirenXqPage extends PageBase {
  override readonly viewName = 'XiangQing_YRUI';
  protected override _asset = ['xiangqing', 'yiren'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  protected override _isTweenOpen = false;

  private star: StarData | null | undefined;
  /** Somebody else's artist, who can only be looked at. */
  private isOther = false;
  private mode = 0;
  private outfit = 0;
  private readonly artist = new ArtistFigure();
  private readonly fill = new Sprite();
  private skill!: StarSkillItem;

  /** An artist by his place in the roster, or one of another player. An outfit replaces the one that he wears. */
  setData(artist: number | StarData, outfit = 0): void {
    this.isOther = typeof artist !== 'number';
    this.star = typeof artist === 'number' ? app.starMgr.getStarByIndex(artist) : artist;
    this.outfit = outfit;
  }

  /** Mode 1 shows the artist as he comes out of a draw. */
  selectCardData(index: number, mode: number): void {
    this.setData(index);
    this.mode = mode;
  }

  protected override init(): void {
    const { view } = this;
    view.progressBar.mask = view.progressBar.addChild(this.fill);
    view.image_ava.skin = '';
    view.image_ava.addChild(this.artist);
    this.skill = view.addChild(new StarSkillItem());
    this.skill.position.set(56, 500);
  }

  protected override onOpen(): void {
    const { view, scope, star } = this;
    scope.listen(app.starMgr, EngineEvent.CHANGE, this.refresh);
    for (const slot of SLOTS) scope.tap(view[`view_spell_${slot}`], this.showSkill, [slot]);
    view.box_click.listen(EngineEvent.CLICK, this, this.hideSkill);
    scope.tap(view.btn_receive, this.sign);
    scope.tap(view.btn_add, this.draw);
    this.refresh();
    const { clientDataRemoteMgr } = app;
    if (star && star.starId > GRASSROOTS && !clientDataRemoteMgr.getNewYirenState(star.index))
      clientDataRemoteMgr.setNewYirenState(star.index);
  }

  protected override onClose(): void {
    this.artist.clear();
  }

  /** What the tables say of the artist, also of one whom the company does not have. */
  private get row(): Row<'tb_artist'> | null {
    return this.star ? (this.star.starTemp ?? TemplateStore.getArtistTempById(this.star.index + 1)) : null;
  }

  private refresh(): void {
    const { view, star, row } = this;
    if (!star || !row) return;
    view.lab_name.text = TextHelper.getLimitStr(star.starName || row.name, NAME_WIDTH);
    view.img_kind.skin = `${AssetPath.ui}xiangqing/tu_pzk${row.quality}.png`;
    view.img_type.skin = row.identity ? `${AssetPath.ui}tongyong/tu_sf${row.identity}.png` : '';
    this.showFigure(star, row);
    this.showAttributes(star, row);
    view.box_6.visible = showTalent(view, row.stunt);
    view.box_5.visible = this.showCar(star);
    this.showSkills(star, row);
    this.showGenres(row);
    view.txt_star_desc.text = row.introduce;
    placeSections(view, sections, FIRST_SECTION);
    this.showContract(star, row);
  }

  private showFigure(star: StarData, row: Row<'tb_artist'>): void {
    const worn = TemplateStore.getClotheTempById(this.outfit || star.starClothesId);
    const [name, scale] = worn ? [worn.figure, worn.scale] : [row.figure, row.action_zoom];
    this.artist.loadSkeleton(row.id, 85, 245, false, ArtistFigure.POSE, true, name, scale / 100);
  }

  private showAttributes(star: StarData, row: Row<'tb_artist'>): void {
    const { view } = this;
    const isOwn = star.starTemp && this.mode !== PREVIEW;
    for (const i of SLOTS) {
      const type: number | undefined = row.attr_type[i];
      const isThere = type !== undefined;
      const value = isThere && ((isOwn ? star.getAttrByType(type) : row.attr_val[i]) ?? 0);
      view[`image_att${i}`].visible = isThere;
      view[`image_att${i}`].skin = isThere ? getSkinByAttrType(type) : '';
      view[`txt_type${i}`].text = isThere ? getAttrLabel(type) : '';
      view[`txt_att${i}`].text = value === false ? '' : `+${TextHelper.sampleNum(value)}`;
    }
  }

  /** Cars of other players are not known here. */
  private showCar({ carIndex }: StarData): boolean {
    const { view } = this;
    const car = carIndex && !this.isOther ? app.carMgr.getCarByIndex(carIndex) : null;
    if (!car?.temp) return false;
    const { name, quality, attr } = car.temp;
    const [type] = attr;
    view.image_car.skin = app.carMgr.getCarSkin(car.id);
    view.txt_car_name.innerHTML = `lv.${car.lv}${HtmlUtil.addHtmlColor(name, carColors[quality - 2])}`;
    view.txt_car_force.text = TextHelper.sampleNum(car.force);
    view.image_car_att.skin = app.carMgr.getAttrSkinByType(type);
    const value = HtmlUtil.addHtmlColor(`+${car.getAttrByType(type)}`, UIColor.COLOR_ORANGE);
    view.txt_car_att.innerHTML = StringUtil.substitute(getAttrDesByType(type), value, '');
    return true;
  }

  private showSkills(star: StarData, { skill: skills }: Row<'tb_artist'>): void {
    const { view } = this;
    const isSingle = skills.length <= 1;
    view.box_skill_single.visible = isSingle;
    view.box_skill_more.visible = !isSingle;
    if (isSingle) {
      this.showSingleSkill(skills[0], star.starSpellLv[0] || 0);
      return;
    }
    for (const slot of SLOTS) {
      const icon = view[`view_spell_${slot}`];
      const row = TemplateStore.getArtist_skillTempById(skills[slot]);
      icon.visible = slot < skills.length;
      if (icon.visible) showSkillIcon(icon, row, star.starSpellLv[slot] || 0);
    }
    view.box_skill_more.x = 73 * (SLOTS.length - skills.length) + 2;
  }

  private showSingleSkill(skill: number, level: number): void {
    const { view_0, txt_skil_name_0, txt_skil_desc_0 } = this.view;
    const row = TemplateStore.getArtist_skillTempById(skill);
    view_0.visible = !!row;
    showSkillIcon(view_0, row, this.mode === PREVIEW ? row?.skill_add[0] : level);
    txt_skil_name_0.text = row?.name ?? '';
    HtmlTextHelper.setHtmlText(txt_skil_desc_0, row ? app.starMgr.getSkillDesc(skill, level || 1) : '');
  }

  private showGenres({ best, style }: Row<'tb_artist'>): void {
    const { box_shanchang, img_sc_0, img_sc_1, img_sc_2 } = this.view;
    [img_sc_0, img_sc_1].forEach((image, i) => {
      image.visible = i < best.length;
      image.skin = image.visible ? getMusicLabelSkin(best[i]) : '';
    });
    img_sc_2.visible = !!style;
    img_sc_2.skin = style ? `${AssetPath.ui}xiangqing/tu_lx${style}.png` : '';
    img_sc_2.x = 270 - 135 * (2 - best.length);
    box_shanchang.x = 115 + 72.5 * (3 - best.length - Number(!!style));
  }

  private showContract({ starId, starDebris }: StarData, { contract, syn_num }: Row<'tb_artist'>): void {
    const { view, isOther, fill } = this;
    const { box_contract, image_debris, img_already, btn_receive } = view;
    const { box_pro, progressBar, label_progressBar } = view;
    const isSigned = starId > 0;
    const isComplete = starDebris >= syn_num;
    box_contract.visible = !isOther;
    image_debris.skin = `${AssetPath.icon}${getItemIcon(contract)}.png`;
    img_already.visible = isSigned;
    btn_receive.visible = !isSigned && isComplete;
    if (btn_receive.visible && canSignForQuest()) this.addGuideEffect('btn_receive');
    box_pro.visible = !isSigned && !isComplete;
    label_progressBar.text = `${starDebris}/${syn_num}`;
    const width = (progressBar.width * starDebris) / syn_num;
    fill.graphics.clear();
    fill.graphics.drawRect(0, 0, width, progressBar.height, UIColor.COLOR_BLACK);
  }

  private sign(): void {
    const { star, row } = this;
    if (!star || !row || star.starDebris < row.syn_num) return;
    app.network.call_star_compound(star.index + 1);
    this.close();
  }

  private draw(): void {
    const { general, topUnder } = app.uiRoot;
    general.open(PageId.SELECT_CARD);
    // Opened from an item, this page would lie above the draws; below them it would keep the next artist's from opening.
    topUnder.clearWay();
    this.close();
  }

  private showSkill(slot: number): void {
    const { view, star, row, skill } = this;
    if (!star || !row) return;
    skill.visible = true;
    skill.setData(row.skill[slot], star.starSpellLv[slot], row.id);
    view.box_click.visible = true;
    view.image_skill_sel.visible = true;
    view.image_skill_sel.x = SPELL.x + SPELL.step * slot;
  }

  private hideSkill(event: PointerInput): void {
    event.stopPropagation();
    this.skill.visible = false;
    this.view.box_click.visible = false;
    this.view.image_skill_sel.visible = false;
  }
}
