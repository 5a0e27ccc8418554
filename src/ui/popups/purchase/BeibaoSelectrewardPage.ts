/*
 * Lets the player pick one reward of a box, say how many boxes to open, and sends both to the
 * server. `init` creates the amount box and must have run before `setData`, which fills the reward
 * list and resets the amount. The choice lives only in the list's `selectedIndex`, which the
 * buttons for the amount and the final button both check. The page closes when the server reports
 * success, not when the request is sent.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, type PointerInput } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../page/PageBase';
import { AssetPath } from '../../registry/AssetPath';
import { AmountBox } from './AmountBox';
import { SelectRewardCell } from './SelectRewardCell';

/** Up to three rewards stand in the middle: where the first begins, and the room between them. */
const places = [
  { x: 0, spaceX: 8 },
  { x: 214, spaceX: 8 },
  { x: 147, spaceX: 8 },
  { x: 46, spaceX: 41 },
];

/** Opens boxes whose owner chooses what comes out of them. */
export class BeibaoSelectrewardPage extends PageBase {
  override readonly viewName = 'BeiBao_XZJLUI';
  protected override _asset = [`${AssetPath.atlas_ui}tongyong.atlas`];
  private box = 0;
  private held = 0;
  private amount!: AmountBox;
  private readonly opening = this.scope.asking();

  /** The item and how many of it the player has. */
  setData(box: number, held: number): void {
    this.box = box;
    // Has to be set before the amount is, since the bounds of the amount box read it.
    this.held = held;
    const { list_reward: list } = this.view;
    const drop = TemplateStore.getItemTempById(box)?.box_drop ?? [];
    // The drop is a flat list of items and counts: [7, 1, 8, 2] becomes [7, 1] and [8, 2], which
    // then takes the third of the places, at x 147.
    const rewards = Array.from({ length: drop.length / 2 }, (_, i) => drop.slice(2 * i, 2 * i + 2));
    Object.assign(list, places[rewards.length] ?? places[0]);
    list.array = rewards;
    this.amount.value = 1;
  }

  protected override init(): void {
    const { view, scope } = this;
    const { list_reward: list, txt_name } = view;
    view.lab_text.visible = false;
    txt_name.restrict = '0-9';
    list.itemRender = SelectRewardCell;
    // A second tap takes the choice back.
    list.selectEnable = false;
    list.mouseHandler = Handler.create(this, this.choose);
    this.amount = new AmountBox(view, scope, {
      bounds: () => ({ written: this.held, stepwise: this.held, atOnce: this.held }),
      isReady: () => this.hasChosen(),
    });
    scope.tap(view.btn_sure, this.openBoxes);
    scope.result('OPRATE_ITEM_SELECT_BOX_SUCCESS', this.onReward);
  }

  private onReward({ rewards }: OperationResult): void {
    app.uiRoot.clearItem(rewards);
    this.close();
  }

  private choose({ type }: PointerInput, index: number): void {
    // The list passes on other pointer events as well; only a click may change the choice.
    if (type !== EngineEvent.CLICK) return;
    const { list_reward: list } = this.view;
    // An index of -1 means that nothing is chosen.
    list.selectedIndex = list.selectedIndex === index ? -1 : index;
  }

  /**
   * Shows the tip itself, so callers just stop when it returns false.
   */
  private hasChosen(): boolean {
    const isChosen = this.view.list_reward.selectedIndex >= 0;
    if (!isChosen) app.showTip('请先选择兑换道具~');
    return isChosen;
  }

  private openBoxes(): void {
    if (!this.hasChosen()) return;
    const { box, held, amount, view } = this;
    // The amount box never goes below one, so with none held the amount is still 1 and has to be
    // refused here. In the request the rewards count from 1, while the list counts from 0.
    if (amount.value > held) app.showTip('当前道具数量不足~');
    else
      this.opening.ask(true, () =>
        app.network.call_open_select_box(box, amount.value, view.list_reward.selectedIndex + 1),
      );
  }
}
