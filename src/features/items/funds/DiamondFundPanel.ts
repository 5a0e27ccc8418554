/*
 * Builds claims from the fund table, the company level and the player's flags, and shows them
 * together with the state of the purchase. A change of flags runs showBought, which switches the
 * buttons and ends in showRows. That fills the list and adds up what buying now would pay. The
 * count of all purchases and the welfare mark are kept up to date on their own.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Node } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageId } from '../../../ui/registry/PageId';
import { ClaimPanel } from './ClaimPanel';
import type { Claim } from './claims';
import { DiamondFundRow } from './DiamondFundRow';

const LIST_HEIGHT = 553;
/**
 * Flag 0 stands for the purchase itself, while the paid rewards use their row id in the same
 * flags, so no row may have the id 0.
 */
const BOUGHT = 0;

type FundRow = Row<'tb_jijin'>;

/** The fund that pays diamonds as the company grows. */
export class DiamondFundPanel extends ClaimPanel<'activity.ZuanShiJiJinUI', FundRow> {
  protected override readonly parts = [this.view.list_jj, LIST_HEIGHT, this.view.box_get] as const;

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    const { activityMgr, globalMgr, uiRoot } = app;
    // Must be set before showBought fills the list.
    view.list_jj.itemRender = DiamondFundRow;
    scope.watch(activityMgr, ['ActJiJinFlag', 'ActJiJinBaseFlag'], this.showBought);
    scope.watch(activityMgr, 'ActJiJinCountFlag', this.showWelfare);
    scope.watch(globalMgr.globalObj, 'JiJinBuyTatalCount', this.showCount);
    scope.tap(view.btn_buy, () => uiRoot.general.open(PageId.HUODONGDATING_STOCKTIP));
    scope.tap(view.btn_already, () => app.showTip('您已购买过了哟~'));
    scope.tap(view.btn_qmfl, () => uiRoot.general.open(PageId.HUODONGDATING_QMFL));
    scope.tap(view.btn_one_key, this.claimAll);
    this.showCount();
    this.showBought();
    // Stretched after creation, because shine returns the effect with its place set but its scale
    // untouched.
    this.shine(view.btn_buy, 'EFFECT_GOTO_RECHARGE', -26, -29).scale.set(0.8, 1);
    this.shine(view.box_jj, 'EFFECT_JIJIN_BX', 185, 108);
  }

  private shine(place: Node, name: 'EFFECT_GOTO_RECHARGE' | 'EFFECT_JIJIN_BX', x: number, y: number) {
    const effect = new EffectSprite(EffectTable[name]);
    effect.blendMode = 'add';
    effect.position.set(x, y);
    place.addChild(effect);
    effect.play(true);
    // Each opening makes new effects, so the scope is given the task of destroying them.
    this.scope.add(() => effect.destroy());
    return effect;
  }

  private showCount(): void {
    const sold = Math.floor(app.globalMgr.globalObj.GetJiJinBuyTatalCount());
    this.view.lab_buycount.text = `已累计购买:${TextHelper.sampleNum(sold)}次`;
    // The mark is refreshed along with the count, as well as when the welfare flags change.
    this.showWelfare();
  }

  private showWelfare(): void {
    this.view.img_point.visible = app.activityMgr.QMFLRed();
  }

  private showBought(): void {
    const { btn_buy, btn_already, btn_one_key } = this.view;
    const isBought = app.activityMgr.GetActJiJinFlag(BOUGHT);
    btn_buy.visible = !isBought;
    btn_already.visible = btn_one_key.visible = isBought;
    // The purchase window has no more use once the flag arrives, so it is closed from here.
    if (isBought) app.uiRoot.general.close(PageId.HUODONGDATING_STOCKTIP);
    this.showRows();
  }

  protected override showRows(): void {
    super.showRows();
    const { txt_diamond_now: label, list_jj } = this.view;
    // Adds up the paid diamond rewards of the levels already reached. Two such rows with 300 and
    // 500 give 800. After the purchase no row passes the filter, the sum is 0 and the label
    // disappears.
    const diamonds = this.claims()
      .filter(
        ({ isReached, isBought, row }) => isReached && !isBought && row.reward[0] === itemIds.ITEM_DIAMOND,
      )
      .reduce((sum, { row }) => sum + row.reward[1], 0);
    label.visible = diamonds > 0;
    label.text = `现在购买立即可获得${TextHelper.sampleNum(diamonds)}钻石`;
    this.openEffList(list_jj);
  }

  protected override claims(): Claim<FundRow>[] {
    const { activityMgr } = app;
    const level = app.player.GetCompanyLv();
    const isBought = activityMgr.GetActJiJinFlag(BOUGHT);
    return TemplateStore.data.tb_jijin.filter(Boolean).map((row, index) => ({
      row,
      index,
      isBought,
      isFreeTaken: activityMgr.GetActJiJinBaseFlag(row.id),
      isPaidTaken: activityMgr.GetActJiJinFlag(row.id),
      isReached: level >= row.level,
    }));
  }

  protected override askForAll(): void {
    // Here the sign for all rows comes second, after an id of 0; in the request of the pass it
    // comes first.
    app.network.call_jijin(0, 1);
  }
}
