import { app } from '../../../core/app';
import type { Image, Node, ViewOf } from '../../../engine';
import { ItemData } from '../../../objects/player/ItemData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../registry/AssetPath';

const { ui, icon } = AssetPath;

/** Types of items that the cell shows in their own way. */
export const itemTypes = { equipment: 11, record: 15, recordPart: 23 } as const;

/** Seconds before its end in which a limited offer is marked as urgent. */
const URGENT = 300;

/** The common cell. Scenes may show another one in its place, with only some of its controls. */
export type ItemCell = ViewOf<'component.T_wpk2UI'>;

/** Shows an item in its cell. It can be filled anew any number of times. */
export class ItemGridBase {
  viewUI!: ItemCell;
  template: Row<'tb_item'> | undefined;

  constructor(view?: ItemCell) {
    if (view) this.init(view);
  }

  /** Takes a view, in place of the one before. */
  init(view: ItemCell): void {
    this.viewUI = view;
    const { box_root: root, img_add, img_black, image_item, label_count, view_cp, image_style } = view;
    for (const control of [img_add, img_black, image_item, label_count, view_cp, image_style])
      this.show(control, false);
    if (root) {
      root.anchorX = 0.5;
      root.anchorY = 0.5;
      root.centerX = 0;
      root.centerY = 0;
    }
    this.clear();
  }

  set visible(value: boolean) {
    this.viewUI.visible = value;
  }

  setTemplate(template: Row<'tb_item'> | null | undefined): void {
    if (!template) return;
    this.template = template;
    const { type } = template;
    const { view_cp, image_item, image_style, image_identify, img_quality } = this.viewUI;
    const isRecord = type === itemTypes.record || type === itemTypes.recordPart;
    this.show(view_cp, isRecord);
    this.show(image_item, !isRecord);
    this.show(image_style, false);
    draw(image_identify, type === itemTypes.equipment && identityPicture(template));
    if (isRecord) this.showRecord(template);
    else {
      draw(image_item, `${icon}${template.icon}.png`);
      draw(img_quality, qualityFrame(template.quality));
    }
    this.showTime(template.id);
  }

  clear(): void {
    this.template = undefined;
    const { image_item, img_quality, view_cp, image_identify, image_time, image_style } = this.viewUI;
    for (const picture of [image_item, img_quality, view_cp?.img_head]) draw(picture, '');
    for (const control of [view_cp, image_identify, image_time, image_style]) this.show(control, false);
  }

  /** The cell shows nothing from now on, and hears nothing. */
  destroy(): void {
    if (!this.viewUI.destroyed) this.clear();
  }

  protected show(control: Node | undefined, visible: boolean): void {
    if (control) control.visible = visible;
  }

  /** The cover of a record; a piece of one lies on top of it. */
  private showRecord({ type, pos, icon: piece }: Row<'tb_item'>): void {
    const record = TemplateStore.getChangpianTempById(pos);
    const { view_cp, img_quality } = this.viewUI;
    draw(view_cp?.img_head, record ? `${icon}${record.icon}.jpg` : '');
    draw(img_quality, record ? qualityFrame(record.quality + 1) : '');
    draw(view_cp?.image_sui, type === itemTypes.recordPart && `${icon}${piece}.png`);
  }

  private showTime(item: number): void {
    const items = app.itemMgr;
    const isLimited = items.thbx_ids.includes(item);
    const { image_time } = this.viewUI;
    this.show(image_time, isLimited);
    const offer = isLimited && items.getItemByEntry(ItemData.BAG_TYPE_PACK, item);
    if (!offer) return;
    const isUrgent = offer.failTime - app.now < URGENT;
    draw(image_time, `${ui}tongyong/tu_sj${isUrgent ? 2 : 1}.png`);
  }
}

/** Shows a picture, or hides its place when there is none. */
function draw(control: Image | undefined, skin: string | false): void {
  if (!control) return;
  control.skin = skin || '';
  control.visible = skin !== false;
}

const qualityFrame = (quality: number) => `${ui}tongyong/pzk_${quality}.png`;

/** Whom a piece of equipment suits best. */
function identityPicture({ pos }: Row<'tb_item'>): string | false {
  const identity = TemplateStore.getEquipTempById(pos)?.special_need;
  return !!identity && `${ui}tongyong/tu_sff${identity}.png`;
}
