/*
 * Shows the found brand with its reward and the price of another search, and sends the player's
 * choice to the server. The offer stands only while the brand held by the business manager is in
 * state FOUND, and that is checked again before a choice is sent. Accepting waits for the
 * manager's change event to close the page, while searching again closes it at once. A page closed
 * without a decision takes the department window with it.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getItemIcon } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { BrandCard } from '../BrandCard';
import { BusinessMgr } from '../BusinessMgr';
import { BrandState, qualityOf } from '../endorsements';

const REWARDS = 3;
const AGAIN = 1;

/** A brand that has been found: the player takes it, or looks for another one. */
export class BusinessSeekPage extends PageBase {
  override readonly viewName = 'ShangWuBu_CDXMUI';
  protected override _asset = [`${AssetPath.atlas_ui}shangwubu.atlas`];
  protected override _isTweenOpen = false;
  private readonly accepting = this.scope.asking();
  /** The player has decided. Whoever just leaves closes the department too, since nothing else can be done there. */
  private isDecided = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    const { brand } = app.businessMgr;
    if (!brand || !this.isOffered) {
      this.leave();
      return;
    }
    const card = new BrandCard(view.view_brand);
    card.setData(brand);
    scope.add(() => card.clear());
    this.initGridView('view_item{0}', 0, REWARDS);
    this.updateGridView(app.businessMgr.getWcReward(qualityOf(brand)));
    this.showPrice();
    scope.watch(app.player, 'Diamond', this.showPrice);
    scope.listen(app.businessMgr.handel, BusinessMgr.BUSINESS_CHANGED, this.onChange);
    scope.tap(view.btn_seek, this.seek);
    scope.tap(view.btn_accept, this.accept);
  }

  protected override onClose(): void {
    if (!this.isDecided) app.uiRoot.general.close(PageId.BUSINESS_MAIN_PAGE);
  }

  private leave(): void {
    // This has to be set before close(), because onClose reads it to decide whether the department
    // window goes too.
    this.isDecided = true;
    this.close();
  }

  private get cost(): readonly number[] {
    return TemplateStore.getBusiness_configTempById(1)?.reset_cost ?? [];
  }
  /**
   * Read from the manager at the time of asking, not from the brand drawn in onOpen, so a late tap
   * on an offer that is gone does nothing.
   */
  private get isOffered(): boolean {
    return app.businessMgr.brand?.state === BrandState.FOUND;
  }

  private showPrice(): void {
    const { image_cost, txt_cost } = this.view;
    // The cost is a pair of item and count. Without a configuration both fall back to 0.
    const [item = 0, count = 0] = this.cost;
    image_cost.skin = `${AssetPath.icon}${getItemIcon(item)}.png`;
    txt_cost.text = TextHelper.sampleNum(count);
    txt_cost.color = app.itemMgr.getMaterialCount(item) >= count ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
  }

  private seek(): void {
    if (!this.isOffered || this.accepting.isWaiting || !app.itemMgr.checkItemCount(this.cost)) return;
    // The page doesn't wait for the new brand. BrandEndorsePanel sees it close and offers whatever
    // brand is in state FOUND a little later.
    app.network.call_swb_search(AGAIN);
    this.leave();
  }

  private accept(): void {
    if (this.isOffered) this.accepting.ask(true, () => app.network.call_swb_collect());
  }

  private onChange(): void {
    // After an accepted offer the state is no longer FOUND, so this is what closes the page.
    if (!this.isOffered) this.leave();
  }
}
