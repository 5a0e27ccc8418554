/*
 * Shows one company tree, the player's own or a guild member's, and lets the player water it, pick
 * it or invite the guild to help. The owner set by setData decides which tree refresh reads and
 * which request the delayed senders use. Watched player values and changes in the guild lead back
 * to refresh, which redraws the page and stores the tree for the tap handlers. A ripe tree also
 * starts a countdown, whose remainTime tells pick whether there is still time. Watering and
 * picking play an animation first and send when ACTION_MS is over.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { EngineEvent, timer } from '../../../engine';
import type { GroupMember } from '../../../features/guild/records/GroupMember';
import { Sync } from '../../../net/Sync';
import { isMe } from '../../../objects/player/isMe';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { MemberTree, OwnTree, offerMorePicks } from './requests';
import { type CompanyTree, hasPicksLeft, isRipe, ownTree, stageOf, tendingLimit, treeOf } from './treeRules';

const MARKS = 5;
/** The growth bar, in which the marks of the stages stand. */
const BAR = { perPercent: 5.1, end: 514 };
/**
 * width is that of the reward background with four cells; each missing cell takes 72 off.
 */
const REWARDS = { cells: 4, width: 321, cell: 72 };
/** How long watering and picking take before the server hears of them. */
const ACTION_MS = 1000;
/**
 * Longer than the 1000 ms after which the invitation page closes itself, so the friends page
 * follows it.
 */
const INVITATION_MS = 1500;

/** One company tree: the player tends it until its fruit is ripe, and picks that. */
export class PlantMainPage extends PageBase {
  override readonly viewName = 'QiYeZhiSen_QYZSUI';
  protected override _asset = [`${AssetPath.atlas_ui}qiyezhisen.atlas`];
  protected override _isTweenOpen = false;

  /** Of whom the tree is; empty for the player himself. */
  private owner = '';
  private tree: CompanyTree | undefined;
  private rewards: ItemTipGrid[] = [];
  /**
   * Empty until the first drawing, which is how showTree tells the first picture from a change.
   */
  private shownPicture = '';
  private remainTime = 0;

  /** Shows the tree of a guild member, or the own one. */
  setData(guid?: string): void {
    // The player's own guid becomes the empty owner too, so his tree takes the same path however
    // it was asked for.
    this.owner = guid && !isMe(guid) ? guid : '';
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    for (const box of [view.box_click, view.box_reward, view.box_water]) box.visible = false;
    this.rewards = Array.from({ length: REWARDS.cells }, (_, i) => new ItemTipGrid(view[`item_reward_${i}`]));
    scope.add(() => {
      for (const cell of this.rewards) cell.clear();
    });
    scope.watch(player, 'TreeExp', this.refresh);
    scope.watch(
      player,
      ['TreeNurse', 'TreeQuality', 'TreeExtract', 'TreeExtracted', 'PlayerBit'],
      this.refresh,
    );
    const { groupMgr } = app;
    if (groupMgr) scope.listen(groupMgr, EngineEvent.CHANGE, this.refresh);
    scope.tap(view.view_reward, this.toggleRewards);
    scope.tap(view.btn_water, this.water);
    scope.tap(view.btn_invite, this.invite);
    scope.tap(view.btn_pick, this.pick);
    scope.tap(view.image_unripe, () => app.showTip('果实还没有成熟哟~'));
    this.refresh();
    this.addWeakGuide(QuestType.WATERING, false, 'btn_water');
    this.updateTask();
  }

  /**
   * Undefined when the guid isn't in the guild list, in which case refresh stops before it draws
   * the tree.
   */
  private get member(): GroupMember | undefined {
    return app.groupMgr.allMember.find(({ guid }) => guid === this.owner);
  }

  private refresh(): void {
    const { view, owner } = this;
    // Hidden first, so the early returns below leave none of them showing.
    for (const node of [view.lab_pick_count, view.btn_invite, view.image_unripe, view.box_pick])
      node.visible = false;
    const limit = tendingLimit();
    if (limit === undefined) return;
    const { member } = this;
    const tree = owner ? member && treeOf(member) : ownTree();
    if (!tree) return;
    this.tree = tree;
    const isGrown = isRipe(tree);
    // Someone else's tree counts as invited, which keeps the invite button for the player's own
    // tree.
    const isInvited = !!owner || wasInvitedToday();
    view.txt_water_times.visible = !owner;
    view.txt_water_times.text = `今日可养护${app.player.GetTreeNurse()}/${limit}次`;
    view.btn_invite.visible = !isGrown && !isInvited;
    view.image_unripe.visible = !isGrown && isInvited;
    view.box_pick.visible = isGrown;
    view.btn_water.visible = !isGrown;
    const stage = stageOf(tree);
    if (!stage) return;
    if (isGrown) this.startCountDown(tree.end);
    else {
      // Otherwise a countdown from an earlier ripe tree would overwrite the stage name.
      timer.clear(this, this.countDown);
      view.txt_plant_state.text = stage.name;
    }
    this.showTree(`${AssetPath.ui}qiyezhisen/${stage.show}.png`);
    this.showRewards(owner ? stage.pluck_reward_2 : stage.pluck_reward_1);
    view.txt_per.text = `${tree.growth}%`;
    view.pro_bar.value = tree.growth / 100;
    for (let i = 0; i < MARKS; i++) this.showMark(i, TemplateStore.data.tb_tree?.[i]);
  }

  /** A tree that has grown does so before the player's eyes. */
  private showTree(picture: string): void {
    const { view, shownPicture } = this;
    // The first picture and an unchanged one are set at once; a new one waits for the animation
    // sj.
    if (!shownPicture || picture === shownPicture) {
      view.img_state.skin = picture;
      this.shownPicture = picture;
      return;
    }
    // Stored before the animation starts, because showGrown reads it when sj completes.
    this.shownPicture = picture;
    view.sj.once(EngineEvent.COMPLETE, this, this.showGrown);
    view.sj.play(0, false);
  }

  private showGrown(): void {
    // Covers a completion that arrives when the view is gone.
    if (!this.view) return;
    this.view.img_state.skin = this.shownPicture;
    this.view.bz.play(0, false);
  }

  private showRewards(list: readonly number[] = []): void {
    const { cells, width, cell } = REWARDS;
    // The list holds two numbers per reward: six numbers fill three cells, and the background
    // shrinks to 321 - 72 = 249.
    const count = Math.min(Math.floor(list.length / 2), cells);
    this.rewards.forEach((grid, i) => {
      grid.viewUI.visible = i < count;
      if (i < count) grid.setData(list[2 * i], list[2 * i + 1]);
    });
    this.view.image_reward_bg.width = width - cell * (cells - count);
  }

  private showMark(index: number, stage: Row<'tb_tree'> | undefined): void {
    const { view } = this;
    const [mark, label] = [view[`img_stage_${index}`], view[`lab_stage_${index}`]];
    // A missing stage and one with water 0 both go without a mark.
    const isShown = !!stage?.water;
    mark.visible = isShown;
    label.visible = isShown;
    if (!isShown) return;
    // At 40 percent a mark stands at 5.1 * 40 = 204; the last one is put at 514 whatever its
    // percentage.
    mark.x = index < MARKS - 1 ? BAR.perPercent * stage.water : BAR.end;
    label.x = mark.x - label.width / 2;
    label.text = `${stage.water}%`;
  }

  private startCountDown(end: number): void {
    // An end already past gives 0, so the first tick shows 0 and stops the timer.
    this.remainTime = Math.max(end - app.now, 0);
    this.scope.everySecond(this.countDown);
  }

  private countDown(): void {
    const { view, remainTime } = this;
    const isOver = remainTime <= 0;
    view.txt_plant_state.text = `采摘时间:${isOver ? 0 : Sync.getTimeShortStr2(remainTime)}`;
    if (isOver) timer.clear(this, this.countDown);
    this.remainTime = Math.max(remainTime - 1, 0);
  }

  private toggleRewards(): void {
    const { box_reward } = this.view;
    box_reward.visible = !box_reward.visible;
    if (box_reward.visible) ButtonTween.openBox(box_reward);
  }

  private water(): void {
    const { view, owner, tree } = this;
    if (!tree) return;
    if (isRipe(tree)) app.showTip('果实已经成熟咯~');
    else if (tree.isWatered) app.showTip(owner ? '今天已经浇过了~' : '今日浇水次数已用完咯~');
    else {
      view.box_water.visible = true;
      view.js.play(0, false);
      timer.once(ACTION_MS, this, this.sendWater);
    }
  }

  private sendWater(): void {
    const { owner } = this;
    this.view.box_water.visible = false;
    if (owner) app.network.call_tree_targe_opt(MemberTree.WATER, owner);
    else app.network.call_planting_tree(OwnTree.TEND);
  }

  private invite(): void {
    const { view } = this;
    const { general } = app.uiRoot;
    if (!app.player.GetJiTuanGuid()) {
      app.showTip('快去加入商会邀请好友一起浇水吧~');
      general.open(PageId.GROUP_JOIN_PAGE);
      return;
    }
    // Swapped by hand at once; the time stored below makes wasInvitedToday give the same result on
    // the next refresh.
    view.btn_invite.visible = false;
    view.image_unripe.visible = true;
    const now = Math.floor(app.now);
    app.clientDataRemoteMgr.setIntFieldData(ClientData.CLIENTDATA_TREE_INVEST_TIME, now);
    app.network.call_planting_tree(OwnTree.INVITE);
    // The wait starts when the invitation page opens; showFriends then leaves this page for the
    // list of members.
    general.open(PageId.PLANT_INVITE_PAGE, () => timer.once(INVITATION_MS, this, this.showFriends));
  }

  private showFriends(): void {
    app.uiRoot.general.open(PageId.PLANT_FRIENDS_PAGE);
    this.close();
  }

  private pick(): void {
    const { tree } = this;
    if (!tree) return;
    // The order decides which message wins: no picks left, then time over, then already picked.
    if (!hasPicksLeft()) offerMorePicks(true);
    else if (this.remainTime <= 0) app.showTip('采摘时间结束咯~');
    else if (tree.isPicked) app.showTip('已采摘过咯~');
    else {
      this.view.cz.play(0, false);
      timer.once(ACTION_MS, this, this.sendPick);
    }
  }

  private sendPick(): void {
    const { owner } = this;
    if (owner) app.network.call_tree_targe_opt(MemberTree.PICK, owner);
    else app.network.call_planting_tree(OwnTree.PICK);
  }
}

/**
 * Compares the stored time with now by day, so an invitation stops counting when the day changes,
 * not after 24 hours. A time of 0 counts as no invitation.
 */
function wasInvitedToday(): boolean {
  const time = app.clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_TREE_INVEST_TIME);
  return time > 0 && Sync.IsSameday(time, app.now);
}
