/*
 * Shows two kinds of red envelopes and opens them for keys, one or ten at a time. Envelopes builds
 * one Envelope for each view and wires its taps and its end to the scope of the page. The tick box
 * is the only record of the chosen count; cost and request are both derived from it when needed.
 * The page calls show() at the start and whenever the items change.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { ViewOf } from '../../../engine';
import { ItemData } from '../../../objects/player/ItemData';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Asking } from '../../../ui/page/Asking';
import type { Scope } from '../../../ui/page/Scope';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { StockRedEnvelopeItem } from '../records';
import { envelopeKeys, marketConfig } from './rules';
import { MARKET } from './texts';

const { PTHB, JPHB, HBMY: KEY } = StockRedEnvelopeItem;
const MANY = 10;
const CELLS = 6;
const [CELL, GAP, ROOM] = [100, 19, 433];

export const ownKeys = (): number => app.itemMgr.getItemCount(ItemData.BAG_TYPE_PACK, KEY);

/** Where the player gets more keys. */
export const showKeySources = (needed = 0): void =>
  void app.open(PageId.ITEM_GET_TUJING, KEY, null, null, needed);

type EnvelopeView = ViewOf<'ZhengJiaoHui3_HBDHUI'>['view_0'];
type EnvelopesView = Pick<ViewOf<'ZhengJiaoHui3_HBDHUI'>, 'view_0' | 'view_1'>;

/** One kind of red envelope. */
class Envelope {
  private readonly rewards: RewardRow;
  private readonly left: number;

  constructor(
    private readonly view: EnvelopeView,
    private readonly item: number,
    private readonly word: number,
    private readonly opening: Asking<number>,
  ) {
    this.rewards = new RewardRow(view, 'view_item{0}', 0, CELLS);
    // The panel's place in the layout, kept because show() moves the panel. Starting from the
    // moved place would push it further at each call.
    this.left = view.panel_item.x;
    // The box around it takes the tap, and turn() sets the tick. A tick box that also answered the
    // mouse could switch twice.
    view.checkBox.mouseEnabled = false;
  }

  show(): void {
    const { view, item } = this;
    const isFine = item === JPHB;
    const { hongbao_show1, hongbao_show2 } = marketConfig();
    const content = isFine ? hongbao_show2 : hongbao_show1;
    view.image_bg.skin = `${MARKET}tu_hb1_${isFine ? 2 : 1}.png`;
    view.label_desc.text = TemplateStore.getPhb_goodTempById(this.word)?.word ?? '';
    this.rewards.update(content);
    // The content holds two numbers for each cell. Six numbers make three cells, 3 * 100 - 19 =
    // 281 wide, and the panel moves right by (433 - 281) / 2 = 76. Five cells need 481, more than
    // the room, so the panel stays at its left edge.
    const width = CELL * Math.min(content.length / 2, CELLS) - GAP;
    view.panel_item.x = this.left + Math.max(ROOM - width, 0) / 2;
    this.showCost();
  }

  showCost(): void {
    const { view, cost } = this;
    view.image_cost.skin = itemPicture(KEY);
    view.label_cost.text = TextHelper.sampleNum(cost);
    view.label_cost.color = ownKeys() < cost ? UIColor.COLOR_COST_RED : UIColor.COLOR_WHITE;
  }

  turn(): void {
    this.view.checkBox.selected = !this.view.checkBox.selected;
    // The tick changes the count and with it the cost, so the price and its colour must be drawn
    // again.
    this.showCost();
  }

  open(): void {
    const keys = ownKeys();
    // Too few keys leads to the sources with the whole cost, not the shortfall, and nothing is
    // sent. Otherwise the present number of keys goes along with the request.
    if (keys < this.cost) showKeySources(this.cost);
    else this.opening.askNext(keys, () => app.network.call_stock_red_envelope(this.item, this.count));
  }

  end(): void {
    this.rewards.clear();
  }

  private get count(): number {
    return this.view.checkBox.selected ? MANY : 1;
  }
  private get cost(): number {
    return envelopeKeys(this.item, this.count);
  }
}

/** Both kinds of red envelopes, as a page shows them. */
export class Envelopes {
  private readonly kinds: readonly Envelope[];

  constructor({ view_0, view_1 }: EnvelopesView, scope: Scope<object>) {
    // Both kinds share one asking, as they are paid from the same keys.
    const opening = scope.asking<number>();
    this.kinds = [new Envelope(view_0, PTHB, 199, opening), new Envelope(view_1, JPHB, 200, opening)];
    [view_0, view_1].forEach((view, i) => {
      const kind = this.kinds[i];
      scope.tap(view.box_checkBox, () => kind.turn());
      scope.tap(view.btn_open, () => kind.open());
      scope.add(() => kind.end());
    });
  }

  show(): void {
    for (const kind of this.kinds) kind.show();
  }
}
