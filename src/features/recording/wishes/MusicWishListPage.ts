/*
 * Lists the player's records from quality SR up, narrows them to a pair of genres on demand, and
 * keeps the id of the one he confirms. The records by genre, the force of each pair and the
 * strongest pair are worked out once in init. After that showRecords redraws everything from them
 * for a given filter, so a tap on a pair button only has to pick the filter. A record picked in
 * the list counts as chosen only after confirm, which closes the page.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { TextHelper } from '../../../core/text/TextHelper';
import { RecordQuality } from '../../../objects/qualities';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { MusicRecordMgr } from '../records/MusicRecordMgr';
import type { OwnedRecord } from '../records/OwnedRecord';
import { WishRecordRow } from './WishRecordRow';

const {
  RECORD_STYLE_GUFENG,
  RECORD_STYLE_MINYAO,
  RECORD_STYLE_XIHA,
  RECORD_STYLE_YAOGUN,
  RECORD_STYLE_LIUXING,
  RECORD_STYLE_WUQU,
  RECORD_STYLE_RB,
  RECORD_STYLE_ACG,
} = MusicRecordMgr;
/** The genres behind each button. */
const pairs: readonly (readonly [number, number])[] = [
  [RECORD_STYLE_GUFENG, RECORD_STYLE_ACG],
  [RECORD_STYLE_MINYAO, RECORD_STYLE_XIHA],
  [RECORD_STYLE_YAOGUN, RECORD_STYLE_WUQU],
  [RECORD_STYLE_LIUXING, RECORD_STYLE_RB],
];
const buttons = [0, 1, 2, 3] as const;
/**
 * Matches no button index, so with it as the filter no button is selected, and as the start value
 * of `awarded` it marks no pair.
 */
const ALL = -1;
const STEP = 80;
/** From its button to the badge of the strongest pair. */
const BADGE = 140;
const AWARD_COLOR = '#e2b0ff';

/** Lets the player choose a record that he wants to be offered. */
export class MusicWishListPage extends PageBase {
  override readonly viewName = 'LuZhi2_TJCPUI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi_jtcp.atlas`];

  private records: Readonly<Record<number, readonly OwnedRecord[]>> = {};
  /** What the player's artists can do in the genres of each pair. */
  private forces: readonly number[] = [];
  private strongest = 0;
  private awarded = ALL;
  private filter = ALL;
  private chosen = 0;

  /** The record that the player has chosen, 0 until then. */
  get curSelectID(): number {
    return this.chosen;
  }
  /** The record that he looks at. */
  get tempID(): number {
    return this.view?.list.selectedItem?.id ?? 0;
  }

  protected override init(): void {
    const { view } = this;
    const { musicMgr, musicRecordMgr, singerMgr } = app;
    // Grouped by genre. Records already in tempWishList are handed over by id and do not come up
    // for choice again.
    this.records = musicRecordMgr.getRecordsByUpQuality(
      RecordQuality.SR,
      musicMgr.tempWishList.map(({ id }) => id),
    );
    // An artist listed for both genres of a pair counts twice: a force of 500 gives the pair 1000.
    this.forces = pairs.map((genres) => genres.reduce((sum, genre) => sum + forceIn(genre), 0));
    // indexOf finds the first maximum, so of equally strong pairs the lower button gets the badge.
    this.strongest = this.forces.indexOf(Math.max(...this.forces));
    for (const i of buttons) {
      const isAwarded = pairs[i].some((genre) => singerMgr.isPjStyle(genre) ?? false);
      view[`box_pj${i}`].visible = isAwarded;
      if (isAwarded) this.awarded = i;
    }
    view.image_pj.x = view[`item${this.strongest}`].x + BADGE;
    view.list.itemRender = WishRecordRow;
    view.list.selectEnable = true;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    for (const i of buttons) scope.tap(view[`item${i}`], this.choosePair, [i]);
    scope.tap(view.btn_add, this.confirm);
    this.showRecords(ALL);
  }

  /** A second tap takes the choice back. */
  private choosePair(pair: number): void {
    this.showRecords(this.filter === pair ? ALL : pair);
  }

  private showRecords(filter: number): void {
    const { view, records, forces } = this;
    this.filter = filter;
    for (const i of buttons) {
      view[`item${i}`].selected = i === filter;
      view[`label_pj${i}`].color = i === filter && i === this.awarded ? UIColor.COLOR_WHITE : AWARD_COLOR;
    }
    const genres = filter === ALL ? Object.keys(records).map(Number) : pairs[filter];
    // flatMap builds a new array, so the sort leaves the lists in `records` as they were. Quality
    // decides first, max_sale among equals.
    const shown = genres
      .flatMap((genre) => records[genre] ?? [])
      .sort(
        highestFirst(
          ({ temp }) => temp!.quality,
          ({ max_sale }) => max_sale,
        ),
      );
    const force = filter === ALL ? forces.reduce((sum, one) => sum + one, 0) : forces[filter];
    // The old index would point at some other record in the new array. Without a selection tempID
    // falls back to 0, and confirm refuses.
    view.list.selectedIndex = -1;
    view.list.array = shown;
    view.list.scrollTo(0);
    // Rows pop up one after another: the fourth waits 80 * 3 = 240 ms.
    (view.list.cells as WishRecordRow[]).forEach((row, i) => {
      row.show(STEP * i);
    });
    view.view_empty.visible = shown.length === 0;
    view.txt_ability.text = `曲风艺人能力总值：${TextHelper.sampleNum(force)}`;
    view.image_tj.visible = filter === this.strongest;
  }

  private confirm(): void {
    const { tempID } = this;
    if (!tempID) {
      app.showTip('还未选择唱片！~');
      return;
    }
    this.chosen = tempID;
    this.close();
  }
}

const forceIn = (genre: number): number =>
  app.starMgr.getStarListByBest(genre).reduce((sum, { starForce }) => sum + starForce, 0);
