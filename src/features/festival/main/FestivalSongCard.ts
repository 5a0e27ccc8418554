/*
 * Fills one large card with a song: cover, name, type, score, sales and description. show() lays
 * out everything and ends in mark(), which can also be called alone when only the studio's state
 * has changed. Sales come from the player's recordings, so they appear only once the song is
 * recorded.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin2 } from '../../../ui/display/pictures';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import type { OfferedRecord } from '../../recording/data/choices';
import { isRecording, recordingOf } from '../festivalDay';

const WORDS = 30;

/** A song of the day, with all that there is to tell of it. */
export class FestivalSongCard {
  private readonly cover: RecordIcon;

  constructor(readonly view: ViewOf<'YinYueJieUI'>['view_big0']) {
    this.cover = new RecordIcon(view.view_cp);
  }

  show({ id, name, starLv, baseScore }: OfferedRecord): void {
    const { view } = this;
    const song = TemplateStore.getChangpianTempById(id);
    if (!song) return;
    const sale = recordingOf(id)?.sale;
    this.cover.setData(id, starLv);
    view.box_head.visible = song.only_stars > 0;
    if (song.only_stars) view.img_star.skin = app.starMgr.getStarIcon_1(song.only_stars);
    view.label_name.text = name;
    view.img_type.skin = getMusicLabelSkin2(song.label[0]);
    view.box_score.visible = baseScore > 0;
    view.label_score.text = TextHelper.sampleNum(baseScore);
    // Tested against undefined, not zero: a recorded song that has sold nothing still shows its
    // sales line.
    view.box_sale.visible = sale !== undefined;
    view.label_sale.text = `销量：${TextHelper.sampleNum(sale ?? 0)}`;
    view.label_desc.text = TextHelper.getLimitStr(song.tips, WORDS);
    this.mark(id);
  }

  /** Marks the song while it is being recorded. */
  mark(id: number): void {
    const { view } = this;
    view.img_recording.visible = isRecording(id);
    // Reads box_sale, so show() must set that first. The description gives way to the sales or to
    // the recording sign.
    view.label_desc.visible = !view.box_sale.visible && !view.img_recording.visible;
  }

  clear(): void {
    this.cover.clear();
  }
}
