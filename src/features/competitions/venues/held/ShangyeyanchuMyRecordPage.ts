/*
 * Lists what has lately happened to the player's shows, newest first, and lets him look up whoever
 * attacked one. The page reads the stored records once on opening, and VenueRecordRow turns each
 * into a sentence. A tap on revenge in a row only sends a request; the answer comes to the page,
 * which hands the venues to the venue page and closes itself.
 */
import { app } from '../../../../core/app';
import { readList, readObject } from '../../../../core/readJson';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { StringUtil } from '../../../../core/text/StringUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { escapeMarkup } from '../../../../engine';
import type { MessageRecord } from '../../../../net/protocol/codec';
import { Protocol } from '../../../../net/protocol/Protocol';
import { Sync } from '../../../../net/Sync';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { PageBase } from '../../../../ui/page/PageBase';
import { slideInCells } from '../../../../ui/page/services/slideInCells';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import type { Venue } from '../Venue';
import { Owner } from './slots';

/** What has happened to a show. */
export interface VenueRecord {
  /** In seconds of the server. */
  readonly time: number;
  /**
   * Picks the pair of sentences in texts; ATTACKED is the one that brings the revenge button.
   */
  readonly type: number;
  /** 1 if it went well for the player. */
  readonly result: number;
  /** The venue. */
  readonly name: string;
  /**
   * The row copes with a missing name by putting an empty one in its place.
   */
  readonly target_name: string;
  readonly target_guid: string;
}

const ATTACKED = 2;
/**
 * The indexes 0 to 9 under which the player's records are read.
 */
const RECORDS = Array.from({ length: 10 }, (_, i) => i);
const SLIDE = { delay: 200, step: 50 };

/** By type: what is told when it went well, and when not. */
const texts: Readonly<Record<number, readonly [won: string, lost: string]>> = {
  1: ['你抢夺了 {0} 在 {1} 的演出场地', '你对 {0} 在 {1} 的演出场地发起抢夺，失败了!'],
  [ATTACKED]: ['{0} 对你的演出场地 {1} 发了起抢夺，失败了!', '{0} 抢夺了你在 {1} 的演出场地'],
  3: ['您完成了在 {1} 的演出', '您完成了在 {1} 的演出'],
  4: ['您取消了在 {1} 的演出', '您取消了在 {1} 的演出'],
};

/**
 * The result goes into innerHTML, so the name is escaped first. Escaping after the colour is added
 * would turn the colour tags into text as well.
 */
const named = (name: string) => HtmlUtil.addHtmlColor(escapeMarkup(name), UIColor.COLOR_DARK_GREEN);

class VenueRecordRow extends ItemViewBase {
  override readonly viewName = 'component.ShangYeYanChuT_YCJLUI';
  private record: VenueRecord | undefined;

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_revenge, this.revenge);
  }

  override set dataSource(record: VenueRecord | null) {
    if (!record) return;
    const { view } = this;
    const { time, type, result, name, target_name } = record;
    this.record = record;
    // The record counts seconds and the formatter gets milliseconds: 1700 becomes 1700000.
    view.txt_time.text = Sync.getTimeStr(time * 1000);
    // Type 2 with result 1 takes the first text, where the attack on the player failed; any other
    // result takes the second. {0} is the other player and {1} the venue. An unknown type gives an
    // empty line.
    view.txt_desc.innerHTML = StringUtil.substitute(
      texts[type]?.[result === 1 ? 0 : 1] ?? '',
      named(TextHelper.getPlayerName(target_name ?? '')),
      named(name),
    );
    // Shown for failed attacks too, since the result is not looked at.
    view.btn_revenge.visible = type === ATTACKED;
  }

  private revenge(): void {
    const { target_guid } = this.record!;
    if (target_guid) app.network.call_business_revenge(target_guid, '');
    else app.showTip('没有被攻打者');
  }
}

/** The last shows of the company, and who has taken them away. */
export class ShangyeyanchuMyRecordPage extends PageBase {
  override readonly viewName = 'ShangYeYanChu_YCJLUI';

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    // Indexes without a record read as undefined and are dropped before the sort, which needs a
    // time in each entry.
    const records = RECORDS.map((i) => readObject(player.GetMyBusinessRecord(i)) as VenueRecord | undefined)
      .filter((record) => record !== undefined)
      .sort((one, other) => other.time - one.time);
    view.list.itemRender = VenueRecordRow;
    view.list.array = records;
    view.box_empty.visible = records.length === 0;
    scope.add(slideInCells(view.list, SLIDE.delay, SLIDE.step));
    scope.receive(Protocol.MSG_BUSINESS_REVENGE, this.onRevenge);
  }

  /** Shows where the other one performs now. */
  private onRevenge(_: number, { data }: MessageRecord<'business_revenge'>): void {
    const venues = readList<Venue>(data);
    // With no venue to show, the records stay open.
    if (venues.length === 0) return;
    // The venue page may already be open, since this page can be reached from it; then it gets new
    // data in place of being opened again.
    const open = app.uiRoot.general.getPage(PageId.SHANGYEYANCHU_MY_VENUE);
    if (open) open.setData(venues, Owner.OTHER);
    else app.open(PageId.SHANGYEYANCHU_MY_VENUE, venues, Owner.OTHER);
    this.close();
  }
}
