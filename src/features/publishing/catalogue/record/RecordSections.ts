import { app } from '../../../../core/app';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { timer, tween, type ViewOf } from '../../../../engine';
import type { Row } from '../../../../templates/rows';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { showAlbumInfo } from '../../../../ui/display/composites';
import { getRecordQualitySkinByType, getSkinByAttrType } from '../../../../ui/display/pictures';
import { showArtistStars } from '../../../../ui/display/stars';
import { getAttrLabel, getMusicStyle } from '../../../../ui/display/texts';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';
import type { RecordStageSlot } from '../../../recording/data/RecordStageSlot';
import { RecordCoverCell } from '../../../recording/details/RecordCoverCell';
import type { OwnedRecord } from '../../../recording/records/OwnedRecord';

type Song = Row<'tb_changpian'>;

const { COLOR_ORANGE, COLOR_GREEN, COLOR_RED } = UIColor;
const SEATS = [0, 1, 2, 3, 4] as const;
const PAIR = [0, 1] as const;
const FIRST_SECTION = 11;
const OUTSIDE = -720;
/** Signs of the places on the stage, by identity. */
const places = ['zc', 'wd', 'yz'];

const marked = (text: string | number) => HtmlUtil.addHtmlColor(text, COLOR_ORANGE);

/** What the catalogue tells about a record, in sections that are there only when they have something to say. */
export class RecordSections {
  private readonly seats: readonly RecordCoverCell[];

  constructor(private readonly view: ViewOf<'XiangQing_CPUI'>) {
    this.seats = SEATS.map((i) => new RecordCoverCell(view[`view_need_star${i}`]));
  }

  show(record: OwnedRecord, song: Song): void {
    const { view } = this;
    const album = app.musicRecordMgr.getAlbumIdById(record.id);
    /** The sections in their order, each with its height, 0 for one that is not there. */
    const sections = [
      [view.box_0, this.showSales(record)],
      [view.box_1, this.showArtist(song)],
      [view.box_2, this.showLineUp(record.id, song)],
      [view.box_3, this.showSkill(record, song)],
      [view.box_6, this.showAlbum(album)],
      [view.box_4, 162],
      [view.box_5, 140],
    ] as const;
    view.txt_desc.text = song.tips;
    view.label_jj.text = song.song_heat || '无';
    let y = FIRST_SECTION;
    for (const [section, height] of sections) {
      section.visible = height > 0;
      section.y = y;
      y += height;
    }
    view.panel.refresh();
  }

  /** One after the other comes in from the left. */
  slideIn(): void {
    const { box_0, box_1, box_2, box_3, box_4, box_5, box_6 } = this.view;
    [box_0, box_1, box_2, box_3, box_4, box_5, box_6].forEach((section, i) => {
      tween.clearAll(section);
      section.x = OUTSIDE;
      const x = section === box_3 ? 12 : 0;
      tween.to(section, { x }, 150, 'sineOut', undefined, 150 + 80 * i);
    });
  }

  end(): void {
    const { view } = this;
    for (const box of [view.box_0, view.box_1, view.box_2, view.box_3, view.box_4, view.box_5, view.box_6])
      tween.clearAll(box);
    tween.clearAll(view.box_condition);
    timer.clearAll(this);
  }

  private showSales({ max_sale, max_sale_state }: OwnedRecord): number {
    const { clip_piao, image_state } = this.view;
    if (max_sale <= 0) return 0;
    clip_piao.value = TextHelper.sampleNum(max_sale);
    image_state.skin = getRecordQualitySkinByType(max_sale_state);
    return 170;
  }

  private showArtist({ only_stars, only_stars_val }: Song): number {
    const { image_head, label_add, panel_head, view_stars, image_type } = this.view;
    const row = only_stars ? TemplateStore.getArtistTempById(only_stars) : null;
    if (!row) return 0;
    const star = app.starMgr.isHaveStarById(only_stars) ? app.starMgr.getStarById(only_stars) : null;
    const place = places[row.identity - 1];
    image_head.skin = `${AssetPath.icon}${row.icon}.png`;
    label_add.innerHTML = `${marked('专属艺人上阵时')}，专属艺人属性提升${marked(`${only_stars_val}%`)}`;
    panel_head.gray = !star;
    if (star) showArtistStars(view_stars, star.starXing);
    view_stars.visible = !!star;
    image_type.skin = place ? `${AssetPath.ui}xiangqing/tu_gc2_${place}.png` : '';
    return 217;
  }

  private showLineUp(id: number, { attr, star_number }: Song): number {
    const { view, seats } = this;
    if (!attr.length) return 0;
    const slots = app.musicMgr.getRecordPosInfoArr(id);
    this.showConditions(slots);
    app.musicMgr.getStarListByRecordID(id, slots);
    for (const i of SEATS) {
      view[`box_need_star${i}`].visible = i < star_number;
      view[`box_star_limit${i}`].visible = false;
      view[`image_star_style${i}`].visible = false;
      if (slots[i]) seats[i].setData(slots[i]);
      for (const k of PAIR) {
        const type: number | undefined = attr[2 * i + k];
        view[`image_star_attr${i}_${k}`].skin = type === undefined ? '' : getSkinByAttrType(type);
        view[`label_star_attr${i}_${k}`].text = type === undefined ? '' : getAttrLabel(type);
      }
    }
    view.box_need_tutor.visible = false;
    return 100 + 108 * Math.ceil(attr.length / 4);
  }
  private showConditions(slots: readonly RecordStageSlot[]): void {
    const { box_condition, label_condition1, label_condition2 } = this.view;
    const conditions = app.musicMgr.getLockPosState(slots);
    [label_condition1, label_condition2].forEach((label, i) => {
      const [genre, , need] = conditions.slice(3 * i, 3 * i + 3);
      label.visible = genre !== undefined;
      if (label.visible) label.innerHTML = `上阵${marked(need)}个擅长${marked(getMusicStyle(genre))}的艺人`;
    });
    if (conditions.length <= 3) label_condition1.centerY = 0;
    box_condition.alpha = 0;
  }

  /** Tells for a moment what a locked place waits for. */
  explainPlace(place: number): void {
    const { box_condition } = this.view;
    if (!this.seats[place].posInfo?.isNeedLock || box_condition.alpha > 0.1) return;
    tween.clearAll(box_condition);
    box_condition.alpha = 1;
    tween.to(box_condition, { alpha: 0 }, 300, undefined, undefined, 1500);
  }

  private showSkill(record: OwnedRecord, song: Song): number {
    const { view } = this;
    if (!record.isAlbum) return 0;
    const types = app.musicMgr.getRecordAttrTarget(song) ?? [];
    for (const i of PAIR) {
      const type: number | undefined = types[2 * i];
      view[`image_style${(i + 1) as 1 | 2}`].skin = type === undefined ? '' : getSkinByAttrType(type);
      view[`label_style${(i + 1) as 1 | 2}`].text = type === undefined ? '' : getAttrLabel(type);
    }
    view.box_bar.visible = record.is_lock2;
    view.box_levelAdd.visible = record.level > 0;
    view.label_level.text = `唱片熟练程度:Lv.${record.level}`;
    const [exp, needed] = record.getExpProgress();
    view.label_exp.text = needed ? `${exp}/${needed}` : 'Max';
    view.progress_exp.value = needed ? exp / needed : 1;
    return record.is_lock2 ? 235 : 120;
  }

  private showAlbum(album: number): number {
    const { view } = this;
    const row = album ? TemplateStore.getAlbumTempById(album) : null;
    if (!row) return 0;
    const [owned = 0, all = 0] = app.musicRecordMgr.getAlbumCollectById(album);
    const star = app.starMgr.getStarById(row.actor_id);
    const name = star?.starName || TemplateStore.getArtistTempById(row.actor_id)?.name;
    showAlbumInfo(view.view_album, album);
    view.label_album_name.text = row.album_name;
    view.label_star_name.text = name ? `${name}的专辑` : '';
    const count = HtmlUtil.addHtmlColor(`${owned}/${all}`, owned >= all ? COLOR_GREEN : COLOR_RED);
    view.label_album_collect.innerHTML = `曲目收录：${count}`;
    view.label_album_desc.text = row.album_introduce;
    return 242;
  }
}
