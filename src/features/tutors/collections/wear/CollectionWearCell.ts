/*
 * Draws one collection in a list of candidates and sends the request to put it on or take it off.
 * Setting dataSource stores the choice and fills the view; the wearer line and the button label
 * then follow from what the tutor wears at that moment. A tap on the button goes back to the
 * stored choice, so the cell acts on whatever was assigned to it last.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../../ui/display/pictures';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import type { Tutor } from '../../Tutor';
import type { CollectionItem } from '../CollectionItem';
import { showCollection } from '../show';
import { setText } from '../wearing';

/** A collection that a tutor could wear in one of his places. */
export interface WearChoice {
  readonly tutor: Tutor;
  readonly cp: CollectionItem;
  readonly pos: number;
}

const LINE_WIDTH = 14;
/** The line is cut, and not the name in it. */
const WHOLE = 30;

export class CollectionWearCell extends ItemViewBase {
  override readonly viewName = 'component.DaoShiT_DSCP3UI';
  private choice!: WearChoice;
  /** Another collection comes under the finger with each change. */
  private readonly changing = this.scope.redrawing(0);

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_replace, this.change);
  }

  override set dataSource(choice: WearChoice) {
    const { view } = this;
    const { cp } = choice;
    // Must be stored before showWearer runs, because isWorn reads this.choice and would otherwise
    // judge the previous collection.
    this.choice = choice;
    showCollection(view.view_cp, cp.temp, cp.lv, cp.stage);
    view.txt_name.text = cp.temp?.name ?? '';
    view.image_attr.skin = getSkinByAttrType(cp.attrType);
    view.txt_attr.text = TextHelper.sampleNum(cp.getCurAttr());
    const set = TemplateStore.getGroupTempById(app.collectionMgr.getPartnerIdByIndex(cp.index));
    view.txt_desc.innerHTML = set ? setText(set) : '无套装效果';
    view.txt_desc1.visible = false;
    this.showWearer(choice);
  }

  /**
   * Compares the object itself with what the tutor's list holds at this place now, so a collection
   * that sits elsewhere does not count as worn here.
   */
  private get isWorn(): boolean {
    const { tutor, cp, pos } = this.choice;
    return tutor.getCpList()[pos] === cp;
  }

  private showWearer({ tutor, cp, pos }: WearChoice): void {
    const { txt_wear, btn_replace } = this.view;
    const wearer = this.isWorn ? tutor : app.tutorMgr.getTutorById(cp.tutorId);
    txt_wear.visible = !!wearer;
    if (wearer)
      txt_wear.text = TextHelper.getLimitStr(
        `${TextHelper.getPlayerName(wearer.name, false, WHOLE)}穿戴中`,
        LINE_WIDTH,
      );
    // Free takes both: nobody wears the collection and the place holds nothing with an id. An
    // unworn collection for a filled place is therefore labelled as a replacement.
    const isFree = !wearer && !tutor.getCpList()[pos]?.id;
    btn_replace.label = this.isWorn ? '卸 下' : isFree ? '穿 戴' : '替 换';
  }

  private change(): void {
    const { tutor, cp, pos } = this.choice;
    // The choice is taken at the tap, but isWorn is asked inside the callback, so the state at
    // that time decides between off and wear.
    this.changing.ask(true, () => {
      if (this.isWorn) app.network.call_cangpin_off(tutor.id, pos);
      else app.network.call_cangpin_wear(tutor.id, pos, cp.index);
    });
  }
}
