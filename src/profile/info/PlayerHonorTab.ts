/*
 * Lists the honours and shows the company's scale next to the one that follows, in a box of the
 * page's shared view. The list is renewed when ShowTimeBit changes, while the scales are drawn
 * only on opening.
 */
import { app } from '../../core/app';
import { showJieQu } from '../../ui/display/composites';
import { TabPanelBase } from '../../ui/page/TabPanelBase';
import { QiyeMgr } from '../company/QiyeMgr';
import { shownHonours } from './honours';
import { PlayerHonorItem } from './PlayerHonorItem';

/** The player's honours and the scale of his company. */
export class PlayerHonorTab extends TabPanelBase<'GeRenXinXiUI'> {
  protected override onOpen(): void {
    const { box_honor, list_gh } = this.view;
    const player = app.player;
    box_honor.visible = true;
    list_gh.itemRender = PlayerHonorItem;
    list_gh.elasticDistance = 0;
    this.scope.watch(player, 'ShowTimeBit', this.initData);
    this.initData();
    this.honorData();
  }

  protected override onClose(): void {
    // Only hidden, because the view is the page's and serves the other tabs too.
    this.view.box_honor.visible = false;
  }

  private initData(): void {
    this.view.list_gh.array = shownHonours();
  }

  private honorData(): void {
    const { view_dw, view_dw_next, box_next } = this.view;
    const scale = app.player.GetCompanyScale();
    showJieQu(view_dw, scale);
    showJieQu(view_dw_next, scale + 1);
    // At the highest scale nothing follows, so the box for the next one is hidden.
    box_next.visible = scale < QiyeMgr.MAX_LV;
  }
}
