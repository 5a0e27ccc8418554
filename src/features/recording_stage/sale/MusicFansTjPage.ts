/*
 * Shows a banner with a number of fans, fades it out and closes by itself. It takes no input from
 * the player, and the page that opened it carries on from there.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { tween } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const { ui } = AssetPath;
const NORMAL = 1;

/** Tells for a moment how many fans have come. */
export class MusicFansTjPage extends PageBase {
  override readonly viewName = 'LuZhi2_FSTJUI';
  protected override _asset = ['luzhi_xs', 'luzhi_tongyong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  protected override _isModal = false;

  /** 1 normal fans, anything else core fans, who count three times. */
  setData(kind: number, count: number): void {
    // Writes straight to the view, so unlike a setData that only stores its values it needs the
    // view to exist.
    const { view } = this;
    const isNormal = kind === NORMAL;
    view.image_title.skin = `${ui}luzhi_xs/tu_dcsl${isNormal ? '' : '2'}.png`;
    view.image_fans.skin = `${ui}luzhi_tongyong/${isNormal ? 'tu_lzfx_fs' : 'tu_hxfs'}.png`;
    view.image_x3.visible = !isNormal;
    view.clip_num.value = TextHelper.sampleNum(count);
  }

  protected override init(): void {
    this.view.image_x3.visible = false;
  }

  protected override onOpen(): void {
    // The banner stands for 1000 ms and fades for 800, so it is invisible 200 ms before the page
    // closes at 2000.
    tween.to(this.view.box_root, { alpha: 0 }, 800, 'sineOut', undefined, 1000);
    this.scope.play([[2000, this.close]]);
  }
}
