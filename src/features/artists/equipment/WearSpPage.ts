/*
 * Lists the pieces that fit one place of one artist, with the piece he wears as a separate row on
 * top. showPieces does all the drawing and starts from scratch each time; setData, the check
 * button and changes of artists or equipment all lead to it. Whether pieces of other artists are
 * listed is kept as a bit in the client data, so the choice outlives the page.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { ClientData } from '../../../core/platform/ClientData';
import { EngineEvent } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { StarData } from '../StarData';
import type { StarEquip } from './StarEquip';
import { type WearChoice, WearEquipRow } from './WearEquipRow';

/** Stands for all equipment, to ask where it comes from. */
export const ANY_EQUIPMENT = 5532;
/**
 * Both frames end at the same bottom edge: 0 + 923 and 150 + 773.
 */
const FRAME = { alone: { y: 0, height: 923 }, belowWorn: { y: 150, height: 773 } };
const WORN_Y = 10;

/** The pieces that fit one place of an artist, the best first and the worn one above them. */
export class WearSpPage extends PageBase {
  override readonly viewName = 'YiRen_SPUI';
  protected override _asset = [`${AssetPath.atlas_ui}yiren.atlas`];
  /** The place of the artist in the roster, and the one that he has for the pieces. */
  private starIdx = 0;
  private index = 0;
  /** Whether only pieces are listed that nobody wears. */
  private _select = true;
  private header: WearEquipRow | undefined;
  /** Another piece comes under the finger with each change. */
  private readonly changing = this.scope.redrawing(0);

  /**
   * The row class has to be known before setData fills the list.
   */
  protected override init(): void {
    this.view.list.itemRender = WearEquipRow;
  }

  setData(starIdx: number, index: number): void {
    this.starIdx = starIdx;
    this.index = index;
    // Draws here and not in onOpen, so giving the page another place redraws it as well.
    this.showPieces();
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    view.label_tips1.text = '暂无物品';
    view.label_tips2.visible = false;
    scope.tap(view.btn_check, this.toggleWorn);
    scope.tap(view.label_chat, this.showSources);
    scope.listen(app.starMgr, EngineEvent.CHANGE, this.showPieces);
    scope.listen(app.equipMgr, EngineEvent.CHANGE, this.showPieces);
  }

  private get _star(): StarData {
    return app.starMgr.getStarByIndex(this.starIdx)!;
  }

  private showPieces(): void {
    const { _star: star, index, starIdx, view } = this;
    const { equipMgr, clientDataRemoteMgr } = app;
    // The bit means the opposite of the field: unset, as it is at first, lists idle pieces only.
    this._select = !clientDataRemoteMgr.getCommonBit(ClientData.EQUIP_OTHERS_SELECT);
    view.btn_check.selected = this._select;
    // Without a template, type -1 is asked for.
    const pieces = equipMgr
      .GetEquipByTypeId(star.starTemp?.attr_type[index] ?? -1)
      .sort(highestFirst(({ total }) => total));
    const choiceOf = (piece: StarEquip, isHeader = false): WearChoice => ({
      piece,
      starIdx,
      index,
      isHeader,
      changing: this.changing,
    });

    const own = pieces.find(({ _starId }) => _starId === star.starId);
    this.showWorn(own && choiceOf(own, true));
    // Goes by the artist's own record of the place, the same one by which the header hides itself,
    // so frame and header agree.
    const { y, height } = equipMgr.getWorn(star.equipIndex[index]) ? FRAME.belowWorn : FRAME.alone;
    view.box_list.y = y;
    view.box_list.height = height;
    view.list.height = height;

    const others = pieces.filter(({ _starId }) => _starId !== star.starId);
    const listed = this._select ? others.filter(({ isIdle }) => isIdle) : others;
    // If the worn piece is the only one, the notice shows while idle pieces are asked for; with
    // the others included the list just stays bare.
    const isEmpty = pieces.length === 0 || (this._select && listed.length === 0);
    view.list.visible = !isEmpty;
    view.box_empty.visible = isEmpty;
    view.label_chat.text = '前往获取>>';
    view.list.array = listed.map((piece) => choiceOf(piece));
  }

  private showWorn(choice: WearChoice | undefined): void {
    // The header is made anew with every drawing, so the old one must go first or rows would lie
    // on top of each other.
    this.header?.destroy();
    this.header = undefined;
    if (!choice) return;
    this.header = this.view.box_content.addChild(new WearEquipRow());
    this.header.dataSource = choice;
    this.header.y = WORN_Y;
  }

  private toggleWorn(): void {
    // No negation is missing: as the bit is the opposite of the field, storing the present value
    // flips the setting. With _select true the bit is set, and showPieces then reads false.
    app.clientDataRemoteMgr.setCommonBit(ClientData.EQUIP_OTHERS_SELECT, this._select);
    this.showPieces();
  }

  private showSources(): void {
    app.open(PageId.PROP_GET_WAY, ANY_EQUIPMENT);
  }
}
