import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { type Node, timer, tween } from '../../../engine';
import { PlayerData } from '../../../objects/player/PlayerData';
import { RecordQuality } from '../../../objects/qualities';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { isGuided } from '../../../ui/root/gates';
import { openPage } from '../../../ui/root/openPage';
import type { RecordChoice } from '../data/choices';
import { gates } from '../gates';
import { AwardPanel } from '../panels/AwardPanel';
import { RhythmGauge } from '../panels/RhythmGauge';
import { offeredStyles } from './offeredStyles';
import { StyleBubbles } from './StyleBubbles';
import { StyleRefresh } from './StyleRefresh';
import { showDepartment, showMissingGenres, showMusicBox } from './studioHelp';
import { WishPanel } from './WishPanel';

const FEW = 4;
const FIRST_LINES = [10, 11, 12];
/** The button to start grows when the bubbles have come. */
const START = { after: 200 + (1000 / 48) * 10, grows: 300 };
/** So long a request has for its answer until it can be sent again. */
const PATIENCE = 1500;
const ANNOUNCED = 1500;
/** Where the bottom leaves the screen. */
const BELOW = 1736;

/** Ideas for the next records: the player draws others, wishes for some, and has songs made of them. */
export class MusicCreatePage extends PageBase {
  override readonly viewName = 'LuZhi2_CPCZUI';
  protected override _asset = ['luzhi_cpcz', 'luzhi_tongyong', 'luzhi1'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  private styles: readonly RecordChoice[] = [];
  private bubbles!: StyleBubbles;
  private refresh!: StyleRefresh;
  private wishes!: WishPanel;
  private gauge!: RhythmGauge;
  /** The songs are made: from here on the page leads on by itself. */
  private isLeaving = false;

  /** Whether the list of wishes is slid in. */
  set isOpenWish(isOpen: boolean) {
    this.wishes.isOpen = isOpen;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const isFirst = isGuided(GuideId.GUID_LUZHI);
    view.scdc.play();
    view.btn_close.visible = !isFirst;
    view.btn_help.visible = gates.isOpenHelp;

    this.styles = offeredStyles();
    this.bubbles = new StyleBubbles(view);
    if (this.styles.length) this.bubbles.show(this.styles);
    this.refresh = new StyleRefresh(
      view,
      () => this.styles,
      () => this.pause(),
    );
    const boom = this.boomQuality;
    this.gauge = new RhythmGauge(view, boom);
    this.wishes = new WishPanel(view);
    const award = new AwardPanel(view);
    for (const part of [this.bubbles, this.refresh, this.gauge, this.wishes, award])
      scope.add(() => part.end());

    const ownsGood = app.musicRecordMgr.getRecordsByQuality(RecordQuality.SSR).length > 0;
    view.label_bcLine.visible = ownsGood && this.gauge.ratio < 1;
    showMusicBox(view);
    showDepartment(view);
    showMissingGenres(view);
    this.initMoneyView();

    scope.tap(view.btn_go, this.start);
    scope.tap(view.btn_yyh, openPage, [PageId.MUSIC_CZYL]);
    scope.tap(view.btn_help, openPage, [PageId.MUSIC_MAX]);
    scope.tap(view.image_tip, this.explainDepartment);
    const player = app.player;
    scope.watch(player, 'RecordFixedId', this.renew);
    scope.watch(player, 'RecordLimitGenre', () => showMissingGenres(view));
    scope.watch(player, 'RecordRandomInfo', this.leave);

    this.growStart();
    this.wishes.remind(boom === undefined ? 250 : 1750);
    if (boom !== undefined) announceBoom();
    if (isFirst) app.open(PageId.NPC_TALK_PAGE, FIRST_LINES);
  }

  protected override onClose(): void {
    app.musicMgr.clearTempWishList();
  }

  override getGuideTarget(path: string): Node | undefined {
    const { view, styles } = this;
    if (path === 'box_cp' && view) return styles.length <= FEW ? view.box_cp : view.box_cpMore;
    return super.getGuideTarget(path);
  }

  /** The quality of the song for the rhythm game, if one is offered. */
  private get boomQuality(): number | undefined {
    const [first] = this.styles;
    return first && TemplateStore.getChangpianTempById(first.id)?.is_boom ? first.quality : undefined;
  }

  private growStart(): void {
    const { btn_go, btn_refresh } = this.view;
    btn_refresh.disabled = true;
    btn_go.scaleBoth(0);
    timer.once(START.after, this, () => {
      tween.to(btn_go, { scaleX: 1, scaleY: 1 }, START.grows, 'backOut');
      btn_refresh.disabled = false;
    });
  }

  private renew(): void {
    if (this.isLeaving || !app.player.GetRecordFixedId(0)) return;
    this.styles = offeredStyles();
    this.bubbles.replace(this.styles);
    this.refresh.show();
  }

  /** Until the server has answered nothing else is asked of it, nor the same again. */
  private pause(): void {
    const { btn_go, btn_refresh } = this.view;
    btn_go.disabled = btn_refresh.disabled = true;
    timer.once(PATIENCE, this, this.goOn);
  }
  private goOn(): void {
    const { btn_go, btn_refresh } = this.view;
    btn_go.disabled = btn_refresh.disabled = false;
  }

  private start(): void {
    this.gauge.hideTip();
    app.network.call_record_brew('');
    app.uiRoot.top.close(PageId.LOCK_MASK);
    this.clearGuideEffect();
    this.pause();
  }

  private explainDepartment(): void {
    app.open(PageId.FAXING_FORCE_TIP_PAGE, PlayerData.BM_TYPE_LYP);
  }

  /** The songs have come: the ideas fly into the gramophone, which shows what it has made of them. */
  private leave(): void {
    const { view, scope, bubbles } = this;
    if (this.isLeaving || !app.player.GetRecordRandomInfo(0)) return;
    this.isLeaving = true;
    view.mouseEnabled = false;
    view.box_wish.visible = view.box_wishClose.visible = false;
    app.soundMgr.playSound(SoundMgr.SOUND_11);
    const { box_top, box_bottom } = view;
    for (const box of [box_top, box_bottom]) tween.clearAll(box);
    tween.to(box_top, { y: box_top.y - box_top.height }, 400, 'sineOut');
    tween.to(box_bottom, { y: BELOW + app.bottom_offsetY }, 400, 'sineOut');
    const effect = view.box_cj.addChild(new EffectSprite(EffectTable.EFFECT_LIUSHENG)) as EffectSprite;
    effect.position.set(56, 571);
    effect.scaleBoth(2);
    scope.play([
      [1000, () => bubbles.gather(view.image_disc)],
      [1300, () => effect.play()],
      [
        2550,
        () => {
          effect.clear();
          showSongs();
        },
      ],
    ]);
  }
}

/** The page stays below until the player has seen them. */
async function showSongs(): Promise<void> {
  const { general } = app.uiRoot;
  await general.openAndWait(PageId.MUSIC_RECORD_RESULT);
  general.close(PageId.MUSIC_CREATE);
  app.musicMgr.checkRandomRecord();
}

/** Counts from when it can be seen. */
function announceBoom(): void {
  app.uiRoot.general.open(PageId.MUSIC_JZ_SHOW, (page) => timer.once(ANNOUNCED, page, page.close));
}
