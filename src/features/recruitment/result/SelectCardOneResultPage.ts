/*
 * Plays out a finished draw and then offers to repeat it. setData must come before onOpen, which
 * builds the cards and starts the state machine of drawScreen. Taps, the alarm and the ends of
 * animations enter through happen, which stores the new screen, updates what is visible and
 * carries out the returned effects; some of these start animations that report back to happen.
 * Card numbers in events and effects are indexes into cards, so that list must keep its order.
 * Prices are kept up to date separately, by listeners and a loop of one second.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { EngineEvent, timer } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { isGuided } from '../../../ui/root/gates';
import { askForDraw, discountOf, showCost, showDrawCost } from '../purse';
import { ArtistReveal } from '../reveal/ArtistReveal';
import { Pool, type Times } from '../rules/costs';
import { askForWish, wishCost } from '../wishes';
import { DrawHall, hallPictures } from './DrawHall';
import { DrawnCard } from './DrawnCard';
import { begin, type DrawEvent, type DrawScreen, type Effect, react } from './drawScreen';

const CELLS = 12;
/** Where a single card lies. */
const ALONE = { x: 322, y: 485 };
const HALL_AFTER = 100;
const MIDDLE = 360;

/** What a draw has brought: the player tears his ticket, and the artists come one by one. */
export class SelectCardOneResultPage extends PageBase {
  override readonly viewName = 'ChouKa_DCUI';
  protected override _asset = [
    `${AssetPath.atlas_ui}chouka.atlas`,
    `${AssetPath.ui}chouka/tu_bj.jpg`,
    ...hallPictures,
  ];
  protected override _isTweenOpen = false;
  protected override _isPlayOCSound = false;

  private pool: number = Pool.NONE;
  private award: readonly number[] | undefined;
  private times: Times = 1;
  private cards: DrawnCard[] = [];
  private reveal!: ArtistReveal;
  private hall: DrawHall | undefined;
  private screen!: DrawScreen;
  private discount = 1;

  /** The award is a list of [item, count …]. The ticket follows from the pool. */
  setData(pool: number, award: readonly number[], isSingle: boolean, _ticket?: number): void {
    this.pool = pool;
    // Anything but a list becomes undefined, and onOpen then closes the page.
    this.award = Array.isArray(award) ? award : undefined;
    this.times = isSingle ? 1 : 10;
  }

  protected override onOpen(): void {
    const { view, scope, award } = this;
    // Anybody can write a link to a page, but nobody to a draw.
    if (!award) {
      this.close();
      return;
    }
    app.starMgr.chouka_jifen_flag = false;
    this.showCards(award);
    this.reveal = new ArtistReveal(view.box_star_1);
    scope.add(() => this.reveal.end());
    for (const node of [view.btn_once, view.btn_sure, view.box_click_tip, view.box_discount_0])
      node.visible = false;
    view.box_cost.visible = false;

    scope.tap(view.btn_once, this.drawAgain);
    scope.tap(view.btn_sure, this.confirm);
    scope.tap(view.btn_skip, this.skip);
    for (const [node, on] of [
      [view.box_eff, 'hall'],
      [view.box_star_1, 'reveal'],
      [view.box_item_1, 'cells'],
    ] as const)
      node.listen(EngineEvent.CLICK, this, this.happen, [{ type: 'tap', on }]);
    scope.watch(app.player, ['ZdzmZsCount', 'Diamond'], this.updateCost);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.updateCost);
    timer.loop(1000, this, this.updateDiscount);

    const canSkip = this.pool !== Pool.NONE && !isGuided(GuideId.QUEST_CHOUKA);
    // The cards must exist by now, as begin takes their kinds, and the screen must be set before
    // showStage reads it. Its clock is timer.elapsed, the same one that happen passes to react.
    this.screen = begin(
      this.cards.map(({ kind }) => kind),
      canSkip,
      timer.elapsed,
    );
    app.soundMgr.playSound(SoundMgr.SOUND_26);
    // The hall is built after 100 ms, well before the entrance of 1500 ms is over, but a skip or a
    // close can come sooner. That is why hall may be undefined wherever it is used.
    timer.once(HALL_AFTER, this, this.openHall);
    this.showStage();
  }

  protected override onClose(): void {
    this.hall?.end();
    for (const card of this.cards) card.end();
  }

  private showCards(award: readonly number[]): void {
    const { view } = this;
    for (let i = 0; i < CELLS; i++) {
      const cell = view[`view_item_${i}`];
      cell.visible = false;
      // [7, 1, 8, 0] gives two cards: at i = 1 the index 3 is below the length 4, at i = 2 the
      // index 5 is not. A last item without a count is dropped, and so are pairs past the twelfth.
      if (2 * i + 1 < award.length) this.cards.push(new DrawnCard(cell, award[2 * i], award[2 * i + 1]));
    }
    if (this.cards.length === 1) this.cards[0].view.position.set(ALONE.x, ALONE.y);
  }

  private openHall(): void {
    // Things, and cards without an artist row, are left out, so places in the two lists given to
    // the hall match each other but not the indexes of cards.
    const drawn = this.cards.filter(({ artist }) => artist);
    const qualities = drawn.map(({ item }) => item!.quality);
    this.hall = new DrawHall(
      this.view.box_hall,
      qualities,
      drawn.map(({ artist }) => artist!),
    );
  }

  // The course of the draw.

  /** Something has happened: the rules tell what follows. */
  private happen(event: DrawEvent): void {
    const [screen, effects] = react(this.screen, event, timer.elapsed);
    // Stored before the effects run, because showArtist reads isTappable from the new screen.
    this.screen = screen;
    this.showStage();
    for (const effect of effects) this.act(effect);
  }

  private showStage(): void {
    const { view, screen } = this;
    const { stage, canSkip, alarm } = screen;
    view.box_star_1.visible = stage === 'reveal';
    view.box_item_1.visible = stage === 'turning' || stage === 'end';
    view.box_eff.visible = !view.box_star_1.visible && !view.box_item_1.visible;
    view.btn_skip.visible = canSkip;
    view.box_click_tip.visible = stage === 'ticket';
    // At most one alarm is pending. Its time is absolute, so a tap that changes nothing doesn't
    // delay it: with an alarm at 4500, a tap at 4000 arms a timer of 500 ms. A time event that
    // comes too early is ignored by react and armed again here.
    timer.clear(this, this.happen);
    if (alarm) timer.once(Math.max(alarm.at - timer.elapsed, 0), this, this.happen, [{ type: 'time' }]);
  }

  private act(effect: Effect): void {
    const { view, cards, hall } = this;
    switch (effect.do) {
      case 'wait':
        hall?.wait();
        view.shou.play();
        break;
      case 'tear':
        view.shou.gotoAndStop(0);
        hall?.tear();
        break;
      case 'pose':
        hall?.bring(cards[effect.card].item?.quality ?? 0);
        break;
      case 'reveal':
        this.showArtist(effect.card, effect.isAtOnce);
        break;
      case 'flip':
        this.flip(effect.card);
        break;
      case 'convert':
        cards[effect.card].convert();
        break;
      case 'settle':
        // settle puts wp on its last frame, so the replay of a passed card has to come after it.
        cards[effect.card].settle(effect.face);
        if (effect.isMoving) cards[effect.card].view.wp.play(0, false);
        break;
      case 'end':
        this.showButtons();
    }
  }

  private showArtist(card: number, isAtOnce: boolean): void {
    const { view, reveal, hall } = this;
    const { item, kind } = this.cards[card];
    hall?.wait();
    // A skip can lead here straight from the ticket, without the tear effect that stops shou
    // otherwise.
    view.shou.gotoAndStop(0);
    view.shuaguang.gotoAndStop(0);
    reveal.fill(item?.pos ?? 0, kind === 'new');
    view.box_star_1.txt_next.visible = this.screen.isTappable === true;
    reveal.play(isAtOnce);
    // An owned artist reached by a skip can't be tapped away: he leaves when the shine ends or
    // when the alarm of 3000 ms comes, whichever is first. The card number lets react drop a shine
    // that ends after its artist has gone.
    if (isAtOnce && kind === 'owned')
      this.scope.playOnce(view.shuaguang, () => this.happen({ type: 'shone', card }));
  }

  private flip(card: number): void {
    const { soundMgr } = app;
    const { view, turn, kind } = this.cards[card];
    this.reveal.stop();
    view.visible = true;
    for (const other of [view.mx, view.wp]) other.gotoAndStop(0);
    soundMgr.playSound(SoundMgr.SOUND_2);
    if (kind === 'owned') soundMgr.playSound(SoundMgr.SOUND_28);
    // For an owned card react answers with convert, but only while its face is still the artist.
    // If the cell was settled meanwhile, the late event does nothing.
    this.scope.playOnce(turn, () => this.happen({ type: 'flipped', card }));
  }

  private skip(): void {
    this.happen({ type: 'tap', on: 'skip' });
  }

  private showButtons(): void {
    const { view, pool } = this;
    const canRepeat = pool !== Pool.NONE;
    this.reveal.stop();
    view.btn_sure.visible = true;
    // btn_once must be set before updateCost, which hides the discount badge while that button is
    // hidden.
    view.btn_once.visible = view.box_cost.visible = canRepeat;
    // A lone button is centred on 360: one that is 200 wide starts at 260.
    if (!canRepeat) view.btn_sure.x = MIDDLE - view.btn_sure.width / 2;
    this.updateCost();
    app.uiRoot.HUD.getPage(PageId.HUD_PAGE)?.updataAbility(true);
  }

  // Once more.

  private updateDiscount(): void {
    const discount = discountOf(this.pool);
    // While the draw runs, only a changed discount leads to a refresh; after its end the price is
    // refreshed each second.
    if (discount === this.discount && this.screen.stage !== 'end') return;
    this.discount = discount;
    this.updateCost();
  }

  private updateCost(): void {
    const { view, pool, times } = this;
    if (pool === Pool.NONE) return;
    const cost = {
      image: view.img_type,
      label: view.lab_cost,
      badge: view.box_discount_0,
      digits: view.font_dis,
    };
    if (pool === Pool.WISH) showCost(cost, pool, wishCost(times));
    else showDrawCost(cost, pool, times);
    // The badge waits for its button.
    view.box_discount_0.visible &&= view.btn_once.visible;
  }

  private drawAgain(): void {
    const { pool, times } = this;
    if (pool === Pool.WISH) {
      // The page closes at once if the answer is true, or later through the callback.
      if (askForWish(times, () => this.close())) this.close();
      return;
    }
    const next = askForDraw(pool, times);
    // An answer other than these two leaves the page open.
    if (next === 'draw' || next === 'missing') this.close();
  }

  private confirm(): void {
    app.starMgr.chouka_jifen_flag = true;
    this.close();
    this.tellRepeated();
  }

  /** Songs that new artists brought although the player had them have become something else. */
  private tellRepeated(): void {
    const { musicRecordMgr, uiRoot } = app;
    const songs = musicRecordMgr.getSelectCardRepeat();
    // A guide leads on at once: the songs wait for the next draw.
    if (songs.length === 0 || isGuided()) return;
    musicRecordMgr.resetSelectCardRepeat();
    uiRoot.top.open(PageId.GET_REPEAT_RECORD_PAGE, (page) => page.setData(songs));
  }
}
