/*
 * Stages a fight in turns: the player's artists step up one by one, and a Duel keeps the numbers
 * while timed sequences show them. After setData(), onOpen() builds the duel and begin() starts
 * takeTurn(), which runs from the counter through the blow and the loss to goOn(). From there
 * either the next artist follows, or a burst is offered that the player has to tap in time.
 * Running out of artists, a decided duel or a permitted skip all lead to endFight(), which reports
 * the outcome and closes the page.
 */
import { app } from '../../../core/app';
import { type EffectData, EffectTable } from '../../../core/assets/EffectTable';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { ratio, whole, wholes } from '../../../core/math/rounding';
import { TextHelper } from '../../../core/text/TextHelper';
import { clock, EngineEvent, timer, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg } from '../../../ui/display/pictures';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import type { Sequence } from '../../../ui/page/Sequence';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { lineupAdd } from '../../competitions/abilities';
import { tellOutcome } from '../../competitions/battle/outcome';
import { ConcertMood } from '../../recording_stage/ConcertMood';
import { Counter, counterOf, Duel, type DuelFighter } from './duel';
import { bossHead, CELEBRITY, CITY_BOSS, type PveBossChallenge } from './PveBossChallenge';

const short = TextHelper.sampleNum;
const WAITING = [0, 1, 2, 3, 4] as const;
const FIGURE = 0.8;
const SLIDE = 300;
const BAR = 200;
/** From the begin of a turn. A counter takes its time before the blow. */
const times = { counter: 400, panel: 1300, blow: { free: 500, countered: 1800 }, hurt: 1200, next: 1000 };
/** What the player has to tap in time, and what follows from it. */
const burst = { time: 4000, panel: 1300, fist: 1500, hurt: 1000, next: 2000 };
/** Players see the button to skip from this district on. */
const SKIP_FROM = 2;
/** Where the sides stand. */
const stand = { boss: { x: 140, y: 420 }, my: { x: 580, y: 800 } } as const;
/**
 * Effects between the two sides play here; x is halfway between 140 and 580.
 */
const MIDDLE = { x: 360, y: 617 };
type Side = keyof typeof stand;

/**
 * Keyed by the counter of the player's artist: STRONG opens box_up and the effect after it lands
 * on the boss, WEAK opens box_down and it lands on the player's side.
 */
const counters = {
  [Counter.STRONG]: { panel: 'box_up', effect: EffectTable.PVE_TISHENG, loser: 'boss' },
  [Counter.WEAK]: { panel: 'box_down', effect: EffectTable.PVE_XIAJIANG, loser: 'my' },
} as const;

/** What lets a player skip a fight: a column of his VIP level, or a district. */
const skips = {
  [CITY_BOSS]: { vip: 'open_fight_skip', district: 'open_sczl' },
  [CELEBRITY]: { vip: 'quickly_mrtz', district: 'open_mrtz' },
} as const;

/** The player's artists fight against one who is stronger, one after the other. */
export class PveBossBattlePage extends PageBase {
  override readonly viewName = 'MingRenTiaoZhan_LZTZUI';
  protected override _asset = [`${AssetPath.atlas_ui}mingrentiaozhan.atlas`];
  protected override _isTweenOpen = false;

  private artists: readonly number[] = [];
  private boss: PveBossChallenge | undefined;
  private hp: readonly number[] = [];
  private mode: typeof CITY_BOSS | typeof CELEBRITY = CITY_BOSS;
  private duel!: Duel;
  /**
   * Index into duel.fighters, where empty places have been dropped, so it can differ from the
   * place in `artists`.
   */
  private turn = 0;
  /**
   * The sequence that is running. A new one is stored as the last step of the old one runs, or
   * once the old one is cancelled, so a skip or a burst has just this one to stop.
   */
  private steps: Sequence | undefined;
  private readonly figures = { boss: new ArtistFigure(), my: new ArtistFigure() };
  private energy: EffectSprite | undefined;
  /**
   * The value of clock.now when the burst was offered; showTime() measures the rest from it.
   */
  private offered = 0;
  /**
   * Set by the first endFight(), so that the outcome is reported once.
   */
  private isOver = false;

  /** `hp` is what each artist can do in the fight with a celebrity. */
  setData(
    artists: readonly number[],
    boss: PveBossChallenge,
    hp: readonly number[] = [],
    mode = CITY_BOSS,
  ): void {
    this.artists = artists;
    this.boss = boss;
    this.hp = hp;
    // A mode other than CELEBRITY is fought as a city boss, which keeps the lookup in `skips`
    // within its two entries.
    this.mode = mode === CELEBRITY ? CELEBRITY : CITY_BOSS;
  }

  protected override onOpen(): void {
    const { view, boss, scope } = this;
    if (!boss) {
      this.close();
      return;
    }
    const ability = Math.floor(boss.boss_artist[1]);
    // The duel has to exist before showBar() reads its totals below. The score of the tutors is
    // passed on against a celebrity; for a city boss it is 0.
    this.duel = new Duel(
      ability,
      this.fighters(boss.boss_artist[0]),
      this.mode === CELEBRITY ? boss.ds_score : 0,
    );
    // box_queue comes back in begin() and box_my with the first artist; the panels and the button
    // wait until a turn needs them.
    for (const part of [view.box_up, view.box_down, view.btn_energy, view.box_my, view.box_queue])
      part.visible = false;
    for (const side of ['boss', 'my'] as const) {
      view[`txt_hit_${side}`].visible = false;
      view[`image_ava_${side}`].addChild(this.figures[side]);
      this.showBar(side);
    }
    this.showSides(boss);
    const mood = new ConcertMood(view);
    scope.add(() => mood.stop());
    view.btn_skip.visible = app.player.GetJieQu() >= SKIP_FROM;
    scope.tap(view.btn_skip, this.skip);
    scope.tap(view.btn_energy, this.unleash);
    // The sides slide in for 300 ms, so they have arrived when the first turn starts after 500 ms.
    this.steps = scope.play([[500, this.begin]]);
  }

  protected override onClose(): void {
    for (const figure of Object.values(this.figures)) figure.clear();
    this.energy?.destroy();
    const { view } = this;
    // A skip can close the page while boxes still shake and bars still move, so their tweens are
    // ended here.
    for (const side of ['boss', 'my'] as const)
      for (const part of [`box_${side}`, `box_bar_${side}`, `pro_${side}`] as const)
        tween.clearAll(view[part]);
  }

  private fighters(boss: number): DuelFighter[] {
    const { starMgr, pveMgr } = app;
    const identity = TemplateStore.getArtistTempById(boss)?.identity ?? 0;
    // The bonus depends on the whole lineup, so it is worked out once, before the single artists.
    // It matters for a city boss; against a celebrity the abilities come ready from setData(), and
    // a missing one counts as 0.
    const together = lineupAdd(this.artists);
    const hp = wholes(
      this.artists.map((id, i) =>
        this.mode === CELEBRITY ? (this.hp[i] ?? 0) : pveMgr.getPveStarForce(id, together),
      ),
    );
    // `i` stays the place in `artists` although some drop out: with [7, 0, 9] the second fighter
    // is 9 and still gets hp[2]. Filtering the artists beforehand would pair them with the wrong
    // abilities.
    return this.artists.flatMap((id, i) => {
      const own = id > 0 && starMgr.getStarById(id)?.starTemp;
      return own ? [{ id, hp: hp[i], counter: counterOf(own.identity, identity) }] : [];
    });
  }

  // What stands on the stage.

  private showSides({ boss_artist: [artist], boss_name }: PveBossChallenge): void {
    const { view } = this;
    const player = app.player;
    view.image_head_boss.skin = bossHead(artist, 'icon_1');
    view.txt_name_boss.text = boss_name;
    view.image_head_my.skin = `${AssetPath.icon}leadtx_${player.GetSex()}.png`;
    view.txt_name_my.text = TextHelper.getPlayerName(player.GetName());
    this.showArtist('boss', artist);
    this.slideIn('box_boss', -290);
    this.slideIn('box_bar_boss', -720);
    this.slideIn('box_bar_my', 730);
  }

  private slideIn(name: 'box_boss' | 'box_my' | 'box_bar_boss' | 'box_bar_my', from: number): void {
    const box = this.view[name];
    // box_my comes in anew each turn, so a shake or slide left from the turn before must not go on
    // moving x.
    tween.clearAll(box);
    box.x = from;
    tween.to(box, { x: 0 }, SLIDE, 'sineOut');
  }

  private showArtist(side: Side, artist: number): void {
    const { view, figures } = this;
    const row = TemplateStore.getArtistTempById(artist);
    // The same two figures serve the whole fight, so the artist before is cleared away before the
    // next one is loaded.
    figures[side].clear();
    figures[side].loadSkeleton(artist, 0, 0, side === 'my', ArtistFigure.STAND, false, '', FIGURE / 2);
    view[`txt_star_${side}`].text = row?.name ?? '';
    view[`image_type_${side}`].skin = getArtistIdentifyImg(row?.identity ?? 0);
  }

  private showBar(side: Side, ms = 0): void {
    const { view, duel } = this;
    // Both sides are read from the duel as it is now, so a loss has to be applied there before the
    // bar is drawn.
    const [now, all] = side === 'boss' ? [duel.boss, duel.ability] : [duel.mine, duel.total];
    const bar = view[`pro_${side}`];
    view[`txt_force_${side}`].text = `能力：${short(whole(now))}`;
    // Without this an older tween would overwrite the new value. With ms at 0 the bar is set at
    // once, as on opening.
    tween.clearAll(bar);
    if (ms > 0) tween.to(bar, { value: ratio(now, all) }, ms, 'sineOut');
    else bar.value = ratio(now, all);
  }

  private showQueue(): void {
    const { view, duel, turn } = this;
    // The row starts with the artist who is fighting. With four fighters and turn 2, pictures 0
    // and 1 show fighters 2 and 3, and the other three are hidden.
    for (const i of WAITING) {
      const next = duel.fighters[turn + i];
      view[`image_next${i}`].visible = !!next;
      if (next) view[`image_next${i}`].skin = app.starMgr.getStarIcon_1(next.id);
    }
  }

  /** An effect that plays once. */
  private flash(data: EffectData, { x, y }: { x: number; y: number }): void {
    const effect = this.view.box_eff.addChild(new EffectSprite(data, true));
    effect.position.set(x, y);
    effect.blendMode = 'add';
    // The effect destroys itself when it completes, so nobody has to keep hold of it; the listener
    // is set before play() starts.
    effect.listen(EngineEvent.COMPLETE, effect, effect.destroy);
    effect.play();
  }

  // The turns.

  private begin(): void {
    this.view.box_queue.visible = true;
    this.takeTurn();
  }

  private takeTurn(): void {
    const { view, duel } = this;
    const fighter = duel.fighters[this.turn];
    view.txt_hit_boss.visible = view.txt_hit_my.visible = false;
    // The fight is over when the lineup is used up or the duel is decided. This is checked before
    // the stage is set, so nobody steps up in vain.
    if (!fighter || duel.isOver) {
      this.endFight();
      return;
    }
    this.showQueue();
    view.box_my.visible = true;
    this.showArtist('my', fighter.id);
    this.slideIn('box_my', 740);
    // Times count from the start of the turn. With a counter the blow falls at 2200 ms, the loss
    // shows at 3400 and goOn() runs at 4400; without one it is 900, 2100 and 3100. The counter
    // panel is gone at 1700, before a countered blow.
    const blow = times.counter + (fighter.counter ? times.blow.countered : times.blow.free);
    this.steps = this.scope.play([
      [times.counter, () => this.showCounter(fighter)],
      [times.counter + times.panel, () => this.endCounter(fighter)],
      [blow, this.strike],
      [blow + times.hurt, () => this.hurt(fighter)],
      [blow + times.hurt + times.next, this.goOn],
    ]);
  }

  private showCounter({ id, counter }: DuelFighter): void {
    if (counter === Counter.NONE) return;
    const { panel, effect } = counters[counter];
    this.showPanel(panel, app.starMgr.getStarIcon(id), effect);
    app.soundMgr.playSound(SoundMgr.SOUND_24);
  }

  private showPanel(name: 'box_up' | 'box_down', icon: string, effect: EffectData, isSkill = false): void {
    const panel = this.view[name];
    panel.visible = true;
    panel.image_icon.skin = icon;
    panel.image_skill.visible = isSkill;
    panel.txt_desc.visible = !isSkill;
    panel.ani1.play(0, false);
    this.flash(effect, MIDDLE);
  }

  private endCounter({ counter }: DuelFighter): void {
    if (counter === Counter.NONE) return;
    // The panel told of the counter; now it makes way, and the effect plays where the side that
    // suffers from it stands.
    const { panel, loser } = counters[counter];
    this.view[panel].visible = false;
    this.flash(EffectTable.PVE_KEZHI, stand[loser]);
  }

  private strike(): void {
    this.figures.my.action = ArtistFigure.POSE;
    this.flash(EffectTable.PVE_GONGJI, MIDDLE);
    app.soundMgr.playSound(SoundMgr.SOUND_52);
  }

  private hurt(fighter: DuelFighter): void {
    // Here the duel changes, not at the blow itself. It must come before showHit(), which draws
    // the bars from the new state.
    const loss = this.duel.strike(fighter);
    this.showHit('boss', loss.boss);
    this.showHit('my', loss.mine);
    app.soundMgr.playSound(SoundMgr.SOUND_53);
  }

  private showHit(side: Side, loss: number): void {
    const label = this.view[`txt_hit_${side}`];
    const box = this.view[`box_${side}`];
    this.showBar(side, BAR);
    label.text = `-${short(whole(loss))}`;
    label.visible = true;
    label.scaleBoth(0.3);
    // The label pops up from 0.3 to full size and stays until takeTurn() hides it.
    tween.to(label, { scaleX: 1, scaleY: 1 }, 200, 'backOut');
    // Five short moves of 50 ms, one after the other, shake the box. The last goes to 0, the
    // resting place that slideIn() also uses.
    for (const [i, x] of [14, -12, 8, -5, 0].entries()) tween.to(box, { x }, 50, 'linear', undefined, 50 * i);
  }

  private goOn(): void {
    // Asked after the blow has been counted; an offer puts off the next turn until it is taken or
    // has run out.
    if (this.duel.offersBurst()) this.offerBurst();
    else this.nextTurn();
  }

  private nextTurn(): void {
    this.turn += 1;
    this.takeTurn();
  }

  // The burst: a button that the player has to hit in time.

  private offerBurst(): void {
    const { btn_energy } = this.view;
    btn_energy.visible = true;
    // Created at the first offer and kept for later ones: endOffer() merely clears it, and
    // onClose() destroys it.
    this.energy ??= btn_energy.addChildAt(
      new EffectSprite(EffectTable.PVE_NENGLIANG, true),
      0,
    ) as EffectSprite;
    this.energy.position.set(btn_energy.width / 2, btn_energy.height / 2);
    this.energy.play(true);
    this.offered = clock.now;
    timer.frameLoop(1, this, this.showTime);
    // With no tap in 4000 ms the offer is withdrawn and the next artist steps up.
    this.steps = this.scope.play([
      [
        burst.time,
        () => {
          this.endOffer();
          this.nextTurn();
        },
      ],
    ]);
  }

  private showTime(): void {
    const { graphics, width } = this.view.sp_time;
    // The share of time left, never below 0. After 1000 of 4000 ms it is 0.75, and the pie reaches
    // from -90 to 180 degrees.
    const rest = 1 - Math.min((clock.now - this.offered) / burst.time, 1);
    graphics.clear();
    if (rest > 0) graphics.drawPie(width / 2, width / 2, width / 2, -90, 360 * rest - 90, '#ffffff', 0.45);
  }

  private endOffer(): void {
    // Both ways out of an offer, the tap and the timeout, pass through here, so the drawing per
    // frame stops in either case.
    timer.clear(this, this.showTime);
    this.view.btn_energy.visible = false;
    this.energy?.clear();
  }

  private unleash(): void {
    // endOffer() hides the button, so a second tap ends here and one offer cannot be used twice.
    if (!this.view.btn_energy.visible) return;
    // The timeout must be stopped first, or it would start the next turn in the middle of the
    // burst.
    this.steps?.cancel();
    this.endOffer();
    const lead = `${AssetPath.icon}lead_${app.player.GetSex()}.png`;
    this.showPanel('box_up', lead, EffectTable.PVE_TISHENG, true);
    // The panel goes at 1300 ms, the fist lands at 1500, the loss shows at 2500 and the next turn
    // starts at 4500. duel.unleash() is evaluated before showHit() runs, so the bar already shows
    // the lowered boss.
    this.steps = this.scope.play([
      [burst.panel, () => (this.view.box_up.visible = false)],
      [burst.fist, this.punch],
      [burst.fist + burst.hurt, () => this.showHit('boss', this.duel.unleash())],
      [burst.fist + burst.hurt + burst.next, this.nextTurn],
    ]);
  }

  private punch(): void {
    this.flash(EffectTable.PVE_QIANJI, stand.boss);
    app.soundMgr.playSound(SoundMgr.SOUND_51);
  }

  // The end.

  private skip(): void {
    const player = app.player;
    const { vip, district } = skips[this.mode];
    // Without a configured district this is 0, which a player in district 0 or above meets, so the
    // skip is then open.
    const needed = TemplateStore.getOpen_configTempById(1)?.[district] ?? 0;
    if (TemplateStore.getVipTempById(player.GetVip())?.[vip] || needed <= player.GetJieQu()) this.endFight();
    else {
      // For the notice, the first VIP row from the player's level on that has the skip; 0 if there
      // is none.
      const first = TemplateStore.data.tb_vip.slice(player.GetVip()).find((row) => row[vip])?.id ?? 0;
      app.uiRoot.alertOpen(first, needed, 0);
    }
  }

  private endFight(): void {
    if (this.isOver) return;
    this.isOver = true;
    // A skip arrives in the middle of a turn, and the steps still waiting would otherwise play on
    // after the end.
    this.steps?.cancel();
    if (this.duel.isWon) this.tellVictory();
    else this.tellDefeat();
    this.close();
  }

  private tellVictory(): void {
    const { network, pveMgr } = app;
    const { index = 0, level_id = 0 } = this.boss!;
    // Noted before the call, because success is recognised by the city having changed or by the
    // bit of this goal being set.
    const city = pveMgr.pveId;
    if (this.mode === CELEBRITY)
      tellOutcome(
        () => network.call_pve_mrtz(level_id, 0),
        () => app.player.GetMingRenTzId() >= level_id,
      );
    else
      tellOutcome(
        () => network.call_store_complete(index),
        () => pveMgr.pveId !== city || pveMgr.GetStorePveTargetBit(index),
      );
  }

  private tellDefeat(): void {
    const { network, pveMgr } = app;
    // The last argument tells the result for a celebrity: 1 here, 0 in tellVictory(). A lost city
    // fight is logged if the player has a city.
    if (this.mode === CELEBRITY) network.call_pve_mrtz(this.boss!.level_id ?? 0, 1);
    else if (pveMgr.pveId !== 0) network.call_add_log(1, pveMgr.pveId, 0);
    app.open(PageId.PVE_CHALLENGE_SETTLE_PAGE, { isWin: false });
  }
}
