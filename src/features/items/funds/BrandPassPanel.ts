/*
 * Turns the reward table and the player's pass data into claims, one for each table row, and gives
 * them to the list. Changes of activity, purchase or taken rewards all lead to redraw, which
 * builds the claims afresh. The inherited claimAll uses the same claims to decide whether
 * askForAll is worth sending.
 */
import { app } from '../../../core/app';
import { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageId } from '../../../ui/registry/PageId';
import { BrandPassRow } from './BrandPassRow';
import { ClaimPanel } from './ClaimPanel';
import type { Claim } from './claims';

const { BIT_IS_BUY_ZHANLING } = PlayerData;
const LIST_HEIGHT = 608;

type PassRow = Row<'tb_jj_qypp_reward'>;

/** The pass of the season: activity brings rewards, and more of them to those who have bought it. */
export class BrandPassPanel extends ClaimPanel<'activity.QiYePinPai_1UI', PassRow> {
  /**
   * Set up after the base constructor has run, so the view is there; super.onOpen needs these
   * parts for its layout.
   */
  protected override readonly parts = [this.view.list_award, LIST_HEIGHT, this.view.image_btn] as const;

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    const player = app.player;
    // Comes before redraw, which fills the list with claims that this row class has to draw.
    view.list_award.itemRender = BrandPassRow;
    scope.tap(view.btn_buy, () => app.uiRoot.general.open(PageId.JIJIN_ZHANLING_REWARD));
    scope.tap(view.btn_one_key, this.claimAll);
    scope.tap(view.btn_go, () => app.uiRoot.general.open(PageId.DAILY_TASK_PAGE, undefined, undefined, view));
    scope.watch(player, ['ZhanLingExp', 'ZhanLingBit', 'ZhanLingPayBit'], this.redraw);
    scope.watch(player, 'PlayerBit', this.redraw, BIT_IS_BUY_ZHANLING);
    scope.watch(player, 'ZhanLingEndTime', this.countToReset);
    this.countToReset();
    this.redraw();
    this.openEffList(view.list_award);
  }

  private countToReset(): void {
    this.setTime(app.player.GetZhanLingEndTime(), '重置剩余时间：');
  }

  private redraw(): void {
    const { txt_num, image_gradeLock, btn_buy, btn_one_key } = this.view;
    const player = app.player;
    const isBought = player.GetPlayerBit(BIT_IS_BUY_ZHANLING);
    txt_num.text = `${player.GetZhanLingExp()}`;
    // Lock and purchase button go together, and the button for claiming everything takes their
    // place once the pass is bought.
    image_gradeLock.visible = btn_buy.visible = !isBought;
    btn_one_key.visible = isBought;
    this.showRows();
  }

  protected override claims(): Claim<PassRow>[] {
    const player = app.player;
    const isBought = player.GetPlayerBit(BIT_IS_BUY_ZHANLING);
    // Empty table entries are dropped first, so index counts the rows shown.
    return TemplateStore.data.tb_jj_qypp_reward.filter(Boolean).map((row, index) => ({
      row,
      index,
      isBought,
      isFreeTaken: player.GetZhanLingBit(row.id - 1),
      isPaidTaken: player.GetZhanLingPayBit(row.id - 1),
      isReached: player.GetZhanLingExp() >= row.fraction,
    }));
  }

  protected override askForAll(): void {
    // 1 asks for all rows and needs no id; a single row sends 0 and its id.
    app.network.call_zhanling_award(1, 0);
  }
}
