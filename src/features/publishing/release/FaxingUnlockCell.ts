/*
 * Draws one place of the library in one of four states: a record, the place for the next record,
 * an empty place, or a locked one. Setting dataSource picks the state and fills in the record if
 * there is one; selected changes just the background, so the two can be set in either order.
 */
import { StringUtil } from '../../../core/text/StringUtil';
import { getRecordQualitySkinByType } from '../../../ui/display/pictures';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { LibraryRecord } from '../records';
import { recordTitle } from '../recordTitle';

/** A place of the library as the player sees it: records fill the first ones. */
export interface LibraryPlace {
  /** Counts from 1. */
  readonly position: number;
  readonly isUnlocked: boolean;
  /** The VIP level that opens it, 0 for none. */
  readonly vip: number;
  readonly record: LibraryRecord | undefined;
  /** The next record comes here. */
  readonly isNext: boolean;
}

const NAME_WIDTH = 8;
/**
 * Plain first, chosen second: selected turns false and true into the index 0 or 1.
 */
const backgrounds = ['tu_zjjd3', 'tu_zjjd3_1'].map((name) => `${AssetPath.ui}faxingbu/${name}.png`);

export class FaxingUnlockCell extends ItemViewBase {
  override readonly viewName = 'component.FaXingBu1T_TUI';
  private cover!: RecordIcon;

  protected override onCreate(): void {
    this.cover = new RecordIcon(this.view.view_cp);
    this.scope.add(() => this.cover.clear());
  }

  override set dataSource({ record, isUnlocked, isNext, vip }: LibraryPlace) {
    const { view, cover } = this;
    // Exactly one of these four is visible. A record wins over the lock, and isNext matters just
    // for an unlocked place without a record.
    view.box_info.visible = !!record;
    view.image_add.visible = !record && isUnlocked && isNext;
    view.txt_no_cp.visible = !record && isUnlocked && !isNext;
    view.box_lock.visible = !record && !isUnlocked;
    view.txt_name.text = isUnlocked ? '' : StringUtil.substitute('{0}解锁', `VIP${vip}`);
    // The icon and texts of an earlier record may stay, since box_info is hidden.
    if (!record) return;
    view.txt_cp_name.innerHTML = recordTitle(record.name, NAME_WIDTH);
    view.image_state.skin = getRecordQualitySkinByType(record.state);
    cover.setData(record.id, 0, record.gold_state === 1, false, record.compound_info);
  }

  set selected(isSelected: boolean) {
    this.view.image_bg.skin = backgrounds[Number(isSelected)];
  }
}
