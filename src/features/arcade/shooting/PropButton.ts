/*
 * Describes the two helpers of the gallery, freeze and shotgun, in one table and runs a button for
 * each. A tap checks that the game is live, that no cooldown runs and that the player can pay,
 * then asks the server. The cooldown starts only with the server's acceptance, which also ends the
 * open request.
 */
import { app } from '../../../core/app';
import type { Image, Label, Node } from '../../../engine';
import { ItemData } from '../../../objects/player/ItemData';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Scope } from '../../../ui/page/Scope';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { CommonEffPage } from '../../../ui/rewards/CommonEffPage';
import { ShootingPropGrid } from './ShootingPropGrid';

/**
 * Looked up at each call, not at import, which is why the table holds functions instead of
 * numbers.
 */
const config = () => TemplateStore.getGame_configTempById(1)!;
/** What helps in the gallery: an item each, or else diamonds. */
export const props = [
  {
    item: itemIds.ITEM_FREEZE,
    price: () => config().stop_deplete,
    cooldown: () => config().stop_CD,
    duration: () => config().stop_bufftime,
    end: () => app.player.GetYxzxPauseEndTm(),
    send: () => app.network.call_shooting_pause_game(),
    accepted: 'OPRATE_YXZX_BUY_BINGDONG_SUCCESS',
  },
  {
    item: itemIds.ITEM_SHOT_GUN,
    price: () => config().shotgun_deplete,
    cooldown: () => config().shotgun_CD,
    duration: () => config().shotgun_bufftime,
    end: () => app.player.GetYxzxShotgunEndTm(),
    send: () => app.network.call_shooting_shotgun(),
    accepted: 'OPRATE_YXZX_BUY_SANDAN_SUCCESS',
  },
] as const;
/**
 * Places in the table above. The order matters twice, since kind + 1 also picks the picture of the
 * item.
 */
export const [PROP_FREEZE, PROP_SHOTGUN] = [0, 1];

const MASK = 70;
const [PAYABLE, TOO_DEAR] = ['#c9d9ec', '#ff0000'];

interface Controls {
  readonly box: Node;
  readonly icon: Image;
  readonly money: Image;
  readonly count: Label;
}

/** The button of one of them, with its price and the time until it can be used again. */
export class PropButton {
  private readonly mask = new ShootingPropGrid(MASK);
  private readonly asking;

  constructor(
    scope: Scope<object>,
    private readonly kind: number,
    private readonly controls: Controls,
    private readonly isLive: () => boolean,
  ) {
    const { icon, box } = controls;
    this.asking = scope.asking();
    // The cooldown mask shares the icon's parent and position, so it lies over the icon.
    this.mask.position.copyFrom(icon.position);
    icon.parent!.addChild(this.mask);
    scope.add(() => this.mask.destroy());
    scope.tap(box, () => this.use());
    scope.result(this.prop.accepted, () => {
      this.asking.answered();
      // The setting is in seconds and the mask counts milliseconds: 15 becomes 15000.
      this.mask.startCD(1000 * this.prop.cooldown());
    });
  }

  private get prop() {
    return props[this.kind];
  }
  private get held(): number {
    return app.itemMgr.getItemCount(ItemData.BAG_TYPE_PACK, this.prop.item);
  }
  private get isPayable(): boolean {
    // One held item is enough, whatever the diamonds; the price counts only when none is held.
    return this.held > 0 || app.player.GetDiamond() >= this.prop.price();
  }

  updatePropView(): void {
    const { held, kind, prop } = this;
    const { money, count } = this.controls;
    money.skin =
      held > 0 ? `${AssetPath.ui}youxizhongxin/item_${kind + 1}.png` : `${AssetPath.icon}item_1.png`;
    // Three held items read "3/1"; with none the diamond price stands here instead.
    count.text = held > 0 ? `${held}/1` : `${prop.price()}`;
    count.color = this.isPayable ? PAYABLE : TOO_DEAR;
  }

  update(dt: number): void {
    this.mask.update(dt);
  }
  stopCD(): void {
    this.mask.stopCD();
  }

  private use(): void {
    const { held, prop, controls } = this;
    if (!this.isLive()) return;
    if (this.mask.isRun) app.showTip('道具CD中...');
    else if (!this.isPayable) app.showTip('钻石不足~');
    else
      this.asking.ask(true, () => {
        // An item is spent before diamonds. This list feeds only the visual effect, as the request
        // itself names no means of payment.
        const cost = held > 0 ? [prop.item, 1] : [itemIds.ITEM_DIAMOND, prop.price()];
        app.uiRoot.top.moneyCommonEffect(cost, CommonEffPage.TYPE_USE_MONEY, controls.box);
        prop.send();
      });
  }
}
