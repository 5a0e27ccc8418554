/*
 * Shows the player's name, head, title and figures above three tabs that all draw into the page's
 * own view. Changes in the player's data redraw the upper part as a whole, while the tabs look
 * after their own boxes. A red mark tells of a reward to claim; it depends on the tasks and on the
 * open tab, so both bring it up to date. The buttons lead to the pages where name, head and title
 * are changed.
 */
import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { PlayerData } from '../../objects/player/PlayerData';
import { ownHead } from '../../ui/display/headPicture';
import { getChengHaoSkin } from '../../ui/display/pictures';
import { TabbedPageBase } from '../../ui/page/TabbedPageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { PlayerCompanyTab } from './PlayerCompanyTab';
import { PlayerHonorTab } from './PlayerHonorTab';
import { PlayerLevelTab } from './PlayerLevelTab';

/**
 * The level tab takes system icons from xitongkaiqi and the honour rows their pictures from
 * renwu_hz, so the page loads for its tabs as well.
 */
const atlases = ['gerenxinxi', 'xitongkaiqi', 'renwu_hz', 'chenghao'];
/** The sign of the sex stands before the name, which is centred. */
const nameStart = (name: string) => 176 + (294 - 24 * name.length) / 2;

/** The player's own page: who he is, how far his company has come, and what it is proud of. */
export class PlayerInfoPage extends TabbedPageBase {
  /**
   * These numbers are the keys of the tabs and are compared with the index that selectHandel
   * receives.
   */
  static readonly TYPE_ONE = 0;
  static readonly TYPE_TWO = 1;
  static readonly TYPE_THREE = 2;
  static readonly MAX_TYPE = 3;

  override readonly viewName = 'GeRenXinXiUI';
  protected override _asset = atlases.map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  protected override _isTweenOpen = false;

  protected override initTab(): void {
    // Each tab gets the page's view rather than one of its own, which is why it shows and hides a
    // box in it.
    this.addTabPage(PlayerInfoPage.TYPE_ONE, new PlayerLevelTab(this.view));
    this.addTabPage(PlayerInfoPage.TYPE_TWO, new PlayerCompanyTab(this.view));
    this.addTabPage(PlayerInfoPage.TYPE_THREE, new PlayerHonorTab(this.view));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    this.initMoneyView();
    const shown = ['TitlesId', 'PlayerBit', 'Sex', 'JieQu', 'Name', 'Head', 'Rahmen', 'Force'] as const;
    // One redraw serves all of these values, so a new field that depends on another value needs
    // its key in the list above.
    scope.watch(player, shown, this.updayaInfo);
    scope.watch(player, ['JieQuTaskId', 'JieQuTaskVal', 'JieQuTaskCount'], this.updateRed);
    scope.tap(view.btn_change, this.openPage, [PageId.PLAYER_CHANGE_INFO]);
    scope.tap(view.btn_tx, this.openPage, [PageId.CHANGE_HEAD]);
    scope.tap(view.btn_title, this.openPage, [PageId.CHANGE_TITLE_PAGE]);
    this.updayaInfo();
    this.useTabs(view.btn_tab);
  }

  protected override selectHandel(index: number): void {
    this.selectTab(index);
    // The box with the player gives way on the honour tab alone.
    this.view.box_player.visible = index !== PlayerInfoPage.TYPE_THREE;
    // One of the marks depends on the open tab, so it is set again after each switch.
    this.updateRed();
  }

  private updayaInfo(): void {
    const { view } = this;
    const player = app.player;
    const name = TextHelper.getPlayerName(player.GetName());
    const short = TextHelper.sampleNum;
    const isWoman = player.GetSex() === PlayerData.SEX_WOMAN;
    view.lab_jb.text = `${short(player.GetAppraisalFirstCount())}个`;
    view.lab_name.text = name;
    view.view_head.img_head.skin = ownHead();
    view.view_head.label_name.visible = false;
    view.view_vip.value = `${player.GetVip()}`;
    view.img_sex.skin = `${AssetPath.ui}tongyong/${isWoman ? 'tu_nv' : 'tu_nan'}.png`;
    // The start depends on the length of the name: three characters give 176 + (294 - 72) / 2 =
    // 287.
    view.img_sex.x = nameStart(name);
    view.lab_num.text = `ID:${player.GetPlayerId()}`;
    view.img_ch.skin = getChengHaoSkin(player.GetTitlesId());
    view.lab_ability.text = `能力:${short(player.GetForce())}`;
    view.lab_xy.text = `效益:${short(player.GetBanknoteBenefit())}/小时`;
    view.lab_sale.text = `销量评级:${player.GetJieQu()}`;
  }

  /** A task of the district can be claimed. */
  private updateRed(): void {
    const isDue = app.qiyeMgr.updateJiFenRed();
    this.view.img_red.visible = isDue;
    // This second mark stays away while the level tab is open.
    this.view.img_red_0.visible = isDue && this.selectIdx !== PlayerInfoPage.TYPE_ONE;
  }

  /**
   * One handler for the three buttons; each tap brings the id of its page.
   */
  private openPage(pageId: number): void {
    app.uiRoot.general.open(pageId);
  }
}
