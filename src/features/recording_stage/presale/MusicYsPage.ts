/*
 * Leads through the presale in three steps: a short tip, the choice of a media plan, and the scene
 * in which the media report and the titles are won. `setTab` is the way into each step. The tip
 * moves on to the plans by itself, but choosing a plan only sends a request, and the scene starts
 * when `setTab` is called from outside with `TAB_PRESELL`. The scene runs on a timetable that ends
 * by closing the page, while `move` turns the pictures and feeds the comments on each frame.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, escapeMarkup, type Node, timer, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import type { Step } from '../../../ui/page/Sequence';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { isSkipShown } from '../skip';
import { CommentStack } from '../widgets/CommentStack';
import { recordName } from '../widgets/recordName';
import { showArtistSkills } from '../widgets/showArtistSkills';
import { MediaPlanCard } from './MediaPlanCard';
import { TitleTrophyItem } from './TitleTrophyItem';

const TIPS = 75;
const NAME_WIDTH = 8;
const plans = [1, 2, 3] as const;
const trophies = [0, 1, 2, 3] as const;
/** Where the plans stand when there are fewer than three. */
const PLAN_Y: readonly (readonly number[])[] = [[], [312], [204, 520], []];
/**
 * Angle for each millisecond: 2000 ms after the start of the scene the picture stands at 180.
 */
const TURN = 90 / 1000;

const appear = (node: Node, delay: number) => {
  // Set at once and not with the tween, so that the node stays unseen during the delay.
  node.alpha = 0;
  tween.to(node, { alpha: 1 }, 250, 'sineOut', undefined, delay);
};

/** Makes a record known before it is sold: the player chooses how, and sees what comes of it. */
export class MusicYsPage extends PageBase {
  static readonly TAB_START = 1;
  static readonly TAB_PLAN = 2;
  static readonly TAB_PRESELL = 3;
  static readonly TYPE_SELL1 = 1;
  static readonly TYPE_SELL2 = 2;
  static readonly TYPE_SELL3 = 3;

  override readonly viewName = 'LuZhi2_CPYSUI';
  /** With that of the page that follows, which then opens without a gap. */
  protected override _asset = ['luzhi_cpys', 'luzhi_tongyong', 'luzhi3'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  curTab = MusicYsPage.TAB_START;
  /**
   * Taken once when the page is built, so all steps work on the same object.
   */
  private readonly recording = app.musicMgr.getMusicRecordData();
  private cards: MediaPlanCard[] = [];
  private comments: CommentStack | undefined;
  private start = 0;
  private seen = 0;

  /** `_isFirst` is not needed any more. */
  setTab(tab: number, _isFirst?: boolean): void {
    // The server tells the same step more than once.
    if (tab === this.curTab && tab === MusicYsPage.TAB_PRESELL) return;
    // Has to be read before `curTab` changes: `leavePlans` needs to know whether there are cards
    // on the screen to slide out.
    const hadPlans = this.curTab === MusicYsPage.TAB_PLAN;
    this.curTab = tab;
    if (tab === MusicYsPage.TAB_START) this.showTips();
    else if (tab === MusicYsPage.TAB_PLAN) this.showPlans();
    else this.leavePlans(hadPlans);
  }

  protected override init(): void {
    const { view, recording } = this;
    view.box_QY.visible = false;
    view.box_YS.visible = false;
    view.box_tips.visible = false;
    this.cards = plans.flatMap((i) => {
      const row = TemplateStore.getLz_meitiTempById(i);
      // Hidden before the card is built, because the card's constructor may show the view again. A
      // plan without a row therefore stays hidden.
      view[`view_${i}`].visible = false;
      return row ? new MediaPlanCard(view[`view_${i}`], row, recording?.posInfo ?? []) : [];
    });
    const shown = this.cards.filter((card) => card.view.visible);
    // One card goes to 312, two go to 204 and 520. For none or three the list is empty, and the
    // layout's own places stand.
    PLAN_Y[shown.length].forEach((y, i) => {
      shown[i].view.y = y;
    });
    this.refresh();
  }

  protected override onOpen(): void {
    const { view, scope, cards } = this;
    view.label_headTips.text = TemplateStore.getPhb_goodTempById(TIPS)?.word ?? '';
    view.btn_skip.visible = isSkipShown();
    view.btn_skip.listen(EngineEvent.CLICK, this, this.close);
    for (const card of cards) {
      scope.tap(card.view.btn_free, () => card.choose());
      scope.tap(card.view.btn_buy, () => card.choose());
      scope.add(() => card.clear());
    }
    scope.watch(app.player, ['Diamond', 'Vip'], this.refresh);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.refresh);
  }

  private refresh(): void {
    // A plan that the company level keeps hidden is left out, as its price is of no use yet.
    for (const card of this.cards) if (card.view.visible) card.refresh();
  }

  private showTips(): void {
    const { box_tips, image_headTips } = this.view;
    const resize = (scale: number, ease: 'backOut' | 'backIn') =>
      tween.to(image_headTips, { scaleX: scale, scaleY: scale }, 300, ease);
    box_tips.visible = true;
    box_tips.x = -229;
    image_headTips.scaleBoth(0);
    // The tip grows at 300 ms, shrinks at 2100 and slides out at 2400. The last step looks at
    // `curTab` again, since another step may have been set in these 2700 ms and must not be
    // replaced by the plans.
    this.scope.play([
      [0, () => tween.to(box_tips, { x: 0 }, 300, 'backOut')],
      [300, () => resize(1, 'backOut')],
      [2100, () => resize(0, 'backIn')],
      [2400, () => tween.to(box_tips, { x: -229 }, 300, 'backOut')],
      [2700, () => this.curTab === MusicYsPage.TAB_START && this.setTab(MusicYsPage.TAB_PLAN)],
    ]);
  }

  private showPlans(): void {
    const { view } = this;
    view.box_tips.visible = false;
    view.box_QY.visible = true;
    this.cards.forEach((card, i) => {
      card.view.x = -670;
      tween.to(card.view, { x: 11 }, 250, 'sineOut', undefined, 80 * i);
    });
    const { clientDataRemoteMgr } = app;
    // The bit is set before the guide appears, so the guide is started once and not on later
    // visits. The wait of 500 ms outlasts the cards, the third of which arrives at 160 + 250 = 410
    // ms.
    if (clientDataRemoteMgr.getCommonBit(ClientData.GUID_LUZHI_YUSHOU)) return;
    clientDataRemoteMgr.setCommonBit(ClientData.GUID_LUZHI_YUSHOU, true);
    timer.once(500, this, this.addGuideEffect, ['view_1,btn_free']);
  }

  private leavePlans(hadPlans: boolean): void {
    const { view, recording } = this;
    // A plan can be chosen before the 500 ms are over; without this the guide would still appear
    // over the scene.
    timer.clear(this, this.addGuideEffect);
    this.clearGuideEffect();
    view.box_tips.visible = false;
    showArtistSkills(recording?.posInfo ?? [], 1, 16);
    // When the page goes straight to the scene, no cards have come in, and there is nothing to
    // wait for.
    if (!hadPlans) {
      this.presell();
      return;
    }
    this.cards.forEach((card, i) => {
      tween.to(card.view, { x: 690 }, 250, 'sineOut', undefined, 80 * i);
    });
    // The third card is gone after 160 + 250 = 410 ms, so the boxes change only once the way is
    // clear.
    timer.once(490, this, this.presell);
  }

  /** The scene of the media, then the titles that the record wins, one after the other. */
  private presell(): void {
    const { view, recording, scope } = this;
    if (!recording) {
      this.close();
      return;
    }
    // The number becomes part of control names such as `box_2` and `view_jb2_0`, so it has to be
    // 1, 2 or 3. Without a choice the first kind is shown.
    const media = (recording.client_media[0] ?? MusicYsPage.TYPE_SELL1) as 1 | 2 | 3;
    view.box_QY.visible = false;
    view.box_YS.visible = true;
    for (const i of plans) view[`box_${i}`].visible = i === media;
    // From here `time` is a running clock in milliseconds. For `TYPE_SELL1` it is 400 + 200 = 600,
    // so the trophies come at 600, 680, 760 and 840, and the skip button and the first title at
    // 900.
    let time = this.showMedia(media) + 200;

    const places = trophies.map((i) => new TitleTrophyItem(view[`view_jb${media}_${i}`]));
    places.forEach((place, i) => {
      place.appear(time + 80 * i);
      scope.add(() => place.clear());
    });
    time += 300;
    appear(view.btn_skip, time);
    const steps: Step<this>[] = [];
    recording.add_labels.slice(0, places.length).forEach((title, i) => {
      const row = TemplateStore.getTitleTempById(title);
      // A title without a row is left out, but its second still passes, so the others keep their
      // times.
      if (row) steps.push([time, () => places[i].setData(row)]);
      time += 1000;
    });
    // With two titles, set at 900 and 1900, the clock stands at 2900 and the page closes at 3450.
    scope.play([...steps, [time + 550, this.close]]);

    this.start = timer.elapsed;
    // Without this the first frame would count all the time since the timer began as time passed
    // for the comments.
    this.seen = this.start;
    if (media === MusicYsPage.TYPE_SELL3) {
      const comments = new CommentStack(view.panel_dm, recording.state);
      this.comments = comments;
      scope.add(() => comments.clear());
    }
    timer.frameLoop(1, this, this.move);
  }

  /** Returns when it has come in. */
  private showMedia(media: 1 | 2 | 3): number {
    const { view } = this;
    const icon = view[`image_icon${media}`];
    icon.skin = `${AssetPath.icon}${this.recording?.cpTemp?.icon}.jpg`;
    if (media === MusicYsPage.TYPE_SELL3) {
      view.image_zb.alpha = 0;
      view.image_zb.y = -80;
      tween.to(view.image_zb, { alpha: 1, y: 33 }, 250, 'sineOut', undefined, 200);
      appear(view.box_cp3, 400);
      return 400;
    }
    const label = view[`label_desc${media}`];
    label.innerHTML = this.report(media);
    // Read after the text is set; the label starts its own width to the left of 0 and slides in
    // from there.
    label.x = -label.width;
    tween.to(label, { x: 42 }, 250, 'sineOut', undefined, 200);
    if (media === MusicYsPage.TYPE_SELL2) {
      appear(icon, 200);
      return 200;
    }
    appear(view.box_cp1, 400);
    return 400;
  }

  private report(media: 1 | 2): string {
    const { row, colour } = reports[media];
    const { state = 1, name = '' } = this.recording ?? {};
    // `state` counts from 1: state 2 takes the second piece of the row, and a missing piece gives
    // an empty report.
    const text = (TemplateStore.getPhb_goodTempById(row)?.word ?? '').split('|')[state - 1] ?? '';
    const player = TextHelper.getPlayerName(app.player.GetName(), false, NAME_WIDTH);
    const marked = (words: string) => HtmlUtil.addHtmlColor(words, colour);
    // The text goes into `innerHTML`, so the player's name is escaped first and coloured after;
    // the other way round the colour markup would be escaped too.
    return StringUtil.substitute(text, marked(escapeMarkup(player)), marked(recordName(name)));
  }

  private move(): void {
    const { view, comments } = this;
    const now = timer.elapsed;
    if (view.box_1.visible) view.image_icon1.angle = (now - this.start) * TURN;
    if (view.box_3.visible) view.image_icon3.angle = (now - this.start) * TURN;
    // `pass` gets only the time since the last frame, and its answer decides whether a comment is
    // added. `comments` exists for `TYPE_SELL3` alone.
    if (comments?.pass(now - this.seen)) comments.add();
    this.seen = now;
  }
}

/** What the media say, by sales, and the colour of names in it. */
const reports = { 1: { row: 168, colour: '#fff21b' }, 2: { row: 169, colour: '#f06e0f' } } as const;
