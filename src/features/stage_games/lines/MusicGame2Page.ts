/*
 * Feeds pointer input and play time into a LineGame and shows what comes of it. Input from the
 * drawing finger and the frame loop both end in follow, which lights newly joined cells, redraws
 * the line and settles the game once it is over. Settling stores how many points were joined,
 * plays a sound and, after a pause, closes the page or shows the tutors' skills first. The rules
 * stay in LineGame; this page only reads connected, isOver and isPressed.
 */
import type { PointData } from 'pixi.js';
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { PlayTime } from '../../../core/PlayTime';
import { EngineEvent, isLost, type PointerInput, Sprite, stage, timer, tween } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { MORE_LINE, showTutorSkills } from '../showTutorSkills';
import { APPEAR, GROW, LineGame } from './LineGame';
import { LinePointCell } from './LinePointCell';
import { drawLayout } from './layouts';

const LINE = '#ff3f00';
/** The line and its glow, from below: width and strength. */
const strokes = [
  [34, 0.14],
  [20, 0.25],
  [8, 1],
] as const;
const HINT_STEP = 500;
const END = 800;
const READ = 2000;

/** The tutors' game: one finger joins points in their order. */
export class MusicGame2Page extends PageBase {
  override readonly viewName = 'LuZhi2_LZ3_2UI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi2.atlas`];
  protected override _isTweenOpen = false;
  private points: PointData[] = [];
  private cells: LinePointCell[] = [];
  private game!: LineGame;
  private playTime!: PlayTime;
  private readonly line = new Sprite();
  /** Only the finger that began draws. */
  private finger: number | undefined;
  private tip: PointData | undefined;
  private shown = 0;

  private get recording() {
    return app.musicMgr.getMusicRecordData();
  }

  protected override init(): void {
    this.playTime = new PlayTime();
    this.scope.add(() => this.playTime.end());
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    // Without a recording there are three points with a patience of 0, so an untouched game ends
    // once 200 ms have been heard.
    const { lineCount = 3, lineTime = 0 } = this.recording ?? {};
    view.box_skill.visible = false;
    view.box_line.addChild(this.line);
    this.points = drawLayout(lineCount);
    this.game = new LineGame(this.points, lineTime);
    this.cells = this.points.map((point, i) => {
      const cell = view.box_game.addChild(new LinePointCell());
      cell.setData(i + 1, lineTime);
      cell.position.copyFrom(point);
      // The third point starts to grow at 160 and is full at 360; update and LineGame.advance
      // count its patience from that same 360.
      cell.show(APPEAR * i);
      return cell;
    });
    scope.listen(view.box_game, EngineEvent.MOUSE_DOWN, this.press);
    // Wherever the finger goes from there.
    scope.listen(stage, EngineEvent.MOUSE_MOVE, this.drag);
    scope.listen(stage, EngineEvent.MOUSE_UP, this.release);
    timer.frameLoop(1, this, this.update);
    if (app.localStorageMgr.getFirstLine() === 0) this.showWay();
  }

  /** The hand walks from point to point, again and again. */
  private showWay(): void {
    const hint = this.view.box_game.addChild(new Sprite());
    hint.setSize(1, 1);
    let next = 0;
    const walk = () => {
      const { x, y } = this.points[next];
      // Back at the first point the hint jumps, so that no way seems to lead there from the last
      // one.
      if (next === 0) hint.position.set(x, y);
      else tween.to(hint, { x, y }, HINT_STEP, 'sineOut');
      next = (next + 1) % this.points.length;
    };
    walk();
    this.onLoadGuideAssetOver(hint);
    timer.loop(HINT_STEP, this, walk);
  }

  private press(input: PointerInput): void {
    // The finger's id is not cleared after this: lifting it ends the game, so a page takes a
    // single press.
    if (this.finger !== undefined || this.game.isOver) return;
    this.finger = input.pointerId;
    this.tip = this.pointOf(input);
    this.game.press(this.tip);
    this.follow();
  }

  private drag(input: PointerInput): void {
    if (input.pointerId !== this.finger || this.game.isOver) return;
    // LineGame.drag joins two places by a straight way, so each place in between is passed on; a
    // bend cut short could touch a point out of order.
    for (const place of input.way) {
      this.tip = this.pointOf(place);
      this.game.drag(this.tip);
    }
    this.follow();
  }

  private release(input: PointerInput): void {
    if (input.pointerId !== this.finger) return;
    // The last stretch up to where the finger was lifted still counts, so it is run through before
    // the game ends.
    this.drag(input);
    this.game.release();
    this.follow();
  }

  private pointOf({ stageX: x, stageY: y }: Pick<PointerInput, 'stageX' | 'stageY'>): PointData {
    return this.view.box_game.globalToLocal({ x, y });
  }

  private update(): void {
    const { now } = this.playTime;
    this.cells.forEach((cell, i) => {
      if (i >= this.game.connected) cell.showLeft(now - APPEAR * i - GROW);
    });
    if (isLost(this.finger)) this.game.release();
    // The pies go by now but the verdict by heard, which can lag behind it, so a pie may be empty
    // shortly before the game ends.
    this.game.advance(this.playTime.heard);
    this.follow();
  }

  /** Shows what has become of the game. */
  private follow(): void {
    const { game, cells } = this;
    // One drag can join several points; shown catches up one by one, so that each cell plays its
    // effect once.
    for (; this.shown < game.connected; this.shown++) {
      ButtonTween.BtnTweenThree(cells[this.shown]);
      cells[this.shown].showEffect();
    }
    this.draw();
    if (game.isOver) this.settle();
  }

  private draw(): void {
    const { game, points, line, tip } = this;
    line.graphics.clear();
    const way = points.slice(0, game.connected);
    if (way.length && game.isPressed && tip) way.push(tip);
    for (const [width, alpha] of strokes)
      for (let i = 1; i < way.length; i++) stroke(line, way[i - 1], way[i], width, alpha);
  }

  private settle(): void {
    const { scope, game, recording } = this;
    // Comes before scope.play below, which starts the ending on the same scope. follow settles
    // whenever it finds the game over, so input must not reach it again.
    scope.end();
    this.clearGuideEffect();
    const { handResult } = app.musicMgr;
    if (handResult) handResult.lianxian = game.connected;
    app.localStorageMgr.setFirstLine(1);
    const isWhole = game.connected === this.points.length;
    app.soundMgr.playSound(isWhole ? SoundMgr.SOUND_18 : SoundMgr.SOUND_14);
    const isRaised = !!recording?.tutorIDArr.length && recording.lineScoreAdd > 1;
    scope.play([[END, isRaised ? this.showSkills : this.close]]);
  }

  /**
   * The box slides in from -740 within 250 ms, leaves towards 720 at 2000, and the page closes at
   * 2250, when that tween is done. The same waits run with the box hidden if showTutorSkills
   * returns false.
   */
  private showSkills(): void {
    const { box_game, box_line, box_skill } = this.view;
    box_game.visible = false;
    box_line.visible = false;
    const isShown = showTutorSkills(this.view, 5, MORE_LINE);
    box_skill.visible = isShown;
    box_skill.x = -740;
    if (isShown) tween.to(box_skill, { x: 0 }, 250, 'sineOut');
    this.scope.play([
      [READ, () => tween.to(box_skill, { x: 720 }, 250, 'sineIn')],
      [READ + 250, this.close],
    ]);
  }
}

/**
 * Draws a piece of line as a rectangle, with (x, y) as half the width at right angles to it. From
 * (0, 0) to (10, 0) at width 8 that is (0, -4), giving the corners (0, -4), (10, -4), (10, 4) and
 * (0, 4). For two equal ends the length 1 avoids a division by zero.
 */
function stroke({ graphics }: Sprite, from: PointData, to: PointData, width: number, alpha: number): void {
  const length = Math.hypot(to.x - from.x, to.y - from.y) || 1;
  const [x, y] = [((to.y - from.y) / length) * (width / 2), ((from.x - to.x) / length) * (width / 2)];
  const corners = [from.x + x, from.y + y, to.x + x, to.y + y, to.x - x, to.y - y, from.x - x, from.y - y];
  graphics.drawPolygon(corners, LINE, alpha);
}
