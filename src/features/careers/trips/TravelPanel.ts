/*
 * Runs the trips tab: it shows the first waiting trip, lets the player fill its places, and sends
 * the artists off. rebuild takes over a trip and resets the line-up; onArtist and lineUp change
 * the draft in chosen, and showArtists redraws it with rewards and cost. start sends the draft,
 * and the changed TripList comes back through onTrips, which opens the event page. onEnd shows the
 * result. A trip waits for artists, is under way or is finished, and the buttons follow these
 * states.
 */
import { app } from '../../../core/app';
import { whole } from '../../../core/math/rounding';
import { readList, readObject } from '../../../core/readJson';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, escapeMarkup, timer } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg, getItemIcon, getRecordQualitySkinByType } from '../../../ui/display/pictures';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { StarMgr } from '../../artists/StarMgr';
import { lineUp } from './lineUp';
import {
  fansFrom,
  LETTER,
  lettersFor,
  lettersForAll,
  PLACES,
  readTrip,
  type Trip,
  type TripRow,
  tripRow,
} from './trips';

const { ui, icon } = AssetPath;
const MARKERS = [0, 1, 2, 3, 4];
/** What is promised is a little less than what a full line-up brings. */
const [PLACES_TAKEN, BAD_LUCK] = [0.8, 0.9];
/** From the middle of a place to that of the next one. */
const STEP = 205;
/**
 * One entry for each place, with 0 for an empty one.
 */
const NOBODY = [0, 0, 0];

/**
 * A function, because the number of letters can change while the tab is open.
 */
const letters = () => app.itemMgr.getMaterialCount(LETTER);

/** The trips that wait for artists, one after the other, the oldest first. */
export class TravelPanel extends TabPanelBase<'YiRenDongTaiUI'> {
  /**
   * Null when there is neither a waiting trip nor an old one to show.
   */
  private trip: Trip | null = null;
  private row: TripRow | null = null;
  /**
   * The player's draft of artist ids by place. It is local until start sends it, and rebuild
   * overwrites it with the trip's own list.
   */
  private chosen: readonly number[] = NOBODY;
  /** The place that the player fills, as long as he does. */
  private filled: number | undefined;
  /** Whether the events of the trip have been shown since it was. */
  private hasBegun = false;
  /**
   * Starting and giving up share this. A change in the trip list is what settles them, so rebuild
   * and onTrips call answered.
   */
  private readonly question = this.scope.asking<'start' | 'end'>();

  private get guest() {
    return this.view.view_guest;
  }

  protected override onOpen(): void {
    const { scope, guest } = this;
    const { player } = app;
    guest.visible = true;
    guest.box_tip.visible = guest.box_click.visible = false;
    for (const place of PLACES) scope.tap(guest[`img_star_${place}`], this.fill, [place]);
    scope.tap(guest.btn_cost_go, this.payAndStart);
    scope.tap(guest.btn_get, this.start);
    scope.tap(guest.btn_sz, this.lineUp);
    scope.tap(guest.btn_give_up, this.giveUp);
    scope.tap(guest.img_tips, this.showHelp, [true]);
    scope.tap(guest.box_click, this.showHelp, [false]);
    scope.tap(guest.lab_go, this.toReleases);
    scope.receive(Protocol.MSG_GONGGUAN_TRIP_END, this.onEnd);
    // Put off with callLater, so several changes to the list in one go lead to a single pass of
    // onTrips.
    scope.watch(player, 'TripList', () => timer.callLater(this, this.onTrips));
    scope.watch(player, 'BaseTripCount', this.showMarkers);
    scope.listen(app.starMgr, StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, this.onArtist);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showCost);
    this.rebuild();
  }

  protected override onClose(): void {
    this.guest.visible = false;
    // With no place noted, onArtist ignores choices that arrive after the tab has closed.
    this.filled = undefined;
  }

  // The trip.

  private get isStored(): boolean {
    // A trip whose close is not 0 is still shown, but it can no longer be filled, started or given
    // up.
    return this.trip !== null && this.trip.close === 0;
  }
  private get isStarted(): boolean {
    // Goes by the artists stored in the trip, not by the draft in chosen, so picking artists alone
    // does not start it.
    return this.isStored && this.trip!.star_list.some((id) => id > 0);
  }

  private rebuild(): void {
    const { guest } = this;
    // With no trip waiting, the old one is shown instead. If that cannot be read either, trip is
    // null and box_empty appears.
    const trip = app.pubrelMgr.travelData[0] ?? readTrip(app.player.GetOldTripInfo());
    this.trip = trip;
    this.row = tripRow(trip);
    this.hasBegun = false;
    this.question.answered();
    // Fills short lists up to one entry for each place: a star_list of 7 and 9 becomes 7, 9, 0.
    this.chosen = trip ? PLACES.map((place) => trip.star_list[place] ?? 0) : NOBODY;
    guest.box_active.visible = trip !== null;
    guest.box_empty.visible = trip === null;
    // Drawn before the check for a trip, because the markers have to be right when none is left
    // too.
    this.showMarkers();
    if (!trip) return;
    this.showTrip(trip);
    this.showArtists();
    this.showButtons();
  }

  private showTrip({ music_id, state }: Trip): void {
    const { guest, row } = this;
    const record = TemplateStore.getChangpianTempById(music_id);
    guest.image_cp_icon.skin = record ? `${icon}${record.icon}.jpg` : '';
    guest.lab_cp_name.text = record?.name ?? '';
    guest.img_level.skin = getRecordQualitySkinByType(state);
    if (!row) return;
    guest.lab_name.text = row.theme;
    guest.lab_des.text = row.describe;
    guest.img_di.skin = `${ui}yirendongtai/tu_pz${row.quality}.png`;
    guest.img_quality.skin = getArtistRateImg(row.quality);
    guest.txt_active_tip.text = row.guest_artist
      ? '只能派遣参与录制的艺人，特邀艺人出席不受限制但需消耗邀请函'
      : '只能派遣参与录制的艺人';
  }

  private showMarkers(): void {
    const count = app.pubrelMgr.travelData.length;
    // Two waiting trips give markers 0 and 1 the picture tu_jd2 and the other three tu_jd1. Trips
    // beyond the fifth have no marker.
    for (const i of MARKERS)
      this.guest[`image_today_target_${i}`].skin = `${ui}yirendongtai/tu_jd${i < count ? 2 : 1}.png`;
  }

  private showButtons(): void {
    const { guest, isStored, isStarted } = this;
    // The three states exclude each other: the cost and its button, btn_get, or the finished mark
    // is shown.
    guest.btn_cost_go.visible = guest.box_cost.visible = isStored && !isStarted;
    guest.btn_get.visible = isStarted;
    guest.img_finish.visible = !isStored;
  }

  private onTrips(): void {
    const current = app.pubrelMgr.travelData[0];
    // A change elsewhere in the list, such as a new trip behind this one, must not throw away the
    // draft. rebuild therefore runs just when the first trip differs in one of these fields or the
    // shown one is finished.
    const isSame =
      current &&
      this.isStored &&
      (['create_time', 'pos', 'id'] as const).every((key) => current[key] === this.trip![key]);
    if (!isSame) {
      this.rebuild();
      return;
    }
    // Has to be replaced before the buttons are drawn, because isStarted reads the artists from
    // it.
    this.trip = current;
    this.showMarkers();
    this.showButtons();
    // Later changes to a trip under way would open the event page again without hasBegun.
    if (!this.isStarted || this.hasBegun) return;
    this.question.answered();
    this.begin();
  }

  // Who goes.

  private showArtists(): void {
    const { guest, row, chosen } = this;
    const places = row?.star_num ?? 0;
    for (const place of PLACES) {
      const artist = TemplateStore.getArtistTempById(chosen[place]);
      guest[`img_star_${place}`].skin = artist ? app.starMgr.getStarIcon(artist.id) : '';
      // The plus sign marks places that the trip has and nobody fills.
      guest[`img_add_${place}`].visible = !artist && place < places;
      const box = guest[`box_star_${place}`];
      box.visible = place < places;
      // Centres the places in use. Three of three stand at 0, 205 and 410; two of three move by
      // half a step to 102.5 and 307.5; a single one stands at 205.
      box.x = STEP * (place + (PLACES.length - places) / 2);
    }
    guest.img_ty.visible = places === PLACES.length;
    this.showRewards();
    this.showCost();
  }

  private showRewards(): void {
    const { guest, row, chosen } = this;
    if (!row) return;
    const scale = app.player.GetCompanyScale();
    // Works on the draft, so the promise changes with each artist; an empty place adds 0.
    const fans = chosen.map((id) => (id ? fansFrom(row, scale, id, PLACES_TAKEN, BAD_LUCK) : 0));
    const show = (count: number) => `x ${TextHelper.sampleNum(count)}`;
    // The sum has no starting value and would throw on an empty list, so chosen must keep its
    // entries for empty places.
    guest.lab_reward_0.text = show(fans.reduce((sum, one) => sum + one));
    // A base reward of 10 is promised as 8, since 0.8 * 10 = 8. The count below is shown in full.
    guest.lab_reward_1.text = show(whole(PLACES_TAKEN * (row.reward[1] ?? 0)));
    guest.lab_reward_2.text = show(row.award1[1] ?? 0);
  }

  private showCost(): void {
    const { txt_cost, img_cost_1 } = this.guest;
    const cost = lettersForAll(this.chosen);
    img_cost_1.skin = `${icon}${getItemIcon(LETTER)}.png`;
    txt_cost.text = TextHelper.sampleNum(cost);
    // Having exactly as many letters as needed is enough and stays white.
    txt_cost.color = letters() >= cost ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private fill(place: number): void {
    const { trip, chosen, row } = this;
    // A tap on a place that the trip does not have is ignored without a message.
    if (!trip || place >= (row?.star_num ?? 0)) return;
    if (!this.isStored) app.showTip('当前动态已完成~请前往发行部发行唱片获得艺人动态');
    else if (this.isStarted) app.showTip('当前已上阵艺人了~');
    else {
      // Noted before the chooser opens, because onArtist accepts a choice only while a place is
      // set. The last callback clears it again.
      this.filled = place;
      app.uiRoot.general.open(
        PageId.PUBLIC_RELATION_YRCX,
        (page) => page.setData(place, trip.artist_list, chosen),
        () => {
          this.filled = undefined;
        },
      );
    }
  }

  /** Others choose artists too: only a choice for a place of the trip counts. */
  private onArtist(choice: string): void {
    const { filled } = this;
    const [artist] = readList<number>(choice);
    // The trip may have started while the chooser was open; its line-up is then fixed and the
    // choice is dropped.
    if (filled === undefined || !artist || this.isStarted) return;
    this.chosen = this.chosen.map((id, place) => (place === filled ? artist : id));
    this.showArtists();
    // Too few letters for this one place cause a warning, but the artist keeps it. payAndStart
    // checks the cost of the whole line-up.
    if (letters() < lettersFor(filled, artist)) app.showTip('邀请函不足已邀请当前艺人~');
  }

  private lineUp(): void {
    const { trip, row } = this;
    if (!trip || !row) return;
    if (!this.isStored) app.showTip('当前动态已完成~，请前往市场部发行唱片获得艺人动态');
    else if (this.isStarted) app.showTip('当前已上阵艺人了~');
    else {
      const artists = app.starMgr.starList.map(({ starId }) => starId);
      // Replaces the whole draft, including artists picked by hand.
      this.chosen = lineUp(trip, row.star_num, artists, letters(), (id) => app.pubrelMgr.isAtFansTop(id));
      this.showArtists();
    }
  }

  // The way there.

  private payAndStart(): void {
    // A cost of 5 with 3 letters in hand lacks 2, and the item page is opened with that number
    // instead of starting. A trip under way is not held up by the cost.
    const lacking = lettersForAll(this.chosen) - letters();
    if (lacking > 0 && !this.isStarted) app.open(PageId.ITEM_TIPS_SY, LETTER, lacking);
    else this.start();
  }

  /**
   * Serves two buttons. For a trip under way it opens the event page again and sends nothing; for
   * a waiting one it sends the draft, after a question if an artist has no room for more fans.
   */
  private start(): void {
    const { chosen, isStored, isStarted } = this;
    if (!isStored) return;
    if (isStarted) {
      this.begin();
      return;
    }
    if (!chosen.some((id) => id > 0)) {
      app.showTip('请选择艺人上阵~');
      return;
    }
    // Sends every place, zeros included, so that an artist's position in the list tells his place.
    const send = () =>
      void this.question.ask('start', () => app.network.call_gongguan_trip_star(JSON.stringify(chosen)));
    const atTop = chosen.filter((id) => id > 0 && app.pubrelMgr.isAtFansTop(id));
    if (atTop.length === 0) {
      send();
      return;
    }
    // The names become part of markup, where special characters would be read as tags, so each one
    // is escaped. An unknown artist gives an empty name.
    const names = atTop.map((id) => escapeMarkup(app.starMgr.getStarById(id)?.starName ?? '')).join(',');
    const question = `当前艺人${HtmlUtil.addHtmlColor(names, UIColor.COLOR_ORANGE)}粉丝已达上限，将不再获得粉丝，是否继续`;
    // Declining has no handler: nothing is sent and the draft stays as it is.
    app.uiRoot.alertTwo(question, '放 弃', null, '继 续', send);
  }

  /**
   * Needs a trip. Both callers make sure of that by checking isStarted first.
   */
  private begin(): void {
    const { trip, chosen } = this;
    this.hasBegun = true;
    app.open(PageId.PUBLIC_RELATION_MUSICDAY, !!trip!.event, chosen);
  }

  private giveUp(): void {
    // A trip under way can be given up too, because being stored is the sole condition.
    if (this.isStored) this.question.ask('end', () => app.network.call_gongguan_trip_give_up());
    else app.showTip('没有可放弃的行程了哟~');
  }

  private onEnd(_opcode: number, { data }: MessageRecord<'gongguan_trip_end'>): void {
    const result = readObject(data);
    // Without a readable result no page opens.
    if (!result) return;
    app.uiRoot.general.open(
      PageId.PUBLIC_RELATION_RESULT,
      (page) => page.setData(result),
      () => void app.businessMgr.checkShowContract(true),
    );
  }

  private showHelp(isShown: boolean): void {
    const { box_tip, box_click } = this.guest;
    // box_click takes the tap that hides the help, so both have to appear and vanish together.
    box_tip.visible = box_click.visible = isShown;
  }

  private toReleases(): void {
    const { general } = app.uiRoot;
    general.open(PageId.FAXING_MAIN);
    // This panel's own page is one of the two closed, after the release page has been opened.
    general.close(PageId.PUBLIC_RELATION_TRAVELINVEST);
    general.close(PageId.BUMEN_MAIN_PAGE);
  }
}
