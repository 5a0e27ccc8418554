/*
 * Lets the player pick an artist and sends the tutor's id with the artist's as a request. setData
 * has to run before the page opens, since onOpen closes it at once without a tutor. From then on
 * the chosen id is the state that counts: select stores it and rebuilds the rows with the mark,
 * and confirm reads it.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, Handler } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarData } from '../../artists/StarData';
import { showGenres } from '../display';
import type { Tutor } from '../Tutor';
import { GuideStarRow } from './GuideStarRow';

const NAME_WIDTH = 8;
const GAP = 10;

/** Chooses the artist whom a tutor guides. */
export class TutorGuideStarPage extends PageBase {
  override readonly viewName = 'DaoShi_YRZDUI';
  protected override _asset = [`${AssetPath.atlas_ui}daoshi.atlas`];
  private tutor: Tutor | null = null;
  private artist = 0;

  setData(id: number): void {
    this.tutor = app.tutorMgr.getTutorById(id);
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    const { list, view_empty, btn_use } = view;
    if (!this.tutor) {
      this.close();
      return;
    }
    // The page may open again, so an earlier choice is dropped along with the list's own
    // selection.
    this.artist = 0;
    list.itemRender = GuideStarRow;
    list.selectedIndex = -1;
    list.selectHandler = Handler.create(this, this.select);
    view_empty.label_tips1.text = '暂无艺人';
    scope.tap(btn_use, this.confirm);
    scope.listen(app.starMgr, EngineEvent.CHANGE, this.showArtists);
    this.showTutor(this.tutor);
    this.showArtists();
  }

  private showTutor({ name, quality, qufeng }: Tutor): void {
    const { view } = this;
    const adds = TemplateStore.getDaoshi_configTempById(1)?.qufeng_add;
    showGenres(view, qufeng);
    view.txt_name.text = TextHelper.getLimitStr(TextHelper.getPlayerName(name), NAME_WIDTH);
    // The table starts at quality 1, so quality 3 reads entry 2; a missing entry shows as 0%.
    view.txt_bonus.text = `${adds?.[quality - 1] ?? 0}%`;
    // Has to follow the name, as the box is placed by the measured width of that text.
    view.box_bonus.x = view.txt_name.x + view.txt_name.textWidth + GAP;
  }

  /** Those whom the tutor helps come first. */
  private showArtists(): void {
    const { list, view_empty } = this.view;
    const { artist, tutor } = this;
    const help = ({ starId }: StarData) => (tutor ? app.tutorMgr.getStyleAdd(tutor.id, starId) : 0);
    // Sorting works in place, so it gets a copy; otherwise the manager's own list would change its
    // order.
    const rows = [...app.starMgr.starList]
      .sort(highestFirst(help))
      .map((star) => ({ tutor, star, isSelected: star.starId === artist }));
    view_empty.visible = rows.length === 0;
    list.array = rows;
  }

  private select(index: number): void {
    // An index without a row, such as the -1 set on opening, leaves the choice as it was.
    const row = this.view.list.array[index];
    if (!row) return;
    this.artist = row.star.starId;
    this.showArtists();
  }

  private confirm(): void {
    // 0 stands for no choice, and the page stays open after the tip. Past this point the tutor
    // exists, because onOpen connects the button only when there is one.
    if (!this.artist) {
      app.showTip('还没有选择指导艺人哦~');
      return;
    }
    app.network.call_tutor_cheer(this.tutor!.id, this.artist);
    this.close();
  }
}
