/*
 * Slides the wish list in and out and keeps its five slots in step with the music manager. A
 * choice in a slot arrives as an event, goes into the temporary list there and is drawn in its
 * slot; saving sends the ids and closes the panel. The change event then redraws everything from
 * the saved list or the temporary one, whichever holds. Opening and closing go through the
 * `isOpen` setter, which alone starts the slide and the delayed hiding.
 */
import { app } from '../../../core/app';
import { timer, tween, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { Scope } from '../../../ui/page/Scope';
import { WishRecord } from '../data/choices';
import { gates } from '../gates';
import { MusicMgr } from '../MusicMgr';
import { WishSlotCell } from './WishSlotCell';

/**
 * The x of the closed panel, to the left of its open place at 0.
 */
const OUTSIDE = -567;
const SLIDE = 250;
const NOT_FULL = '当前创作清单未满，保存后今日不可再次更改，是否保存？';

/** The list of records that the player wants to be offered: it slides in from the side, and can be saved once a day. */
export class WishPanel {
  private readonly scope: Scope<this> = new Scope(this);
  private readonly slots: readonly WishSlotCell[];
  private shown = false;

  constructor(private readonly view: ViewOf<'LuZhi2_CPCZUI'>) {
    const { box_wish, box_wish1, box_wishClose, btn_wish, btn_save } = view;
    this.slots = [1, 2, 3, 4, 5].map((i) => new WishSlotCell(view[`view_wish${i}`], i));
    for (const box of [box_wish, box_wish1, box_wishClose]) box.visible = false;
    this.scope.tap(btn_wish, this.toggle);
    this.scope.tap(btn_save, this.save);
    this.scope.tap(box_wishClose, this.close);
    this.scope.listen(app.musicMgr, MusicMgr.MUSIC_ADD_WISH, this.add);
    this.scope.listen(app.musicMgr, MusicMgr.MUSIC_WISH_CHANGED, this.showWishes);
    this.showWishes();
  }

  get isOpen(): boolean {
    return this.shown;
  }
  set isOpen(isOpen: boolean) {
    // Asking for the state it already has must not start the slide again.
    if (isOpen === this.shown) return;
    this.shown = isOpen;
    const { box_wish, box_wish1, box_wishClose } = this.view;
    // A hide left over from closing would otherwise blank the panel if it is opened again within
    // those 300 ms.
    timer.clear(this, this.hide);
    tween.clearAll(box_wish);
    tween.to(box_wish, { x: isOpen ? 0 : OUTSIDE }, SLIDE, 'sineOut');
    box_wishClose.visible = isOpen;
    if (isOpen) box_wish1.visible = true;
    else timer.once(SLIDE + 50, this, this.hide);
  }

  /** Reminds the player of a list that he has not written today. */
  remind(delay: number): void {
    // Whether a reminder is due is decided now, not when the delay is over.
    if (gates.isOpenWishSystem && !app.musicMgr.isSaveWish) timer.once(delay, this, this.open);
  }

  end(): void {
    this.scope.end();
    tween.clearAll(this.view.box_wish);
    for (const slot of this.slots) slot.end();
  }

  private open(): void {
    this.isOpen = true;
  }
  private close(): void {
    this.isOpen = false;
  }
  private toggle(): void {
    this.isOpen = !this.isOpen;
  }
  private hide(): void {
    this.view.box_wish1.visible = false;
  }

  private showWishes(): void {
    // `getUnRecordWishCount` is read as a value here, not called.
    const { isSaveWish, wishList, tempWishList, getUnRecordWishCount: open } = app.musicMgr;
    if (!gates.isOpenWishSystem) return;
    const { view } = this;
    view.box_wish.visible = true;
    // What has been chosen but not saved stays, whatever else changes.
    const wishes = isSaveWish ? wishList : tempWishList.map((wish) => (wish.id ? wish : undefined));
    // An unsaved entry with id 0 has become `undefined` by now, which makes its slot a place to
    // add to or a locked one.
    this.slots.forEach((slot, i) => {
      slot.setData(wishes[i]);
    });
    view.btn_save.visible = !isSaveWish;
    view.box_saved.visible = isSaveWish;
    view.label_tips.text = isSaveWish ? '今日0:00可更新清单' : '添加后前4次录制必定刷出清单唱片';
    view.image_wishTips.visible = isSaveWish;
    view.image_wishTips.skin = `ui/luzhi_cpcz/tu_czqd2_${open > 0 ? 1 : 2}.png`;
    view.label_wishCount.text = isSaveWish && open > 0 ? open : '';
  }

  /**
   * Slots count from 1 and both lists from 0, so slot 1 is entry 0. The id has to go into the
   * temporary list too, or the next `showWishes()` would empty the slot again.
   */
  private add(slot: number, id: number): void {
    const wish = new WishRecord();
    wish.id = id;
    app.musicMgr.tempWishList[slot - 1].id = id;
    this.slots[slot - 1].setData(wish);
    this.slots[slot - 1].showChange();
  }

  private save(): void {
    const { tempWishList } = app.musicMgr;
    // Gaps are dropped, so entries with ids 0, 22, 0 are sent as just 22.
    const ids = tempWishList.map(({ id }) => id).filter((id) => id > 0);
    const places = TemplateStore.getVipTempById(app.player.GetVip())?.list ?? 0;
    const send = () => {
      // The panel closes without waiting for an answer; the button and the slots change when the
      // manager reports the new list.
      app.musicMgr.saveWishs(ids);
      this.isOpen = false;
    };
    // With 3 places, no id gives the tip, 2 ids ask first, and 3 are sent at once.
    if (ids.length === 0) app.showTip('未添加任何唱片！~');
    else if (ids.length < places) app.uiRoot.alertTwo(NOT_FULL, '保存', send, '取消');
    else send();
  }
}
