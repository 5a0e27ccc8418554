/*
 * Shows a ranking and, on a second tab, what its places bring, for either the festival or the
 * album chart. setData picks the mode, and onOpen binds the lists, shows the ranking tab and asks
 * for that mode's data. Both kinds of answer end in showPlaces, which takes places counted from 0
 * and sales in one field. Festival rewards are paged by row id through showBands, starting from
 * the row for the company's level. The lists come in through slideIn, which ends the slide before
 * it, so that two never run at once.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { Handler, type List } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { SharedDefs } from '../../../objects/SharedDefs';
import { rowOfLevel } from '../../../templates/rowOfLevel';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { askRanking, type Ranking } from '../../../ui/results/askRanking';
import { RankRewardRow as FestivalRankRewardRow } from '../../social/rankings/RankRewardRow';
import { askForDay, type Member, readDay } from '../festivalDay';
import { FestivalRankRewardBand } from './FestivalRankRewardBand';
import { type FestivalPlace, FestivalRankRow } from './FestivalRankRow';

const { RANK_TYPE_ZJDB } = SharedDefs;
const [FESTIVAL, ALBUM_CHART] = [0, 1];
const TOP = 50;
const [FIRST, NEXT] = [150, 80];

const rewardRows = () => TemplateStore.data.tb_folk_rankaward ?? [];

/** Who sells most, in the player's group at the festival or on the album chart, and what that brings. */
export class MusicFestivalTopPage extends PageBase {
  static readonly TYPE_RANK = 0;
  static readonly TYPE_JLYL = 1;

  override readonly viewName = 'YinYueJie_PHBUI';
  protected override _asset = [`${AssetPath.atlas_ui}yinyuejie.atlas`];
  private mode = FESTIVAL;
  private places: readonly FestivalPlace[] = [];
  /** The row of the festival's rewards that is shown. */
  private shown = 0;
  private endSlide: (() => void) | undefined;

  /** 0 for the festival, 1 for the album chart. */
  setData(mode: number): void {
    this.mode = mode;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { btn_tab: tabs, list_rank, list_fes, list_album } = view;
    list_rank.itemRender = FestivalRankRow;
    list_fes.itemRender = FestivalRankRewardBand;
    // A local name for RankRewardRow of the social rankings, so a change to FestivalRankRewardRow
    // in this folder does not reach this list.
    list_album.itemRender = FestivalRankRewardRow;
    // Looked up at closing time, because endSlide is replaced whenever a list slides in.
    scope.add(() => this.endSlide?.());
    scope.tap(view.btn_left, this.turn, [-1]);
    scope.tap(view.btn_right, this.turn, [1]);
    tabs.selectHandler = Handler.create(this, this.showTab);
    this.showTab(MusicFestivalTopPage.TYPE_RANK);
    if (this.mode === ALBUM_CHART) {
      askRanking(scope, RANK_TYPE_ZJDB, TOP, this.showChart);
    } else {
      // Registered before the request goes out, so that the answer finds a listener.
      scope.receive(Protocol.MSG_QUANMING_K_GE_DATA, this.onDay);
      askForDay();
    }
  }

  private onDay(_: number, { data }: MessageRecord<'quanming_k_ge_data'>): void {
    const day = readDay(data);
    if (day) this.showPlaces(day.members.map((member, index) => ({ index, data: member })));
  }

  private showChart({ entries }: Ranking<Member & { rank: number; val: number }>): void {
    // Rank 1 becomes index 0, and val takes the place of sale, which is the field the rows read.
    this.showPlaces(
      entries.slice(0, TOP).map((place) => ({ index: place.rank - 1, data: { ...place, sale: place.val } })),
    );
  }

  private showPlaces(places: readonly FestivalPlace[]): void {
    const { list_rank, view_empty, box_rank } = this.view;
    this.places = places;
    list_rank.array = [...places];
    // The answer may come while the rewards are open. The list is filled even so, but the notice
    // and the slide wait for showTab.
    view_empty.visible = this.isEmpty && box_rank.visible;
    if (box_rank.visible) this.slideIn(list_rank);
  }

  /**
   * An empty festival ranking gets no notice.
   */
  private get isEmpty(): boolean {
    return this.mode === ALBUM_CHART && this.places.length === 0;
  }

  private showTab(tab: number): void {
    const { view, mode } = this;
    const isRanking = tab === MusicFestivalTopPage.TYPE_RANK;
    view.box_rank.visible = isRanking;
    view.box_tip.visible = isRanking && mode === FESTIVAL;
    view.view_empty.visible = isRanking && this.isEmpty;
    view.box_fes.visible = !isRanking && mode === FESTIVAL;
    view.box_album.visible = !isRanking && mode === ALBUM_CHART;
    if (isRanking) this.slideIn(view.list_rank);
    else if (mode === FESTIVAL) this.showBands(this.ownRow);
    else {
      view.list_album.array = [...(TemplateStore.data.tb_album_hits_rank ?? [])];
      this.slideIn(view.list_album);
    }
  }

  // What the festival brings, by the level of the company.

  private get ownRow(): number {
    // No row for the level gives 0, and showBands changes nothing for an id that no row has.
    return rowOfLevel(rewardRows(), app.player.GetCompanyLv())?.id ?? 0;
  }

  private turn(step: number): void {
    this.showBands(this.shown + step);
  }

  private showBands(id: number): void {
    const { view } = this;
    const row = rewardRows().find((one) => one.id === id);
    if (!row) return;
    this.shown = id;
    // Counts on ids that run from 1 to the number of rows.
    view.btn_left.disabled = id <= 1;
    view.btn_right.disabled = id >= rewardRows().length;
    view.label_level.text = StringUtil.substitute('企业等级：{0}-{1}奖励', ...row.level_limit);
    const texts = (row.word ?? '').split('|');
    // Band 0 takes maybe_award1 and the first part of word; a missing part leaves an empty text.
    view.list_fes.array = [row.maybe_award1, row.maybe_award2, row.maybe_award3].map((items, band) => ({
      band,
      items,
      text: texts[band] ?? '',
    }));
    this.slideIn(view.list_fes);
  }

  private slideIn(list: List): void {
    this.endSlide?.();
    list.scrollTo(0);
    this.endSlide = slideInCells(list, FIRST, NEXT);
  }
}
