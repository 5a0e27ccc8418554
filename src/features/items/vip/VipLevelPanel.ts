import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, type PointerInput, timer, tween, type ViewOf } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { UIColor } from '../../../ui/registry/UIColor';
import { VipProgress } from './VipProgress';

/** Where the pages of the level before, of the level itself and of the next one rest. */
const [LEFT, MIDDLE, RIGHT] = [-450, 100, 650];
const STEP = RIGHT - MIDDLE;
/** The middle page goes on when it is let go beyond these. */
const [LEFTMOST, RIGHTMOST] = [-100, 300];
const SLIDE = 300;
const QUICK_SLIDE = 200;
const PAUSE = 250;
const GIFTS = 4;

type LevelPage = ViewOf<'VIPUI'>['view_0'];

const rowOf = (level: number): Row<'tb_vip'> | null =>
  level > 0 ? TemplateStore.getVipTempById(level) : null;

/** What each VIP level brings, on three pages that go round, and the gift that belongs to it. */
export class VipLevelPanel extends TabPanelBase<'VIPUI'> {
  /** The level in the middle, and the page that shows it. */
  private level = 1;
  private middle = 1;
  private slideTime = SLIDE;
  /** Where the finger was last, while it touches. */
  private finger: number | undefined;
  private gift!: RewardRow;
  private readonly progress: VipProgress;

  constructor(page: ViewOf<'VIPUI'>) {
    super(page);
    const { clip_vip_vip, image_vip_progressBar, label_vip_desc } = this.view;
    this.progress = new VipProgress(clip_vip_vip, image_vip_progressBar, label_vip_desc, true);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    view.box_vip.visible = true;
    scope.result('OPRATE_ITEM_VIP_AWARD', this.onReward);
    scope.watch(player, 'Vip', this.showLevels);
    scope.watch(player, 'VipJiFen', this.updateExp);
    scope.watch(player, 'VipAwardBit', this.showReward);
    for (const button of [view.btn_get, view.btn_lingqu]) scope.tap(button, this.takeGift);
    const { MOUSE_DOWN, MOUSE_MOVE, MOUSE_UP, MOUSE_OUT } = EngineEvent;
    for (const event of [MOUSE_DOWN, MOUSE_MOVE, MOUSE_UP, MOUSE_OUT])
      scope.listen(view.panel, event, this.onTouch);
    this.gift = new RewardRow(view, 'view_item{0}', 0, GIFTS, true);
    this.showLevels();
  }

  protected override onClose(): void {
    this.stopPages();
    this.gift.clear();
    this.view.box_vip.visible = false;
  }

  private get vip(): number {
    return app.player.GetVip();
  }

  /** The highest level that the player may look at. */
  private get highest(): number {
    return (rowOf(this.vip) ?? rowOf(1))?.show_vip ?? 1;
  }

  /** The pages from left to right. */
  private get pages(): readonly [LevelPage, LevelPage, LevelPage] {
    const { view_0, view_1, view_2 } = this.view;
    const ring = [view_0, view_1, view_2];
    const at = (step: number) => ring[(this.middle + step + 3) % 3];
    return [at(-1), at(0), at(1)];
  }

  private updateExp(): void {
    this.progress.update();
  }

  /** Begins with the level that the player has left behind, and goes on to his own. */
  private showLevels(): void {
    timer.clearAll(this);
    this.stopPages();
    this.level = Math.max(this.vip - 1, 1);
    this.middle = 1;
    this.updateExp();
    this.updateViewIndex();
    this.slideTime = SLIDE;
    if (this.vip <= this.level) return;
    this.slideTime = QUICK_SLIDE;
    timer.once(PAUSE, this, this.slideOn, [1]);
  }

  private updateViewIndex(): void {
    this.showReward();
    this.fillPages(MIDDLE);
  }

  /** Puts the pages beside each other, the one of the level at `x`. */
  private fillPages(x: number): void {
    this.pages.forEach((page, i) => {
      page.x = x + (i - 1) * STEP;
      this.fill(page, this.level + i - 1);
    });
  }

  private fill(page: LevelPage, level: number): void {
    const row = rowOf(level);
    page.visible = !!row && level <= this.highest;
    if (!row || !page.visible) return;
    page.clip_vip.value = `${row.vip_level}`;
    page.box_vip.x = level < 10 ? 114 : 87;
    page.list.array = `${row.desction}`.split('|').map((desc, index) => ({ index, desc }));
    page.list.tweenTo(0, 300);
  }

  private onTouch({ type, stageX, stageY }: PointerInput): void {
    const { panel } = this.view;
    const { x, y } = panel.globalToLocal({ x: stageX, y: stageY });
    if (type === EngineEvent.MOUSE_DOWN) {
      timer.clearAll(this);
      this.stopPages();
      this.fillPages(this.pages[1].x);
      this.finger = x;
      this.slideTime = SLIDE;
    } else if (this.finger === undefined) return;
    else if (type === EngineEvent.MOUSE_MOVE) {
      for (const page of this.pages) page.x += x - this.finger;
      this.finger = x;
    } else {
      const isInside = x >= 0 && y >= 0 && x < panel.width && y < panel.height;
      // The finger has only left one thing for another.
      if (type === EngineEvent.MOUSE_OUT && isInside) return;
      this.finger = undefined;
      this.settle();
    }
  }

  private settle(): void {
    const { x } = this.pages[1];
    if (x < LEFTMOST && rowOf(this.level + 1) && this.level < this.highest) this.slideOn(1);
    else if (x > RIGHTMOST && rowOf(this.level - 1)) this.slideOn(-1);
    else for (const [i, page] of this.pages.entries()) this.slide(page, [LEFT, MIDDLE, RIGHT][i]);
  }

  /** Goes to the next level, or with -1 to the one before. The page that leaves the screen comes back on the other side. */
  private slideOn(step: 1 | -1): void {
    const { level, highest } = this;
    const [left, middle, right] = this.pages;
    const [leaving, coming] = step > 0 ? [left, right] : [right, left];
    this.stopPages();
    for (const page of [left, middle, right]) page.visible = true;
    this.fill(leaving, level + 2 * step);
    leaving.visible = !!rowOf(level + 2 * step) && level + 2 * step <= highest;
    leaving.x = coming.x + step * STEP;
    this.slide(leaving, step > 0 ? RIGHT : LEFT);
    this.slide(middle, step > 0 ? LEFT : RIGHT);
    this.slide(coming, MIDDLE);
    timer.once(this.slideTime, this, this.arrive, [step]);
  }

  private arrive(step: 1 | -1): void {
    this.level += step;
    this.middle = (this.middle + step + 3) % 3;
    this.slideTime = SLIDE;
    this.updateViewIndex();
  }

  private slide(page: LevelPage, x: number): void {
    tween.to(page, { x }, this.slideTime, 'sineOut');
  }

  private stopPages(): void {
    for (const page of this.pages) tween.clearAll(page);
  }

  // The gift of the level in the middle.

  private get isTaken(): boolean {
    return app.player.GetVipAwardBit(this.level - 1);
  }

  private showReward(): void {
    const { view, level, isTaken } = this;
    const row = rowOf(level);
    if (!row) return;
    const { vip_gift, buy_vip_gift: cost, buy_vip: full } = row;
    this.gift.update(vip_gift);
    const isSold = cost[1] > 0;
    view.label_num.text = TextHelper.sampleNum(cost[1]);
    view.lab_price.text = `原价：${full[1]}`;
    view.box_price.visible = isSold;
    view.btn_get.visible = isSold;
    view.btn_lingqu.visible = !isSold;
    for (const button of [view.btn_get, view.btn_lingqu]) {
      button.gray = isTaken;
      button.disabled = !isTaken && this.vip < level;
    }
  }

  private takeGift(): void {
    const { level, isTaken, vip } = this;
    const cost = rowOf(level)?.buy_vip_gift ?? [];
    const word = cost[1] > 0 ? '购买' : '领取';
    if (isTaken) app.showTip(`已${word}~`);
    else if (level > vip) {
      const sign = HtmlUtil.addHtmlColor('VIP', UIColor.COLOR_ORANGE);
      app.showTip(`达到${sign}${level}可${word}~`);
    } else if (app.itemMgr.checkItemCount(cost)) app.network.call_vip_award(level);
  }

  private onReward({ rewards }: OperationResult): void {
    if (rewards.length === 0) return;
    app.uiRoot.clearItem(rewards);
    this.showReward();
  }
}
