/*
 * Shows one ranking in the view that it shares with the page: the first place, the places after
 * it, the player's own standing and the base reward. onOpen fills in what is known at once and
 * asks for the ranking; onAnswer then replaces the standings and starts the countdown. The base
 * reward does not wait for that answer but follows the player's data.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer, type ViewOf } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { setPlayerAva } from '../../../ui/display/composites';
import { gotoOrderPageByPath } from '../../../ui/display/ways';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { askRanking, type Ranking } from '../../../ui/results/askRanking';
import { headingOf } from './headings';
import { MassRankRow, type RushPlace } from './MassRankRow';
import {
  bandReward,
  goalOf,
  isBaseTaken,
  isGoalReached,
  isShopOpen,
  numberOf,
  ownValue,
  rushTitle,
} from './rush';

const TOP = 50;
const CLAIM = 2;
const SHOP = 65;
const NOTE = '（活动结束后通过邮件发放奖励）';
const OVER = '活动倒计时:已结束';
/** The server closes a ranking a little after its end. */
const GRACE = 2;
const NOBODY = '虚位以待';
const WAYS = [0, 1, 2, 3] as const;
const FIGURE = { x: 110, y: 310 };
/** Where the prizes of the first place begin, and how much further for each that is missing. */
const PRIZE = { x: 262, missing: 43 };
const PRIZES = 4;
/** The first rows slide in. */
const [FIRST, NEXT, SLIDING] = [200, 80, 5];

interface Entry {
  readonly name: string;
  readonly val: number;
  readonly body: number;
}

/** The page, as far as its rankings need it. */
interface Rush {
  /**
   * The panel draws into this view but does not own it; it asks the page to switch to the shop or
   * to close.
   */
  readonly view: ViewOf<'QuanMinChongBangUI'>;
  openShop(): void;
  close(): void;
}

/** One ranking of the rush: its first places, what they bring, and what everybody can get. */
export class MassRankTabPanel extends InsertedPanel<'QuanMinChongBangUI'> {
  private figure!: ArtistFigure;
  private first!: RewardRow;
  /**
   * In server seconds; 0 until an answer has named an end.
   */
  private end = 0;

  constructor(
    private readonly rush: Rush,
    private readonly type: number,
    private readonly isToday: boolean,
  ) {
    super(rush.view, rush.view.box_body, rush.view.box_rank);
  }

  private get row() {
    // Templates and the claim request know the ranking by numberOf(type), while bandReward,
    // askRanking and the checks of the base reward take the type itself.
    return TemplateStore.getOpen_rank_timeTempById(numberOf(this.type));
  }

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope, row } = this;
    // The figure and the reward row must exist before showFirst runs further down, as it uses
    // both.
    this.figure = new ArtistFigure();
    this.first = new RewardRow(view, 'item_{0}', 0, PRIZES);
    const base = new RewardRow(view, 'view_base_item_{0}', 0, 3);
    base.update(row?.limit_award ?? []);
    scope.add(() => {
      this.figure.destroy();
      this.first.clear();
      base.clear();
    });
    scope.watch(app.player, ['ChongBangRank', 'TodayRecharge'], this.updateBase);
    scope.tap(view.btn_get, () => app.network.call_chongbang_opt(CLAIM, numberOf(this.type)));
    for (const i of WAYS) {
      const link = view[`txt_path_${i}`];
      // A missing way is looked up as 0. Where no template is found, the link is hidden and gets
      // no handler.
      const way = TemplateStore.getTujingTempById(row?.path[i] ?? 0);
      link.visible = !!way;
      if (!way) continue;
      link.text = way.name;
      scope.tap(link, this.follow, [way.id]);
    }
    view.txt_time.text = '';
    view.list_rank.itemRender = MassRankRow;
    view.list_rank.array = [];
    this.showHeading();
    // Until the ranking arrives, the first place counts as vacant and the player as unranked, with
    // the value known locally.
    this.showFirst(undefined);
    this.showOwn(0, ownValue(this.type));
    this.updateBase();
    askRanking(scope, this.type, TOP, this.onAnswer);
  }

  private showHeading(): void {
    const { view } = this;
    const { kind, figure } = headingOf(this.type);
    // A heading with a figure uses the box for generals, one without it the box for players; both
    // boxes get the kind, as only one of them is visible.
    view.box_player_rank_title.visible = !figure;
    view.box_general_title.visible = !!figure;
    view.txt_player_title.text = view.txt_title_type.text = kind;
    view.txt_title_num.text = figure ?? '';
  }

  /** What everybody gets who reaches the goal of the day. */
  private updateBase(): void {
    const { view, type, isToday } = this;
    const isTaken = isBaseTaken(type);
    // The button is there only for today's ranking while the reward is untaken, and it stays
    // disabled until the goal is reached. Otherwise a picture takes its place: tu_ylq if the
    // reward was taken, tu_ygq if the day passed without that.
    view.btn_get.visible = isToday && !isTaken;
    view.btn_get.disabled = !isGoalReached(type);
    view.image_got.visible = !view.btn_get.visible;
    view.image_got.skin = `${AssetPath.ui}paihangbang/${isTaken || isToday ? 'tu_ylq' : 'tu_ygq'}.png`;
    const goal = view.btn_get.visible ? goalOf(type) : undefined;
    view.txt_con.text = goal ? `需${goal.name}${TextHelper.sampleNum(goal.amount)}${goal.unit}` : '';
  }

  private follow(way: number): void {
    // The shop belongs to the rush, so the page stays open for it; any other way leads elsewhere
    // and closes the page.
    if (way === SHOP) {
      if (isShopOpen()) this.rush.openShop();
      else app.showTip('活动已过期');
      return;
    }
    gotoOrderPageByPath(way);
    this.rush.close();
  }

  // The ranking.

  private onAnswer({ entries, place, more }: Ranking<Entry>): void {
    // Places count from 1, so place 4 is entries[3]. Place 0, or one beyond the entries received,
    // finds nothing and falls back to the local value.
    this.showOwn(place, entries[place - 1]?.val ?? ownValue(this.type));
    this.showFirst(entries[0]);
    this.showPlaces(entries);
    // An end that is missing or not a number becomes 0, which showRest takes as over.
    this.end = Number(more.end_time) || 0;
    this.scope.everySecond(this.showRest);
  }

  private showOwn(place: number, value: number): void {
    const { txt_my_rank, txt_my_val } = this.view;
    txt_my_rank.text = `我的排名：${place || '未上榜'}`;
    txt_my_val.text = `${rushTitle(numberOf(this.type))}：${TextHelper.sampleNum(value)}`;
  }

  private showFirst(entry: Entry | undefined): void {
    const { view, figure, type } = this;
    const [band] = TemplateStore.data.tb_cb_award;
    const prizes = bandReward(band, type);
    this.first.update(prizes);
    // The array alternates item and count: 6 numbers are 3 prizes, one fewer than there is room
    // for, so the box begins at 262 + 43 = 305.
    view.box_item.x = PRIZE.x + PRIZE.missing * Math.max(PRIZES - prizes.length / 2, 0);
    const { word } = headingOf(type);
    view.txt_first_name.text = entry ? TextHelper.getPlayerName(entry.name) : NOBODY;
    view.box_first_val.visible = !!entry && !!word;
    view.txt_first_val.text = entry ? `${word}:${TextHelper.sampleNum(entry.val)}` : '';
    if (entry) setPlayerAva(view.image_ava, figure, entry.body, FIGURE.x, FIGURE.y);
    else {
      // A figure shown earlier has to go, or it would stay in front of the dark picture for a
      // vacant place.
      figure.clear();
      figure.removeSelf();
      view.image_ava.skin = `${AssetPath.ui}paihangbang/tu_hei.png`;
    }
  }

  private showPlaces(entries: readonly Entry[]): void {
    const { list_rank } = this.view;
    list_rank.array = TemplateStore.data.tb_cb_award.slice(1).map((band, i): RushPlace => {
      // The band of the first place was cut off, so index 0 is place 2. Only places 2 and 3 name a
      // player; from 4 on this number merely marks a line below the podium, whose range comes from
      // its band.
      const place = i + 2;
      return { band, place, type: this.type, entry: place <= 3 ? entries[place - 1] : undefined };
    });
    list_rank.scrollTo(0);
    this.openEffList({ cells: list_rank.cells.slice(0, SLIDING) }, FIRST, NEXT);
  }

  private showRest(): void {
    const { txt_time } = this.view;
    // With an end of 1000 the countdown still runs at 1002, where the rest is 0, and is over at
    // 1003.
    const rest = this.end + GRACE - app.now;
    if (this.end > 0 && rest >= 0) {
      txt_time.text = `活动倒计时:${Sync.getTimeShortStr2(rest)} ${NOTE}`;
      return;
    }
    // Stopping the timer keeps the reset below from being repeated each second. Without a known
    // end there is nothing to reset, and the note about rewards is left out.
    timer.clear(this, this.showRest);
    if (this.end > 0) app.activityMgr.resetMassesRank();
    txt_time.text = this.end > 0 ? `${OVER} ${NOTE}` : OVER;
  }
}
