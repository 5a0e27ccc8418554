import { PageBase } from '../../../../../ui/page/PageBase';
import { AssetPath } from '../../../../../ui/registry/AssetPath';

const GAP = 24;

/** A letter to the player. He answers it with its buttons. */
export class InvitationBase extends PageBase {
  override readonly viewName = 'PingJiang_YQHUI';
  protected override _asset = [`${AssetPath.atlas_ui}pingjiang_yqh.atlas`];

  /** A short letter; its buttons stand below it. */
  protected shorten(height: number): void {
    const { image_bg, box_buttons } = this.view;
    image_bg.height = height;
    box_buttons.y = image_bg.y + height + GAP;
  }
}
