/*
 * Plays the guild bracket stage by stage. onOpen lays out the nodes and asks for the ranking;
 * onBracket fills them and starts the first stage. In each stage next lets the lines grow, then
 * onGrown either goes on after a pause or asks for the own guild's fight, which onFight plays on
 * the battle page before the next stage. The last stage leads to the celebration and then to
 * leave. The stage counter and the growing length are shared by all these steps.
 */
import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { timer, tween } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { followGuild } from '../followGuild';
import { isBattleRecord } from './battleRecord';
import {
  CHAMPION,
  getLineDistance,
  isFought,
  linesOf,
  type Pairing,
  type Point,
  playersOf,
  reachOf,
  seenBy,
  stages,
  wayOf,
} from './bracket';
import { GroupBattleBracketNode } from './GroupBattleBracketNode';

/** What the ranking is asked for. */
const BRACKET = 1;
/**
 * Passed to the battle page along with the fight.
 */
const GUILD_BATTLE = 5;
const PLACES = [1, 2, 3, 4, 5, 6, 7, 8] as const;
const colors = { ground: '#7d60ff', shining: '#ffd78d', out: '#9275b3' };
const LINE = 5;
/**
 * This and the two times below are in milliseconds.
 */
const GROWTH = 2500;
const PAUSE = 800;
const FINALE = 1500;

/** How eight guilds fight their way to the middle, with the fights of the player's own. */
export class GroupBattleMatchPage extends PageBase {
  override readonly viewName = 'JiTuanZhan_LCUI';
  protected override _isTweenOpen = false;
  protected override _asset = [
    `${AssetPath.atlas_ui}jituan_shz.atlas`,
    `${AssetPath.atlas_ui}jituan_shzlc.atlas`,
  ];
  private nodes: readonly GroupBattleBracketNode[] = [];
  private champion!: GroupBattleBracketNode;
  private readonly fireworks = new FireworksEffect();
  private pairings: readonly (readonly Pairing[])[] = [];
  /**
   * Counts from 1 while the bracket plays, so its entry in stages is one lower; 0 means that
   * nothing has started.
   */
  private stage = 0;
  /** How much of the lines is there. */
  private readonly growth = { length: 0 };

  protected override onOpen(): void {
    const { view, scope } = this;
    followGuild(this, scope);
    this.champion = new GroupBattleBracketNode(view.player_gj, []);
    const middles = PLACES.map((i) => GroupBattleBracketNode.middleOf(view[`player_${i}`]));
    const goal = GroupBattleBracketNode.middleOf(view.player_gj);
    this.nodes = PLACES.map((i) => {
      // The first two middles go into each way besides the guild's own, so all emblems have to be
      // measured before the first way is made.
      const way = wayOf(i - 1, middles[i - 1], middles[0], middles[1], goal);
      return new GroupBattleBracketNode(view[`player_${i}`], way);
    });
    // The full ways go on a sprite of their own, as draw clears the other one on each step.
    for (const { way } of this.nodes) this.drawLine(view.sprite_back, way, Infinity, colors.ground);
    scope.tap(view.btn_skip, this.leave);
    scope.receive(Protocol.MSG_JITUAN_FIGHT_RANK, this.onBracket);
    scope.receive(Protocol.MSG_JITUAN_FIGHT_INFO, this.onFight);
    // The tween runs on a plain object and not on a view, so it has to be stopped by hand when the
    // page goes.
    scope.add(() => tween.clearAll(this.growth));
    app.network.call_jituan_fight_rank(BRACKET, '');
  }

  protected override onClose(): void {
    this.fireworks.clear();
  }

  private onBracket(_: number, { type, data }: MessageRecord<'jituan_fight_rank'>): void {
    const answer = type === BRACKET ? readObject(data) : undefined;
    // Passes over answers to other ranking requests and data without a list of rounds; the bracket
    // then stays as it is.
    if (!Array.isArray(answer?.round_list)) return;
    this.pairings = answer.round_list;
    const players = playersOf(this.pairings, answer.ranks ?? {});
    // Players are matched to nodes by position, so playersOf has to return them in the order of
    // the places.
    for (const [i, node] of this.nodes.entries()) node.show(players[i]);
    this.stage = 0;
    this.next();
  }

  /**
   * Moves on by one stage and may be called once per stage; a second call would skip the own
   * guild's fight.
   */
  private next(delay = 0): void {
    this.stage++;
    const [from, to] = stages[this.stage - 1];
    const { growth } = this;
    // One length serves all guilds and is measured on the first way, so the parts of the other
    // ways have to be equally long for the lines to arrive together.
    const { way } = this.nodes[0];
    tween.clearAll(growth);
    // Starts where the stage begins, so the lines of earlier stages are there at once.
    growth.length = getLineDistance(way, from);
    const length = getLineDistance(way, to);
    const done = this.stage < stages.length ? () => this.onGrown() : undefined;
    tween.to(growth, { length }, GROWTH, 'sineOut', done, delay, () => this.draw());
    // The last stage has no callback for its end and goes straight to the celebration.
    if (this.stage < stages.length) return;
    this.draw();
    this.celebrate();
  }

  private draw(): void {
    const { sprite_line } = this.view;
    sprite_line.graphics.clear();
    // Whoever is still in lies on top.
    const lines = this.nodes.flatMap(({ way, info }) => {
      if (!info) return [];
      const [parts, isIn] = reachOf(info, this.stage);
      // A guild's line stops where its reach ends, even while the others grow: at a growth of 300,
      // a guild whose reach measures 200 is drawn with 200.
      return [{ way, isIn, length: Math.min(this.growth.length, getLineDistance(way, parts)) }];
    });
    // False counts as 0 and sorts first, so the lines of beaten guilds are drawn below the others.
    for (const { way, isIn, length } of lines.sort((a, b) => Number(a.isIn) - Number(b.isIn)))
      this.drawLine(sprite_line, way, length, isIn ? colors.shining : colors.out);
  }

  private drawLine(
    { graphics }: GroupBattleMatchPage['view']['sprite_line'],
    way: readonly Point[],
    length: number,
    color: string,
  ): void {
    // Minimum and absolute difference make the direction irrelevant, and half a line's width added
    // at each end closes the corners. From 100, 50 to 100, 20 this gives a rectangle at 97.5, 17.5
    // that is 5 wide and 35 high.
    for (const [from, to] of linesOf(way, length))
      graphics.drawRect(
        Math.min(from.x, to.x) - LINE / 2,
        Math.min(from.y, to.y) - LINE / 2,
        Math.abs(to.x - from.x) + LINE,
        Math.abs(to.y - from.y) + LINE,
        color,
      );
  }

  private onGrown(): void {
    const pairing = app.groupMgr.getMyRoundInfo(this.pairings, this.stage);
    // Without a fight of the own guild in this round there is nothing to watch, so the bracket
    // goes on after a pause. Otherwise the next step waits for onFight.
    if (!pairing || !isFought(pairing)) this.next(PAUSE);
    else app.network.call_jituan_fight_info(this.stage, pairing.jituan1!.guid, pairing.jituan2!.guid, '');
  }

  private onFight(_: number, { round, result }: MessageRecord<'jituan_fight_info'>): void {
    // A late answer for another round would otherwise push the bracket on a second time.
    if (round !== this.stage) return;
    const record = readObject(result);
    // A record that cannot be read is skipped, so the bracket does not get stuck on it.
    if (!isBattleRecord(record)) {
      this.next(PAUSE);
      return;
    }
    const fight = seenBy(app.player.GetJiTuanGuid(), record as never);
    // The next stage begins when the battle page closes, unless this page has been closed by then.
    app.uiRoot.general.open(
      PageId.SHANGYEYANCHU_BATTLE_PAGE,
      (page) => page.setData(fight, GUILD_BATTLE),
      () => this.isOpened && this.next(),
    );
  }

  private celebrate(): void {
    // Without a champion in the data the middle stays empty, but the fireworks and the timed exit
    // still run.
    const best = this.nodes.find(({ info }) => info?.round === CHAMPION)?.info;
    if (best) this.champion.show(best);
    this.view.addChild(this.fireworks);
    this.fireworks.Play();
    timer.once(FINALE, this, this.leave);
  }

  /**
   * Serves the skip button as well as the end of the celebration, so both lead on through
   * enterIntoBattle.
   */
  private leave(): void {
    app.groupMgr.enterIntoBattle();
    this.close();
  }
}
