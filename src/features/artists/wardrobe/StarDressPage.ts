/*
 * Lists the outfits of one artist and shows the selected one on his figure with its details. The
 * selected index of the list is the state that the rest follows: selecting loads the figure and
 * redraws, while changes of artists, items or owned outfits just redraw. The button activates or
 * wears the selected outfit. setData must run before the page opens, because onOpen fills the list
 * from it.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { StarData } from '../StarData';
import { DressRow } from './DressRow';
import { activate, OutfitDetails, openClothesShop, wear } from './OutfitDetails';
import { type Outfit, outfitsOf } from './outfits';
import { isOwned, isWorn } from './ownOutfits';

/** The wardrobe of an artist. The player tries on what he looks at. */
export class StarDressPage extends PageBase {
  override readonly viewName = 'YiGuiUI';
  protected override _asset = [`${AssetPath.atlas_ui}yigui.atlas`];
  protected override _isTweenOpen = false;
  private star!: StarData;
  private outfits: readonly Outfit[] = [];
  private details!: OutfitDetails;

  setData(star: StarData): void {
    this.star = star;
    this.outfits = outfitsOf(star.starTemp!);
  }

  protected override onOpen(): void {
    const { view, scope, outfits } = this;
    this.initMoneyView();
    this.details = new OutfitDetails(view, 'yigui', {
      icon: view.view_skill,
      name: view.txt_skill_name,
      text: view.txt_skill_desc,
    });
    scope.add(() => this.details.destroy());
    // Gives the last worn outfit, or -1 if none is worn, which becomes the first entry below.
    const worn = outfits.map((outfit) => isWorn(outfit, this.star)).lastIndexOf(true);
    view.list.itemRender = DressRow;
    view.list.array = outfits.map((outfit) => ({ outfit, star: this.star, isSelected: false }));
    view.list.selectHandler = Handler.create(this, this.select);
    // Set after the handler and the details exist, so that this first selection can already run
    // select and dress the figure.
    view.list.selectedIndex = Math.max(worn, 0);
    for (const manager of [app.starMgr, app.itemMgr]) scope.listen(manager, EngineEvent.CHANGE, this.showAll);
    scope.watch(app.player, 'StarClotheBit', this.showAll);
    scope.result('OPRATE_STAR_CLOTHE_JIHUO_SUCCESS', showNew);
    scope.tap(view.btn_change, this.change);
    scope.tap(view.btn_manager, this.showBonuses);
    scope.tap(view.btn_back, openClothesShop);
  }

  private get outfit(): Outfit | undefined {
    // Undefined when the index points at no entry, so those who use it check first.
    return this.outfits[this.view.list.selectedIndex];
  }

  private select(): void {
    // The figure is loaded here and not in showAll, which also runs when items change and would
    // otherwise reload it each time.
    if (this.outfit) this.details.tryOn(this.outfit);
    this.showAll();
  }

  private showAll(): void {
    const { list } = this.view;
    list.array.forEach((entry, i) => {
      // The entries are updated in place and the list is refreshed, so neither the array nor the
      // selection is replaced.
      entry.isSelected = i === list.selectedIndex;
    });
    list.refresh();
    if (this.outfit) this.details.show(this.outfit, this.star);
  }

  /** An outfit that has just become the player's own is worn at once. */
  private change(): void {
    const { outfit, star } = this;
    // Stops if nothing is selected or the price cannot be paid. After a successful activate the
    // code goes straight on to wear without waiting for the answer, so the two requests leave in
    // that order.
    if (!outfit || (!isOwned(outfit) && !activate(outfit))) return;
    if (isWorn(outfit, star)) app.showTip('穿戴中');
    else wear(outfit, star);
  }

  private showBonuses(): void {
    app.open(PageId.STAR_DRESS_ATTR, this.star);
  }
}

/**
 * The result carries the outfit's id as text, and the page that presents it is given a number. The
 * page for a single outfit uses this handler too.
 */
export function showNew({ text }: OperationResult): void {
  app.open(PageId.STAR_GET_DRESS, Number(text));
}
