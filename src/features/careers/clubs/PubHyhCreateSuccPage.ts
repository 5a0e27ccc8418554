/*
 * Loops its animation while it is open. On closing it opens the main club page, unless that page
 * or the page of a single club is open already, so the player lands among the clubs either way.
 */
import { app } from '../../../core/app';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';

const { PUB_HYH_MAIN_PAGE, PUB_HYH_PUB_PAGE } = PageId;

/** Light sticks for a new fan club. */
export class PubHyhCreateSuccPage extends PageBase {
  override readonly viewName = 'HouYuanHui_CJCGUI';
  protected override _asset = [`${AssetPath.atlas_ui}houyuanhui.atlas`];

  protected override onOpen(): void {
    this.view.ani1.play(0, true);
  }

  protected override onClose(): void {
    const { general } = app.uiRoot;
    if (![PUB_HYH_MAIN_PAGE, PUB_HYH_PUB_PAGE].some((page) => general.isOpened(page)))
      general.open(PUB_HYH_MAIN_PAGE);
  }
}
