/*
 * Draws one record place as locked, empty or filled. setData picks the state, looks up the songs
 * behind the record, and passes their genres to showGenres and, for a filled place, their covers
 * to showRecord.
 */
import { TextHelper } from '../../../../../core/text/TextHelper';
import type { ViewOf } from '../../../../../engine';
import { TemplateStore } from '../../../../../templates/TemplateStore';
import { getMusicLabelSkin } from '../../../../../ui/display/pictures';
import { coverOf } from '../../../../../ui/page/cells/RecordIcon';
import type { SingerRecord } from '../../contest';

type SlotView = ViewOf<'PingJiang_YYDJSUI'>['view_cp1'];

/** Where the genres stand: in the middle of an empty place, at the side of a record. */
const [MIDDLE, SIDE] = [48, 19];

/** A place for a record in the show, with the genres that it needs. */
export class SingerRecordSlot {
  constructor(private readonly view: SlotView) {}

  setData(record: SingerRecord): void {
    const { state_0, state_1, state_2, box_style } = this.view;
    // A lock wins over an id, so exactly one of the three state boxes ends up visible.
    const isFilled = !record.isLock && record.id > 0;
    this.view.visible = true;
    state_1.visible = record.isLock;
    state_2.visible = isFilled;
    state_0.visible = !record.isLock && !isFilled;
    box_style.x = isFilled ? SIDE : MIDDLE;
    // Without songs no genre counts as present, so an empty place shows the needed ones grey.
    const songs = isFilled ? songsOf(record) : [];
    this.showGenres(
      record.styleArr,
      songs.map(({ label }) => label[0]),
    );
    if (isFilled) this.showRecord(record, songs.map(coverOf));
  }

  /** Those that the record has are coloured. */
  private showGenres(needed: readonly number[], had: readonly number[]): void {
    const { box_style, image_style0, image_style1 } = this.view;
    box_style.visible = needed.length > 0;
    // There is room for two genres: with needed [2, 5] and had [5], the first is grey and the
    // second coloured.
    [image_style0, image_style1].forEach((image, i) => {
      image.visible = i < needed.length;
      if (!image.visible) return;
      image.skin = getMusicLabelSkin(needed[i]);
      image.gray = !had.includes(needed[i]);
    });
  }

  private showRecord({ sale, isEnter }: SingerRecord, covers: readonly string[]): void {
    const { label_sale, image_rw, image_icon, image_icon0, image_icon1 } = this.view;
    // Two or more covers go to the pair of pictures, which takes the first two; a single or
    // missing one goes to image_icon.
    const isPair = covers.length > 1;
    label_sale.text = `销量：${TextHelper.sampleNum(sale)}`;
    image_rw.visible = isEnter;
    image_icon.visible = !isPair;
    image_icon0.visible = image_icon1.visible = isPair;
    if (isPair) [image_icon0.skin, image_icon1.skin] = covers;
    else image_icon.skin = covers[0] ?? '';
  }
}

/**
 * A compound record stands for its songs, another for its own id; songs without a template drop
 * out.
 */
const songsOf = ({ id, compound_info }: SingerRecord) =>
  (compound_info?.length ? compound_info : [id]).flatMap(
    (song) => TemplateStore.getChangpianTempById(song) ?? [],
  );
