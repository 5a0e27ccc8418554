import { EngineEvent, Image } from '../../../engine';
import { AssetPath } from '../../registry/AssetPath';
import { BagItemGrid } from './BagItemGrid';
import type { ItemCell } from './ItemGridBase';

/** The cell of a bag in which one place can be selected: that one has a frame around it. */
export class SelectBagItemGrid extends BagItemGrid {
  private frame!: Image;

  constructor(view?: ItemCell, playEffects = false) {
    super();
    if (view) this.init(view, playEffects);
  }

  override init(view: ItemCell, playEffects = false): void {
    super.init(view, playEffects);
    this.frame = view.getChildByName('selectBox') ?? addFrame(view);
  }

  set select(value: boolean) {
    this.frame.visible = value;
  }
}

/** The cell grows to the size of the frame, which lies behind everything else. */
function addFrame(view: ItemCell): Image {
  const frame = new Image();
  const surround = () => view.setSize(frame.width, frame.height);
  frame.name = 'selectBox';
  frame.listenOnce(EngineEvent.LOADED, null, surround);
  frame.skin = `${AssetPath.ui}tongyong/wpk_3_xz.png`;
  if (frame.width > 0) surround();
  return view.addChildAt(frame, 0);
}
