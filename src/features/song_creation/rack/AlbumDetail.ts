/*
 * Draws one album into a view that its owner hands over. Opening stores the album's id, fills the
 * view through refresh and slides its boxes in; closing sets the id back to 0, which tells the
 * owner that nothing is shown. A refresh reads the collection and the grade anew and leaves the
 * goals of the next grade to showGrade, so the owner can call it whenever these change.
 */
import { app } from '../../../core/app';
import { pairsOf } from '../../../core/pairs';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import type { ViewOf } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { showAlbumInfo } from '../../../ui/display/composites';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { UIColor } from '../../../ui/registry/UIColor';
import { RackTrackCell } from './RackTrackCell';

const { COLOR_CHENG, COLOR_GREEN, COLOR_RED } = UIColor;
const marked = HtmlUtil.addHtmlColor;
const STEP = 80;
/** Where the goals of the next grade stand, alone and together. */
const GOAL = { alone: 55, collection: 17, stars: 94 } as const;
const STARS = 1;

type AlbumView = ViewOf<'GeQuChuangZuoUI'>['view_cp']['view_album'];

/** An album of the rack: its songs, its grade and what the next one takes. */
export class AlbumDetail {
  /** The album that is shown, 0 for none. */
  album = 0;
  /**
   * Does nothing at first, so that open and close can call it before there has been a slide.
   */
  private endSlide = () => {};

  constructor(private readonly view: AlbumView) {
    view.list.itemRender = RackTrackCell;
  }

  open(album: number): void {
    const { view } = this;
    this.album = album;
    view.visible = true;
    this.refresh();
    // Ends a slide that may still run on the same boxes before the next one starts.
    this.endSlide();
    this.endSlide = slideInCells({ cells: [view.box_0, view.box_1, view.box_2] }, 0, STEP);
  }

  close(): void {
    const { view } = this;
    this.album = 0;
    view.visible = false;
    this.endSlide();
  }

  refresh(): void {
    const { view, album } = this;
    const row = TemplateStore.getAlbumTempById(album);
    // Without a row for the id the view keeps what it showed.
    if (!row) return;
    const [owned = 0, all = 0] = app.musicRecordMgr.getAlbumCollectById(album);
    // The name of the company's own artist comes first, then the one in the artist table.
    const singer =
      app.starMgr.getStarById(row.actor_id)?.starName || TemplateStore.getArtistTempById(row.actor_id)?.name;
    showAlbumInfo(view.view_zj, album);
    view.label_zj_name.text = row.album_name;
    view.label_exclusive_star.text = `${singer}的专辑`;
    const count = marked(`${owned}/${all}`, owned >= all ? COLOR_GREEN : COLOR_RED);
    view.label_rate.innerHTML = `曲目收录：${count}`;
    view.label_desc.text = row.album_introduce;
    view.list.array = [...row.contain_record];
    view.image_stage.skin = app.musicRecordMgr.getAlbumGradeSkinById(album);
    this.showGrade(row, owned, all);
  }

  private showGrade(row: Row<'tb_album'>, owned: number, all: number): void {
    const { view } = this;
    const grade = app.musicRecordMgr.getAlbumGradeById(row.id);
    // Grades count from 1 and the array from 0: at grade 2, entry 1 is the present bonus and entry
    // 2 the next. At grade 0 the index is -1, which finds nothing and gives 0.
    const bonus = marked(`+${row.zhuanshu_add[grade - 1] ?? 0}%`, COLOR_GREEN);
    const next: number | undefined = row.zhuanshu_add[grade];
    const goals: readonly number[] | undefined = row[`promote_${grade}`];
    const more = next === undefined || !goals ? '' : marked(`(下级+${next}%)`, COLOR_GREEN);
    view.label_stage_add.innerHTML = `专属录制时艺人属性${bonus}${more}`;
    // Before the first grade there is no last one either.
    view.image_max.visible = !goals && grade > 0;
    view.btn_up.visible = !!goals;
    // Both are hidden first and shown again by the goals found below; otherwise those of the album
    // before would remain.
    view.box_star_num.visible = view.box_collect.visible = false;
    if (!goals) return;
    // The goals are a flat list of kind and value: 1, 20, 2, 50 asks for 20 stars and a collection
    // of 50%.
    for (const [kind, goal] of pairsOf(goals)) {
      if (kind === STARS) this.showStars(app.musicRecordMgr.getAlbumStarsById(row.id), goal);
      else this.showCollection((100 * owned) / all, goal);
    }
    // Two numbers are a single goal, which stands at 55. With more, the collection stands at 17
    // and the stars at 94.
    const isAlone = goals.length <= 2;
    view.box_collect.y = isAlone ? GOAL.alone : GOAL.collection;
    view.box_star_num.y = isAlone ? GOAL.alone : GOAL.stars;
  }

  private showStars(stars: number, goal: number): void {
    const { view } = this;
    view.box_star_num.visible = true;
    view.bar_star_num.value = Math.min(stars / goal, 1);
    view.label_star_num.innerHTML = `星级数量：${marked(`${stars}/${goal}`, COLOR_CHENG)}`;
  }

  private showCollection(share: number, goal: number): void {
    const { view } = this;
    view.box_collect.visible = true;
    // Both are percentages: a share of 50 with a goal of 80 fills 0.625 of the bar, and more than
    // the goal stops at 1.
    view.bar_collect.value = Math.min(share / goal, 1);
    // Rounded down, so that 2 of 3 songs read 66% and a goal doesn't look reached too early.
    view.label_collect.innerHTML = `收集进度：${marked(`${Math.floor(share)}%/${goal}%`, COLOR_CHENG)}`;
  }
}
