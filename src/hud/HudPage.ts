import { app } from '../core/base/app';
import { SoundMgr } from '../core/base/assets/SoundMgr';
import { StringUtil } from '../core/base/text/StringUtil';
import { TextHelper } from '../core/base/text/TextHelper';
import { PlayerData } from '../objects/player/PlayerData';
import { PageBase } from '../ui/page/PageBase';
import { PageId } from '../ui/registry/PageId';

const { PLAYERDATA_STR_NAME, PLAYERDATA_STR_HEAD, PLAYERDATA_INT_COMPANY_LV } = PlayerData;

/** The main screen, which lies over the city from login to logout. */
export class HudPage extends PageBase {
  override readonly viewName = 'HudUI';
  protected override _isModal = false;
  protected override _isTweenOpen = false;
  protected override _isPlayOCSound = false;

  protected override onOpen(): void {
    const { btn_set, btn_notice } = this.view;
    const player = app.objectMgr.mainPlayerData;
    this.initMoneyView();
    this.scope.tap(btn_set, this.openPage, [PageId.SETTING_PAGE]);
    this.scope.tap(btn_notice, this.openPage, [PageId.NOTICE_PAGE]);
    this.scope.watchText(player, PLAYERDATA_STR_NAME, this.updatePlayerInfo);
    this.scope.watchText(player, PLAYERDATA_STR_HEAD, this.updatePlayerInfo);
    this.scope.watch(player, PLAYERDATA_INT_COMPANY_LV, this.updatePlayerInfo);
    this.updatePlayerInfo();
    app.soundMgr.playMusic(SoundMgr.MUSIC_BACKGROUND);
  }

  private updatePlayerInfo(): void {
    const { label_Name, image_Head, txt_lv } = this.view;
    const player = app.objectMgr.mainPlayerData;
    label_Name.text = TextHelper.getPlayerName(player.GetName());
    image_Head.skin = StringUtil.safeDecode(player.GetHead());
    txt_lv.text = `LV.${player.GetCompanyLv()}`;
  }

  private openPage(pageId: number): void {
    app.uiRoot.general.open(pageId);
  }
}
