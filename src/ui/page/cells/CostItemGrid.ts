/*
 * Compares what the player owns of an item with what is needed, and colours the cell by the
 * result. Filling the cell stores both values, and updateCount reads them again on each change of
 * the player's money or of the item manager. One scope holds these subscriptions and ends with the
 * view, with the grid, or when another view is taken.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { Scope } from '../Scope';
import type { ItemCell } from './ItemGridBase';
import { ItemTipGrid } from './ItemTipGrid';

/** The player sees elsewhere how much he has of these. */
const money: readonly number[] = [
  PlayerData.MONEY_TYPE_DIAMOND,
  PlayerData.MONEY_TYPE_DOLLAR,
  PlayerData.MONEY_TYPE_CHAOPIAO,
  PlayerData.MONEY_TYPE_GAIZHUANGBI,
];
const ENOUGH = '#00FF00';
const TOO_FEW = '#FF0000';

/** What something costs: green if the player has enough, else red and dark. It follows what he has. */
export class CostItemGrid extends ItemTipGrid {
  private readonly scope: Scope<this> = new Scope(this);

  constructor(view?: ItemCell) {
    // No view goes to super(), because init uses the scope, and fields of this class exist only
    // after super() returns.
    super();
    if (view) this.init(view);
  }

  override init(view: ItemCell): void {
    super.init(view);
    this.scope.end();
    view.once('destroyed', this.scope.end, this.scope);
    const player = app.player;
    const items = app.itemMgr;
    this.scope.watch(player, ['Dollar', 'Diamond', 'Banknote', 'GaiZhuangBi'], this.updateCount);
    items.on(EngineEvent.CHANGE, this, this.updateCount);
    this.scope.add(() => items.off(EngineEvent.CHANGE, this, this.updateCount));
  }

  override setData(item: number, needed = 1): void {
    this.itemID = item;
    this.needed = needed;
    this.setTemplate(TemplateStore.getItemTempById(item));
    this.updateCount();
  }

  updateCount(): void {
    // A change can arrive before setData, while itemID is still 0.
    if (!this.itemID) return;
    const { itemID, needed, viewUI } = this;
    const { label_count } = viewUI;
    const owned = app.itemMgr.getMaterialCount(itemID);
    const isMoney = money.includes(itemID);
    label_count.visible = true;
    label_count.text = isMoney ? TextHelper.sampleNum(needed) : `${TextHelper.sampleNum(owned)}/${needed}`;
    // Owning exactly the needed number is enough: 3 of 5 is red, 5 of 5 green.
    label_count.color = owned >= needed ? ENOUGH : TOO_FEW;
    this.show(viewUI.img_black, owned < needed);
  }

  override destroy(): void {
    this.scope.end();
    super.destroy();
  }
}
