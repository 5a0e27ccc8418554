import { Box, EngineEvent, type Node, type PointerInput, stage, tween } from '../../engine';

/** Shows one piece of data at a time, null for none. */
export type CarouselItem<T> = Node & {
  dataSource: T | null;
  /** It stands in the middle. */
  isActive?: boolean;
  /** The one in the middle was tapped. */
  onClick?(): void;
};

interface Place<T> {
  readonly item: CarouselItem<T>;
  /** `AWAY` while it is not on the panel. */
  slot: number;
}

const AWAY = -1;
/** The middle one lies above its neighbours; beyond these, others come and go. */
const [BEFORE, FIRST, CENTRE, AFTER] = [0, 1, 2, 4];
const SLOTS = 5;
/** The centre grows beyond the items beside it. */
const ROOM = 60;
const SWIPE = 5;
/** So many design units mean no tap any more for the buttons on a card either. */
const NO_TAP = 24;

/** A row of cards of which the middle one is larger. A swipe, or a tap on a neighbour, brings the next. */
export class CarouselPanel<T> extends Box {
  static readonly TYPE_HORIZONTAL = 0;
  static readonly TYPE_VERTICAL = 1;
  static readonly TYPE_ADD = 0;
  static readonly TYPE_DEC = 1;
  static readonly MAX_COUNT = 3;
  static readonly SCROLL_TIME = 150;

  private readonly places: Place<T>[];
  private readonly slots: readonly number[];
  private data: readonly T[] | null = null;
  private selected = 0;
  private isPlaying = false;
  private pressedAt = 0;
  private hasSwiped = false;

  constructor(
    private readonly type: number,
    Item: new () => CarouselItem<T>,
    private readonly centreScale = 1.2,
    private readonly sideScale = 1,
    space = 0,
    private readonly loop = false,
  ) {
    super();
    this.places = Array.from({ length: CarouselPanel.MAX_COUNT + 1 }, () => {
      const item = new Item();
      item.anchorX = item.anchorY = 0.5;
      return { item, slot: AWAY };
    });
    const { width, height } = this.places[0].item;
    const isRow = type === CarouselPanel.TYPE_HORIZONTAL;
    const step = (isRow ? width : height) + space;
    this.slots = Array.from({ length: SLOTS }, (_, i) => step * i - (isRow ? width : height) / 2 - space);
    if (isRow) this.setSize(3 * width + 2 * space, height * centreScale + ROOM);
    else this.setSize(width * centreScale, 3 * height + 2 * space);
    this.sortableChildren = true;
    this.mouseEnabled = true;
    this.listen(EngineEvent.MOUSE_DOWN, this, this.press).listen(EngineEvent.MOUSE_UP, this, this.release);
    this.listen(EngineEvent.CLICK_INSIDE, this, this.onTapInside);
  }

  get array(): readonly T[] | null {
    return this.data;
  }
  set array(value: readonly T[] | null) {
    this.data = value;
    this.updateData();
  }

  get selectIndex(): number {
    return this.selected;
  }
  set selectIndex(value: number) {
    this.selected = value;
    this.updateData();
  }

  /** One step to the next or the former item. The callback runs once it has arrived. */
  scroll(direction: number, callback?: () => void): void {
    const count = this.data?.length ?? 0;
    const by = direction === CarouselPanel.TYPE_ADD ? 1 : -1;
    const next = this.selected + by;
    if (this.isPlaying || count === 0 || (!this.loop && (next < 0 || next >= count))) return;
    this.selected = (next + count) % count;
    const comes = this.selected + by;
    if (this.loop || (comes >= 0 && comes < count))
      this.addItem((comes + count) % count, by > 0 ? AFTER : BEFORE);
    this.isPlaying = true;
    const arrive = () => this.arrive(callback);
    this.shown.forEach((place, i) => {
      place.slot -= by;
      const isCentre = place.slot === CENTRE;
      const scale = isCentre ? this.centreScale : this.sideScale;
      const at = this.slots[place.slot];
      const to = this.type === CarouselPanel.TYPE_HORIZONTAL ? { x: at } : { y: at };
      place.item.zIndex = isCentre ? 1 : 0;
      tween.to(
        place.item,
        { ...to, scaleX: scale, scaleY: scale },
        CarouselPanel.SCROLL_TIME,
        'linear',
        i === 0 ? arrive : undefined,
      );
    });
  }

  /** A step towards the item in a slot; the one in the middle is used. */
  scrollTo(slot: number): void {
    if (slot === CENTRE) this.shown.find((place) => place.slot === CENTRE)?.item.onClick?.();
    else this.scroll(slot > CENTRE ? CarouselPanel.TYPE_ADD : CarouselPanel.TYPE_DEC);
  }

  protected override onDestroy(): void {
    for (const { item } of this.places) {
      tween.clearAll(item);
      if (!item.destroyed) item.destroy();
    }
    this.data = null;
    super.onDestroy?.();
  }

  private get shown(): Place<T>[] {
    return this.places.filter(({ slot }) => slot !== AWAY);
  }

  private updateData(): void {
    this.isPlaying = false;
    for (const place of this.shown) this.takeAway(place);
    if (!this.data) return;
    const count = this.data.length;
    for (let i = 0; i < CarouselPanel.MAX_COUNT; i++) {
      const index = this.selected - 1 + i;
      if (index < 0 && !this.loop) continue;
      const shown = this.loop && count > 0 ? (index + count) % count : index;
      this.addItem(shown, FIRST + i, shown === this.selected);
    }
  }

  private addItem(index: number, slot: number, isCentre = false): void {
    const place = this.places.find((one) => one.slot === AWAY);
    if (!place) return;
    const { item } = place;
    const isRow = this.type === CarouselPanel.TYPE_HORIZONTAL;
    place.slot = slot;
    this.addChild(item);
    item.listen(EngineEvent.CLICK, this, this.onItemTap, [place]);
    item.dataSource = this.data?.[index] ?? null;
    item.scaleBoth(isCentre ? this.centreScale : this.sideScale);
    item.zIndex = isCentre ? 1 : 0;
    item.position.set(isRow ? this.slots[slot] : this.width / 2, isRow ? this.height / 2 : this.slots[slot]);
    item.isActive = isCentre;
  }

  private takeAway(place: Place<T>): void {
    tween.clearAll(place.item);
    place.item.unlisten(EngineEvent.CLICK, this, this.onItemTap);
    place.item.removeSelf();
    place.slot = AWAY;
  }

  private arrive(callback?: () => void): void {
    this.isPlaying = false;
    for (const place of this.shown) {
      if (place.slot === BEFORE || place.slot === AFTER) this.takeAway(place);
      else place.item.isActive = place.slot === CENTRE;
    }
    callback?.();
    this.fire(EngineEvent.CHANGE);
  }

  private press({ stageX }: { stageX: number }): void {
    this.pressedAt = stageX;
    this.hasSwiped = false;
  }

  private release({ stageX }: { stageX: number }): void {
    const moved = stageX - this.pressedAt;
    this.hasSwiped = Math.abs(moved) > SWIPE;
    if (this.hasSwiped) this.scroll(moved > 0 ? CarouselPanel.TYPE_DEC : CarouselPanel.TYPE_ADD);
  }

  private onTapInside(event: PointerInput): void {
    if (Math.abs(event.stageX - this.pressedAt) > NO_TAP * stage.resolution) event.stopPropagation();
  }

  /** The finger that has swiped is no tap. */
  private onItemTap(place: Place<T>): void {
    if (!this.hasSwiped) this.scrollTo(place.slot);
  }
}
