/*
 * Reads what can be created into plain data and shows it in a cell with name, picture and fragment
 * count. readCreation joins the template row with what the player holds, and the result goes to
 * the cell through dataSource. The cell keeps it for the tap, which opens the details of a record
 * not yet owned.
 */
import { app } from '../../../core/app';
import { timer, tween } from '../../../engine';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { creationOf, fragmentsOf, RECORD } from '../creationRules';

/** A record or a treasure box that can be created. */
export interface Creation {
  readonly id: number;
  /** A record or a box. */
  readonly type: number;
  readonly name: string;
  readonly quality: number;
  /** Records only. */
  readonly isOwned: boolean;
  /** Kinds of fragments, and those of which there are enough. */
  readonly total: number;
  readonly count: number;
}

/** Undefined for what the game does not know. */
export function readCreation(id: number, type: number): Creation | undefined {
  const row = creationOf(id, type);
  if (!row) return undefined;
  const fragments = fragmentsOf(id, type) ?? [];
  // Even positions hold items and the next number is the amount needed. From [11, 5, 12, 3] with 6
  // and 2 held, only item 11 stays, so the count is 1 of 2.
  const held = fragments.filter(
    (item, i) => i % 2 === 0 && app.itemMgr.getMaterialCount(item) >= fragments[i + 1],
  );
  return {
    id,
    type,
    name: row.name,
    quality: row.quality,
    isOwned: type === RECORD && app.musicRecordMgr.isGetRecordById(id),
    total: fragments.length / 2,
    count: held.length,
  };
}

const FADE = 100;

export class GequEntryCell extends ItemViewBase {
  override readonly viewName = 'component.GeQuChuangZuoT_CZJGUI';
  private creation: Creation | undefined;
  private cover: RecordIcon | undefined;

  protected override onCreate(): void {
    this.cover = new RecordIcon(this.view.view_cp);
    // Connected once for the life of the cell. The handler reads the stored creation, so it
    // follows whatever data the cell shows at that moment.
    this.scope.tap(this.view.box_root, this.open);
  }

  override set dataSource(creation: Creation) {
    const { view } = this;
    const { id, type, name, quality, isOwned, total, count } = creation;
    const isRecord = type === RECORD;
    this.creation = creation;
    view.view_cp.visible = isRecord;
    view.image_icon.visible = !isRecord;
    if (isRecord) this.cover?.setData(id);
    else view.image_icon.skin = `${AssetPath.ui}baoxiang/tu_bx${quality + 1}.png`;
    view.txt_name.text = isRecord ? `《${name}》` : name;
    view.txt_count.text = `${count}/${total}`;
    // The count is of kinds that are complete and not of single pieces, so green means that each
    // kind is there in the needed amount.
    view.txt_count.color = count >= total ? UIColor.COLOR_GREEN : '#ffffff';
    view.image_complete.visible = isOwned;
    view.image_bg.skin = `${AssetPath.ui}gequchuangzuo/tu_qk${isOwned ? 1 : 2}.png`;
  }

  /** Appears after a while. */
  fadeIn(delay: number): void {
    const { box_root } = this.view;
    // Hidden at once, so the cell is not seen before its turn. After the delay it becomes visible
    // with alpha 0 in the same step, and the tween brings it in without a flash.
    this.view.visible = false;
    timer.once(delay, this, () => {
      this.view.visible = true;
      box_root.alpha = 0;
      tween.to(box_root, { alpha: 1 }, FADE, 'sineOut');
    });
  }

  private open(): void {
    // The assertion relies on dataSource having been set before the cell can be tapped.
    const { id, type, isOwned } = this.creation!;
    // Boxes do not react to a tap, since the page opened below takes a record id.
    if (type !== RECORD) return;
    if (isOwned) app.showTip('已经拥有该唱片');
    else app.open(PageId.GEQU_CHANGPIAN_INFO, id);
  }
}
