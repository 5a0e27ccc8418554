/*
 * Plays the opening of a chest as a small state machine. Content comes from `setData` or, for the
 * publishing department, from a server request answered in `onPublished`. `reveal` takes one thing
 * after the other from `hidden` until `showAll` presents `items`, with `play` setting the state
 * and starting its animation. Labels in the animations and taps on the page drive the next step,
 * and further releases go round the same way. `init` has to run before `setData`, which writes to
 * the chest made there.
 */
import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { clock, EngineEvent, timer, tween } from '../../engine';
import { type OperationResult, readPairs } from '../../net/protocol/OperationResult';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageBase } from '../page/PageBase';
import { AssetPath } from '../registry/AssetPath';
import { ChestLook } from './ChestLook';
import { CommonItemCell } from './CommonItemCell';
import {
  animations,
  type ChestItem,
  ChestState,
  countOf,
  labelsOf,
  nameOf,
  readChest,
  revealState,
  showChestItem,
  type TapAction,
  tapAction,
} from './chest';

const { ui, atlas_ui } = AssetPath;

/** The department that publishes records: its chests hold what they have earned. */
const PUBLISHING = 3;
/** Departments that have no chests. */
const chestless: readonly number[] = [2, 4];
/** Takes what a release has earned. */
const COLLECT = 3;
/**
 * `ChestLook` has six positions for its light, so no higher quality may reach it.
 */
const BEST_CHEST = 6;

/** Two taps within this time skip to the end. */
const DOUBLE_TAP = 500;
/** The server may refuse to open a chest, or never answer. */
const PATIENCE = 3000;
/**
 * How long the rank stays readable before its title shrinks away.
 */
const TITLE_TIME = 2000;
const DESCRIPTION_WIDTH = 34;

/** The room that the summary gives each of its first things. */
const SUMMARY = { width: 680, cell: 175, cells: 4 };

/** A chest opens, shows one by one what is in it, and then everything together. */
export class CommonItemPage extends PageBase {
  override readonly viewName = 'T_HDWP2UI';
  protected override _isTweenOpen = false;
  protected override _asset = [`${atlas_ui}baoxiang.atlas`, `${atlas_ui}yinyuejie.atlas`];

  private department = 0;
  private items: readonly ChestItem[] = [];
  private hidden: ChestItem[] = [];
  private isSpecial = false;
  private rank = 0;
  private chest!: ChestLook;

  /**
   * WAITING lasts until the first animation and has none of its own, so it is ruled out before
   * `animations` is looked up.
   */
  private state: ChestState = ChestState.WAITING;
  /** Chests that come after this one. */
  private following = 0;
  /**
   * Taps do nothing from the request until the reward arrives. A refusal or a timeout does not
   * reset it; it only brings the close button.
   */
  private isClaiming = false;
  /**
   * Minus infinity keeps the first tap from counting as the second of a double tap.
   */
  private lastTap = Number.NEGATIVE_INFINITY;

  /**
   * For the publishing department the page itself asks for the chests. Any other chest comes with its content, as
   * [id, count …] or, with special type 1, [id, count, frame …], and maybe with the rank that earned it.
   */
  setData(
    department = 0,
    list: readonly number[] | null = [],
    quality = 2,
    specialType = 0,
    rank = 0,
    musicBox = 0,
  ): void {
    this.department = department;
    // Keeps the quality between 2 and 6: 1 becomes 2 and 9 becomes 6.
    this.chest.quality = Math.min(Math.max(quality, 2), BEST_CHEST);
    this.isSpecial = specialType === 1;
    this.rank = rank;
    this.chest.icon = TemplateStore.getMusci_boxTempById(musicBox)?.icon ?? '';
    this.fill(list ?? []);
  }

  protected override init(): void {
    const { view } = this;
    for (const control of [view.image_box, view.box_nex, view.box_title, view.btn_close, view.box_count])
      control.visible = false;
    for (const animation of [view.ani_open, view.ani_next, view.ani_total]) animation.gotoAndStop(0);
    for (const animation of [view.ani_open, view.ani_next, view.ani_change])
      animation.on(EngineEvent.LABEL, this, this.onLabel);
    view.list.itemRender = CommonItemCell;
    view.box_click.listen(EngineEvent.CLICK, this, this.onTap);
    this.chest = new ChestLook(view);
  }

  protected override onOpen(): void {
    // Listens before `claim` can send its request, so the answer finds its handler.
    this.scope.result('OPRATE_FAXING', this.onPublished);
    if (chestless.includes(this.department)) this.close();
    else if (this.rank > 0) this.showRank();
    else if (this.department === PUBLISHING) this.claim();
    else this.reveal();
  }

  protected override onClose(): void {
    if (this.department === PUBLISHING) app.businessMgr.checkShowContract(true);
  }

  private onPublished({ name, object }: OperationResult): void {
    if (this.department !== PUBLISHING) return;
    if (name !== 'OPRATE_FAXING_REWARD') {
      this.allowClose();
      return;
    }
    // Otherwise the timer could bring the close button back while the things are being shown.
    timer.clear(this, this.allowClose);
    this.isClaiming = false;
    this.view.btn_close.visible = false;
    this.fill(readPairs(object.reward));
    // The first chest opens directly. After a summary the change animation runs first, and its
    // label `qh_end` calls `reveal`.
    if (this.state === ChestState.WAITING) this.reveal();
    else this.play(ChestState.CHANGE);
  }

  private fill(list: readonly number[]): void {
    this.items = readChest(list, this.isSpecial);
    // A copy, because `reveal` takes things out of it while the summary still needs the full list.
    this.hidden = [...this.items];
  }

  // Steps.

  /** First the player reads which place he has won. */
  private showRank(): void {
    const { box_title, box_click, image_title, image_title_bg, label_rank, image_box } = this.view;
    image_title.skin = `${ui}yinyuejie/tu_pmjl.png`;
    image_title_bg.skin = `${ui}yinyuejie/tu_pmjl2.png`;
    label_rank.text = `第${this.rank}名`;
    for (const control of [box_title, image_box]) control.visible = true;
    // No tap may start the reveal while the title is shown; the end of the tween allows taps again
    // and starts it itself.
    box_click.visible = false;
    this.chest.draw(false);
    const done = () => {
      box_click.visible = true;
      this.reveal();
    };
    tween.to(box_title, { scaleX: 0, scaleY: 0 }, 300, 'backIn', done, TITLE_TIME);
  }

  /** Asks for what the next release has earned. */
  private claim(): void {
    const releases = app.faxingMgr.can_getList;
    const [release, next] = releases;
    if (!release) {
      this.close();
      return;
    }
    const { view } = this;
    // With three releases waiting, this one is opened and two follow.
    this.following = releases.length - 1;
    this.isClaiming = true;
    app.network.call_faxing_end(release.index, COLLECT);
    timer.once(PATIENCE, this, this.allowClose);
    this.chest.quality = chestOf(release.state);
    this.chest.nextQuality = next ? chestOf(next.state) : 0;
    view.box_nex.visible = this.following > 0;
    view.label_next.text = this.following;
    // For a later chest the old picture stays until the change animation swaps it; drawing now
    // would show the new one too early.
    if (this.state !== ChestState.WAITING) return;
    view.image_box.visible = true;
    this.chest.draw(false);
    this.chest.drawNext();
  }

  private allowClose(): void {
    this.view.btn_close.visible = true;
  }

  private reveal(): void {
    const { view } = this;
    const next = this.hidden.shift();
    // An empty chest goes straight to the summary, which then offers the close button.
    if (!next) {
      this.showAll();
      return;
    }
    view.image_box.visible = true;
    showChestItem(view.view_item, next);
    view.label_name.text = nameOf(next);
    view.label_desc.text = TextHelper.getLimitStr(next.item.itemdesc, DESCRIPTION_WIDTH);
    view.label_num.text = countOf(next);
    view.box_count.visible = true;
    // Counts the thing being shown: of three, two remain hidden and 3 is displayed. The label
    // `wp_end` then lowers it to 2.
    view.label_count.text = this.hidden.length + 1;
    this.play(revealState(this.state));
  }

  private showAll(): void {
    const { view, items } = this;
    const { width, cell, cells } = SUMMARY;
    view.ani_change.gotoAndStop(0);
    view[this.state === ChestState.FIRST ? 'ani_open' : 'ani_next'].gotoAndStop(0);
    view.box_count.visible = false;
    // The list narrows by 175 for each missing cell: two things give 680 - 350 = 330, four or more
    // the full 680.
    view.box_list_parent.width = width - cell * Math.max(cells - items.length, 0);
    view.list.array = items;
    this.hidden = [];
    view.box_nex.visible = this.following > 0;
    // While chests follow, a tap leads to the next one. A reward without content can be left in
    // any case, so the player is not stuck.
    view.btn_close.visible = this.following === 0 || items.length === 0;
    this.play(ChestState.SUMMARY);
  }

  private play(state: ChestState): void {
    this.state = state;
    if (state === ChestState.WAITING) return;
    // Only the first reveal begins with a closed chest. For a further thing it is already open, so
    // `ChestLook.open` would stay silent and the sound is played separately.
    this.chest.draw(state !== ChestState.FIRST);
    if (state === ChestState.FURTHER) this.chest.sound();
    this.view[animations[state]].play(0, false);
  }

  // Taps and labels.

  private onTap(): void {
    if (this.isClaiming) return;
    const { state, view } = this;
    const isMoving = state !== ChestState.WAITING && view[animations[state]].isPlaying;
    const isDouble = clock.now - this.lastTap < DOUBLE_TAP;
    const action = tapAction({ state, isDouble, isMoving, hasNext: this.following > 0 });
    if (action !== 'summary') this.lastTap = clock.now;
    if (action) this.actions[action]();
  }

  private readonly actions: Readonly<Record<TapAction, () => void>> = {
    summary: () => {
      // Must come before `showAll`, whose `play` draws the open chest without light; after that
      // `open` would take it for opened and make no sound.
      this.chest.open();
      this.showAll();
    },
    finish: () => this.skip(),
    claim: () => {
      this.view.ani_total.gotoAndStop(0);
      this.claim();
    },
    reveal: () => {
      this.view.ani_open.gotoAndStop(0);
      this.chest.open();
      this.reveal();
    },
    close: () => this.close(),
  };

  /** Goes to the end of the animation that runs. What it would have told on its way happens now. */
  private skip(): void {
    // The state is kept from before the labels run, because `qh_end` calls `reveal` and so moves
    // the page on to another state.
    const { state, view } = this;
    if (state === ChestState.WAITING) return;
    const animation = view[animations[state]];
    animation.gotoAndStop(animation.count);
    for (const label of labelsOf[state]) this.onLabel(label);
  }

  private onLabel(label: string): void {
    // Labels without an entry are ignored.
    this.labels[label]?.();
  }

  private readonly labels: Readonly<Record<string, () => void>> = {
    box_close: () => this.chest.draw(false),
    // May run again when a skip repeats the label: the sound needs a closed chest and the light is
    // not restarted while it plays.
    box_open: () => this.chest.open(),
    change_box: () => this.chest.close(),
    qh_end: () => {
      this.chest.draw(false);
      this.chest.drawNext();
      for (const animation of [this.view.ani_open, this.view.ani_total]) animation.gotoAndStop(0);
      this.reveal();
    },
    wp_end: () => {
      this.view.label_count.text = this.hidden.length;
      this.view.box_count.visible = this.hidden.length > 0;
    },
  };
}

/**
 * State 1 gives quality 2, state 5 gives 6, and higher states stay at 6.
 */
const chestOf = (state: number) => Math.min(state + 1, BEST_CHEST);
