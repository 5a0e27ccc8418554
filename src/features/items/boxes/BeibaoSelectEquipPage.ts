/*
 * Shows which piece a box would become and asks for it once two properties are chosen. What
 * differs between equipment and collections comes from the BoxKind that setData looks up by the
 * type of the box, so setData has to run before onOpen. Each choice goes through a popup and ends
 * in showChoice, which looks up the piece and redraws the page. After the request the page waits,
 * and a change in the manager of that kind closes it.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { centreHeads, MOST_HEADS } from '../../artists/equipment/StarHeadCell';
import { frameOf } from '../../artists/equipment/showPiece';
import { type BoxKind, boxKinds, type Piece } from './pieceBoxes';

/**
 * Has to lie outside the real values: 0 is a place for equipment and an attribute for collections.
 */
const OPEN = -1;
const { ui } = AssetPath;

/** Turns a box into the piece of equipment or the collection that the player wants. */
export class BeibaoSelectEquipPage extends PageBase {
  override readonly viewName = 'BeiBao_XZJL2UI';
  private box!: Row<'tb_item'>;
  private kind!: BoxKind;
  private readonly chosen = [OPEN, OPEN];
  private piece: Piece | undefined;
  private readonly opening = this.scope.asking(this.showChoice);
  /** Where the row of heads stands when it is full. */
  private listX = 0;

  setData(box: number): void {
    this.box = TemplateStore.getItemTempById(box)!;
    this.kind = boxKinds[this.box.type];
  }

  protected override onOpen(): void {
    const { view, scope, kind } = this;
    this.chosen.fill(OPEN);
    // Has to be read before a piece is shown, because centring the heads moves the box.
    this.listX = view.box_list.x;
    view.txt_title.text = kind.title;
    view.txt_title1.text = kind.wearers;
    view.txt_none.text = kind.nobody;
    view.txt_empty.text = kind.missing;
    view.list.itemRender = kind.Head;
    scope.listen(kind.manager(), EngineEvent.CHANGE, this.onPiece);
    [view.view_0, view.view_1].forEach((property, i) => {
      scope.tap(property, this.choose, [i]);
    });
    scope.tap(view.btn_use, this.use);
    this.showChoice();
  }

  private choose(property: number): void {
    const { box, chosen } = this;
    // The popup reports the marked option as soon as it is filled and again on a tap. The value is
    // kept here and taken over when the popup closes, so the last report counts.
    let value = chosen[property];
    app.uiRoot.general.open(
      PageId.EQUIP_BOX_SELECT_TYPE_PAGE,
      (page) => page.setData(box.id, property, value, (one) => (value = one)),
      () => {
        chosen[property] = value;
        this.showChoice();
      },
    );
  }

  private showChoice(): void {
    const { view, chosen, kind, box } = this;
    // This also runs as the callback of opening, when there may be no view.
    if (!view) return;
    [view.view_0, view.view_1].forEach((place, i) => {
      const { hint, nameOf, pictureOf } = kind.properties[i];
      const isChosen = chosen[i] !== OPEN;
      place.image_add.visible = !isChosen;
      place.image_icon.visible = isChosen;
      place.btn_change.visible = isChosen;
      place.image_icon.skin = isChosen ? pictureOf(chosen[i]) : '';
      place.txt_name.text = isChosen ? nameOf(chosen[i]) : hint;
      place.image_bg.skin = `${ui}tongyong/${isChosen ? 'card_pink' : 'card'}.png`;
    });
    // A property that is still open is passed as -1, which is not among the values offered, so no
    // piece is found.
    this.piece = kind.find(box.quality, chosen[0], chosen[1]);
    // Stays disabled while an answer is awaited, so a box is not asked for twice.
    view.btn_use.disabled = !this.piece || this.opening.isWaiting;
    view.box_item.visible = !!this.piece;
    view.view_empty.visible = !this.piece;
    if (this.piece) this.showPiece(this.piece);
  }

  private showPiece({ name, picture, attribute, worth, description, wearers }: Piece): void {
    const { view, box } = this;
    view.image_icon.skin = picture;
    view.image_quality.skin = frameOf(box.quality);
    view.txt_name.text = name;
    view.image_attr.skin = getSkinByAttrType(attribute);
    view.txt_attr.text = `+${worth}`;
    view.txt_desc.text = description;
    const heads = wearers.slice(0, MOST_HEADS);
    view.list.array = heads;
    // Centring starts from the place of the full row, so the shift for an earlier piece does not
    // add up with this one.
    view.box_list.x = this.listX;
    centreHeads(view.box_list, heads.length);
    view.txt_none.visible = heads.length === 0;
  }

  private use(): void {
    const { box, kind, chosen, opening } = this;
    if (!this.piece) return;
    // The request has its own order: attribute 3 and place 4 of a collection go out as 4, 3.
    const [first, second] = kind.order(chosen[0], chosen[1]);
    opening.ask(true, () => app.network.call_choose_box(box.id, 1, first, second));
    // Draws again at once, so that the button shows the waiting.
    this.showChoice();
  }

  /** Other pieces may come at any time. */
  private onPiece(): void {
    if (this.opening.answered()) this.close();
  }
}
