import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { EngineEvent, type ViewOf } from '../../../engine';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import type { Asking } from '../../../ui/page/Asking';
import type { Scope } from '../../../ui/page/Scope';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { UIColor } from '../../../ui/registry/UIColor';
import { currentQuest, isGuided } from '../../../ui/root/gates';
import { Needs, SHELVES } from '../shelves';
import type { StoreEntry } from '../stores';
import { adviceFor } from './advice';
import { missingFor, type ShelfView, showShelf } from './showShelf';

const places = Array.from({ length: SHELVES }, (_, i) => i);
/** What shelves are improved with, and how much of it makes that worth a hint, by store. */
const PARTS = 134;
const enoughParts = [2, 4, 8, 15, 30, 40, 50, 50];
const BANKNOTES = 19;
const SOON = 200;

/** Main quests that are about shelves. */
const shelfQuests: readonly number[] = [QuestType.SELLING, QuestType.SHELVES, QuestType.FINE_SHELVES];

interface Lesson {
  readonly lines: readonly number[];
  readonly wish: 'box_star' | 'image_label';
  readonly hint: number;
}
/** What the shelves of the second store teach, by their places. */
const SECOND_STORE = 2;
const lessons: Readonly<Record<number, Lesson>> = {
  1: { lines: [238, 239], wish: 'box_star', hint: 9 },
  4: { lines: [240, 241, 242], wish: 'image_label', hint: 10 },
};

/** Of the page that shows the store. */
interface Owner {
  readonly view: ViewOf<'MenDianJingYingUI'>;
  /** The store that is shown, if the player has it. */
  readonly store: StoreEntry | undefined;
  readonly questType: number;
  /** Lets the hand show a control, unless it has shown one already. */
  pointAt(control: string, after: number): void;
  clearGuideEffect(): void;
}

/** The shelves of the store that is shown: what they sell, and what the player does with them. */
export class StoreShelves {
  /** The one that the player has tapped last, -1 for none. */
  private tapped = -1;
  private readonly buying: Asking<{ store: number; place: number }>;

  constructor(
    private readonly owner: Owner,
    scope: Scope<object>,
  ) {
    this.buying = scope.asking();
    for (const place of places) {
      const shelf = this.viewOf(place);
      scope.tap(shelf.image_add, () => this.fill(place));
      for (const part of [shelf.image_cp, shelf.box_info]) scope.tap(part, () => this.open(place));
      scope.tap(shelf.box_buy, () => this.buy(place));
      scope.tap(shelf.image_lock, () => this.tellConditions(place));
    }
  }

  private viewOf(place: number): ShelfView {
    return this.owner.view[`view_${place}`];
  }

  /** Another store is shown. */
  forget(): void {
    this.tapped = -1;
  }

  show(store: StoreEntry, showsSales: boolean): void {
    const advice = adviceFor(store);
    const canRise = app.itemMgr.getMaterialCount(PARTS) >= enoughParts[store.id - 1];
    for (const place of places) {
      const view = this.viewOf(place);
      const slot = store.info[place];
      if (slot) showShelf(view, store, slot, advice, { showsSales, canRise });
      else view.visible = false;
    }
    this.point();
  }

  /** The shelf on which another record would sell better, "" for none. */
  get advised(): string {
    const place = places.find((one) => this.viewOf(one).image_hint.visible);
    if (place === undefined) return '';
    return `view_${place},${this.viewOf(place).image_add.visible ? 'image_add' : 'image_cp'}`;
  }

  /** The best of the shelves that are not good enough for the main quest: it takes least. */
  get wanted(): string {
    const quest = currentQuest();
    const level = (quest?.type === QuestType.FINE_SHELVES ? quest.extra : quest?.target) ?? 0;
    const weak = this.owner.store?.info.filter((slot) => slot.musicId > 0 && slot.storeLv < level) ?? [];
    const [best] = weak.sort((a, b) => b.storeLv - a.storeLv);
    return `view_${best?.index ?? 0},image_cp`;
  }

  /** The hand of a quest about shelves shows one of them. */
  private point(): void {
    const { owner } = this;
    if (isGuided() || !shelfQuests.includes(owner.questType)) return;
    const find = (control: 'image_up' | 'image_add' | 'box_buy') =>
      places.find((place) => this.viewOf(place)[control].visible);
    const rising = owner.questType === QuestType.FINE_SHELVES ? find('image_up') : undefined;
    const place = rising ?? find('image_add') ?? find('box_buy');
    if (place === undefined) return;
    const control = rising !== undefined ? 'image_cp' : find('image_add') === place ? 'image_add' : 'box_buy';
    owner.pointAt(`view_${place},${control}`, SOON);
  }

  /** What stands on the tapped shelf sells better. */
  celebrateRise(): void {
    this.sparkle(EffectTable.EFFECT_MD_CHANGE, this.tapped);
    this.tapped = -1;
  }

  /** The server has told of the stores: a shelf may have been bought. */
  onStores(): void {
    const bought = this.buying.answered(
      ({ store, place }) => !!app.pveMgr.getMendDianInfoById(store)?.info[place]?.is_open,
    );
    if (!bought) return;
    this.sparkle(EffectTable.EFFECT_MD_UP, bought.place);
    const lesson = bought.store === SECOND_STORE ? lessons[bought.place] : undefined;
    if (lesson) this.explain(bought.place, lesson);
  }

  /** The first shelf with a wish tells of it: somebody talks, and then a hint stands beside the wish. */
  private explain(place: number, { lines, wish, hint }: Lesson): void {
    const target = this.viewOf(place)[wish];
    app.uiRoot.general.open(
      PageId.NPC_TALK_PAGE,
      (talk) => talk.setData(lines),
      () => app.uiRoot.top.open(PageId.LOCK_MASK, (mask) => mask.setData(target, true, false, hint)),
    );
  }

  private fill(place: number): void {
    const request = this.requestFor(place);
    if (!request) return;
    this.owner.clearGuideEffect();
    app.open(PageId.PVE_MENDIAN_CPK, request);
  }

  private open(place: number): void {
    const request = this.requestFor(place);
    const { store } = this.owner;
    if (!request || !store) return;
    this.owner.clearGuideEffect();
    if (app.pveMgr.isMenDianCpCanChange(store, place)) app.open(PageId.PVE_MENDIAN_CP_CHANGE, request);
    else app.open(PageId.PVE_MENDIAN_CP_INFO, request);
  }

  private requestFor(postion: number) {
    const { store } = this.owner;
    const slot = store?.info[postion];
    if (!store || !slot) return undefined;
    this.tapped = postion;
    const { postion_temp, musicSale } = slot;
    return {
      mendian_id: store.id,
      postion_temp,
      postion,
      mendian_index: store.id - 1,
      cur_sale: musicSale,
    };
  }

  private buy(place: number): void {
    const { store } = this.owner;
    const cost = store?.info[place]?.postion_temp.cost;
    if (!store || !cost?.length) return;
    this.owner.clearGuideEffect();
    if (app.player.GetBanknote() < cost[1]) {
      app.uiRoot.gotoRechage(BANKNOTES, cost[1]);
      return;
    }
    this.buying.ask({ store: store.id, place }, () => app.network.call_store_buy_pos(store.id, place));
  }

  private tellConditions(place: number): void {
    const slot = this.owner.store?.info[place];
    const missing = slot && !slot.is_open ? missingFor(slot) : [];
    if (missing.length === 0) return;
    const city = missing.find(({ kind }) => kind === Needs.CITY);
    const names = city ? app.pveMgr.getProvinceIdAndCityId(city.value).join('') : '';
    const where = `到${HtmlUtil.addHtmlColor(names, UIColor.COLOR_ORANGE)}开启`;
    if (!city) app.showTip('完成主线任务开启');
    else app.showTip(missing.length > 1 ? `完成主线任务且${where}` : where);
  }

  private sparkle(effect: ConstructorParameters<typeof EffectSprite>[0], place: number): void {
    if (place < 0) return;
    const shelf = this.viewOf(place);
    const sprite = shelf.addChild(new EffectSprite(effect, true));
    sprite.position.set(shelf.width / 2, shelf.height / 2);
    sprite.listenOnce(EngineEvent.COMPLETE, sprite, () => sprite.destroy());
    sprite.play();
  }
}
