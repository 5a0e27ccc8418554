import { app } from '../../core/app';
import { itemIds } from '../../objects/player/itemIds';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageClass } from '../registry/PageClass';
import { PageId } from '../registry/PageId';
import { openRecharge } from './openPage';

// Items that are money.
const { ITEM_DIAMOND, ITEM_DOLLAR, ITEM_BANKNOTE, ITEM_JINGPAIBI } = itemIds;

const DIAMONDS_MISSING = '需要buling~buling的钻石才可以如你所愿噢~';
/** The main quest that opens the growth funds. */
const FUNDS_OPEN = 6;

let hasOfferedFund = false;

/** Leads the player to where he gets more of what he lacks. */
export function showSources(item: number, needed = 0): void {
  const { general } = app.uiRoot;
  if (item === ITEM_DOLLAR) general.open(PageId.EXCHANGE_YYB_PAGE);
  else if (item === ITEM_BANKNOTE) general.open(PageId.EXCHANGE_DOLLAR_PAGE);
  else if (item === ITEM_JINGPAIBI) app.open(PageId.VIP_PAGE, 2);
  else if (item === ITEM_DIAMOND) offerDiamonds();
  else {
    app.showTip(`${TemplateStore.getItemTempById(item)?.name ?? ''}不足~`);
    app.open(PageId.ITEM_GET_TUJING, item, undefined, undefined, needed);
  }
}

/** Once in a run the player is offered a fund in place of a purchase. */
function offerDiamonds(): void {
  const { uiRoot, activityMgr } = app;
  const { general } = uiRoot;
  const hasFunds = PageClass.getPageClass(PageId.JIJIN_MASS_PAGE) && activityMgr.isActOpen(FUNDS_OPEN);
  if (!hasOfferedFund && hasFunds && !activityMgr.GetActJiJinFlag(0)) {
    hasOfferedFund = true;
    app.showTip(DIAMONDS_MISSING);
    app.open(PageId.JIJIN_MASS_PAGE, 1);
    return;
  }
  const recharge = () => {
    const held = general.getPage(PageId.VIP_PAGE);
    if (held) held.setData2(1);
    else openRecharge();
  };
  uiRoot.alert(DIAMONDS_MISSING, recharge, '我要充值');
}
