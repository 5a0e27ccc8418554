/*
 * Lets the player pick one artist from app.pveMgr.starStrateList and sends the choice to the
 * server. A tab filters the artists into rows and selects the first of them; a click moves the
 * selection, and the confirm button acts on it. The stored rows keep isSelected false, and select
 * draws marked copies of them, so the selected index alone holds the choice.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, type PointerInput } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { StarStrateArtistRow, type StrategyTarget } from './StarStrateArtistRow';

const CHOOSE = 0;
/** The qualities of the tabs; the first one shows everybody. */
const qualities = [0, 6, 5, 4];

/** Whom the strategy game shall be about. */
export class PveStarStrateListPage extends PageBase {
  override readonly viewName = 'MingXingGongLue_YWYRUI';
  protected override _asset = [`${AssetPath.atlas_ui}mingxinggonglue.atlas`];
  private rows: readonly StrategyTarget[] = [];
  private selected = 0;

  private get target(): StrategyTarget | undefined {
    return this.rows[this.selected];
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = StarStrateArtistRow;
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.onRow);
    view.btn_tab.selectHandler = Handler.create(this, this.showTab);
    scope.tap(view.btn_add, this.confirm);
    view.btn_tab.selectedIndex = 0;
    this.showTab(0);
  }

  private showTab(tab: number): void {
    const player = app.player;
    const artists = app.pveMgr.starStrateList;
    const allowed = TemplateStore.getSczl_configTempById(1)?.mxgl_yiren_time ?? 0;
    const quality = qualities[tab];
    // The use count is kept by place in the full list, so the place is looked up in artists and
    // not among the filtered rows. A repeated artist gets one row, with the count of his first
    // place.
    this.rows = [...new Set(artists)]
      .filter((artist) => !quality || TemplateStore.getArtistTempById(artist)?.quality === quality)
      .map((artist) => ({
        artist,
        played: player.GetStarGongLueUseCount(artists.indexOf(artist)),
        allowed,
        isSelected: false,
      }));
    this.view.box_empty.visible = this.rows.length === 0;
    this.select(0);
    this.view.list.scrollTo(0);
  }

  private onRow({ type }: PointerInput, index: number): void {
    if (type === EngineEvent.CLICK && this.rows[index]) this.select(index);
  }

  private select(index: number): void {
    const { view } = this;
    this.selected = index;
    view.list.array = this.rows.map((row, i) => ({ ...row, isSelected: i === index }));
    const { target } = this;
    // With 3 allowed and 1 played the tip says 2; it never goes below 0.
    view.txt_tip.text = target ? `今日还可进行${Math.max(target.allowed - target.played, 0)}次挑战` : '';
  }

  private confirm(): void {
    const { target } = this;
    // An empty tab has no target, and the page then closes without sending anything.
    if (target && target.played >= target.allowed) {
      app.showTip('该艺人今日次数已用完');
      return;
    }
    if (target) app.network.call_star_gonglue(CHOOSE, `${target.artist}`);
    this.close();
  }
}
