/*
 * Fills a cell with an item's picture, count and glows. setData empties the cell, stores the id,
 * draws the template, writes the count and then adds the glows. The order matters, since the
 * count's format depends on the id and the glows on the template. The grid owns its glow sprites
 * and destroys them on each clear, so a cell can be filled again without piling them up.
 */
import { EffectTable } from '../../../core/assets/EffectTable';
import { TextHelper } from '../../../core/text/TextHelper';
import { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EffectSprite } from '../../effects/EffectSprite';
import { type ItemCell, ItemGridBase, itemTypes } from './ItemGridBase';

/** Money and income come in numbers that a cell has no room for. */
const alwaysShort: readonly number[] = [
  PlayerData.MONEY_TYPE_DIAMOND,
  PlayerData.MONEY_TYPE_DOLLAR,
  PlayerData.MONEY_TYPE_SPEED,
  PlayerData.MONEY_TYPE_DOLLAR_SPEED,
  PlayerData.MONEY_TYPE_CHAOPIAO,
  PlayerData.MONEY_TYPE_GAIZHUANGBI,
];
/** Counted by the minute, shown by the hour. */
const PER_MINUTE = PlayerData.MONEY_TYPE_SPEED;

type Glow = 'EFFECT_WPK5' | 'EFFECT_WPK6' | 'EFFECT_WPK7' | 'EFFECT_SAO' | 'EFFECT_ACT_GRID';

/** The place of each glow in the cell, and whether it is added to what lies below. */
const places: Record<Glow, [x: number, y: number, isAdded?: true]> = {
  EFFECT_WPK5: [-37, -32],
  EFFECT_WPK6: [-37, -32],
  EFFECT_WPK7: [-37, -32],
  EFFECT_SAO: [-35, -35, true],
  EFFECT_ACT_GRID: [-60, -60, true],
};
const byQuality: Readonly<Record<number, readonly Glow[]>> = {
  5: ['EFFECT_WPK5'],
  6: ['EFFECT_WPK6', 'EFFECT_SAO'],
  7: ['EFFECT_WPK7', 'EFFECT_SAO'],
};

/** An item with its count. Rare ones glow. */
export class ItemGrid extends ItemGridBase {
  /**
   * setCount reads this to choose the format, so it must be set first. Clearing the cell leaves it
   * as it is.
   */
  itemID = 0;
  itemCount = 0;
  private playEffects = true;
  private isActivity = false;
  private glows: EffectSprite[] = [];

  /** `isActivity` gives the cell the glow of an activity, whatever it holds. */
  constructor(view?: ItemCell, playEffects = true, isActivity = false) {
    // init ends in clear, which walks through glows. That field does not exist until super()
    // returns, so the view is not handed to super().
    super();
    if (view) this.init(view, playEffects, isActivity);
  }

  override init(view: ItemCell, playEffects = true, isActivity = false): void {
    this.playEffects = playEffects;
    this.isActivity = isActivity;
    super.init(view);
  }

  /** A count of 0 is not shown. `showAdd` marks what comes on top. */
  setData(item: number | Row<'tb_item'>, count = 0, abbreviate = false, showAdd = false): void {
    this.clear();
    this.itemID = typeof item === 'number' ? item : item.id;
    this.setTemplate(typeof item === 'number' ? TemplateStore.getItemTempById(item) : item);
    this.show(this.viewUI.image_add, showAdd);
    this.setCount(count, abbreviate);
    // An id without a row still shows its count, but has no template to take glows from.
    if (this.playEffects && this.template) for (const name of this.glowsOf(this.template)) this.glow(name);
  }

  setCount(count: number, abbreviate = false): void {
    this.itemCount = count;
    const { label_count: label } = this.viewUI;
    if (!label) return;
    label.visible = count !== 0;
    // Rounding down comes before the hours: 2.5 a minute becomes 2 and shows 120, not 150.
    const whole = Math.floor(count) * (this.itemID === PER_MINUTE ? 60 : 1);
    const isShort = abbreviate || alwaysShort.includes(this.itemID);
    label.text = isShort ? TextHelper.sampleNum(whole) : whole;
  }

  override clear(): void {
    const { label_count: label } = this.viewUI;
    if (label) label.text = '';
    for (const glow of this.glows) glow.destroy();
    // The list is emptied too, or the next clear would destroy the same sprites again.
    this.glows = [];
    super.clear();
  }

  private glowsOf({ type, quality, pos }: Row<'tb_item'>): readonly Glow[] {
    if (this.isActivity) return ['EFFECT_ACT_GRID'];
    if (type === itemTypes.recordPart) return [];
    // A record is judged by its own row, one step higher: quality 5 counts as 6 and gives two
    // glows. Without a row 4 counts as 5 and gives one. The value false means that the item is no
    // record, so a record quality of 0 is not mistaken for that.
    const record = type === itemTypes.record && (TemplateStore.getChangpianTempById(pos)?.quality ?? 4);
    return byQuality[record === false ? quality : record + 1] ?? [];
  }

  private glow(name: Glow): void {
    const { box_eff: box } = this.viewUI;
    // Some scenes have no box for effects, and there the cell stays without glows.
    if (!box) return;
    const [x, y, isAdded] = places[name];
    const glow = new EffectSprite(EffectTable[name]);
    glow.position.set(x, y);
    if (isAdded) glow.blendMode = 'add';
    box.addChild(glow);
    glow.play(true);
    this.glows.push(glow);
  }
}
