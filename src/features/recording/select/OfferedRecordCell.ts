/*
 * Shows offered records in two forms behind one interface, so that the page can fill, move and
 * clear them alike. A line has its details and slides in from the left; a card in the grid has
 * only its cover and shrinks away. Both leave the timing to the page, which passes delays and
 * calls setData again between hiding and showing.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { type Node, timer, tween, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { getMusicLabelSkinNew } from '../../../ui/display/pictures';
import { RecordSaleCard } from '../../../ui/page/cells/RecordSaleCard';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import type { OfferedRecord } from '../data/choices';
import { getGoldAdd } from '../texts';

const OUTSIDE = -720;
/**
 * The page refills a place 250 ms after its hideTween starts. If this were longer than SWAP.turned
 * there, the record would change while still in sight.
 */
const MOVE = 250;
const DESCRIPTION_WIDTH = 30;
const POLICY = 1;

/** A place on the page for one of the offered records. */
export interface OfferPlace {
  /** What takes the tap, and what gives way to it. */
  readonly card: Node;
  /**
   * A line takes the tap over its whole width, but only its cover gives way. For a card both are
   * the same node.
   */
  readonly pressed: Node;
  setData(record: OfferedRecord): void;
  /** Shows it after a delay. */
  showTween(delay: number): void;
  /** Takes it away after a delay. */
  hideTween(delay: number): void;
  /**
   * Ends timers and tweens, including the timers that the page starts in the name of the place.
   */
  clear(): void;
}

function showCard(card: RecordSaleCard, record: OfferedRecord): void {
  const { id, starLv, isLock, isVipLock, unLockVip } = record;
  // The cover has one closed look for both locks; the page tells them apart when it is tapped.
  card.setData(id, starLv, isLock || isVipLock, 0, false, unLockVip);
}

/** A record with what it promises, in a line of its own. */
export class OfferedRecordCell implements OfferPlace {
  private readonly cover: RecordSaleCard;
  private readonly policy: PolicyBadge;
  private readonly x: number;

  constructor(readonly viewUI: ViewOf<'kit.RecordOfferUI'>) {
    this.cover = new RecordSaleCard(viewUI.view_cp);
    this.policy = new PolicyBadge(viewUI.view_zc);
    this.policy.init(POLICY);
    // The place from the layout has to be kept before the line is moved out, since showTween
    // brings it back there.
    this.x = viewUI.x;
    viewUI.x = OUTSIDE;
  }

  get card(): Node {
    return this.viewUI;
  }
  get pressed(): Node {
    return this.viewUI.view_cp;
  }

  setData(record: OfferedRecord): void {
    const row = TemplateStore.getChangpianTempById(record.id);
    // Without a row the line keeps what it showed before.
    if (!row) return;
    const { viewUI: view } = this;
    const { id, isGold, isLock } = record;
    const isClosed = isLock || record.isVipLock;
    showCard(this.cover, record);
    view.label_name.text = record.name;
    view.label_desc.text = TextHelper.getLimitStr(row.tips, DESCRIPTION_WIDTH);
    view.image_type.skin = getMusicLabelSkinNew(row.label[0]);
    view.image_black.visible = isClosed;
    view.image_score.visible = !isClosed;
    // Fractions are cut off before the number is shortened: 123456.7 becomes 123456 and reads
    // 12.3万.
    view.label_score.text = TextHelper.sampleNum(Math.floor(record.baseScore));
    // A record locked by its quality keeps the background it had, so in gold mode a simple song
    // still looks normal under the black cover. One closed only by VIP level does change.
    if (!isLock) {
      view.image_bg1.visible = view.label_desc.visible = !isGold;
      view.image_bg2.visible = view.box_jq.visible = isGold;
      HtmlTextHelper.setHtmlText(view.label_jq, getGoldAdd());
    }
    // The sales are looked up by the id less one, so song 11 asks for 10. The mark stays until a
    // sale above 0 is known.
    view.image_new.visible = app.musicRecordMgr.GetMusicMaxSale(id - 1) <= 0;
    view.image_wish.visible = app.musicMgr.isWishRecord(id);
  }

  showTween(delay: number): void {
    this.moveFrom(OUTSIDE, this.x, delay, 'sineOut');
  }
  hideTween(delay: number): void {
    this.moveFrom(this.x, OUTSIDE, delay, 'sineIn');
  }

  clear(): void {
    timer.clearAll(this);
    tween.clearAll(this.viewUI);
    this.policy.clear();
    this.cover.clear();
  }

  /**
   * Jumps to the start at once and waits there for the delay. Earlier tweens are ended first, or
   * two of them would pull at the same x.
   */
  private moveFrom(from: number, to: number, delay: number, ease: 'sineIn' | 'sineOut'): void {
    tween.clearAll(this.viewUI);
    this.viewUI.x = from;
    tween.to(this.viewUI, { x: to }, MOVE, ease, undefined, delay);
  }
}

/** One of many records: its cover alone. */
export class OfferedRecordCard implements OfferPlace {
  private readonly cover: RecordSaleCard;

  constructor(readonly card: ViewOf<'kit.RecordCardUI'>) {
    this.cover = new RecordSaleCard(card);
  }

  get pressed(): Node {
    return this.card;
  }

  setData(record: OfferedRecord): void {
    showCard(this.cover, record);
  }

  showTween(delay: number): void {
    // The cover brings its own way of appearing; only the way out is made here.
    this.cover.showTween(delay);
  }
  hideTween(delay: number): void {
    const { view_cp } = this.card;
    tween.clearAll(view_cp);
    // Shrinks the inner node and not the card, so the card's own scale stays as it is.
    tween.to(view_cp, { scaleX: 0, scaleY: 0 }, MOVE, 'sineIn', undefined, delay);
  }

  clear(): void {
    timer.clearAll(this);
    tween.clearAll(this.card.view_cp);
    this.cover.clear();
  }
}
