/*
 * Small pictures that a layer takes out, moves with tweens and uses again. `init` runs at each
 * use, so whatever should differ from flight to flight belongs there and the rest in the
 * constructor.
 */
import { host, Image, tween } from '../../../engine';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Something small that flies over a page. */
export class FlyingNode extends Image {
  /** It is used anew. */
  init(): void {}

  protected override onDestroy(): void {
    // A tween must not go on moving a destroyed node.
    tween.clearAll(this);
    super.onDestroy();
  }
}

export class NoteFlyNode extends FlyingNode {
  constructor() {
    super();
    this.skin = `${AssetPath.ui}tongyong/tu_yinfu4.png`;
    this.anchorX = 0.5;
    this.anchorY = 0.5;
  }

  override init(): void {
    // Between half and full size, drawn again for each flight.
    this.scaleBoth(0.5 + 0.5 * host.random());
  }
}

/**
 * Scaled by 0.7, it shows about 50 wide.
 */
const SIZE = 72;

export class MoneyFlyNode extends FlyingNode {
  constructor() {
    super();
    this.skin = `${AssetPath.icon}item_19.png`;
    this.setSize(SIZE, SIZE);
    this.scaleBoth(0.7);
  }
}
