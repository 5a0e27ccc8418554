/*
 * Runs the creating tab: a list of places, the stage with the fragments of the chosen one, the
 * designer, and the buttons that act on them. updataCp reads everything anew and picks a place,
 * updataCreatCp shows a place, and refresh rereads the state without changing order or choice.
 * Requests go out through making and renewing, and their results come back in onMade and
 * onRenewed. The stage must exist before anything is drawn, because button states and the guide
 * hint are taken from it.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, Handler, type PointerInput, timer } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getJiequName } from '../../../ui/display/texts';
import { itemTypes } from '../../../ui/page/cells/ItemGridBase';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { BuyTimes } from '../../../ui/popups/purchase/buyTypes';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { UIColor } from '../../../ui/registry/UIColor';
import { isGuided, isWanted } from '../../../ui/root/gates';
import { RECORD } from '../creationRules';
import { CreationStage, MAX_FRAGMENTS } from './CreationStage';
import { type CreationEntry, creationEntries } from './entries';
import type { GequSlotCell } from './GequSlotCell';

/** Where the buttons stand, alone or beside each other. */
const BUTTON = { y: 98, left: 94, middle: 232, right: 368 } as const;

/**
 * A function rather than a constant, so that uiRoot is read at the moment of use and not when the
 * module loads.
 */
const general = () => app.uiRoot.general;

/** Tells that nothing is left to do for it. All of them can be made before the designer brings more. */
function isMade({ complete }: CreationEntry): boolean {
  // This test has a visible effect, the tip. Callers put it after their silent checks, so that a
  // missing entry or another pointer event shows nothing.
  if (complete) app.showTip('这张唱片已经创作过啦~');
  return complete;
}

/** What can be created, and what is still needed for it. */
export class GequCreatePanel extends TabPanelBase<'GeQuChuangZuoUI'> {
  private stage!: CreationStage;
  private entries: readonly CreationEntry[] = [];
  /** The chosen one of them. */
  private selected = 0;
  /**
   * The designer drawn last. onDesigner compares it with the player's current one to tell a real
   * change from a repeated notice.
   */
  private designer = -1;
  /** What the hand points at. */
  private hint = '';
  /**
   * isWaiting of this request also matters in refresh, which does not jump to another place while
   * an answer is due.
   */
  private readonly making = this.scope.asking(() => this.refresh());
  private readonly renewing = this.scope.redrawing();

  protected override onOpen(): void {
    const { view, scope } = this;
    const { itemMgr } = app;
    // Both are reset on opening, so that the hint is compared with an empty one and no designer of
    // an earlier opening counts as drawn.
    this.designer = -1;
    this.hint = '';
    this.stage = new CreationStage(view);
    // Each opening makes a new stage. Ending it is left to the scope, which reads the field when
    // it cleans up.
    scope.add(() => this.stage.end());
    view.box_0.visible = true;
    view.list_slot.mouseHandler = Handler.create(this, this.onListSelect);
    view.list_slot.renderHandler = Handler.create(this, this.markCell);
    this.bind();
    const data = app.player;
    scope.watch(data, 'CurDesignerId', this.onDesigner);
    scope.watch(data, 'GqczFightInfo', this.showForce);
    scope.watch(data, 'Diamond', this.showPrice);
    scope.watch(data, 'GqczChangPianTime', this.tick);
    // With each term the designer draws up something new, also for the same places.
    scope.watch(data, 'GqczTime', this.updataCp);
    scope.listen(itemMgr, EngineEvent.CHANGE, this.refresh);
    scope.result('OPRATE_GQCZ_RESET_SUCCESS', this.onRenewed);
    scope.result('OPRATE_GQCZ_MAKE_SUCCESS', this.onMade);
    scope.everySecond(this.tick);
    // Comes last, as it needs the stage made above and the render handler that marks the chosen
    // cell.
    this.updataCp();
  }

  protected override onClose(): void {
    this.view.box_0.visible = false;
  }

  private bind(): void {
    const { view, scope } = this;
    // The number of the view goes along as the argument, so one handler serves all fragments and
    // knows which was tapped.
    for (let i = 0; i < MAX_FRAGMENTS; i++) scope.tap(view[`view${i}` as 'view0'], this.onFragment, [i]);
    scope.tap(view.btn_again, this.renew);
    scope.tap(view.btn_quick_chuanzuo, this.createAtOnce);
    scope.tap(view.btn_bx, this.showReward);
    scope.tap(view.image_bx, this.showReward);
    scope.tap(view.btn_chuangzuo, this.make);
    scope.tap(view.btn_hecheng, this.make);
    scope.tap(view.btn_pre, this.step, [-1]);
    scope.tap(view.btn_next, this.step, [1]);
    scope.tap(view.box_zr, this.openLineup);
    scope.tap(view.btn_xq, this.openOver, [PageId.GEQU_DESIGNER]);
    scope.tap(view.btn_pro, this.openOver, [PageId.GEQU_PROGRESS]);
    scope.tap(view.btn_shop, this.openOver, [PageId.GEQU_CREATE_SHOP_MAIN]);
    scope.tap(view.btn_loss, () => general().open(PageId.GEQU_CREATE_ORIGINALITY_LOSS_PAGE));
    scope.tap(view.box_bh_add, this.protect);
    scope.tap(view.box_cp, this.showRecord);
  }

  private get entry(): CreationEntry | undefined {
    return this.entries[this.selected];
  }

  // What is shown.

  /** Reads the music box anew and goes to the first thing that is still to be made. */
  private updataCp(): void {
    const { view } = this;
    // This takes over the order of creationEntries, in which made and craftable places and records
    // count 100 each, plus the quality. refresh keeps this order until the next full reading.
    this.entries = creationEntries();
    view.list_slot.array = this.entries;
    const open = this.entries.findIndex(({ complete }) => !complete);
    // With everything made, the old position stays but is clamped: position 7 in a list of 5
    // becomes 4, and an empty list gives 0.
    this.selected = open >= 0 ? open : Math.min(this.selected, Math.max(this.entries.length - 1, 0));
    view.box_stage.visible = this.entries.length > 0;
    this.updataCreatCp(this.selected, true);
    this.showForce();
    this.updataDesigner();
  }

  private updataCreatCp(position: number, isNew: boolean): void {
    this.selected = position;
    const { entry, view } = this;
    if (entry) {
      // The list scrolls only for a new choice. A mere refresh would otherwise pull it away from
      // where the player has moved it.
      if (isNew) view.list_slot.tweenTo(position);
      view.list_slot.refresh();
      this.stage.show(entry, isNew);
      // Called at once, so that the protection time of the place before does not stand here until
      // the next second.
      this.tick();
    }
    this.updataBtn();
  }

  /** Something has been won or used. What is chosen stays chosen. */
  private refresh(): void {
    // Looks the new state up by place and puts it in the old order, so the selected position still
    // means the same place. Taking the new order would move cells whenever a fragment arrives.
    // Places that no longer hold anything drop out.
    const now = new Map(creationEntries().map((entry) => [entry.index, entry]));
    this.entries = this.entries.flatMap(({ index }) => now.get(index) ?? []);
    this.view.list_slot.array = this.entries;
    // It has been made, but the word of it was lost with the line.
    const isStale = this.entry?.complete && this.entries.some(({ complete }) => !complete);
    // During a running request the move to the next place is left to onMade, which first shows
    // what was won. Otherwise a made choice is left here as long as another place is open.
    if (isStale && !this.making.isWaiting) this.updataCp();
    else this.updataCreatCp(this.selected, false);
  }

  private markCell(cell: GequSlotCell): void {
    // Places count from 0, so -1 fits no filled cell and takes the mark away when nothing is
    // chosen.
    cell.select(this.entry?.index ?? -1);
  }

  private showForce(): void {
    this.view.txt_zr_force.text = TextHelper.sampleNum(app.gequMgr.starForce);
  }

  private updataBtn(): void {
    const { view, entry, stage } = this;
    const { btn_chuangzuo, btn_hecheng, btn_quick_chuanzuo, txt_vip } = view;
    const district = TemplateStore.getOpen_configTempById(1)?.oepn_yjcz ?? 0;
    const isReached = app.player.GetJieQu() >= district;
    const isReady = stage.isComplete;
    txt_vip.visible = !isReached;
    txt_vip.text = `达到${getJiequName(district)}可开启一键创作`;
    // Creating at once needs a chosen place, the district reached and fragments still missing.
    // With a full set the normal button does the work, so this one goes.
    btn_quick_chuanzuo.visible = !!entry && isReached && !isReady;
    btn_quick_chuanzuo.position.set(BUTTON.left, BUTTON.y);
    // Beside the quick button the other one stands at 368, alone it stands at 232. Both make
    // buttons get the same spot because the type of the entry shows just one of them.
    const x = btn_quick_chuanzuo.visible ? BUTTON.right : BUTTON.middle;
    for (const button of [btn_chuangzuo, btn_hecheng]) button.position.set(x, BUTTON.y);
    btn_chuangzuo.label = isReady ? '合 成' : '创 作';
    btn_chuangzuo.visible = entry?.type === RECORD;
    btn_hecheng.visible = !!entry && entry.type !== RECORD;
    this.pointAtWork();
  }

  /** Shows what the main quest takes next: another fragment, or the song itself. */
  private pointAtWork(): void {
    const { missing, isComplete } = this.stage;
    const next = isComplete ? 'btn_chuangzuo' : `view${missing}`;
    const hint = this.entry && isWanted(QuestType.CREATING) ? next : '';
    // tick comes here each second, so the page is told only when the target changes. An empty hint
    // replaces the old one when the quest wants nothing here.
    if (hint !== this.hint) general().getPage(PageId.GEQU_CREATE)?.addGuideEffect(hint);
    this.hint = hint;
  }

  private updataDesigner(): void {
    const { view } = this;
    // Stored before the row is looked up, so onDesigner treats even a designer without a row as
    // already handled. Without a row the former picture and texts stay.
    this.designer = app.player.GetCurDesignerId();
    const row = TemplateStore.getDesignerTempById(this.designer);
    if (!row) return;
    view.image_sjs_head.skin = `${AssetPath.ui}gequchuangzuo/sjs_${row.id}.png`;
    view.image_quality.skin = `${AssetPath.ui}gequchuangzuo/tu_sjsk${row.quality + 1}.png`;
    view.txt_sjs_name.text = row.name;
    view.txt_sjs_desc.text = row.details;
    this.showPrice();
  }

  private showPrice(): void {
    const { txt_again_cost } = this.view;
    const row = TemplateStore.getDesignerTempById(this.designer);
    if (!row) return;
    // The cost is a list of item and count, and the second number is the price. The item is
    // skipped because the comparison below is with the player's diamonds.
    const [, price] = row.cost;
    txt_again_cost.text = `${price}`;
    txt_again_cost.color = app.player.GetDiamond() >= price ? '#ffffff' : UIColor.COLOR_RED;
  }

  /** Every second: how long the designer stays, and how long the chosen place is safe. */
  private tick(): void {
    const { view, entry } = this;
    const now = app.now;
    const term = app.player.GetGqczTime() - now;
    // When the term has run out the last text stays, until a watched change such as GqczTime
    // brings new data.
    if (term > 0) view.txt_time.text = Sync.getTimeShortStr8(term);
    // Without a chosen place this is 0, which counts as unprotected and shows the button for
    // adding protection.
    const safe = entry ? app.gequMgr.getProtectionEnd(entry.index) - now : 0;
    view.box_baohu.visible = safe > 0;
    view.box_bh_add.visible = safe <= 0;
    if (safe > 0) view.txt_baohu_time.text = `剩余：${Sync.getTimeShortStr2(safe)}`;
    // The hint also depends on the main quest, which onOpen does not watch, so it is checked again
    // with each tick.
    this.pointAtWork();
  }

  // What the player chooses.

  private onListSelect({ type }: PointerInput, position: number): void {
    const entry = this.entries[position];
    // The click test stands first because the handler receives other pointer events too, and
    // isMade would show its tip for them. The present choice is ignored, so nothing is redrawn for
    // it.
    if (type !== EngineEvent.CLICK || !entry || isMade(entry) || position === this.selected) return;
    const cell: GequSlotCell | undefined = this.view.list_slot.getCell(position);
    if (cell) ButtonTween.BtnTween(cell.viewUI.box_root);
    this.updataCreatCp(position, true);
  }

  /** Goes to the next thing that is still to be made, around the ends. */
  private step(direction: number): void {
    const { entries, selected } = this;
    const count = entries.length;
    for (let i = 1; i <= count; i++) {
      // Adding count * i keeps the number from going negative: from 0 with direction -1 among 5
      // entries, the first try is (0 - 1 + 5) % 5 = 4. The last try comes back to the start, so
      // with nothing else open the present place is shown again, and with everything made nothing
      // happens.
      const position = (selected + direction * i + count * i) % count;
      if (entries[position].complete) continue;
      this.updataCreatCp(position, true);
      return;
    }
  }

  private onFragment(position: number): void {
    const { entry, view } = this;
    if (!entry || isMade(entry)) return;
    if (app.gequMgr.haveStar) {
      const { index, type, id } = entry;
      general().open<number>(
        PageId.GEQU_ZHENGDUO,
        (page) => page.setData(index, position, type, id),
        null,
        view,
      );
      return;
    }
    // Whoever has nobody to send learns who can go, and then that he has to come back here.
    app.uiRoot.top.close(PageId.LOCK_MASK);
    general().open(PageId.GEQU_SHANGZHEN, null, () => {
      // The player may have left the tab in the meantime, so the mask comes back only while it is
      // open and the guide still applies.
      if (this.isTabOpen && isGuided(GuideId.QUEST_GQ_CREAT))
        app.uiRoot.top.open(PageId.LOCK_MASK, (mask) => mask.setData(view.view0, false));
    });
  }

  private openLineup(): void {
    general().open(PageId.GEQU_SHANGZHEN);
  }

  private openOver(page: number): void {
    general().open(page, null, null, this.view);
  }

  private protect(): void {
    const { entry } = this;
    if (!entry || isMade(entry)) return;
    general().open<number>(PageId.GEQU_CREATE_BAOHU, (page) => page.setData(entry.index));
  }

  private showRecord(): void {
    const { entry } = this;
    if (entry) app.open(PageId.TUJIAN_RECORD_XQ_PAGE, entry.id);
  }

  private showReward(): void {
    if (this.entry) this.stage.showReward(this.entry);
  }

  private createAtOnce(): void {
    const { gequMgr } = app;
    const { entry } = this;
    if (!entry || isMade(entry)) return;
    // The order decides what the player hears: first that nobody is there to send, then that
    // nothing is missing, and only then that the robs are used up, which also opens the purchase.
    if (gequMgr.starForce === 0) this.openLineup();
    else if (this.stage.isComplete) app.showTip('已经可以创作了哦~');
    else if (gequMgr.robsLeft === 0) {
      app.showTip('争夺次数不足');
      app.open(PageId.TONGYONG_BUY_TIMES, BuyTimes.TYPE_GEQU);
    } else general().open<number>(PageId.GEQU_CREATE_ONEKEY_PAGE, (page) => page.setData(entry.index));
  }

  // What the server does.

  private renew(): void {
    const row = TemplateStore.getDesignerTempById(app.player.GetCurDesignerId());
    // The wait is tested before the cost, so a second tap during a request neither checks the
    // items again nor sends another call.
    if (!row || this.renewing.isWaiting || !app.itemMgr.checkItemCount(row.cost)) return;
    this.renewing.ask(true, () => app.network.call_gqcz_designer());
  }

  private onRenewed(): void {
    this.renewing.answered();
    // The wait has already ended here. The delay concerns only the page and the redrawing that
    // follow.
    timer.once(300, this, () => {
      general().open(PageId.GEQU_REFRESH);
      this.updataCp();
    });
  }

  private onDesigner(): void {
    // updataCp stores the new designer through updataDesigner. If onRenewed has already done so,
    // this notice ends here and the unlock page does not open.
    if (app.player.GetCurDesignerId() === this.designer) return;
    this.updataCp();
    timer.once(500, this, () => general().open(PageId.GEQU_SJS_UNLOCK));
  }

  private make(): void {
    const { entry, stage } = this;
    if (!entry || isMade(entry)) return;
    // A complete stage goes straight to the request. Otherwise the whole list of item and count
    // pairs is checked, and a failed check ends the attempt.
    if (!stage.isComplete && !app.itemMgr.checkItemCount(stage.fragments)) return;
    // The server is told the place and not the id of the record or box.
    this.making.ask(true, () => app.network.call_gqcz_make(entry.index));
  }

  private onMade({ list }: OperationResult): void {
    // Ends the wait before the list is examined, so a result with fewer than two numbers cannot
    // leave the request pending.
    this.making.answered();
    if (list.length < 2) return;
    const item = TemplateStore.getItemTempById(list[0]);
    // Moves on to the next open place after the celebration. The check is needed because the tab
    // may have been closed by then.
    const goOn = () => {
      if (this.isTabOpen) this.updataCp();
    };
    if (item?.type === itemTypes.record) {
      // The company may have sung the song since it was drawn up.
      const isKnown = app.musicRecordMgr.checkRepeatRecord(item.pos);
      const page = isKnown ? PageId.GET_REPEAT_RECORD_PAGE : PageId.TUJIAN_GET_RECORD_PAGE;
      general().open(page, (celebration) => celebration.setData([item.pos]), goOn);
    } else {
      // Quality counts from 0 in the entry and is passed one higher: 2 becomes 3. Without an
      // entry, 1 is assumed and 2 is passed.
      const quality = (this.entry?.quality ?? 1) + 1;
      general().open(PageId.COMMON_ITEM_PAGE, (page) => page.setData(0, list, quality), goOn);
    }
  }
}
