/*
 * Runs the decoration tab: a list of departments above which the company's hourly income and its
 * current and next scale are shown. Opening builds one DecorationRecord per department and keeps
 * them until the next opening. Changes in the player's data or items then either redraw the rows
 * from those records or refresh the records first. The records thus carry a risen level to the
 * rows, which celebrate it.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { showJieQu } from '../../../ui/display/composites';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { BuildingId } from '../../../ui/registry/BuildingId';
import { PageId } from '../../../ui/registry/PageId';
import { DecorationRecord } from './DecorationRecord';
import { DecorationRow } from './DecorationRow';

const { BUILD_LUYIN, BUILD_FAXING, BUILD_GONGGUAN, BUILD_TUIGUANG } = BuildingId;
const departments = [BUILD_LUYIN, BUILD_FAXING, BUILD_GONGGUAN, BUILD_TUIGUANG];
const places = { list: 240, height: 767 };
const MAX_SCALE = 35;

/** How the departments look, and what that earns. */
export class DecorationTab extends TabPanelBase<'ZhuangXiuUI'> {
  private records: readonly DecorationRecord[] = [];

  protected override onOpen(): void {
    const { scope } = this;
    const { view_tab2 } = this.view;
    const player = app.player;
    view_tab2.visible = true;
    view_tab2.list_gh.itemRender = DecorationRow;
    view_tab2.list_gh.elasticDistance = 100;
    // A department at level 0 is left out. This is decided on opening only; later updates change
    // the levels but not the choice of records.
    this.records = departments
      .map((id) => new DecorationRecord(id))
      .filter((record) => record.beautifulLv !== 0);
    // The benefit and the items affect only what the rows compute while drawing, so a redraw is
    // enough. The decoration level is stored in the records and has to be read again first.
    scope.watch(player, 'BuildBenefit', this.apply);
    scope.watch(player, 'BuildDecorateLv', this.updateLevels);
    scope.watch(player, ['BanknoteBenefit', 'CompanyScale'], this.showCompany);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.apply);
    scope.tap(view_tab2.btn_lt, this.showPremises);
    this.showCompany();
    this.apply();
    this.openEffList(view_tab2.list_gh);
  }

  protected override onClose(): void {
    const { view_tab2 } = this.view;
    view_tab2.visible = false;
    view_tab2.list_gh.array = [];
  }

  override layout(): void {
    const { box_list, list_gh } = this.view.view_tab2;
    // The list moves up by the top offset and also grows by it, so its lower edge shifts with the
    // bottom offset alone.
    box_list.y = places.list - app.top_offsetY;
    list_gh.height = places.height + app.top_offsetY + app.bottom_offsetY;
  }

  private apply(): void {
    this.view.view_tab2.list_gh.array = [...this.records];
  }

  private updateLevels(): void {
    // All records are read before the list is assigned, so that the rows find the new level and
    // isRefresh already set.
    for (const record of this.records) record.update();
    this.apply();
  }

  private showCompany(): void {
    const { label_qyxy, view_dw0, view_dw1 } = this.view.view_tab2;
    const player = app.player;
    const scale = player.GetCompanyScale();
    label_qyxy.text = `${TextHelper.sampleNum(player.GetBanknoteBenefit())}/时`;
    showJieQu(view_dw0, scale);
    // At scale 33 the next one shown is 34; from scale 34 on, 0 is passed instead.
    showJieQu(view_dw1, scale + 1 < MAX_SCALE ? scale + 1 : 0);
  }

  private showPremises(): void {
    app.uiRoot.general.open(PageId.FURNITURE_LT);
  }
}
