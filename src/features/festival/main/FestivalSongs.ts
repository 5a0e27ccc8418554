/*
 * Turns the day's song ids and scores into records and lays them out as large or small cards.
 * show() fills the list first, since its length decides the layout, then fills the cards and marks
 * the song in the studio; mark() alone suffices when the studio changes. The index of a place is
 * also the index in list, which the page relies on when a place is tapped.
 */
import { app } from '../../../core/app';
import { tween, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RecordSaleCard } from '../../../ui/page/cells/RecordSaleCard';
import { OfferedRecord } from '../../recording/data/choices';
import { type FestivalDay, isRecording, recordingOf } from '../festivalDay';
import { SONGS } from '../rules';
import { FestivalSongCard } from './FestivalSongCard';

const GROWTH = { size: 0.95, time: 300, delay: 80 } as const;

/** The songs of the day: three large cards, or small ones for any other number. */
export class FestivalSongs {
  list: readonly OfferedRecord[] = [];
  private readonly cards: readonly FestivalSongCard[];
  private readonly small: readonly RecordSaleCard[];

  constructor(private readonly view: ViewOf<'YinYueJieUI'>) {
    this.cards = this.places.large.map((place) => new FestivalSongCard(place));
    this.small = this.places.small.map(({ view_cp }) => new RecordSaleCard(view_cp));
    this.hide();
  }

  get places() {
    const { view_big0, view_big1, view_big2, view_small0, view_small1, view_small2 } = this.view;
    const { view_small3, view_small4, view_small5 } = this.view;
    return {
      large: [view_big0, view_big1, view_big2],
      small: [view_small0, view_small1, view_small2, view_small3, view_small4, view_small5],
    };
  }

  /** How many of them have been recorded. */
  get recorded(): number {
    return this.list.filter(({ id }) => recordingOf(id)).length;
  }

  hide(): void {
    this.view.box_big.visible = this.view.box_small.visible = false;
  }

  show({ songs, scores }: FestivalDay): void {
    this.list = songs.flatMap((id, i) => {
      const song = TemplateStore.getChangpianTempById(id);
      if (!song) return [];
      // The index is that of the server's list, so an unknown song dropped above does not shift
      // the scores: if the second of three is unknown, the third keeps number 3 and scores[2]. A
      // name such as "A|B" is cut to "A".
      const record = new OfferedRecord(i + 1, id, song.name.split('|')[0], scores[i] ?? 0);
      const owned = app.musicRecordMgr.getRecordById(id);
      record.starLv = owned?.is_lock2 ? owned.starLv : 1;
      return [record];
    });
    const { box_big, box_small } = this.view;
    // Has to be read before the box is made visible below: large cards grow only when they come
    // out of hiding, and a refresh leaves them still.
    const isFirst = !box_big.visible;
    box_big.visible = this.isLarge;
    box_small.visible = !this.isLarge;
    if (this.isLarge) this.showLarge();
    else this.showSmall();
    if (this.isLarge && isFirst) this.grow();
    this.mark();
  }

  /** Marks the song that is being recorded. */
  mark(): void {
    // There may be more songs than small places; those beyond the last place are skipped.
    this.list.forEach(({ id }, i) => {
      if (this.isLarge) this.cards[i].mark(id);
      else if (this.small[i]) this.places.small[i].img_recording.visible = isRecording(id);
    });
  }

  clear(): void {
    for (const card of this.cards) {
      tween.clearAll(card.view);
      card.clear();
    }
    for (const card of this.small) card.clear();
  }

  private get isLarge(): boolean {
    // showLarge() takes one record for each large card, so SONGS must not be less than their
    // number.
    return this.list.length === SONGS;
  }

  private showLarge(): void {
    for (const [i, card] of this.cards.entries()) card.show(this.list[i]);
  }

  private grow(): void {
    this.cards.forEach(({ view }, i) => {
      tween.clearAll(view);
      view.scaleBoth(0);
      const { size, time, delay } = GROWTH;
      // The cards start at 0, 80 and 160, so the last one is done at 460.
      tween.to(view, { scaleX: size, scaleY: size }, time, 'backOut', undefined, delay * i);
    });
  }

  private showSmall(): void {
    this.small.forEach((card, i) => {
      const record = this.list[i];
      this.places.small[i].visible = !!record;
      if (!record) return;
      const sale = recordingOf(record.id)?.sale ?? 0;
      card.setData(record.id, record.starLv, false, sale, true, 0, true);
    });
  }
}
