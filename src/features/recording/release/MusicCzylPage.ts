/*
 * Lists the levels of the music box and shows above them the player's own level, its bonuses and
 * the progress to the next. `onOpen` fills the list first, since the later scrolling works out its
 * position from the list's length.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { RecordQuality } from '../../../objects/qualities';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { MusicCzylRow } from './MusicCzylRow';

/** The music box: how good the songs are that the studio writes. */
export class MusicCzylPage extends PageBase {
  override readonly viewName = 'LuZhi2_CZYLUI';
  protected override _asset = ['luzhi_czyl', 'bumen_tips'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );

  protected override onOpen(): void {
    const { list } = this.view;
    list.itemRender = MusicCzylRow;
    list.array = TemplateStore.data.tb_yyh_lv ?? [];
    this.showLevel();
    // Put off so that the list can take in its new rows before `maxScroll` is read.
    timer.callLater(this, this.scrollToLevel);
  }

  private get level(): number {
    return app.player.GetMusicBoxLevelId();
  }

  private showLevel(): void {
    const { label_lv, label_sp, label_ssr, pro, txt_zj_desc } = this.view;
    const levels = TemplateStore.data.tb_yyh_lv ?? [];
    // Levels count from 1 and rows from 0. Level 0 finds no row and gets the zeros below; a level
    // past the table takes the last row.
    const row = levels[Math.min(this.level, levels.length) - 1];
    const { show, up, progress_1, progress_2 } = row ?? { show: 0, up: [], progress_1: 0, progress_2: 0 };
    label_lv.text = `音乐盒：LV.${show}`;
    label_ssr.text = `+${up[RecordQuality.SSR - 1] ?? 0}%`;
    label_sp.text = `+${up[RecordQuality.SP - 1] ?? 0}%`;
    if (row && this.level >= levels.length) {
      txt_zj_desc.text = 'MAX';
      pro.value = 1;
      return;
    }
    const total = row ? app.player.GetMusicTotal() : 0;
    txt_zj_desc.text = `${total}/${progress_2 + progress_1}`;
    // `progress_2` is the total at which the level starts, `progress_1` what it needs. With 100
    // and 50, a total of 120 reads 120/150 and fills 20/50 = 0.4 of the bar.
    pro.value = progress_1 ? Math.max(total - progress_2, 0) / progress_1 : 0;
  }

  private scrollToLevel(): void {
    const { list } = this.view;
    const share = Math.min(this.level / Math.max(list.array.length, 1), 1);
    list.scrollValue = list.maxScroll * share;
  }
}
