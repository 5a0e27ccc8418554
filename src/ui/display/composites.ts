import { app } from '../../core/app';
import { HtmlUtil } from '../../core/text/HtmlUtil';
import type { Image, Label, ViewOf } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import type { ArtistFigure } from '../effects/ArtistFigure';
import { AssetPath } from '../registry/AssetPath';
import { UIColor } from '../registry/UIColor';
import { HtmlTextHelper } from './HtmlTextHelper';
import { getOverseaFireLv } from './overseaFire';
import { getMusicLabelSkin } from './pictures';
import { showArtistStars } from './stars';

export { getOverseaFireLv };

const { ui, icon } = AssetPath;

/** By the quality of a car, from 2 on. */
export const carColors = ['#73fa80', '#73dcfa', '#fea0ff', '#fff957', '#ff8d8d', '#ffd1e0'];
/** What a record could still gain in the stores, by how well it sells there. */
const prospects: readonly [from: number, text: string, color: string][] = [
  [1.1, '提升空间较低', UIColor.COLOR_GREEN],
  [0.8, '提升空间一般', UIColor.COLOR_CHENG],
  [0, '提升空间较大', UIColor.COLOR_RED],
];
/** Two steps of heat fill a flame. */
const FLAMES = 6;
const flame = (state: 'full' | 'half' | 'empty') =>
  `${ui}faxinghaiwai/tu_rq${{ full: 1, empty: 2, half: 3 }[state]}.png`;

/** What an artist wears in one place. */
export interface WornEquipment {
  stars: number;
  level: number;
  quality: number;
  /** Its item. */
  equip_id: number;
  /** Whom it suits best, 0 for nobody in particular. */
  identy: number;
}

// Views that come back on many pages. Nothing changes for an id that has no row.

export function setTutorSpellSkill(
  view: ViewOf<'kit.TutorSkillUI'>,
  skill: number,
  level = 0,
  isGray = false,
): void {
  const row = TemplateStore.getDaoshi_skillTempById(skill);
  if (!row) return;
  const { image_spell, image_black, img_pz, image_lv, txt_lv } = view;
  image_spell.skin = `${icon}${row.icon}.png`;
  image_black.visible = isGray;
  img_pz.skin = `${ui}tongyong/tu_jnk${row.quality}.png`;
  image_lv.visible = level > 0;
  txt_lv.text = level > 0 ? level : '';
}

/** The two genres that suit somebody, as tags. */
export function showGenres(
  view: Record<'image_style0' | 'image_style1', Image>,
  genres: readonly number[] = [],
): void {
  for (const i of [0, 1] as const) view[`image_style${i}`].skin = getMusicLabelSkin(genres[i]);
}

/** Returns the width of the name. */
export function setCarNameById(
  { label_name, label_name2 }: Record<'label_name' | 'label_name2', Label>,
  car: number,
  centred = false,
): number | undefined {
  const row = TemplateStore.getCarTempById(car);
  if (!row) return undefined;
  label_name2.visible = false;
  label_name.align = centred ? 'center' : 'left';
  label_name.color = carColors[row.quality - 2];
  label_name.text = row.name;
  return label_name.textWidth;
}

/** Shows equipment, or the empty place number `slot`. */
export function setEquipGrid(
  view: ViewOf<'kit.EquipSlotUI'>,
  equipment: WornEquipment | null | undefined,
  slot = -1,
): void {
  const { box_detail, btn_add, image_default, image_type, view_stars } = view;
  const isPlace = !equipment && slot !== -1;
  box_detail.visible = !!equipment;
  btn_add.visible = !equipment;
  image_default.visible = isPlace;
  image_type.visible = !!equipment?.identy;
  showArtistStars(view_stars, equipment?.stars ?? 0);
  if (isPlace) image_default.skin = `${ui}yiren/tu_zb${slot + 1}.png`;
  if (!equipment) return;
  const { lab_lv, img_quality, img_icon } = view;
  const item = TemplateStore.getItemTempById(equipment.equip_id);
  lab_lv.text = equipment.level;
  img_quality.skin = `${ui}tongyong/pzk_yr${equipment.quality}.png`;
  if (item) img_icon.skin = `${icon}${item.icon}.png`;
  if (equipment.identy) image_type.skin = `${ui}tongyong/tu_sff${equipment.identy}.png`;
}

/** The badge of a company's scale. The first two levels have pictures of their own in place of a number. */
export function showJieQu(view: ViewOf<'kit.CompanyBadgeUI'>, level: number, showGear = true): void {
  const row = TemplateStore.getQiyeTempById(level);
  view.visible = !!row;
  if (!row) return;
  const { img_0, img_di, img_z, font_num } = view;
  const isFirst = level <= 2;
  img_0.visible = false;
  img_di.skin = `${ui}tongyong/${row.show}.png`;
  img_z.skin = `${ui}tongyong/${row.show}_${isFirst ? level : 1}.png`;
  img_z.position.set(isFirst ? 7 : 0, isFirst ? 2 : 0);
  font_num.visible = !isFirst && showGear;
  font_num.value = row.gear;
}

export function showAlbumInfo(view: ViewOf<'kit.AlbumUI'>, album: number): void {
  const row = TemplateStore.getAlbumTempById(album);
  if (!row) return;
  const { image_stage, img_head, img_quality, img_quality1, image_star } = view;
  const frame = `${ui}tongyong/tu_di_zj${row.album_quality + 1}`;
  const lead = TemplateStore.getArtistTempById(row.actor_id);
  image_stage.skin = app.musicRecordMgr.getAlbumGradeSkinById(album);
  img_head.skin = app.musicRecordMgr.getAlbumSkinById(album);
  img_quality.skin = `${frame}.png`;
  img_quality1.skin = `${frame}_1.png`;
  if (lead) image_star.skin = `${icon}${lead.icon}.png`;
}

/** Tells whether a record is sold in the player's stores, and what it could still gain there. */
export function luzhiInfoByMenDian(
  { view_md, txt_md }: ViewOf<'LuZhi2_CPXQ1UI' | 'LuZhi2_CPXQ2UI'>,
  record = 0,
  isGold = false,
): void {
  view_md.visible = true;
  HtmlTextHelper.setHtmlText(txt_md, storeText(record, isGold));
}

function storeText(record: number, isGold: boolean): string {
  // The first place has the number 0.
  if (app.pveMgr.getMendianIdByCpId(record) === null) return '未在门店中销售';
  const rate = app.musicMgr.getMenDianRate(record, isGold);
  const [, text, color] = prospects.find(([from]) => rate >= from) ?? prospects[prospects.length - 1];
  return `在门店中销售：${HtmlUtil.addHtmlColor(text, color)}`;
}

export function updateOverseaFire(view: ViewOf<'kit.HeatUI'>, heat: number): void {
  const level = getOverseaFireLv(heat);
  for (let i = 0; i < FLAMES; i++) {
    const rest = level - 2 * i;
    view[`image${i}`].skin = flame(rest > 1 ? 'full' : rest === 1 ? 'half' : 'empty');
  }
}

/**
 * Shows a head, 0 for the player's own: a picture, or the figure of an artist or of an outfit, which then stands in
 * place of the picture.
 */
export function setPlayerAva(
  picture: Image,
  figure: ArtistFigure | null | undefined,
  head = 0,
  x = 80,
  y = 255,
): void {
  if (!figure) return;
  figure.clear();
  figure.removeSelf();
  const player = app.player;
  const row = TemplateStore.getHeadTempById(head || player.GetHeadId());
  if (!row) picture.skin = `${icon}lead_${player.GetSex() === 1 ? 1 : 2}.png`;
  else if (row.type === 0 || row.type === 3) picture.skin = `${icon}${row.picture_3}.png`;
  else {
    picture.skin = '';
    const [artist, name, scale] = row.type === 1 ? artistLook(row.target) : outfitLook(row.target);
    if (!name) return;
    figure.loadSkeleton(artist, x, y - 20, false, 'stand', true, name, scale / 100);
    picture.addChild(figure);
  }
}

/** Whose voice a figure has, its name and its scale in per cent. */
type Look = readonly [artist: number, name: string, scale: number];
const nobody: Look = [0, '', 0];

function artistLook(artist: number): Look {
  const row = TemplateStore.getArtistTempById(artist);
  return row ? [artist, row.figure, row.action_zoom] : nobody;
}

function outfitLook(outfit: number): Look {
  const item = TemplateStore.getItemTempById(outfit);
  const row = item && TemplateStore.getClotheTempById(item.shop_id);
  return row ? [item.pos, row.figure, row.scale] : nobody;
}
