import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import { type Image, type Label, type List, type Node, timer, type View } from '../../engine';
import type { PlayerData } from '../../objects/player/PlayerData';
import { ArtistFigure } from '../effects/ArtistFigure';
import { EffectSprite } from '../effects/EffectSprite';
import type { PageOf } from '../registry/PageClass';
import { PageId } from '../registry/PageId';
import { currentQuest, isGuided } from '../root/gates';
import { openRecharge } from '../root/openPage';
import type { PageLayer } from '../root/PageLayer';
import { PageLifeCycle } from './PageLifeCycle';
import { findTarget, GuidePointer } from './services/GuidePointer';
import { MoneyLabel } from './services/MoneyLabel';
import { RewardRow } from './services/RewardRow';
import { slideInCells } from './services/slideInCells';

/** The kinds of money by the names of their controls: banknotes, diamonds, music coins. */
const moneys = {
  dollar: {
    field: 'Banknote',
    amount: (player: PlayerData) => player.GetBanknote(),
    update: 'updateDollar',
    delay: 'delayDollarTime',
  },
  diamond: {
    field: 'Diamond',
    amount: (player: PlayerData) => player.GetDiamond(),
    update: 'updateDiamond',
    delay: 'delayDiamondTime',
  },
  yyb: {
    field: 'Dollar',
    amount: (player: PlayerData) => player.GetDollar(),
    update: 'updateYyb',
    delay: 'delayYybTime',
  },
} as const;

type Money = keyof typeof moneys;
type MoneyView = View & { [name in `box_${Money}`]?: Node } & { [name in `label_${Money}`]?: Label };

interface WeakGuide {
  /** Whether it goes on while a guide leads the player. */
  always: boolean;
  control: string | (() => string | Node | undefined);
}

/** The base of every page, with what many of them show. Each of these parts ends when the page closes. */
export class PageBase extends PageLifeCycle {
  /** Milliseconds that an amount of money rolls, and how fast its label pulses meanwhile. */
  protected _rollTime = 800;
  protected _rollSpeed = 20;
  /** How long the next roll of an amount waits, once: until the coins that fly there have arrived. */
  delayDollarTime = 0;
  delayDiamondTime = 0;
  delayYybTime = 0;

  private readonly moneyLabels: Partial<Record<Money, MoneyLabel>> = {};
  private pointer: GuidePointer | undefined;
  /** By the type of the main quest that they are about. */
  private readonly weakGuides = new Map<number, WeakGuide>();
  private rechargeGlow: EffectSprite | undefined;
  private rewardRow: RewardRow | undefined;
  private stopSlide: (() => void) | undefined;
  private figure: ArtistFigure | undefined;
  private _avaID = 0;
  private _avaScale = 0;

  /** Opens another page, on the layer of this one if none is given. */
  openOtherPage<Id extends number>(
    pageId: Id,
    layer = this.parent as PageLayer | null,
    onOpened?: (page: PageOf<Id>) => void,
    onClosed?: (page: PageOf<Id>) => void,
  ): PageOf<Id> | undefined {
    return layer?.open(pageId, onOpened, onClosed);
  }

  // Money: the boxes `box_dollar`, `box_diamond` and `box_yyb` with their labels.

  initMoneyView(): void {
    const view: MoneyView = this.view;
    const player = app.player;
    for (const name of Object.keys(moneys) as Money[]) {
      const box = view[`box_${name}`];
      if (!box) continue;
      const { field, update } = moneys[name];
      const label = view[`label_${name}`];
      if (label) this.moneyLabels[name] = new MoneyLabel(label, this._rollTime, this._rollSpeed);
      this.scope.tap(box, this.getMoney, [name]);
      this.scope.watch(player, field, this[update]);
      this[update]();
    }
    this.scope.add(() => {
      for (const label of Object.values(this.moneyLabels)) label.stop();
    });
  }

  /** Shows the banknotes; with the change of the amount as argument they roll. So do the next two. */
  updateDollar(change?: object): void {
    this.showMoney('dollar', change);
  }
  updateDiamond(change?: object): void {
    this.showMoney('diamond', change);
  }
  updateYyb(change?: object): void {
    this.showMoney('yyb', change);
  }

  private showMoney(name: Money, change?: object): void {
    const { amount, delay } = moneys[name];
    const value = amount(app.player);
    if (!change) {
      this.moneyLabels[name]?.show(value);
      return;
    }
    this.moneyLabels[name]?.rollTo(value, this[delay]);
    this[delay] = 0;
  }

  private getMoney(name: Money): void {
    const { general } = app.uiRoot;
    if (name === 'dollar') general.open(PageId.EXCHANGE_DOLLAR_PAGE);
    else if (name === 'yyb') general.open(PageId.EXCHANGE_YYB_PAGE);
    else openRecharge(this.view);
  }

  // The player's figure, or another artist's, in `image_avacom`.

  protected get avatar(): ArtistFigure | undefined {
    return this.figure;
  }

  setAvaID(artist: number): void {
    this._avaID = artist;
  }

  /** 0 leaves the figure in its own scale. */
  setAvaScale(scale: number): void {
    this._avaScale = scale;
  }

  showCommomAva(playVoice = true): void {
    const { image_avacom: place }: View & { image_avacom?: Image } = this.view;
    if (!place) return;
    const player = app.player;
    if (!this._avaID && !player) {
      place.skin = 'ui/icon/star_nan.png';
      return;
    }
    place.skin = '';
    this.figure ??= new ArtistFigure();
    this.figure.clear();
    this.figure.isPlaySount = playVoice;
    place.addChild(this.figure);
    const own = this._avaID ? '' : player.GetSex() === 1 ? 'Boy' : 'Girl';
    const { STAND } = ArtistFigure;
    this.figure.loadSkeleton(
      this._avaID,
      place.width / 2,
      place.height,
      false,
      STAND,
      false,
      own,
      this._avaScale,
    );
  }

  // The hand of the guide.

  /** The control of the view that a path of names leads to, as "btn_tab,1". */
  getGuideTarget(path: string): Node | undefined {
    return this.view && path ? findTarget(this.view, path) : undefined;
  }

  addGuideEffect(path: string): void {
    this.clearGuideEffect();
    const target = this.getGuideTarget(path);
    if (target) this.onLoadGuideAssetOver(target);
  }

  /** Points at a control, from wherever the hand was. */
  onLoadGuideAssetOver(target: Node): void {
    if (!this.view) return;
    this.pointer ??= new GuidePointer(this.view);
    this.pointer.pointAt(target);
  }

  clearGuideEffect(): void {
    this.pointer?.destroy();
    this.pointer = undefined;
  }

  /**
   * Points at the close button once the main quest is fulfilled, if it is of this type. Until then `updateTask` points at
   * the control that fulfils it, if one is given; where that changes, a function says which one it is now.
   */
  addWeakGuide(questType: number, alwaysUpdate = false, control: WeakGuide['control'] = ''): void {
    if (this.weakGuides.size === 0) {
      this.scope.watch(app.player, ['ZhuXianId', 'ZhuXianVal'], this.updateTask);
      // Where a guide ends the hand of the page goes on, once the guide knows that it has ended.
      this.scope.watch(app.player, 'YinDaoBit', () => timer.callLater(this, this.updateTask));
    }
    this.weakGuides.set(questType, { always: alwaysUpdate, control });
  }

  updateTask(): void {
    const player = app.player;
    const quest = currentQuest();
    const weakGuide = quest && this.weakGuides.get(quest.type);
    if (!weakGuide) return;
    if (isGuided() && !weakGuide.always) return;
    const { control } = weakGuide;
    const isDone = player.GetZhuXianVal() >= quest.target;
    const target = isDone ? 'btn_close' : typeof control === 'function' ? control() : control;
    if (!target) this.clearGuideEffect();
    else if (typeof target === 'string') this.addGuideEffect(target);
    else this.onLoadGuideAssetOver(target);
  }

  // Glow, sliding cells, rewards.

  /** The one glow that invites to recharge: the next call takes it to another button. */
  creatRechargeEffect(node: Node, x = 0, y = 0, scaleX = 1, scaleY = 1): void {
    this.rechargeGlow ??= new EffectSprite(EffectTable.EFFECT_GOTO_RECHARGE);
    const glow = this.rechargeGlow;
    glow.blendMode = 'add';
    if (x === 0 && y === 0) glow.position.set(-35, -29);
    else glow.position.set(x, y);
    glow.scale.set(scaleX, scaleY);
    node.addChild(glow);
    glow.play(true);
  }

  clearRechargeEffect(): void {
    this.rechargeGlow?.destroy();
    this.rechargeGlow = undefined;
  }

  /** Lets the cells of a list slide in. */
  openEffList(list: List): void {
    this.stopSlide?.();
    this.stopSlide = slideInCells(list);
    this.scope.add(this.stopSlide);
  }

  /** Takes the item cells with the numbers from `from` on, as "grid{0}", to show a reward in. */
  initGridView(pattern: string, from: number, count: number, isCentred = false): void {
    this.clearGridView();
    this.rewardRow = new RewardRow(this.view as View, pattern, from, count, isCentred);
  }

  /** Shows [id, count, id, count …] and returns where the last cell ends. */
  updateGridView(list: readonly number[]): number | undefined {
    return this.rewardRow?.update(list);
  }

  clearGridView(): void {
    this.rewardRow?.clear();
    this.rewardRow = undefined;
  }

  protected override onDestroy(): void {
    this.clearGridView();
    this.clearGuideEffect();
    this.clearRechargeEffect();
    this.figure?.clear();
    super.onDestroy();
  }
}
