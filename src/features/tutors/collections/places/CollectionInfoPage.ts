/*
 * Shows what a tutor wears in one place: its level, its attribute, its set and the tutors who can
 * wear it. The page keeps only the tutor and the place, which `setData` must supply before it
 * opens, and looks the collection up from them. From here the player goes on to replace or to
 * strengthen it, and either way this page closes.
 */
import { app } from '../../../../core/app';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../../ui/display/pictures';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { centreHeads } from '../../../artists/equipment/StarHeadCell';
import { CollectionWearerHead, MOST_HEADS } from '../../../items/boxes/CollectionWearerHead';
import type { CollectionItem } from '../CollectionItem';
import { showCollection } from '../show';
import { setText, stateText } from '../wearing';

const LEVELS = 0;

/** A collection that a tutor wears in one of his places. */
export class CollectionInfoPage extends PageBase {
  override readonly viewName = 'DaoShi_CPXQUI';
  protected override _asset = [`${AssetPath.atlas_ui}daoshi.atlas`];
  private tutorId = 0;
  private place = 0;

  setData(tutorId: number, place: number): void {
    this.tutorId = tutorId;
    this.place = place;
  }

  private get worn(): CollectionItem | undefined {
    return app.tutorMgr.getTutorById(this.tutorId)?.getCpList()[this.place];
  }

  protected override onOpen(): void {
    const { scope, view, worn } = this;
    // An unknown tutor and an empty place both end here, before anything is shown.
    if (!worn?.temp) {
      this.close();
      return;
    }
    showCollection(view.view_cp, worn.temp, worn.lv, worn.stage);
    view.txt_name.text = `Lv.${worn.lv} ${worn.temp.name}`;
    view.image_attr.skin = getSkinByAttrType(worn.attrType);
    view.txt_attr.text = `+${worn.getCurAttr()}`;
    this.showSet(worn);
    const wearers = app.collectionMgr.getWearTutorsById(worn.id);
    view.list.itemRender = CollectionWearerHead;
    view.list.array = wearers;
    view.txt_tip.visible = wearers.length === 0;
    // The list gets all wearers, but the box is centred for no more heads than `MOST_HEADS`.
    centreHeads(view.box_heads, Math.min(wearers.length, MOST_HEADS));
    scope.tap(view.btn_replace, this.replace);
    // The record is bound when the page opens, so the button strengthens the collection that is on
    // display.
    scope.tap(view.btn_streng, this.strengthen, [worn.index]);
  }

  private showSet({ index }: CollectionItem): void {
    const { box_group, txt_group } = this.view;
    const set = TemplateStore.getGroupTempById(app.collectionMgr.getPartnerIdByIndex(index));
    // The set counts as active if its id is among the groups of this tutor; without a tutor none
    // is.
    const active = app.tutorMgr.getTutorById(this.tutorId)?.getGroup() ?? [];
    box_group.visible = !!set;
    txt_group.innerHTML = set
      ? setText(set, [], true) + stateText(active.some(({ id }) => id === set.id))
      : '';
  }

  private replace(): void {
    const { tutorId, place } = this;
    app.open(PageId.COLLECTION_WEAR_PAGE, tutorId, place);
    this.close();
  }

  private strengthen(record: number): void {
    const { tutorId, place } = this;
    // The tutor and the place go along with the record, so the next page knows where it is worn.
    app.open(PageId.COLLECTION_UP_PAGE, LEVELS, record, tutorId, place);
    this.close();
  }
}
