/*
 * Shows the player's present head and frame above a grid of heads to choose from. `setData` may
 * name the tab to start with, `initTab` supplies the single panel, and `onOpen` selects it after a
 * short delay. Changes to either field of the player redraw the preview.
 */
import { app } from '../../core/app';
import { StringUtil } from '../../core/text/StringUtil';
import { timer } from '../../engine';
import { ownHead } from '../../ui/display/headPicture';
import { TabbedPageBase } from '../../ui/page/TabbedPageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { HeadGridPanel } from './HeadGridPanel';

/** Lets the player choose the head that others see. */
export class ChangeHeadPage extends TabbedPageBase {
  static readonly TYPE_ONE = 0;
  static readonly MAX_TYPE = 1;

  override readonly viewName = 'GeRenXinXi_GGTXUI';
  protected override _asset = [`${AssetPath.atlas_ui}gerenxinxi.atlas`];
  private first = ChangeHeadPage.TYPE_ONE;

  setData(tab: number): void {
    this.first = tab;
  }

  protected override initTab(): void {
    // The panel works on the page's own view rather than on one of its own.
    this.addTabPage(ChangeHeadPage.TYPE_ONE, new HeadGridPanel(this.view));
  }

  protected override onOpen(): void {
    const { btn_tab, view_player } = this.view;
    const player = app.player;
    // With a single tab there is nothing to switch between.
    btn_tab.visible = false;
    view_player.label_name.visible = false;
    this.scope.watch(player, 'Head', this.updateHead);
    this.scope.watch(player, 'Rahmen', this.updateKuang);
    // The watchers above answer later changes; these two calls fill in the present values.
    this.updateHead();
    this.updateKuang();
    // The grid is built once the page has popped in.
    timer.once(200, this, this.selectTab, [this.first]);
  }

  private updateHead(): void {
    this.view.view_player.img_head.skin = ownHead();
  }

  private updateKuang(): void {
    // The field holds the frame's path in encoded form, so it is decoded before it can serve as a
    // skin.
    this.view.view_player.img_frame.skin = StringUtil.safeDecode(app.player.GetRahmen());
  }
}
