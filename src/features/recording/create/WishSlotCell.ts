/*
 * Draws one slot of the wish list as a chosen record, as a place to add one, or as locked behind a
 * VIP level. A tap opens the picker, and the choice goes out as an event instead of being stored
 * here. `WishPanel` stores it and answers with `setData()` and `showChange()`, so the cell shows
 * what it was last given.
 */
import { app } from '../../../core/app';
import { tween, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin2 } from '../../../ui/display/pictures';
import { showRecordStars } from '../../../ui/display/stars';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { Scope } from '../../../ui/page/Scope';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { PageId } from '../../../ui/registry/PageId';
import type { WishRecord } from '../data/choices';
import { MusicMgr } from '../MusicMgr';

const OUTSIDE = -536;

/** A wish for one of the next records, or the place for it. */
export class WishSlotCell {
  private readonly scope: Scope<this> = new Scope(this);
  private readonly icon: RecordIcon;

  /** Slots count from 1. */
  constructor(
    private readonly view: ViewOf<'kit.WishSlotUI'>,
    private readonly slot: number,
  ) {
    this.icon = new RecordIcon(view.view_cp);
    for (const box of [view.image_1, view.image_2]) this.scope.tap(box, this.choose);
  }

  setData(wish: WishRecord | undefined): void {
    const { view } = this;
    const vipLevel = this.lockedUntil;
    // A wish comes before the lock: it is shown even where the current level does not open the
    // slot.
    const isLocked = !wish && vipLevel > 0;
    view.image_1.visible = !!wish;
    view.image_2.visible = !wish && !isLocked;
    view.image_3.visible = isLocked;
    if (wish) this.showWish(wish);
    else if (isLocked) view.label_lock.text = `VIP${vipLevel}后解锁`;
    else {
      const { isSaveWish } = app.musicMgr;
      view.label_add.text = isSaveWish ? '今日不可变更' : '点击添加';
      view.image_2.gray = isSaveWish;
    }
  }

  showChange(): void {
    const { image_1 } = this.view;
    // A second choice during the slide has to start afresh from outside, not compete with the
    // running tween.
    tween.clearAll(image_1);
    image_1.x = OUTSIDE;
    tween.to(image_1, { x: 0 }, 200, 'sineOut');
  }

  end(): void {
    this.scope.end();
    this.icon.clear();
    tween.clearAll(this.view.image_1);
  }

  /** The VIP level that opens the place; 0 if it is open, or will never be. */
  private get lockedUntil(): number {
    const own = TemplateStore.getVipTempById(app.player.GetVip())?.list ?? 0;
    if (this.slot <= own) return 0;
    // `find` takes the first row with enough places, so the rows must be in rising order to give
    // the lowest level. If the player has 2 places, slot 3 gets the level of the first row with 3
    // or more.
    return TemplateStore.data.tb_vip?.find(({ list }) => list >= this.slot)?.vip_level ?? 0;
  }

  private showWish({ id, name, star, type, isRecord }: WishRecord): void {
    const { view } = this;
    this.icon.setData(id, star);
    view.label_name.text = name;
    showRecordStars(view.view_star, star, 1);
    view.image_style.skin = getMusicLabelSkin2(type);
    view.image_record.visible = isRecord;
  }

  private choose(): void {
    // A saved list is fixed, so taps on either picture do nothing then.
    if (app.musicMgr.isSaveWish) return;
    ButtonTween.BtnTween(this.view.image_2);
    // The callback gets the picker page itself. A `curSelectID` of 0 means that nothing was
    // chosen, and the slot stays as it is.
    app.uiRoot.general.open(PageId.MUSIC_WISH_LIST, null, ({ curSelectID }) => {
      if (curSelectID > 0) app.musicMgr.event(MusicMgr.MUSIC_ADD_WISH, [this.slot, curSelectID]);
    });
  }
}
