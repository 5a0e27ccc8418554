/*
 * Recycles either contract parts or equipment for rewards, at a fee in diamonds. A selection
 * arrives through setRecycleData, from a picker or from chooseAll; showSelection works out the
 * exchange from it and fills slots, rewards and fee. recycle sends the selection to the server,
 * and onResult clears it on success. What the numbers in selection mean depends on kind, so a
 * change of kind clears them. checkSelection trims the selection when artists or equipment change.
 */
import { app } from '../../../core/app';
import { pairsOf } from '../../../core/pairs';
import { EngineEvent, Handler, tween, type ViewOf } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import {
  type Exchange,
  equipmentExchange,
  inDiamonds,
  MOST_AT_ONCE,
  PRECIOUS,
  partsExchange,
} from './refunds';
import { idlePieces, partsHeld } from './stock';

/**
 * Both serve as indexes into kinds and as tab numbers of tab_recycle.
 */
const [PARTS, PIECES] = [0, 1];
/**
 * Used twice: as the wait before box_cycleback appears and as the length of its fade.
 */
const SHOWN = 300;
const NOTHING: Exchange = { fee: 0, rewards: [] };

const itemRow = (item: number) => TemplateStore.getItemTempById(item);

/** What differs between contracts and equipment. */
const kinds = [
  {
    title: '请先添加资料',
    hint: '回收闲置资料可获得资料碎片',
    none: '没有可以用来回收的资料了',
    question: '本次选择中含有高品质艺人资料，是否确认回收？',
    picker: PageId.RECYCLE_CHOSE_PAGE,
  },
  {
    title: '请先添加装备',
    hint: '回收闲置装备可获得强化材料',
    none: '没有可以用来回收的装备了',
    question: '本次选择中含有高品质装备，是否确认回收？',
    picker: PageId.RECYCLE_SEL_EQUIP_PAGE,
  },
] as const;

/** Makes new things out of contracts and equipment that nobody needs. */
export class RecyclePanel extends TabPanelBase<'HuiShouUI'> {
  /** Stays what it was while the window is open. */
  private kind: number = PARTS;
  /** [item, count …] of contracts, or the numbers of pieces. */
  private selection: readonly number[] = [];
  /**
   * Derived from selection by showSelection; holds the fee that recycle checks before sending.
   */
  private exchange = NOTHING;
  private rewards: RewardRow | undefined;
  /** Nothing is given away twice. */
  private readonly recycling = this.scope.asking();
  /** The button that gives away comes under the finger. */
  private readonly choosing = this.scope.redrawing(0);

  /** `changed` hears when something else is `wanted`. */
  constructor(
    view: ViewOf<'HuiShouUI'>,
    private readonly changed: () => void,
  ) {
    super(view);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_recycle.visible = true;
    this.rewards = new RewardRow(view, 'view_item_{0}', 0, 7, true);
    scope.add(() => this.rewards?.clear());
    for (const slot of this.slots) scope.tap(slot, this.openPicker);
    scope.tap(view.btn_oneKey, this.chooseAll);
    scope.tap(view.btn_receive, this.recycle);
    scope.listen(app.starMgr, EngineEvent.CHANGE, this.checkSelection);
    scope.listen(app.equipMgr, EngineEvent.CHANGE, this.checkSelection);
    scope.watch(app.player, 'Diamond', this.showFee);
    scope.result('OPRATE_RECYCLE', this.onResult);
    // The index is set before the handler is attached, so changeKind runs once, by the direct call
    // below.
    view.tab_recycle.selectedIndex = this.kind;
    view.tab_recycle.selectHandler = Handler.create(this, this.changeKind);
    this.changeKind(this.kind);
  }

  protected override onClose(): void {
    const { view } = this;
    // The view belongs to the window and is shared with the other tabs, so the handler is taken
    // off.
    view.tab_recycle.selectHandler = undefined;
    view.box_recycle.visible = false;
    this.selection = [];
    tween.clearAll(view.box_cycleback);
  }

  /** Takes what was chosen, as the pickers hand it over. */
  setRecycleData(selection: readonly number[]): void {
    const { view, scope } = this;
    this.selection = selection;
    view.btn_receive.visible = true;
    view.btn_oneKey.visible = false;
    view.ani1.play(0, false);
    scope.play([
      [
        SHOWN,
        () => {
          // The selection may have been cleared during the wait; the hint must then stay visible.
          if (!this.selection.length) return;
          view.box_add_tip.visible = false;
          view.box_cycleback.visible = true;
          view.box_cycleback.alpha = 0;
          tween.to(view.box_cycleback, { alpha: 1 }, SHOWN);
        },
      ],
    ]);
    this.showSelection();
    this.changed();
  }

  /** What fulfils the main quest here: something to give away is chosen and given, or lies behind another tab. */
  get wanted(): string {
    if (!this.isTabOpen) return '';
    if (this.selection.length > 0) return 'btn_receive';
    // Indexed by kind. With no contracts but idle pieces while contracts are shown, held is
    // [false, true] and the answer is 'tab_recycle,1'; with neither it points at the main tab with
    // index 2.
    const held = [partsHeld().size > 0, idlePieces().length > 0];
    if (held[this.kind]) return 'btn_oneKey';
    const other = held.indexOf(true);
    return other < 0 ? 'btn_tab,2' : `tab_recycle,${other}`;
  }

  private get slots() {
    // The view must have a view_cell_ for each index from 0 up to MOST_AT_ONCE - 1.
    return Array.from({ length: MOST_AT_ONCE }, (_, i) => this.view[`view_cell_${i}`]);
  }

  // What is shown.

  private changeKind(kind: number): void {
    const { title, hint } = kinds[kind];
    this.kind = kind;
    this.view.txt_name.text = title;
    this.view.txt_name_1.text = hint;
    // Contract ids and piece numbers must not mix, so a selection does not survive the switch.
    this.clearSelection();
  }

  private clearSelection(): void {
    const { view } = this;
    this.selection = [];
    this.exchange = NOTHING;
    view.btn_receive.visible = view.box_cycleback.visible = false;
    view.btn_oneKey.visible = view.box_add_tip.visible = true;
    // A fade still running would go on changing the alpha of the hidden box.
    tween.clearAll(view.box_cycleback);
    this.showSlots([]);
    this.changed();
  }

  private showSelection(): void {
    const { selection, kind } = this;
    if (kind === PARTS) {
      this.showSlots(pairsOf(selection));
      this.exchange = partsExchange(selection);
    } else {
      const pieces = this.pieces;
      // A count of 0 leaves the number label empty, as a piece is a single thing.
      this.showSlots(pieces.map(({ temp }) => [temp!.equip_id, 0] as const));
      this.exchange = equipmentExchange(
        pieces.map(({ _quality, _strCost }) => ({ quality: _quality, spent: _strCost })),
      );
    }
    this.rewards?.update(this.exchange.rewards);
    this.showFee();
  }

  /** The chosen pieces that are still there. */
  private get pieces() {
    const idle = new Map(idlePieces().map((piece) => [piece.index, piece]));
    // Going through the selection keeps its order, and flatMap drops a number that is no longer
    // idle.
    return this.selection.flatMap((index) => idle.get(index) ?? []);
  }

  private showSlots(things: readonly (readonly [item: number, count: number])[]): void {
    this.slots.forEach((slot, i) => {
      // Slots beyond the selection get item 0, for which no row is expected, so they show only
      // img_add: with two things, slots 0 and 1 are filled and the rest offer to add.
      const [item, count] = things[i] ?? [0, 0];
      const row = itemRow(item);
      slot.box_item.visible = !!row;
      slot.img_add.visible = i >= things.length;
      if (row) slot.image_item.skin = `${AssetPath.icon}${row.icon}.png`;
      slot.txt_num.text = count > 0 ? `${count}` : '';
    });
  }

  private showFee(): void {
    const { fee } = this.exchange;
    const { txt_recycle_cost: label } = this.view;
    const isShort = app.player.GetDiamond() < fee;
    label.text = `${fee}`;
    label.color = isShort ? UIColor.COLOR_COST_RED : UIColor.COLOR_WHITE;
  }

  /** Nobody gives away what he no longer has: it may have been used or put on meanwhile. */
  private checkSelection(): void {
    const { selection, kind } = this;
    if (selection.length === 0) return;
    const held = partsHeld();
    // With [101, 5, 102, 2] chosen and only three of 101 held, left is [101, 3].
    const left =
      kind === PARTS
        ? pairsOf(selection).flatMap(([item, chosen]) => {
            const count = Math.min(chosen, held.get(item) ?? 0);
            return count > 0 ? [item, count] : [];
          })
        : this.pieces.map(({ index }) => index);
    // The lists are compared as joined text, so events that leave the selection intact cause no
    // redraw.
    if (left.length === 0) this.clearSelection();
    else if (`${left}` !== `${selection}`) {
      this.selection = left;
      this.showSelection();
    }
  }

  // What the player does.

  private openPicker(): void {
    app.uiRoot.general.open<number>(kinds[this.kind].picker, (page) => page.setData(this.selection));
  }

  /** The simplest ones first. */
  private chooseAll(): void {
    // Contracts come in the order of partsHeld and with their full counts; pairs such as [101, 3]
    // and [102, 1] are flattened to [101, 3, 102, 1].
    const chosen =
      this.kind === PARTS
        ? [...partsHeld()].slice(0, MOST_AT_ONCE).flat()
        : idlePieces()
            .sort((a, b) => a._quality - b._quality || a._lv - b._lv)
            .slice(0, MOST_AT_ONCE)
            .map(({ index }) => index);
    if (chosen.length === 0) app.showTip(kinds[this.kind].none);
    else this.choosing.ask(true, () => this.setRecycleData(chosen));
  }

  private get isPrecious(): boolean {
    // In the contract list the even positions hold items and the odd ones counts, which must not
    // be looked up as items.
    return this.kind === PARTS
      ? this.selection.some((item, i) => i % 2 === 0 && (itemRow(item)?.quality ?? 0) >= PRECIOUS)
      : this.pieces.some(({ _quality }) => _quality >= PRECIOUS);
  }

  private recycle(): void {
    const { selection, exchange, kind } = this;
    if (
      this.choosing.isWaiting ||
      this.recycling.isWaiting ||
      !selection.length ||
      !app.itemMgr.checkItemCount(inDiamonds(exchange.fee))
    )
      return;
    // Serves both as the message to the server and as the snapshot that go compares.
    const list = JSON.stringify(selection);
    const go = () => {
      // The bag may have changed while the player was asked.
      if (JSON.stringify(this.selection) !== list || this.kind !== kind) return;
      // While the request is open, isWaiting holds off further taps.
      this.recycling.ask(true, () => {
        if (kind === PIECES) app.network.call_equip_recycle(list);
        else app.network.call_star_recycle(list);
      });
    };
    if (this.isPrecious) app.uiRoot.alert(kinds[kind].question, go, '确认');
    else go();
  }

  private onResult({ name, rewards }: OperationResult): void {
    // Results of resets arrive under the same OPRATE_RECYCLE group and must not clear the
    // selection here.
    if (name !== 'OPRATE_RECYCLE_STAR_RECYCLE_SUCCESS' && name !== 'OPRATE_RECYCLE_EQUIP_RECYCLE_SUCCESS')
      return;
    this.recycling.answered();
    if (rewards.length > 0) app.uiRoot.topUnder.showReward(rewards);
    this.clearSelection();
    app.showTip('回收成功');
  }
}
