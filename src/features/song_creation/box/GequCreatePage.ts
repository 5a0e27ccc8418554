/*
 * Holds the two tabs of the music box, creating and the record rack, which both draw on this
 * page's one view. A caller's setData stores the wanted tab, initTab registers a page object for
 * each tab, and onOpen selects the stored tab and connects red dots, ticket counter and taps. The
 * selected tab then decides which ticket the counter shows and whether the close button first asks
 * the rack to leave an album.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { HOUR } from '../../../core/time';
import { EngineEvent } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { showRules } from '../../../ui/root/showRules';
import { ROB_TICKET } from '../creationRules';
import { RecordRackPage } from '../rack/RecordRackPage';
import { GequCreatePanel } from './GequCreatePanel';
import { GequSlotCell } from './GequSlotCell';

const RULES = 131;

/** The music box: songs are created here, and stand on the rack. */
export class GequCreatePage extends TabbedPageBase {
  static readonly TYPE_CREAT = 0;
  static readonly TYPE_CP = 1;
  static readonly MAX_TAB = 2;

  override readonly viewName = 'GeQuChuangZuoUI';
  protected override _asset = ['gequchuangzuo', 'yinyueshangcheng', 'changpianjia'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private tab = GequCreatePage.TYPE_CREAT;
  private rack!: RecordRackPage;
  private dots: number[] = [];

  setData(tab: number): void {
    // Whatever is not TYPE_CP becomes TYPE_CREAT, so an unknown number opens the creating tab. The
    // value is read in onOpen, so it has to be set before that.
    this.tab = tab === GequCreatePage.TYPE_CP ? tab : GequCreatePage.TYPE_CREAT;
  }

  protected override initTab(): void {
    const { view } = this;
    // Each panel shows its own part.
    view.box_0.visible = view.view_cp.visible = false;
    view.list_slot.itemRender = GequSlotCell;
    // Kept in a field as well as registered as a tab, because onCloseTap asks it to close an
    // album.
    this.rack = new RecordRackPage(view);
    this.addTabPage(GequCreatePage.TYPE_CREAT, new GequCreatePanel(view));
    this.addTabPage(GequCreatePage.TYPE_CP, this.rack);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { gequMgr, itemMgr, musicRecordMgr, redPoint, tujianMgr } = app;
    const { btn_loss, btn_pro, btn_tab } = view;
    this.initMoneyView();
    this.useTabs(btn_tab, this.tab);
    // Measures from the right edge: a button 100 wide with an inset of 15 gets its dot at x 85,
    // and y -15 puts it above the top edge.
    const corner = ({ width }: { width: number }, inset: number) => ({ x: width - inset, y: -15 });
    // The returned numbers are kept so that updataRedPoint can have these dots checked at once
    // when player or record data change.
    this.dots = [
      redPoint.addCheckInfo(this, btn_loss, this, () => gequMgr.isHaveLoss, corner(btn_loss, 15), HOUR),
      redPoint.addCheckInfo(this, btn_pro, this, () => gequMgr.isHaveReward, corner(btn_pro, 15), HOUR),
      redPoint.addCheckInfo(
        this,
        btn_tab.item1,
        this,
        () => tujianMgr.checkRecordRed(),
        corner(btn_tab.item1, 30),
        HOUR,
      ),
    ];
    const player = app.player;
    scope.watch(player, ['GqczRecord', 'GqczBit', 'MusicCountReward', 'AlbumLevel'], this.updataRedPoint);
    scope.listen(musicRecordMgr, EngineEvent.CHANGE, this.updataRedPoint);
    scope.watch(player, 'ChangPianJuan', this.showTickets);
    // The shown ticket depends on the tab, so a change of the player's ChangPianJuan and a change
    // in the items both redraw the counter.
    scope.listen(itemMgr, EngineEvent.CHANGE, this.showTickets);
    scope.tap(view.image_tip, showRules, [RULES]);
    scope.tap(view.box_dhq, this.showSources);
    // The button leads back from an album first. Whoever else closes the page closes it.
  }

  protected override selectHandel(index: number): void {
    this.selectTab(index);
    this.showTickets();
  }

  private get ticket(): number {
    return this.selectIdx === GequCreatePage.TYPE_CP ? itemIds.ITEM_CHANGPIANJUAN : ROB_TICKET;
  }

  private showTickets(): void {
    const { view, ticket } = this;
    view.img_icon.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(ticket)?.icon}.png`;
    view.txt_dhq.text = TextHelper.sampleNum(app.itemMgr.getMaterialCount(ticket));
  }

  private updataRedPoint(): void {
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }

  private showSources(): void {
    app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(this.ticket));
  }

  protected override onCloseTap(): void {
    // On the creating tab the first test is already true and the rack is not asked. On the rack
    // tab closeAlbum runs, and the page closes if it returns false.
    if (this.selectIdx !== GequCreatePage.TYPE_CP || !this.rack.closeAlbum()) this.close();
  }
}
