/*
 * Shows the outcome of a single robbery, with the award in a grid and fireworks after a victory.
 * setData stores the outcome without drawing, and onOpen picks the whole layout from it, so the
 * data has to be there first. The two pictures lead to other pages through lead, which also closes
 * this one.
 */
import { app } from '../../../core/app';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { openPage } from '../../../ui/root/openPage';

/** How the page looks after a victory and after a defeat. */
const looks = {
  won: { height: 380, y: 0, title: 'tu_shengli' },
  lost: { height: 425, y: -20, title: 'tu_shibai' },
};

/** How a robbery has ended, and what it has brought. Whoever has lost is shown how to become stronger. */
export class GequCreateOnerobResultPage extends PageBase {
  override readonly viewName = 'GeQuChuangZuo_JSUI';
  protected override _asset = [`${AssetPath.atlas_ui}shengji.atlas`];
  private award: readonly number[] = [];
  private isWon = false;
  private readonly fireworks = new FireworksEffect();

  setData({ award, result }: { award: readonly number[]; result: number }): void {
    this.award = award;
    // Just 1 counts as a victory; other results get the layout of a defeat.
    this.isWon = result === 1;
  }

  protected override onOpen(): void {
    const { view, scope, isWon, award, fireworks } = this;
    const { height, y, title } = isWon ? looks.won : looks.lost;
    // The array holds the arguments of lead: the system that must be open, then the page to go to.
    scope.tap(view.img_0, this.lead, [SystemId.SYS_STAR, PageId.STAR_MAIN_PAGE]);
    scope.tap(view.img_1, this.lead, [SystemId.SYS_FANGKE, PageId.STAFF_MAIN_PAGE]);
    for (const part of [view.box_list, view.img_red_0, view.img_red_1]) part.visible = false;
    view.image_bg.height = height;
    view.box_win.y = y;
    view.box_fail.visible = !isWon;
    view.image_light.visible = view.view_star.visible = isWon;
    for (const picture of [view.image_title, view.image_title1])
      picture.skin = `${AssetPath.ui}shengji/${title}.png`;
    this.initGridView('view_item{0}', 0, 4, true);
    if (award.length > 0) this.updateGridView(award);
    view.label_none.visible = award.length === 0;
    if (!isWon) return;
    // The effect object is kept for the life of the page and added again at a victory; onClose
    // clears it.
    view.addChild(fireworks);
    fireworks.Play();
  }

  protected override onClose(): void {
    this.fireworks.clear();
  }

  private lead(system: number, page: number): void {
    // With the system still closed the tap ends here, so the player keeps this page instead of
    // losing it for nothing.
    if (!app.guideMgr.getSysopen(system)) return;
    openPage(page);
    this.close();
  }
}
