/*
 * Shows the day's gigs and the chest that their total score fills. Three stages follow from the
 * player's data: before the period begins there is a button to start it, then judge and lineup
 * have to be settled, and then the five places appear. Taps send requests or open other pages,
 * while `updateUI` and `updateReward` redraw from the changed fields and settle the requests that
 * wait. The places themselves come ready made from `tonggaoMgr`, which reports their changes
 * through `handel`.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { PageBase } from '../../../ui/page/PageBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { ToggleTip } from '../../../ui/page/tools/ToggleTip';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import { showRules } from '../../../ui/root/showRules';
import { GigTaskRow } from './GigTaskRow';
import { chestOf, config, GigRequest, GigState, isChestReady } from './gigs';
import { askGigs } from './requests';
import { TonggaoMgr } from './TonggaoMgr';

const PRIVILEGE = 3;
const RULES = 33;
const TIP_TIME = 4000;
const [PREVIEWS, CHEST_ITEMS] = [5, 3];
/** What other pages show of gigs. */
const [PREVIEW_OF_GIGS, BONUS_OF_GIGS] = [1, 2];
/**
 * Opens the reset page for the whole day. `GigTaskRow` opens the same page with 0 and a slot, to
 * finish a single gig.
 */
const RESET = 1;

/** Pages that need a judge. */
const LATER = [
  PageId.TONGGAO_JUDGES_PAGE,
  PageId.TONGGAO_SELECT_LINEUP_PAGE,
  PageId.TONGGAO_JQTG_PAGE,
  PageId.TONGGAO_RESET_PAGE,
];

/** The gigs of a day, and the chests that their score opens. */
export class TonggaoPage extends PageBase {
  override readonly viewName = 'TongGaoUI';
  protected override _asset = ['tonggao', 'baoxiang'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  protected override _isTweenOpen = false;

  private chest!: RewardRow;
  private chestTip!: ToggleTip;
  /** The places slide in only once. */
  private isFirst = true;
  private readonly starting = this.scope.asking();
  /**
   * Holds the id of the chest that was asked for.
   */
  private readonly claiming = this.scope.asking<number>();

  protected override onOpen(): void {
    const { view, scope } = this;
    const { handel, tgList } = app.tonggaoMgr;
    this.initMoneyView();
    this.initGridView('view_reward{0}', 0, PREVIEWS, true);
    this.chest = new RewardRow(view.view_reward_yl, 'view{0}', 0, CHEST_ITEMS, true);
    // A tap on the hints hides them, and so does the button that shows them.
    this.chestTip = new ToggleTip(view.view_reward_yl, view.view_reward_yl, TIP_TIME);
    const forceTip = new ToggleTip(view.image_force_tip, view.box_tip, TIP_TIME);
    view.view_reward_yl.visible = view.box_tip.visible = true;
    // Both tips and the chest's row are cleared with the page, so nothing of them outlives it.
    for (const part of [this.chest, this.chestTip, forceTip]) scope.add(() => part.clear());

    scope.result('OPRATE_STAR_TONGGAO_TASK_SUCCESS', this.onReward);
    scope.result('OPRATE_STAR_TONGGAO_EXP_SUCCESS', this.onReward);
    scope.listen(handel, TonggaoMgr.EVENT_UPDATE_TONGGAO, this.updateUI);
    scope.watch(app.player, ['TongGaoBoxId', 'StarTongGaoAllScore'], this.updateReward);
    // The bytes tell whether the period has begun, and the other field holds the lineup; either
    // can move the page to another stage.
    scope.watch(app.player, ['StarTongGaoByte', 'TongGaoSzInfo'], this.updateUI);
    scope.watch(app.player, 'PrivilegeGiftTime', this.showPrivilege);

    scope.tap(view.btn_open, this.start);
    scope.tap(view.view_reward, this.onChest);
    scope.tap(view.image_tip, showRules, [RULES]);
    scope.tap(view.btn_reward_yl, this.showPreview);
    scope.tap(view.btn_tips, this.showBonuses);
    scope.tap(view.btn_reset, this.reset);
    scope.tap(view.image_tq, this.showOffer);

    view.list.itemRender = GigTaskRow;
    view.list.selectEnable = false;
    const now = app.now;
    // Time may have run out while no cell was counting. Such gigs are still marked as arranged
    // though their end has passed, so the server is asked to bring them up to date.
    const isDue = tgList.some(({ id, state, time }) => id > 0 && state === GigState.ARRANGED && time < now);
    if (isDue) askGigs(GigRequest.UPDATE);
    this.showPrivilege();
    this.updateUI();
  }

  // What is shown.

  private updateUI(): void {
    const { box_open, box_task } = this.view;
    const { isOpen } = app.tonggaoMgr;
    box_open.visible = !isOpen;
    box_task.visible = isOpen;
    if (isOpen) {
      // That the period is open is itself the answer to `start`.
      this.starting.answered();
      this.showTongGao();
      return;
    }
    // Whatever was begun yesterday is over.
    for (const page of LATER) app.uiRoot.general.close(page);
    // Before the start the rewards are a mere preview, with 0 in place of the amounts.
    this.updateGridView((config()?.award_show ?? []).flatMap((item) => [item, 0]));
  }

  private showTongGao(): void {
    const { list, box_reset, image_reset } = this.view;
    const { general } = app.uiRoot;
    const { islineup, tgList } = app.tonggaoMgr;
    // Stands before the check of the lineup, so chest and score are right even while somebody is
    // missing.
    this.updateReward();
    if (islineup) {
      box_reset.visible = false;
      // Returns with `isFirst` still set, so the places slide in once the lineup is complete.
      list.array = [];
      // Whoever chooses the lineup has seen the judge.
      if (!general.isOpened(PageId.TONGGAO_SELECT_LINEUP_PAGE)) general.open(PageId.TONGGAO_JUDGES_PAGE);
      return;
    }
    list.array = tgList;
    if (this.isFirst) this.openEffList(list);
    this.isFirst = false;
    const isDone = tgList.every(({ state }) => state === GigState.COMPLETED);
    // The box pops up just when it turns visible; without the second condition, later updates
    // would repeat the effect.
    if (isDone && !box_reset.visible) ButtonTween.openBox(image_reset);
    box_reset.visible = isDone;
  }

  private updateReward(): void {
    const { view } = this;
    const data = app.player;
    const chest = chestOf(data);
    if (!chest) return;
    // The id moves on when a chest is taken, so a claim for chest 4 is settled once the player's
    // id is 5.
    this.claiming.answered((claimed) => claimed < data.GetTongGaoBoxId());
    const score = data.GetStarTongGaoAllScore();
    view.label_progressBar.text = `通告评分：${TextHelper.sampleNum(score)}/${TextHelper.sampleNum(chest.score)}`;
    // A score of 150 for a chest at 100 fills the bar to 1 and no further. A chest that needs no
    // score leaves it at 0, which avoids dividing by zero.
    view.progressBar.value = chest.score > 0 ? Math.min(score / chest.score, 1) : 0;
    view.label_force.text = `通告能力评分：${TextHelper.sampleNum(app.tonggaoMgr.getLineupForce())}`;
    this.chest.update(chest.reward);
    const { image_icon, wei } = view.view_reward;
    image_icon.skin = `${AssetPath.ui}baoxiang/tu_bx2${chest.isLeft ? '' : '_1'}.png`;
    // Every change of the score comes through here, so an animation that already runs is left
    // alone and does not start over.
    if (!isChestReady(data)) wei.gotoAndStop(0);
    else if (!wei.isPlaying) wei.play();
  }

  private showPrivilege(): void {
    const { image_tq } = this.view;
    const isActive = app.player.isActivePrivilege(PRIVILEGE);
    image_tq.skin = `${AssetPath.ui}tonggao/tu_tqyjh${isActive ? '' : '2'}.png`;
    // Once the privilege is active there is nothing left to offer, and the picture takes no more
    // taps.
    image_tq.mouseEnabled = !isActive;
  }

  private onReward({ rewards }: OperationResult): void {
    // Both results that lead here may come without rewards, and then no window is shown.
    if (rewards.length > 0) app.uiRoot.topUnder.showReward(rewards, null, true);
  }

  // What the player does.

  private start(): void {
    if (!app.tonggaoMgr.isOpen) this.starting.ask(true, () => askGigs(GigRequest.OPEN));
  }

  private onChest(): void {
    // One tap, two meanings: a chest that is ready is claimed, any other shows or hides the hints
    // of what it holds.
    if (isChestReady(app.player))
      this.claiming.ask(app.player.GetTongGaoBoxId(), () => askGigs(GigRequest.CHEST));
    else this.chestTip.isShow = !this.chestTip.isShow;
  }
  private showPreview(): void {
    app.open(PageId.COMMON_REWARDSHOW, PREVIEW_OF_GIGS);
  }
  private showBonuses(): void {
    app.open(PageId.PROFIT_TIPS_PAGE, BONUS_OF_GIGS);
  }
  private showOffer(): void {
    openPage(PageId.GIFTS_PRIVILEGE_PAGE);
  }
  private reset(): void {
    app.open(PageId.TONGGAO_RESET_PAGE, RESET);
  }
}
