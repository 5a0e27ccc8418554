/*
 * Shows a single outfit, found by its id, and lets the player activate or wear it if he has its
 * artist. The drawing is left to OutfitDetails; the page redraws it when artists, items or the
 * bits of owned outfits change. Activating and wearing are two separate taps here.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarData } from '../StarData';
import { activate, OutfitDetails, openClothesShop, wear } from './OutfitDetails';
import type { Outfit } from './outfits';
import { isOwned, isWorn } from './ownOutfits';
import { showNew } from './StarDressPage';

const NAME_WIDTH = 18;

/** An outfit that somebody has shown in a chat. */
export class StarDressDetailPage extends PageBase {
  override readonly viewName = 'RongYuTuiSong_SZXQUI';
  protected override _asset = [`${AssetPath.atlas_ui}rongyutuisong.atlas`];
  private outfit: Outfit | null = null;
  private details!: OutfitDetails;

  setData(id: number): void {
    // An unknown id may leave nothing to show, which onOpen checks first.
    this.outfit = TemplateStore.getClotheTempById(id);
  }

  protected override onOpen(): void {
    const { view, scope, outfit } = this;
    // Closing comes before the details are made or anything is listened to, so there is nothing to
    // undo.
    if (!outfit) {
      this.close();
      return;
    }
    this.details = new OutfitDetails(view, 'rongyutuisong', {
      icon: view.view_spell_detail,
      name: view.txt_skill,
      text: view.txt_desc,
    });
    // Ties the figure and the cost cell to the page's scope, so that they are destroyed along with
    // it.
    scope.add(() => this.details.destroy());
    this.details.tryOn(outfit);
    view.txt_name.text = TextHelper.getLimitStr(outfit.name, NAME_WIDTH);
    for (const manager of [app.starMgr, app.itemMgr])
      scope.listen(manager, EngineEvent.CHANGE, this.showDetails);
    scope.watch(app.player, 'StarClotheBit', this.showDetails);
    scope.result('OPRATE_STAR_CLOTHE_JIHUO_SUCCESS', showNew);
    scope.tap(view.btn_change, this.change);
    scope.tap(view.btn_back, openClothesShop);
    this.showDetails();
  }

  /** Nobody while the player does not have the artist. */
  private get star(): StarData | null {
    // Looked up afresh at each use, so an artist gained while the page is open is found at the
    // next redraw.
    return this.outfit && app.starMgr.getStarById(this.outfit.yiren_id);
  }

  private showDetails(): void {
    const { view, star, outfit } = this;
    this.details.show(outfit!, star);
    // The button makes sense for an artist whom the player has, so it is hidden without one.
    view.btn_change.visible = !!star;
  }

  private change(): void {
    const { star, outfit } = this;
    // The order matters: first the artist, then ownership, then whether it is worn. wear is
    // reached with an owned outfit that is not yet on.
    if (!star) app.showTip('尚未拥有该艺人~');
    else if (!isOwned(outfit!)) activate(outfit!);
    else if (isWorn(outfit!, star)) app.showTip('穿戴中');
    else wear(outfit!, star);
  }
}
