/*
 * Lets the player search for tutors and plays what the server sends back. A tap goes through ask
 * to the server; onResult turns the answer into finds, then a timed sequence runs reveal and
 * endSearch, and welcome and goOn take turns until no tutor is left. Finds stay in unseen until
 * endSearch, so that closing the page or another answer can still tell the player about them. The
 * buttons are hidden from the request until the finds are shown, the server refuses, or the wait
 * runs out.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { EngineEvent, type Image, type Label } from '../../../engine';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { ItemData } from '../../../objects/player/ItemData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { PageBase } from '../../../ui/page/PageBase';
import type { Sequence } from '../../../ui/page/Sequence';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { Counted } from '../rules/countChests';
import { DrawChests } from '../window/DrawChests';
import { type Searches, searchPrice, searchTicket } from './costs';
import { type Find, readFinds } from './finds';

/** The book looks for somebody, then shows whom it has found. */
const [SEARCH, REVEAL] = [1500, 2000];
/**
 * Five finds set off at 0, 200, 400, 600 and 800 after the reveal, well within the 2000 that it
 * lasts.
 */
const NEXT_TRAIL = 200;
const SINGLE = 1000;
/** The only find of a search lies in the middle. */
const MIDDLE = 2;
/**
 * The seat for each place in the answer. A place beyond the fifth has no seat, and its find is
 * left out of the show.
 */
const SEATS = [0, 1, 2, 3, 4];
/**
 * The pause between two welcomes is longer where a tutor turns into something else, so that the
 * change can be seen.
 */
const [AFTER_NEW, AFTER_OWNED] = [500, 1000];
const PATIENCE = 5000;

/** Searches for tutors, one or five at a time. */
export class SelectTutorPage extends PageBase {
  override readonly viewName = 'TongGao_TXUI';
  protected override _isTweenOpen = false;

  /**
   * Without an answer in this time the buttons come back, and the player can ask again.
   */
  private readonly search = this.scope.asking<Searches>(this.showButtons, PATIENCE);
  private cells: ItemTipGrid[] = [];
  private trails: EffectSprite[] = [];
  private changes: EffectSprite[] = [];
  private books: ArtistFigure[] = [];
  private chests: DrawChests | undefined;
  /** What was found and not seen yet. */
  private unseen: readonly Find[] = [];
  /** Those who still have to be welcomed. */
  private tutors: Find[] = [];
  /**
   * Taken from the number of finds, and still needed after the reveal, when goOn looks for a
   * tutor's seat.
   */
  private isSingle = false;
  /**
   * Either the show of a search or the pause before the next welcome; clearStage cancels it.
   */
  private steps: Sequence | undefined;

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    this.initMoneyView();
    this.furnish();
    const controls = { chest: view.view_reward, label: view.lab_jd };
    const chests = new DrawChests(view, controls, Counted.TUTORS);
    this.chests = chests;
    scope.add(() => chests.end());
    view.box_discount_1.visible = view.image_tip.visible = false;
    scope.tap(view.btn_one, this.ask, [1]);
    scope.tap(view.btn_five, this.ask, [5]);
    scope.tap(view.box_reward, this.openPreview);
    scope.tap(view.view_reward, () => chests.tap());
    scope.watch(player, ['TanXunCount', 'ZhaoMuAwardBit'], this.showChests);
    scope.watch(player, 'Diamond', this.showCosts);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showCosts);
    // Just the beginning of a name: refusals arrive here as well, and onResult tells them apart by
    // the full name.
    scope.result('OPRATE_STAR_TONGGAO', this.onResult);
    this.clearStage();
    this.showButtons();
    this.showCosts();
    this.showChests();
  }

  protected override onClose(): void {
    // Closing in the middle of the show must not hide what was won, so the finds are told here;
    // the tutors are dropped, and nobody is welcomed any more.
    this.tellUnseen();
    this.tutors = [];
  }

  /** What the book has found and not shown is told all at once. */
  private tellUnseen(): void {
    const { unseen } = this;
    // Emptied before the reward is shown, so the same finds aren't told twice.
    this.unseen = [];
    // A tutor who was there already has the count 0, so his replacement is told instead: [3001, 0]
    // with the change [3101, 15] becomes [3101, 15].
    if (unseen.length)
      app.uiRoot.topUnder.showReward(unseen.flatMap(({ item, count, change }) => change ?? [item, count]));
  }

  /** The book, its light, and the seats of the finds. */
  private furnish(): void {
    const { view, scope } = this;
    this.books = ['shu', 'shu2'].map((name) => {
      const book = view.box_ava.addChild(new ArtistFigure());
      book.loadSkeleton(1, 355, 960, false, ArtistFigure.STAND, false, name, 1);
      return book;
    });
    // The second book lies on the first at the same spot, and adding its colours makes it the
    // light. Both have to move alike, which is why pose sets the two together.
    this.books[1].blendMode = 'add';
    const seats = [view.view_item0, view.view_item1, view.view_item2, view.view_item3, view.view_item4];
    const ways = [view.box_parent0, view.box_parent1, view.box_parent2, view.box_parent3, view.box_parent4];
    this.cells = seats.map((seat) => new ItemTipGrid(seat));
    this.trails = ways.map((way) => way.addChild(new EffectSprite(EffectTable.EFFECT_TANXUN, true)));
    this.changes = seats.map((seat) => {
      const effect = seat.addChild(new EffectSprite(EffectTable.EFFECT_TANXUN2, true));
      effect.position.set(seat.width / 2, seat.height / 2);
      return effect;
    });
    scope.add(() => {
      for (const part of [...this.books, ...this.trails, ...this.changes, ...this.cells]) part.destroy();
    });
  }

  // What is shown.

  private get tickets(): number {
    return app.itemMgr.getItemCount(ItemData.BAG_TYPE_PACK, searchTicket());
  }

  private showCosts(): void {
    const { view } = this;
    this.showCost(view.img_cost_0, view.lab_cost_0, 1);
    this.showCost(view.img_cost_1, view.lab_cost_1, 5);
  }

  private showCost(image: Image, label: Label, times: Searches): void {
    const { tickets } = this;
    // Tickets pay for a whole search or not at all. With 2 of them a single search shows 2/1,
    // while five show their price in diamonds.
    const hasTickets = tickets >= times;
    const [, price = 0] = searchPrice(times);
    const icon = hasTickets ? TemplateStore.getItemTempById(searchTicket())?.icon : 'item_1';
    image.skin = `${AssetPath.icon}${icon}.png`;
    label.text = hasTickets ? `${tickets}/${times}` : `${price}`;
    const isShort = !hasTickets && app.player.GetDiamond() < price;
    label.color = isShort ? UIColor.COLOR_COST_RED : UIColor.COLOR_WHITE;
  }

  private showChests(): void {
    this.chests?.update();
  }

  private showButtons(): void {
    this.view.btn_one.visible = this.view.btn_five.visible = true;
  }

  private clearStage(): void {
    this.steps?.cancel();
    for (const effect of [...this.trails, ...this.changes]) effect.clear();
    for (const flight of [this.view.wpk5, this.view.wpk1]) flight.gotoAndStop(0);
  }

  // A search.

  private ask(times: Searches): void {
    // The first check covers the time until the answer, the second the show after it, until
    // endSearch empties unseen.
    if (this.search.isWaiting || this.unseen.length) return;
    // The price matters just where the tickets don't reach; if it can't be paid, nothing is sent
    // and the buttons stay.
    if (this.tickets < times && !app.itemMgr.checkItemCount(searchPrice(times))) return;
    // The buttons return before the welcomes are over, so tutors of the last search may still be
    // waiting; a new search drops them.
    this.tutors = [];
    this.search.ask(times, () => app.network.call_tonggao_tanxun(times));
    this.view.btn_one.visible = this.view.btn_five.visible = false;
    this.clearStage();
  }

  private onResult({ name, list }: OperationResult): void {
    if (name !== 'OPRATE_STAR_TONGGAO_TANXUN_SUCCESS') {
      // The server has said no.
      if (this.search.answered()) this.showButtons();
      return;
    }
    // Finds are shown even if the wait had already run out, since the search has taken place.
    this.search.answered();
    const finds = readFinds(readPairs(list));
    if (finds.length === 0) {
      this.showButtons();
      return;
    }
    // On a slow line two searches may be answered at once.
    this.tellUnseen();
    this.clearStage();
    // Set after tellUnseen, which would otherwise tell the new finds and lose the old ones.
    this.unseen = finds;
    this.tutors = finds.filter(({ tutor }) => tutor > 0);
    this.isSingle = finds.length === 1;
    this.pose(ArtistFigure.POSE);
    // Both times count from the start: the reveal comes at 1500 and the end at 3500.
    this.steps = this.scope.play([
      [SEARCH, this.reveal],
      [SEARCH + REVEAL, this.endSearch],
    ]);
  }

  private reveal(): void {
    const { unseen, view, trails, scope, isSingle } = this;
    // The count 0 marks a tutor who was there already; he is still shown as one.
    for (const find of unseen) this.cellOf(find)?.setData(find.item, Math.max(find.count, 1));
    if (!isSingle) view.wpk5.play(0, false);
    const trailsOf = unseen.map((find, i): [number, () => void] => [
      isSingle ? SINGLE : NEXT_TRAIL * i,
      () => {
        if (isSingle) view.wpk1.play(0, false);
        trails[this.seatOf(find)]?.play();
      },
    ]);
    scope.play(trailsOf);
  }

  private endSearch(): void {
    // From here on the cells have shown the finds, so closing the page has nothing left to tell.
    this.unseen = [];
    this.showButtons();
    this.pose(ArtistFigure.STAND);
    this.welcome();
  }

  private pose(action: string): void {
    for (const book of this.books) book.action = action;
  }

  private seatOf({ place }: Find): number {
    // A single find has place 0 but sits in seat 2; of five, the find with place 3 sits in seat 3.
    return this.isSingle ? MIDDLE : SEATS[place];
  }
  private cellOf(find: Find): ItemTipGrid | undefined {
    return this.cells[this.seatOf(find)];
  }

  /** The tutors come in one by one. Whoever is there already leaves something in his place. */
  private welcome(): void {
    // Each call takes one tutor off the list, and goOn calls again after a pause, until the list
    // is empty.
    const find = this.tutors.shift();
    if (!find) return;
    const { general } = app.uiRoot;
    // The page counts tutors from 0, hence tutor - 1. Its closing leads on to goOn, unless this
    // page has been closed meanwhile.
    general.open(
      PageId.GET_NEW_TUTOR_PAGE,
      (page) => page.setData(find.tutor - 1, find.count !== 0),
      () => this.isOpened && this.goOn(find),
    );
  }

  private goOn(find: Find): void {
    const { change } = find;
    if (change) {
      // The effect of the tutor before is cleared, so just the seat that changes now lights up.
      for (const effect of this.changes) effect.clear();
      this.changes[this.seatOf(find)]?.play();
      // The tutor's cell now shows what came in his place.
      this.cellOf(find)?.setData(change[0], change[1]);
    }
    this.steps = this.scope.play([[change ? AFTER_OWNED : AFTER_NEW, this.welcome]]);
  }

  private openPreview(): void {
    app.uiRoot.general.open(PageId.TONGGAO_TANXUN_JLYL_PAGE);
  }
}
