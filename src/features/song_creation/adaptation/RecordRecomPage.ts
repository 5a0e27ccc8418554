/*
 * Shows one song with its stars and hosts the two panels that work on it. The record is handed
 * over with setData before the page opens; from then on a change of the record redraws the song,
 * and a change of the items redraws the ink counts. The panel for raising stars does not get the
 * record itself but fetches it through getData.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg, getMusicLabelSkin } from '../../../ui/display/pictures';
import { showRecordStars } from '../../../ui/display/stars';
import { coverOf } from '../../../ui/page/cells/RecordIcon';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { OwnedRecord } from '../../recording/records/OwnedRecord';
import { RecordStarUpPanel } from './RecordStarUpPanel';
import { SongAdaptTabPanel } from './SongAdaptTabPanel';

/** One song, and how it is adapted. */
export class RecordRecomPage extends TabbedPageBase {
  static readonly TAB_GB = 0;
  static readonly TAB_SX = 1;

  override readonly viewName = 'GeQuGaiBianUI';
  protected override _asset = [`${AssetPath.atlas_ui}gequgaibian.atlas`];
  protected override _isTweenOpen = false;
  private record: OwnedRecord | undefined;

  /**
   * Must come before onOpen, which listens to the record it finds at that moment. A record set
   * later would be kept but neither drawn nor listened to.
   */
  setData(record: OwnedRecord): void {
    this.record = record;
  }

  /**
   * Gives undefined before setData and again after the page has closed, so callers have to check.
   */
  getData(): OwnedRecord | undefined {
    return this.record;
  }

  protected override initTab(): void {
    const { view } = this;
    // Each panel shows its own box on opening and hides it on closing, so both have to start
    // hidden.
    view.image_tip.visible = view.box_1.visible = view.box_2.visible = false;
    this.addTabPage(RecordRecomPage.TAB_GB, new SongAdaptTabPanel(view));
    this.addTabPage(RecordRecomPage.TAB_SX, new RecordStarUpPanel(view));
  }

  protected override onOpen(): void {
    const { view, scope, record } = this;
    // The order binds each ink to its picture and its box: the first goes with image_itemIcon1 and
    // box_item1, and a tap passes on the same id.
    const inks = [itemIds.ITEM_PT_MS, itemIds.ITEM_GJ_MS];
    [view.image_itemIcon1, view.image_itemIcon2].forEach((image, i) => {
      image.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(inks[i])?.icon}.png`;
    });
    [view.box_item1, view.box_item2].forEach((box, i) => {
      scope.tap(box, this.showSources, [inks[i]]);
    });
    if (record) scope.listen(record, EngineEvent.CHANGE, this.showRecord);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showInk);
    scope.tap(view.btn_xq, this.showDetail);
    this.showRecord();
    this.showInk();
    // Starts on the panel for raising stars. With the tab buttons hidden on the next line, the
    // player has no way to switch to the other one.
    this.useTabs(view.btn_tab, RecordRecomPage.TAB_SX);
    view.btn_tab.visible = false;
  }

  protected override onClose(): void {
    this.record = undefined;
  }

  protected override selectHandel(index: number): void {
    const { view } = this;
    const isRising = index === RecordRecomPage.TAB_SX;
    // The ink counts go with the adapting tab only; raising a star shows its cost in the panel's
    // own cells.
    view.box_item1.visible = view.box_item2.visible = !isRising;
    if (isRising) {
      view.image_type.skin = `${AssetPath.ui}gequgaibian/bt_gqgb.png`;
    }
    this.selectTab(index);
  }

  private showRecord(): void {
    const { view, record } = this;
    if (!record?.temp) return;
    const { temp, starLv } = record;
    view.label_name.text = temp.name;
    view.label_desc.text = temp.tips;
    view.img_head.skin = coverOf(temp);
    // The pictures are numbered one above the quality, so quality 3 takes picture 4.
    view.image_quality.skin = getArtistRateImg(temp.quality + 1);
    view.image_style.skin = getMusicLabelSkin(temp.label[0]);
    showRecordStars(view.view_star, starLv);
  }

  private showInk(): void {
    const { view } = this;
    view.label_item1.text = TextHelper.sampleNum(app.itemMgr.getMaterialCount(itemIds.ITEM_PT_MS));
    view.label_item2.text = TextHelper.sampleNum(app.itemMgr.getMaterialCount(itemIds.ITEM_GJ_MS));
  }

  private showSources(item: number): void {
    app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(item));
  }

  private showDetail(): void {
    const { record } = this;
    if (record) app.open(PageId.TUJIAN_RECORD_XQ_PAGE, record.id);
  }
}
