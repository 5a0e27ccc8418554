/*
 * Shows a recorded festival song with its cover, stars, labels, tips and sales, and the artists in
 * their places on the record. setData stores the song, and onOpen closes the page at once if there
 * is none or its id has no template row. The button btn_info leads on to the record's own page.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { RecordCoverCell } from '../../recording/details/RecordCoverCell';
import type { RecordedSong } from '../festivalDay';

/** A festival song that the player has recorded: who sang it, and how it sells. */
export class MusicFestivalCoverxqPage extends PageBase {
  override readonly viewName = 'YinYueJie_CPXQ1UI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi1.atlas`];
  private song: RecordedSong | undefined;

  setData(song: RecordedSong): void {
    this.song = song;
  }

  protected override onOpen(): void {
    const row = TemplateStore.getChangpianTempById(this.song?.id ?? 0);
    if (!this.song || !row) {
      this.close();
      return;
    }
    const { view, scope } = this;
    const { id, star_lv, name, sale } = this.song;
    const cover = new RecordIcon(view.view_cp);
    cover.setData(id);
    scope.add(() => cover.clear());
    showArtistStars(view.view_stars, star_lv);
    view.label_name.text = name;
    // There is room for two labels; a row with one fills img_type0 and hides img_type1.
    [view.img_type0, view.img_type1].forEach((image, i) => {
      image.visible = i < row.label.length;
      image.skin = getMusicLabelSkin(row.label[i]);
    });
    view.label_desc.text = row.tips;
    view.clip_sale.value = TextHelper.sampleNum(sale);
    scope.tap(view.btn_info, this.showRecord);
    this.showArtists(this.song);
  }

  private showArtists({ id, star_list }: RecordedSong): void {
    const { view_pos0, view_pos1, view_pos2, view_pos3, view_pos4 } = this.view;
    const slots = app.musicMgr.getRecordPosInfoArr(id);
    [view_pos0, view_pos1, view_pos2, view_pos3, view_pos4].forEach((place, i) => {
      // Slots and star_list go together by index. With star_list [21, 1, 1] the places 3 and 4 are
      // hidden, however many slots the record has.
      const [slot, artist] = [slots[i], star_list[i]];
      place.visible = !!slot && artist !== undefined;
      if (!place.visible) return;
      // The artist goes into the slot first, because setData is given the slot alone.
      slot.star = app.starMgr.getStarById(artist);
      new RecordCoverCell(place).setData(slot);
    });
  }

  private showRecord(): void {
    // The tap is bound only after onOpen has found a song, so there is one here.
    const id = this.song!.id;
    app.open(PageId.TUJIAN_RECORD_XQ_PAGE, id);
  }
}
