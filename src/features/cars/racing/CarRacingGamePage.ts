/*
 * Plays a race frame by frame and reports the player's place. `initDatas` draws the starts and
 * makes a `Race` with a `RacingCar` for each lane; the ready effect then sets it running. Each
 * frame advances the `Race` first and draws cars, markers and track from its new state. When it is
 * over, a closing effect leads to `callResult`, and the server's answer opens the result page.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { clock, EngineEvent, timer } from '../../../engine';
import { host } from '../../../engine/platform/host';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { isMe } from '../../../objects/player/isMe';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EffectSprite, effectAtlas } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { entrants, showEntrant } from './league';
import { Drama, draw, drawType, type Lane, Race } from './Race';
import { RacingCar } from './RacingCar';

/**
 * These tiles take turns as the road; tile 0 is the start and passes only once.
 */
const TILES = [1, 2, 3, 4, 5];
const track = [0, ...TILES].map((i) => `${AssetPath.ui}qiangchewei_scyx/tu_sd${i}.jpg`);
/**
 * A tile that reaches `end` jumps up by `all` and keeps its overshoot, so no gap opens: 1590
 * becomes -410.
 */
const TILE = { end: 1580, all: 2000 };
/** Above the finish line. */
const FINISH_EFFECT = 150;
const MIDDLE = { x: 360, y: 560 };
const effects = [EffectTable.RACING_READY_GO, EffectTable.RACING_CF_BLACK, EffectTable.RACING_NOR_BLOW].map(
  (effect) => effectAtlas(effect),
);
/** The exhausts start a moment after the cars. */
const EXHAUST = 700;
/** What an effect without pictures would take. */
const PATIENCE = 2500;
/** The server is asked once more, and then left alone: the hub tells it of the race. */
const SILENCE = { again: 5000, end: 10_000 };

/** A race. Chance decides it when it begins; the player watches, and the server hears his place. */
export class CarRacingGamePage extends PageBase {
  override readonly viewName = 'QiangCheWei_SCYXUI';
  protected override _asset = [`${AssetPath.atlas_ui}qiangchewei_scwf.atlas`, ...track, ...effects];
  protected override _isTweenOpen = false;
  private race!: Race;
  /**
   * In the order of the lanes, as `drawLanes` finds the car by the lane's index.
   */
  private cars: readonly RacingCar[] = [];
  private finishLights!: EffectSprite;
  private isRunning = false;

  protected override onOpen(): void {
    const all = entrants();
    // Leaves before the frame loop is registered, as there is nothing to race.
    if (all.length === 0) {
      this.close();
      return;
    }
    this.initDatas();
    this.scope.result('OPRATE_CAR_FIGHT', this.onOptHandler);
    // Runs from the opening on, but `racing` does nothing until `readyGo` sets `isRunning`.
    timer.frameLoop(1, this, this.racing);
    this.finishLights = this.makeEffect(EffectTable.RACING_END_EFF);
    this.playOnce(EffectTable.RACING_READY_GO, () => this.readyGo());
  }

  private initDatas(): void {
    const { view } = this;
    const chance = host.random;
    const scripts = TemplateStore.getRacing_Drama_ByType(drawType(chance)) ?? [];
    const starts = draw(entrants(), scripts as never, chance);
    // If the player is not among the starts, `findIndex` gives -1 and lane 0 counts as his.
    const own = Math.max(
      starts.findIndex(({ entrant }) => isMe(entrant.guid)),
      0,
    );
    this.race = new Race(starts, own, chance);
    const { lanes } = this.race;
    // The view has places for four; those without a lane are hidden. `own` is an index into
    // `starts`, so the highlight relies on the lanes keeping that order.
    for (let i = 0; i < 4; i++) {
      const [head, car] = [view[`view_head_${i}`], view[`image_car_${i}`]];
      const lane = lanes[i];
      head.visible = car.visible = !!lane;
      if (!lane) continue;
      showEntrant(head, lane.entrant);
      head.image_bg.skin = `${AssetPath.ui}qiangchewei_scwf/tu_zdbx${i === own ? 3 : 2}.png`;
      car.skin = app.carMgr.getCarSkin(lane.entrant.mount.id, true);
    }
    this.cars = lanes.map((lane, i) => {
      // A car without a template gets offset 0.
      const offset = TemplateStore.getCarTempById(lane.entrant.mount.id)?.eff_pos ?? 0;
      const car = new RacingCar(view[`image_car_${i}`], view.box_eff, offset);
      this.scope.add(() => car.destroy());
      return car;
    });
  }

  private makeEffect(effect: (typeof EffectTable)[keyof typeof EffectTable]): EffectSprite {
    const sprite = this.view.box_eff.addChild(new EffectSprite(effect, true));
    sprite.position.set(MIDDLE.x, MIDDLE.y);
    this.scope.add(() => sprite.destroy());
    return sprite;
  }

  /** Goes on after an effect, also if its pictures are missing. */
  private playOnce(effect: (typeof EffectTable)[keyof typeof EffectTable], then: () => void): void {
    const sprite = this.makeEffect(effect);
    let isDone = false;
    // Called by the end of the effect or by the timer, whichever comes first. The flag stops the
    // later call: an effect that ends after 1200 ms has gone on already when the timer fires at
    // 2500, and `then` must not run twice.
    const goOn = () => {
      if (isDone) return;
      isDone = true;
      sprite.visible = false;
      then();
    };
    sprite.setScale(1.5);
    // Set before `play`, so that the end cannot be missed.
    sprite.listenOnce(EngineEvent.COMPLETE, this, goOn);
    sprite.play();
    this.scope.play([[PATIENCE, goOn]]);
  }

  private readyGo(): void {
    this.isRunning = true;
    for (const car of this.cars) car.start();
    this.scope.play([
      [
        EXHAUST,
        () => {
          for (const car of this.cars) car.hasExhaust = true;
        },
      ],
    ]);
  }

  private racing(): void {
    if (!this.isRunning) return;
    const { race } = this;
    // Uses the time since the last frame, so the race does not depend on the frame rate. It has to
    // come before the drawing, which reads the new positions and scroll.
    race.advance(clock.delta);
    this.drawLanes(race.lanes);
    this.drawTrack(race.scroll);
    if (race.isOver) this.gameEnd();
  }

  private drawLanes(lanes: readonly Lane[]): void {
    const { view, race } = this;
    lanes.forEach((lane, i) => {
      const marker = view[`image_buff_${i}`];
      // Once the finish is near, a marker with a greater y than the line is no longer shown.
      const isPast = race.isFinishNear && lane.markerY > race.finishY;
      marker.y = lane.markerY;
      marker.visible = lane.markerEvent !== Drama.NONE && !isPast;
      // Set only for a visible marker, so no picture is requested for `Drama.NONE`.
      if (marker.visible) marker.skin = `${AssetPath.ui}qiangchewei_scwf/tu_buff${lane.markerEvent}.png`;
      this.cars[i].update(lane);
    });
  }

  private drawTrack(scroll: number): void {
    const { view, race, finishLights } = this;
    for (const i of TILES) {
      const tile = view[`image_bg_${i}`];
      tile.y += scroll;
      if (tile.y >= TILE.end) tile.y -= TILE.all;
    }
    const { image_bg_0: start, image_end } = view;
    // The start tile does not come round again: past the end it is hidden and no longer moved.
    if (start.y < TILE.end) start.y += scroll;
    else start.visible = false;
    image_end.visible = race.isFinishNear;
    image_end.y = race.finishY;
    if (!race.isFinishNear) return;
    // Follows the line in every frame: with the finish at 500 the lights stand at 350.
    finishLights.y = race.finishY - FINISH_EFFECT;
    // Without this check the effect would start afresh in each frame.
    if (!finishLights.isPlaying) finishLights.play(true);
  }

  private gameEnd(): void {
    this.isRunning = false;
    // Stops the loop before the closing effect, as another frame would find the race over and call
    // `gameEnd` again.
    timer.clear(this, this.racing);
    const isGood = this.race.place <= 2;
    this.playOnce(isGood ? EffectTable.RACING_RESULT_0 : EffectTable.RACING_RESULT_1, () =>
      this.callResult(),
    );
  }

  private callResult(): void {
    // The race no longer advances, so the second report, sent after 5 seconds, carries the same
    // place as the first.
    const tell = () => app.network.call_mount_fight_end(this.race.place);
    tell();
    this.scope.play([
      [SILENCE.again, tell],
      [SILENCE.end, () => this.close()],
    ]);
  }

  private onOptHandler({ object }: OperationResult): void {
    // An answer without a car is ignored; the second report and the closing after 10 seconds still
    // stand.
    if (!object?.mount) return;
    // With the result page open, the hub does not take the closing of this page for leaving the
    // race.
    app.open(PageId.CAR_RACING_RESULT, object as never);
    this.close();
  }
}
