/*
 * Runs the first tab of the department, where a brand goes from search through preparation to the
 * market. Every change event of the business manager leads to a refresh, which copies the
 * manager's brand and picks the part of the view that fits its state. Taps send requests through
 * one shared question, so preparation and market requests are held back while an answer is
 * awaited. The results of those two requests have their own handlers, which animate the progress
 * or show the reward. An invitation held back for a market request has to be let in again, at the
 * latest when the panel closes.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { Sync } from '../../../net/Sync';
import { itemIds } from '../../../objects/player/itemIds';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { rewardThen } from '../../../ui/page/services/rewardThen';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { UIColor } from '../../../ui/registry/UIColor';
import { PageState, UIEvent } from '../../../ui/registry/UIEvent';
import { isWanted } from '../../../ui/root/gates';
import { BrandCard } from '../BrandCard';
import { BusinessMgr } from '../BusinessMgr';
import { type Brand, BrandState, marketTime, progressOf, qualityOf, termsOf } from '../endorsements';
import { Preparation } from './Preparation';

const { BM_TYPE_TGB } = PlayerData;
const POLICY = 7;
/**
 * Goes to setData1 of the main page, so it must stay equal to BusinessMainPage.TAB_DYGL.
 */
const MANAGEMENT = 1;
/**
 * Tells a first search from a repeated one: BusinessSeekPage sends 1 in the same request.
 */
const NEW = 0;
const [PREVIEWS, REWARDS] = [5, 3];
/** The server has this long to find another brand before the one that is there is offered again. */
const PATIENCE = 3000;

/**
 * Looked up at each call, and it may yield nothing, so callers bring their own fallbacks.
 */
const config = () => TemplateStore.getBusiness_configTempById(1);

/** Looks for a brand, prepares it and puts it on the market. */
export class BrandEndorsePanel extends TabPanelBase<'ShangWuBuUI'> {
  /**
   * The manager's brand as of the last refresh. The handlers judge by this copy.
   */
  private brand: Brand | null = null;
  private card!: BrandCard;
  private preparation!: Preparation;
  private previews!: RewardRow;
  private rewards: readonly RewardRow[] = [];
  private readonly question = this.scope.asking<'brand' | 'budget' | 'market'>(this.letInvite);
  /** The reward of an endorsement comes before the invitation that it may bring. */
  private letIn: (() => void) | undefined;

  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_ppdy.visible = true;
    view.btn_discard.visible = false;
    // The box itself takes no clicks. The tap goes to box_check, so that toggleAuto can refuse it
    // before the tick changes.
    view.checkBox.selected = view.checkBox.mouseEnabled = false;
    view.txt_ability.text = `业务能力：${TextHelper.sampleNum(app.player.GetBuMenFight(BM_TYPE_TGB - 1))}`;
    const badge = new PolicyBadge(view.view_zc);
    badge.init(POLICY);
    this.card = new BrandCard(view.view_brand);
    this.preparation = new Preparation(view);
    this.previews = new RewardRow(view, 'view_item{0}', 0, PREVIEWS, true);
    // The same reward is shown in two places, once beside the preparation and once beside the
    // market button, so there are two rows of three cells.
    this.rewards = ['view_train{0}', 'view_input{0}'].map((name) => new RewardRow(view, name, 0, REWARDS));
    for (const part of [badge, this.card, this.preparation, this.previews, ...this.rewards])
      scope.add(() => part.clear());

    scope.tap(view.btn_seek, this.seek);
    scope.tap(view.btn_add, this.addBudget);
    scope.tap(view.box_check, this.toggleAuto);
    scope.tap(view.btn_input, this.putOnMarket);
    scope.tap(view.image_tip, this.showGrades);
    scope.listen(app.businessMgr.handel, BusinessMgr.BUSINESS_CHANGED, this.refresh);
    scope.listen(app.uiRoot, UIEvent.PAGE_OPEN_CLOSE, this.onPage);
    scope.watch(app.player, ['Banknote', 'ShangWuHeTong'], this.showPrices);
    scope.result('OPRATE_SWB_PACKAGING', this.onBudget);
    scope.result('OPRATE_SWB_POPULARIZE', this.onMarket);
    this.refresh();
  }

  protected override onClose(): void {
    this.letInvite();
    this.view.box_ppdy.visible = false;
  }

  /**
   * Lets a held invitation in at most once: the function is dropped after the call, so further
   * calls do nothing.
   */
  private letInvite(): void {
    this.letIn?.();
    this.letIn = undefined;
  }

  // What is shown.

  private refresh(): void {
    const { view } = this;
    const { brand } = app.businessMgr;
    // Has to come before the rest, because present and pointAtWork read the field and not the
    // manager.
    this.brand = brand;
    view.box_seek.visible = !brand;
    // A brand in state FOUND shows neither box: the search box needs no brand at all, and this one
    // needs an accepted brand. The pages opened by present take over meanwhile.
    view.box_brand.visible = brand?.state === BrandState.ACCEPTED;
    // A search counts as answered only once there is a brand. A refresh for another reason leaves
    // the question open.
    if (this.question.answered((what) => what === 'brand' && !!brand)) this.preparation.forget();
    if (!brand) {
      this.preparation.forget();
      this.showSearch();
    } else if (brand.state === BrandState.FOUND) {
      this.preparation.forget();
      this.present();
    } else this.showBrand(brand);
    this.pointAtWork();
  }

  /** Shows what the main quest takes next. */
  private pointAtWork(): void {
    const { brand } = this;
    if (!isWanted(QuestType.ENDORSEMENTS) || brand?.state === BrandState.FOUND) return;
    // With 40 of 100 points the progress is 0.4 and the guide points at btn_add; at 100 it points
    // at btn_input.
    const next = !brand ? 'btn_seek' : progressOf(brand) < 1 ? 'btn_add' : 'btn_input';
    app.uiRoot.general.getPage(PageId.BUSINESS_MAIN_PAGE)?.addGuideEffect(next);
  }

  /** The brand that has been found shows itself, after a moment. */
  private present(): void {
    const { general } = app.uiRoot;
    // Checked here and not by the callers, since the timer in onPage calls this later, when the
    // brand may have been accepted or its page may be open again.
    if (this.brand?.state !== BrandState.FOUND || general.isOpened(PageId.BUSINESS_SEEK_PAGE)) return;
    general.open(PageId.BUSINESS_ANI_PAGE);
  }

  /** Another brand was asked for. Without an answer the old one is still there. */
  private onPage(_layer: unknown, pageId: number, state: number): void {
    // This also runs after an accepted offer. It does no harm then, because present returns unless
    // the state is still FOUND.
    if (pageId === PageId.BUSINESS_SEEK_PAGE && state === PageState.CLOSED)
      timer.once(PATIENCE, this, this.present);
  }

  private showSearch(): void {
    // The configuration lists bare item ids, while the row takes item and count in turn: [11, 12]
    // becomes [11, 0, 12, 0].
    this.previews.update((config()?.award_show ?? []).flatMap((item) => [item, 0]));
    this.view.txt_desc.text =
      '   通过商务部寻找市面上有合作意愿的公司进行合作，通过代言广告提升艺人、产品知名度达到双赢效果，广告完成度达到100 % 后可通过市场投放来赚取奖励。';
    this.showPrices();
  }

  private showBrand(brand: Brand): void {
    const { view, rewards } = this;
    const reward = app.businessMgr.getWcReward(qualityOf(brand));
    // Exactly one of the two boxes is shown: the training box below full progress, the market box
    // from 1 on.
    const isReady = progressOf(brand) >= 1;
    view.box_train.visible = !isReady;
    view.box_input.visible = isReady;
    this.card.setData(brand);
    for (const row of rewards) row.update(reward);
    this.showPrices();
    if (!isReady) {
      this.preparation.show(progressOf(brand));
      return;
    }
    view.txt_desc1.text =
      '   经过一段时间的筹备，现在项目已经迎来了最后阶段，将其投放到市场中，为公司争取更多收益吧！';
    view.txt_time.text = Sync.getTimeShortStr2(marketTime(brand));
  }

  private showPrices(): void {
    const { txt_have, txt_seek, txt_price, image_price } = this.view;
    const { cost = [], max_swht = 0 } = config() ?? {};
    const contracts = app.businessMgr.getContractNum();
    const [item, notes] = this.budget;
    txt_have.text = `已拥有合同：${TextHelper.sampleNum(contracts)}/${TextHelper.sampleNum(max_swht)}`;
    txt_seek.text = TextHelper.sampleNum(cost[1] ?? 0);
    // Without a configured cost the comparison with undefined is false, so the text stays white
    // and shows 0.
    txt_seek.color = contracts < cost[1] ? UIColor.COLOR_COST_RED : UIColor.COLOR_WHITE;
    image_price.skin = `${AssetPath.icon}item_${item}.png`;
    txt_price.text = TextHelper.sampleNum(notes);
    txt_price.color = app.player.GetBanknote() >= notes ? UIColor.COLOR_GREEN : UIColor.COLOR_COST_RED;
  }

  private showGrades(): void {
    app.open(PageId.FAXING_FORCE_TIP_PAGE, BM_TYPE_TGB);
  }

  // The search.

  private seek(): void {
    const { uiRoot, itemMgr, network } = app;
    if (this.brand) return;
    // A failed check leads to the alert below, which offers to open the page on where contracts
    // come from and closes the department.
    if (itemMgr.checkItemCount(config()?.cost ?? [], 1, false)) {
      this.question.ask('brand', () => network.call_swb_search(NEW));
      return;
    }
    uiRoot.alert(
      '合同不足，请通过市场部发行玩法或公关部艺人动态玩法获取~',
      () => {
        uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(itemIds.ITEM_CONTRACT));
        uiRoot.general.close(PageId.BUSINESS_MAIN_PAGE);
      },
      '前往获取',
    );
  }

  // The preparation.

  private get budget(): readonly [item: number, count: number] {
    return [itemIds.ITEM_BANKNOTE, app.businessMgr.getBrandCostByScale()[0]];
  }

  private addBudget(): void {
    const { brand, question } = this;
    // Besides the button, the timer in onBudget calls this, so state and pending question are
    // checked anew each time. If the money runs out, no request goes out, no result follows, and
    // the automatic run ends by itself.
    if (brand?.state !== BrandState.ACCEPTED || question.isWaiting) return;
    if (app.itemMgr.checkItemCount(this.budget))
      question.ask('budget', () => app.network.call_swb_packaging());
  }

  private onBudget({ object: { cur, rate } }: OperationResult): void {
    const { brand, view } = this;
    this.question.answered((what) => what === 'budget');
    if (!brand) return;
    const need = termsOf(brand)?.need_exp ?? 0;
    // The progress comes from the points in the answer, not from the copied brand. With 30 of 120
    // it rolls to 0.25; more than needed is capped at 1, and a need of 0 counts as full.
    this.preparation.rollTo(need > 0 ? Math.min(cur / need, 1) : 1, rate !== 1);
    // The next payment waits for Preparation.ROLL, and is made only while the box is ticked and
    // points are lacking.
    if (view.checkBox.selected && cur < need) timer.once(Preparation.ROLL, this, this.addBudget);
  }

  private toggleAuto(): void {
    const { checkBox } = this.view;
    // The first row in table order that allows automatic payments gives the level needed. If that
    // is row 4, level 3 gets the alert and level 4 the tick. Without such a row the level is 0.
    // Switching off is never refused.
    const vip = TemplateStore.data.tb_vip?.find(({ business_automatic }) => business_automatic >= 1)?.id ?? 0;
    if (!checkBox.selected && app.player.GetVip() < vip) app.uiRoot.alertOpen(vip);
    else checkBox.selected = !checkBox.selected;
  }

  // The market.

  private putOnMarket(): void {
    const { brand, question } = this;
    const { businessMgr, network } = app;
    if (brand?.state !== BrandState.ACCEPTED || progressOf(brand) < 1 || question.isWaiting) return;
    // Whoever has no VIP level yet may do as much as the first one.
    const times = TemplateStore.getVipTempById(Math.max(app.player.GetVip(), 1))?.business_times ?? 0;
    // The count must be below the limit: with 5 times allowed, the player is refused once the
    // count is 5. A missing row or configuration gives a limit of 0, which refuses too.
    if (app.player.GetSwbSearchCount() >= times) app.showTip('完成次数不足~');
    else if (businessMgr.brandList.length >= (config()?.position ?? 0))
      app.showTip('当前项目存储数量已满，请先领取奖励~');
    else {
      // Held before the request goes out, so that an invitation coming along with the answer can't
      // appear ahead of the reward.
      this.letIn = businessMgr.holdInvite();
      question.ask('market', () => network.call_swb_popularize());
    }
  }

  private onMarket({ rewards }: OperationResult): void {
    const { letIn } = this;
    // The function moves to a local variable before anything else happens. Otherwise letInvite,
    // called for instance when the panel closes on the change of tab, could let the invitation in
    // before the reward has been shown.
    this.letIn = undefined;
    this.question.answered((what) => what === 'market');
    rewardThen(rewards, () => {
      app.uiRoot.general.getPage(PageId.BUSINESS_MAIN_PAGE)?.setData1(MANAGEMENT);
      letIn?.();
    });
  }
}
