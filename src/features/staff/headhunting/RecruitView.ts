/*
 * Runs the employ view while somebody is being won over: his card, the current task with its
 * rewards and buttons, and the chests along the progress bar. initUITwo loads chests and task from
 * the player's record and has to come before the other calls, which work on those two fields.
 * Requests to the server change nothing here by themselves; the view follows when its update
 * methods are called again. Only the countdown of a waiting task redraws on its own, once a
 * second.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer, type ViewOf } from '../../../engine';
import { Sync } from '../../../net/Sync';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { showPrice } from '../../../ui/popups/purchase/showPrice';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { CHESTS, chestsFor, isDone, presentOf, TaskType } from '../recruiting';
import { StaffCard } from '../widgets/StaffCard';

const TYPE_STAFFEMPLOY = 10;
/**
 * Chest pictures are numbered from here: chest 0 uses tu_bx3, and tu_bx3_1 once it is taken.
 */
const FIRST_CHEST = 3;
const PREVIEW_WIDTH = 230;

const marked = (text: string | number) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_ORANGE);

/** While somebody is wanted: who he is, what wins him over, and what lies on the way. */
export class RecruitView {
  private readonly card: StaffCard;
  private readonly rewards: RewardRow;
  private readonly preview: RewardRow;
  private readonly refresh = new EffectSprite(EffectTable.EFFECT_REFRESH);
  /**
   * Depends on the quality of the person wanted; boxes without an entry are hidden.
   */
  private chests: readonly Row<'tb_lt_reward'>[] = [];
  private task: Row<'tb_staff_task'> | null = null;

  constructor(
    private readonly view: ViewOf<'YuanGongUI'>['view_employ'],
    private readonly config: Row<'tb_staff_config'>,
  ) {
    this.card = new StaffCard(view.view_staff);
    this.rewards = new RewardRow(view, 'view_item_{0}', 0, 2);
    // Both rows sit on the same view and are told apart only by the name pattern.
    this.preview = new RewardRow(view, 'item_pre_{0}', 0, 2);
    this.refresh.blendMode = 'add';
    this.refresh.scale.set(2, 1);
    this.refresh.position.set(0, 640);
    // One effect is kept for the life of the view and replayed at each start; end destroys it.
    view.box_have.addChild(this.refresh);
  }

  initUITwo(): void {
    const { view } = this;
    const id = app.player.GetStaffRecruitId();
    const row = TemplateStore.getStaffTempById(id);
    view.box_reward_pre.visible = false;
    this.card.setData(id);
    // Stops the countdown of an earlier task, which would go on ticking if the new one needs no
    // clock.
    timer.clear(this, this.updateTime0);
    if (!row) return;
    // Comes before updateBX, which places the boxes from this list.
    this.chests = chestsFor(row.quality);
    this.updateBX();
    this.task = TemplateStore.getStaff_taskTempById(app.player.GetStaffRecruitTaskId());
    if (this.task) this.showTask(this.task);
  }

  private showTask(task: Row<'tb_staff_task'>): void {
    const { view } = this;
    const isPresent = task.type === TaskType.GIVE;
    view.lab_task.text = task.task_name;
    view.box_task_type.visible = isPresent;
    view.lab_task_des.visible = !isPresent;
    if (isPresent) {
      // The amount depends on the company's scale. isitemEnough asks for the same pair, so the
      // text and the button agree.
      const [item, count] = presentOf(task, app.player.GetCompanyScale());
      const name = TemplateStore.getItemTempById(item)?.name ?? '';
      const text = StringUtil.substitute(
        task.task_describe,
        marked(TextHelper.sampleNum(count)),
        marked(name),
      );
      HtmlTextHelper.setHtmlText(view.lab_task_des_0, text);
    } else this.showWait(task, marked(`${task.extra[0]}分钟`));
    this.rewards.update(task.favorable_add);
    view.lab_finish.text = `今日可完成${this.timesLeft}次`;
    showPrice(view.img_cost_0, view.lab_cost_0, task.accomplish_cost);
    this.showButtons(task);
    // A present has no clock, and 0 means that the wait has not been started. Any other value is
    // the time at which it ends.
    if (!isPresent && this.value !== 0) {
      // Set before the first call, since updateTime0 removes the loop itself when the time is
      // already up. In the other order a finished wait would tick once more.
      timer.loop(1000, this, this.updateTime0);
      this.updateTime0();
    }
  }

  private showWait(task: Row<'tb_staff_task'>, time: string): void {
    HtmlTextHelper.setHtmlText(this.view.lab_task_des, StringUtil.substitute(task.task_describe, time));
  }

  private showButtons(task: Row<'tb_staff_task'>): void {
    const { view, value } = this;
    // Exactly one of the three controls shows: collect when done, start or give when possible,
    // otherwise the paid shortcut. A running wait falls into the last case because its value is no
    // longer 0, and so does a present the player can't afford yet.
    const isOver = isDone(task, value, app.now);
    const isPresent = task.type === TaskType.GIVE;
    const canStart = isPresent ? this.isitemEnough(task) : value === 0;
    view.btn_get.visible = isOver;
    view.btn_zs.visible = !isOver && canStart;
    view.box_quick.visible = !isOver && !canStart;
    view.btn_zs.label = isPresent ? '赠送' : '开始';
  }

  /** The player's money has changed, and with it what he can do. */
  updateCost(): void {
    // Money can change while no task is loaded; then there is no price to show.
    if (!this.task) return;
    showPrice(this.view.img_cost_0, this.view.lab_cost_0, this.task.accomplish_cost);
    this.showButtons(this.task);
  }

  private get value(): number {
    return app.player.GetStaffRecruitTaskVal();
  }
  private get timesLeft(): number {
    // With 10 a day, 2 bought and 5 used, 10 + 2 - 5 = 7 are left.
    return this.config.lt_finish_time + app.player.GetBuyStaffTaskCount() - app.player.GetStaffTaskCount();
  }

  private isitemEnough(task: Row<'tb_staff_task'>): boolean {
    const [item, count] = presentOf(task, app.player.GetCompanyScale());
    // Without the first test a count of 0 would pass even with an empty stock.
    return count > 0 && app.itemMgr.getMaterialCount(item) >= count;
  }

  private updateTime0(): void {
    const { task, value } = this;
    if (!task) return;
    // Rounded up, so 2.2 left shows as 3 and the text doesn't reach 0 early; a late tick is held
    // at 0.
    const rest = Math.max(Math.ceil(value - app.now), 0);
    this.showWait(task, rest > 0 ? marked(Sync.getTimeShortStr2(rest)) : '0');
    if (rest > 0) return;
    // The time is up: the loop ends, and the buttons are drawn anew because the task may now count
    // as done.
    timer.clear(this, this.updateTime0);
    this.showButtons(task);
  }

  // The chests.

  /** How far somebody is won over. */
  updatePro(): void {
    // Progress is kept in percent, the bar wants a share: 45 becomes 0.45.
    this.view.pro_0.value = app.player.GetStaffRecruitJinDu() / 100;
    this.updateBX();
  }

  updateBX(): void {
    const { view, chests } = this;
    for (let i = 0; i < CHESTS; i++) {
      const box = view[`box_reward_${i}`];
      const chest = chests[i];
      box.visible = !!chest;
      if (!chest) continue;
      const { img_bx, wei } = view[`view_bx_${i}`];
      const isTaken = app.player.GetStaffTaskJinDuAward(i);
      // Centres the box on its rate. At 50 on a bar 400 wide, its middle lies 200 from the bar's
      // left end.
      box.x = view.pro_0.x + (view.pro_0.width * chest.rate) / 100 - box.width / 2;
      view[`lab_reward_${i}`].text = `+${chest.rate}%`;
      view[`img_red_${i}`].visible = false;
      img_bx.skin = `${AssetPath.ui}baoxiang/tu_bx${i + FIRST_CHEST}${isTaken ? '_1' : ''}.png`;
      // Plays only on a chest that is reached and not yet taken. One that is already playing is
      // left alone, so a redraw doesn't disturb it.
      if (isTaken || !this.isReached(i)) wei.gotoAndStop(0);
      else if (!wei.isPlaying) wei.play();
    }
  }

  private isReached(i: number): boolean {
    // Expects the chest to exist; both callers test for that first.
    return app.player.GetStaffRecruitJinDu() >= this.chests[i].rate;
  }

  /** Opens a chest, or shows what is in it. Returns whether it does that. */
  BXClick(i: number): boolean {
    const { view, chests } = this;
    if (!chests[i]) return false;
    if (this.isReached(i) && !app.player.GetStaffTaskJinDuAward(i)) {
      // Only asks for the chest. It looks taken once the record says so and updateBX runs again.
      app.network.call_staff_task_jindu_award(i);
      return false;
    }
    const { box_reward_pre: box } = view;
    const chest = view[`box_reward_${i}`];
    this.preview.update(chests[i].reward);
    // Kept between 10 and 710 - 230 = 480, so the preview stays inside at the outer chests.
    box.x = Math.min(Math.max(chest.x + 14 + chest.width / 2 - PREVIEW_WIDTH / 2, 10), 710 - PREVIEW_WIDTH);
    box.visible = true;
    ButtonTween.openBox(box);
    return true;
  }

  // The buttons.

  start(): void {
    // With no tries left the player is sent to buy some, and no task is started.
    if (this.timesLeft <= 0) {
      app.open(PageId.TONGYONG_BUY_TIMES, TYPE_STAFFEMPLOY);
      return;
    }
    if (this.task?.type === TaskType.WAIT) this.refresh.play();
    app.network.call_staff_do_task();
  }

  finishNow(): boolean {
    // The cost is checked before the request. True means that the request has gone out, not that
    // it has been granted.
    if (!this.task || !app.itemMgr.checkItemCount(this.task.accomplish_cost)) return false;
    app.network.call_staff_task_reward(1);
    return true;
  }

  clear(): void {
    // Stops the clock and empties the card but leaves the reward rows and the effect, so initUITwo
    // can fill the view again.
    timer.clearAll(this);
    this.card.clear();
  }

  end(): void {
    // Comes last in the life of the view: start would play an effect that is destroyed below.
    this.clear();
    this.rewards.clear();
    this.preview.clear();
    this.refresh.destroy();
  }
}
