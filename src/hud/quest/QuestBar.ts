import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { timer } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { HtmlTextHelper } from '../../ui/display/HtmlTextHelper';
import { PageId } from '../../ui/registry/PageId';
import { QuestType } from '../../ui/registry/QuestType';
import { UIColor } from '../../ui/registry/UIColor';
import { makeOffers } from '../../ui/results/offers';
import { currentQuest } from '../../ui/root/gates';
import { openPage } from '../../ui/root/openPage';
import { HudPart } from '../HudPart';
import { isQuestDone, questGoal, questTitle } from './questText';

/** The guide that leads through the first recording. Before its end there is no quest to follow. */
const GUID_LUZHI = 2;
const TITLE_Y = 27;
const DONE = '已完成';
/** Quests about friends, whose button lies in the menu. */
const FRIENDS: readonly number[] = [QuestType.FRIENDS, QuestType.FRIENDS1, QuestType.FRIENDS_ARTISTS];

/** The main quest, or once there is none any more, the sales of the day. */
export class QuestBar extends HudPart {
  /** There is nothing to show. */
  mainQuestEnd = false;
  private _is_complete = false;
  /** The page of the quest has opened by itself for its present state. */
  private _show_complete = false;
  private state = '';

  updateMainlineTask(): void {
    const state = `${app.player.GetZhuXianId()} ${app.player.GetZhuXianVal()}`;
    if (state !== this.state) this._show_complete = false;
    this.state = state;
    const quest = currentQuest();
    if (!quest || !app.guideMgr.isComplete(GUID_LUZHI)) {
      this.show(false);
      this.updataJiwQuQuest();
      return;
    }
    const progress = app.player.GetZhuXianVal();
    this._is_complete = isQuestDone(quest, progress);
    this.fill('ui/hud/btn_1renwu.png', questTitle(quest), this._is_complete, progress, questGoal(quest));
    this.view.label_RWContent.visible = !!quest.target;
    this.show(true);
    // Not every quest is done on a page that closes.
    if (this._is_complete) this.showQuestGuid();
  }

  /** Sales count once the main quest is over. */
  updataJiwQuQuest(): void {
    if (currentQuest()) return;
    const player = app.player;
    const row = TemplateStore.getXiaoliangmbTempById(player.GetSaleTargetId());
    if (row) {
      const sales = player.GetSaleTarget();
      this.fill('ui/hud/btn_1renwu3.png', '销量目标', sales >= row.target, sales, row.target);
      this.view.label_RWContent.visible = true;
    }
    this.show(!!row);
    this.hud.refresh('dots');
  }

  /** A tap: a quest that is done can be claimed, any other leads to where it is done. */
  follow(): void {
    const quest = currentQuest();
    if (!quest) openPage(PageId.SALE_TARGET);
    else if (this._is_complete) openPage(PageId.TASK_MAINLINE_PAGE);
    else {
      app.guideMgr.gotoQuest();
      if (FRIENDS.includes(quest.type)) timer.once(100, this.hud.menu, this.hud.menu.unfold);
      if (quest.type === QuestType.SHOP) timer.once(100, this, this.pointAtShop);
    }
  }

  /** Soon opens the page of a quest that has just been fulfilled, unless something else comes first. */
  showQuestGuid(): void {
    timer.clear(this, this.showTaskPage);
    if (this.hud.edges.isShown) timer.once(400, this, this.showTaskPage);
  }

  private showTaskPage(): void {
    const { general, topUnder } = app.uiRoot;
    const { guideMgr } = app;
    if (topUnder.isOpened(PageId.COMMON_REWARD_PAGE) || general.isHavePage) return;
    if (!guideMgr || guideMgr.checkQuestComplete() || !guideMgr.questComplete || this._show_complete) return;
    // Behind its reward the next guide may begin: what is offered comes before.
    if (makeOffers()) {
      this.showQuestGuid();
      return;
    }
    this._show_complete = true;
    general.open(PageId.TASK_MAINLINE_PAGE);
    this.hud.clearGuideEffect();
  }

  private pointAtShop(): void {
    const button = this.hud.activities.buttonOf(PageId.MUSIC_SHOP);
    if (button) this.hud.onLoadGuideAssetOver(button);
  }

  private fill(icon: string, title: string, isDone: boolean, progress: number, goal: number): void {
    const { btn_RWIcon, label_RWTitle, label_RWContent } = this.view;
    btn_RWIcon.skin = icon;
    label_RWTitle.y = TITLE_Y;
    HtmlTextHelper.setHtmlText(label_RWTitle, title);
    label_RWContent.color = isDone ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
    label_RWContent.text = isDone
      ? DONE
      : `(${TextHelper.sampleNum(progress)}/${TextHelper.sampleNum(goal)})`;
  }

  private show(isShown: boolean): void {
    this.mainQuestEnd = !isShown;
    this.hud.edges.arrange();
  }
}
