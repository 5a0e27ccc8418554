/*
 * Lets the player choose between up to two ideas for a release and follows the choice to its
 * result. take sends the choice, opens the page of the work and starts two timers; the answer
 * stops the one that would free the player again. After a further delay, tell closes this page and
 * opens the result. The field taken blocks a second choice while an answer is awaited.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { type Adviser, adviser } from './adviser';

const { ui, icon: icons } = AssetPath;
const cards = [0, 1] as const;
const previews = [0, 1] as const;
/** The type of ideas that cannot fail. */
const SAFE = 2;
/** The idea is carried out before its result is told. */
const RESULT = 2000;
/**
 * The page of the work closes itself after two seconds; this is the limit in case it is still
 * open.
 */
const LONGEST_WORK = 4000;
/** Without an answer the player may choose again, or leave. */
const ANSWER = 5000;

interface Release {
  readonly index: number;
  readonly events?: readonly { readonly id: number }[];
}

/** Two of the staff have ideas for a release; the player takes one of them. */
export class MarketSuggestPage extends PageBase {
  override readonly viewName = 'FaXingBu_LGXZUI';
  protected override _asset = [`${AssetPath.atlas_ui}faxingbu.atlas`];
  private release: Release = { index: 0 };
  private advisers: readonly Adviser[] = [];
  private items: readonly ItemTipGrid[] = [];
  /** The idea that the player has taken, counted from 1; 0 until then. */
  private taken = 0;
  /** Who carries it out. */
  private worker = '';

  setData(release: Release): void {
    this.release = release;
  }

  protected override onOpen(): void {
    const { view, scope, release } = this;
    const ideas = (release.events ?? []).slice(0, cards.length);
    const rows = ideas.map(({ id }) => TemplateStore.getScb_eventTempById(id));
    // Ideas end at the first event without a row, even if a known one follows: the ids 999 and 1
    // leave nothing to show, while 1 and 999 leave one.
    const missing = rows.indexOf(null);
    const shown = (missing < 0 ? rows : rows.slice(0, missing)) as NonNullable<(typeof rows)[0]>[];
    view.btn_close.visible = false;
    if (shown.length === 0) {
      this.close();
      return;
    }
    // Kept in the order of the cards, because take finds the adviser by the number of the idea
    // less one.
    this.advisers = shown.map(({ type }) => adviser(type === SAFE));
    for (const i of cards) {
      view[`view_${i}`].visible = i < shown.length;
      if (i >= shown.length) continue;
      this.showIdea(i, shown[i]);
      // Counted from 1, since 0 in taken means that nothing is chosen.
      scope.tap(view[`view_${i}`].btn_sure, this.take, [i + 1]);
    }
    // A single card moves to the middle: half of the width that it leaves free is its distance
    // from the left.
    if (shown.length === 1) view.view_0.x = (view.width - view.view_0.width) / 2;
    scope.result('OPRATE_FAXING_EVENT', this.onResult);
    scope.add(() => {
      for (const item of this.items) item.destroy();
    });
  }

  private showIdea(i: (typeof cards)[number], { type, name, describe, show }: Idea): void {
    const card = this.view[`view_${i}`];
    const isSafe = type === SAFE;
    card.image_icon.skin = `${icons}${this.advisers[i].icon}.png`;
    card.image_bg.skin = `${ui}faxingbu/tu_lg${isSafe ? 2 : 1}.png`;
    card.txt_staff.text = this.advisers[i].name;
    card.txt_type.text = isSafe ? '必定获得' : '可能获得';
    card.txt_name.text = name;
    card.txt_desc.text = describe;
    const items = previews.map((k) => {
      const item = new ItemTipGrid(card[`item${k}`]);
      // An event may show fewer than two items; a grid without a row is hidden.
      const row = TemplateStore.getItemTempById(show[k]);
      item.visible = !!row;
      item.setData(row, 0);
      return item;
    });
    this.items = [...this.items, ...items];
  }

  /**
   * Taps after the first are ignored until giveUp resets taken, so one choice sends one request.
   */
  private take(idea: number): void {
    if (this.taken) return;
    const { general } = app.uiRoot;
    const { icon, name } = this.advisers[idea - 1];
    this.taken = idea;
    this.worker = name;
    app.network.call_faxing_event(this.release.index, idea);
    app.open(PageId.MARKET_ZX, icon);
    timer.once(LONGEST_WORK, this, () => general.close(PageId.MARKET_ZX));
    timer.once(ANSWER, this, this.giveUp);
  }

  private giveUp(): void {
    this.taken = 0;
    this.view.btn_close.visible = true;
  }

  private onResult({ object }: OperationResult): void {
    // Without this, an answer after 4 seconds would be told at 6, and giveUp at 5 would free the
    // cards in between.
    timer.clear(this, this.giveUp);
    // The worker's name is passed along now, so tell does not depend on the field two seconds
    // later.
    timer.once(RESULT, this, this.tell, [readPairs(object.reward), !!object.flag, this.worker]);
  }

  private tell(reward: readonly number[], isSuccess: boolean, name: string): void {
    const { general } = app.uiRoot;
    this.close();
    general.open(PageId.MARKET_RESULT, (page) => {
      if (isSuccess) page.SuccessData(reward, name);
      else page.FailData(reward);
    });
  }
}

type Idea = NonNullable<ReturnType<typeof TemplateStore.getScb_eventTempById>>;
