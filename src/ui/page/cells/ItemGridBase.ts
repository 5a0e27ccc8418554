import { app } from '../../../core/app';
import type { AnyView, View } from '../../../engine';
import { ItemData } from '../../../objects/player/ItemData';
import type { Row } from '../../../templates/rows';

import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../registry/AssetPath';

const { ui, icon } = AssetPath;

/** Types of items that the cell shows in their own way. */
export const itemTypes = { equipment: 11, record: 15, recordPart: 23 } as const;

/** Seconds before its end in which a limited offer is marked as urgent. */
const URGENT = 300;

/**
 * Shows an item in the common cell, "component.T_wpk2UI", or in another view with some of its controls. It can be
 * filled anew any number of times.
 */
export class ItemGridBase {
  viewUI!: AnyView;
  template: Row<'tb_item'> | undefined;

  constructor(view?: View) {
    if (view) this.init(view);
  }

  /** Takes a view, in place of the one before. */
  init(view: View): void {
    this.viewUI = view;
    const { box_root: root } = this.viewUI;
    for (const name of ['img_add', 'img_black', 'image_item', 'label_count', 'view_cp', 'image_style'])
      this.show(name, false);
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
    const isRecord = type === itemTypes.record || type === itemTypes.recordPart;
    this.show('view_cp', isRecord);
    this.show('image_item', !isRecord);
    this.show('image_style', false);
    this.draw('image_identify', type === itemTypes.equipment && identityPicture(template));
    if (isRecord) this.showRecord(template);
    else {
      this.draw('image_item', `${icon}${template.icon}.png`);
      this.draw('img_quality', qualityFrame(template.quality));
    }
    this.showTime(template.id);
  }

  clear(): void {
    this.template = undefined;
    for (const name of ['image_item', 'img_quality', 'img_head']) this.draw(name, '');
    for (const name of ['view_cp', 'image_identify', 'image_time', 'image_style']) this.show(name, false);
  }

  /** The cell shows nothing from now on, and hears nothing. */
  destroy(): void {
    if (!this.viewUI.destroyed) this.clear();
  }

  /** Views may leave controls out. */
  protected show(name: string, visible: boolean): void {
    const control = this.viewUI[name];
    if (control) control.visible = visible;
  }

  /** Shows a picture, or hides its place when there is none. */
  private draw(name: string, skin: string | false): void {
    const control = this.viewUI[name] ?? this.viewUI.view_cp?.[name];
    if (!control) return;
    control.skin = skin || '';
    control.visible = skin !== false;
  }

  /** The cover of a record; a piece of one lies on top of it. */
  private showRecord({ type, pos, icon: piece }: Row<'tb_item'>): void {
    const record = TemplateStore.getChangpianTempById(pos);
    this.draw('img_head', record ? `${icon}${record.icon}.jpg` : '');
    this.draw('img_quality', record ? qualityFrame(record.quality + 1) : '');
    this.draw('image_sui', type === itemTypes.recordPart && `${icon}${piece}.png`);
  }

  private showTime(item: number): void {
    const items = app.itemMgr;
    const isLimited = items.thbx_ids.includes(item);
    this.show('image_time', isLimited);
    const offer = isLimited && items.getItemByEntry(ItemData.BAG_TYPE_PACK, item);
    if (!offer) return;
    const isUrgent = offer.failTime - app.now < URGENT;
    this.draw('image_time', `${ui}tongyong/tu_sj${isUrgent ? 2 : 1}.png`);
  }
}

const qualityFrame = (quality: number) => `${ui}tongyong/pzk_${quality}.png`;

/** Whom a piece of equipment suits best. */
function identityPicture({ pos }: Row<'tb_item'>): string | false {
  const identity = TemplateStore.getEquipTempById(pos)?.special_need;
  return !!identity && `${ui}tongyong/tu_sff${identity}.png`;
}
