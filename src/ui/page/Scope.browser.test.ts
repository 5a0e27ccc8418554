/*
 * Checks that what an owner starts through its scope stops with `end`, and that questions to the
 * server and animations go on exactly once. The tests open the UI anew, set things off by hand
 * with events, taps and dispatched messages, and move time with `pass`, so that limits can be hit
 * to the millisecond. The owners are plain objects, mostly with a spy, since a scope needs no
 * page.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { Button, EngineEvent, EventDispatcher, stage, Timeline, timer, tween, View } from '../../engine';
import { tap } from '../../engine/display/testStage';
import { OperationResult } from '../../net/protocol/OperationResult';
import { OprateCode } from '../../net/protocol/OprateCode';
import { Protocol } from '../../net/protocol/Protocol';
import { PlayerData } from '../../objects/player/PlayerData';
import { openUi, pass } from '../../testing/openUi';
import { Scope } from './Scope';

beforeEach(() => openUi());

test('a scope ends everything that its owner hears, and what it has begun', () => {
  const owner = { x: 0, hear: vi.fn() };
  const scope = new Scope(owner);
  const source = new EventDispatcher();
  const button = stage.addChild(new Button());
  button.setSize(100, 100);
  const player = new PlayerData();
  // One call each comes from the source, the button's event, the tap and the message, so a round
  // counts 4. The watched field, the timer and the tween add nothing to it.
  const happen = () => {
    source.event('change');
    button.fire('open');
    tap(50, 50);
    app.network.disptchHanlder(Protocol.SMSG_OPERATION_FAILED, { type: 1, reason: 2, data: '' });
  };
  const begin = () => {
    scope.listen(source, 'change', owner.hear);
    scope.listen(button, 'open', owner.hear);
    scope.tap(button, owner.hear);
    scope.receive(Protocol.SMSG_OPERATION_FAILED, owner.hear);
    scope.watch(player, 'Diamond', owner.hear);
    timer.once(100, owner, owner.hear);
    tween.to(owner, { x: 5 }, 100);
  };
  begin();
  happen();
  expect(owner.hear).toHaveBeenCalledTimes(4);
  // Nothing changes the player in this test, so the end of the watch shows only in this call.
  const removed = vi.spyOn(player, 'removeListenes');
  scope.end();
  happen();
  expect(owner.hear).toHaveBeenCalledTimes(4);
  expect(removed).toHaveBeenCalledTimes(1);
  expect(timer.size).toBe(0);
  // An ended scope takes new listeners, each registered once: 4 + 4 = 8.
  begin();
  happen();
  expect(owner.hear).toHaveBeenCalledTimes(8);
});

test('a result counts as heard exactly while somebody waits for it', () => {
  const { OPRATE_CD_KEY: type, OPRATE_CD_KEY_SUCCESS: reason } = OprateCode;
  const isHeard = () => {
    // A fresh result is made over the same record after the message was handled, so the mark must
    // outlast the result object that `scope.result` made for itself.
    const record = { type, reason, data: '' };
    app.network.disptchHanlder(Protocol.SMSG_OPERATION_FAILED, record);
    return new OperationResult(record).isHeard;
  };
  const scope = new Scope({});
  scope.result('OPRATE_CD_KEY_SUCCESS', () => {});
  const during = isHeard();
  scope.end();
  expect([during, isHeard()]).toEqual([true, false]);
});

test('a question is asked once and answered once, also late, and silence ends the waiting', () => {
  const owner = { silent: vi.fn() };
  const scope = new Scope(owner);
  const send = vi.fn();
  const renaming = scope.asking<string>(owner.silent, 2000);
  expect(renaming.answered()).toBeUndefined();
  expect(renaming.ask('Anna', send)).toBe(true);
  expect(renaming.ask('Berta', send)).toBe(false);
  // An answer that does not fit leaves the question open, so `Anna` can still be taken next.
  // Taking it closes the question, and a further answer finds nothing.
  expect(renaming.answered((name) => name === 'Clara')).toBeUndefined();
  expect(renaming.answered((name) => name === 'Anna')).toBe('Anna');
  expect(renaming.answered()).toBeUndefined();
  renaming.ask('Berta', send);
  pass(1999);
  expect(owner.silent).not.toHaveBeenCalled();
  pass(1);
  expect(owner.silent).toHaveBeenCalledTimes(1);
  // The order in the array matters: silence has ended the waiting, yet the first `answered` still
  // gets the late `Berta`, and taking it leaves nothing for the second.
  expect([renaming.isWaiting, renaming.answered(), renaming.answered()]).toEqual([false, 'Berta', undefined]);
  expect(renaming.ask('Clara', send)).toBe(true);
  // Ending while `Clara` is open also ends the wait for silence, so the spy stays at one call
  // though far more than 2000 ms pass.
  scope.end();
  expect(renaming.isWaiting).toBe(false);
  pass(5000);
  expect(owner.silent).toHaveBeenCalledTimes(1);
});

test('the next step is asked for once, until the count of steps tells that it has come', () => {
  const send = vi.fn();
  const buying = new Scope({}).asking<number>();
  // The number is the count of steps done. At 0 the first call asks and the second is refused; 1
  // shows that the step has come and frees the next question, and so does 2: three sends from five
  // calls.
  expect([0, 0, 1, 1, 2].map((bought) => buying.askNext(bought, send))).toEqual([
    true,
    false,
    true,
    false,
    true,
  ]);
  expect(send).toHaveBeenCalledTimes(3);
  // The count stays at 2, so only the silence lets the same step be asked for again.
  pass(3000);
  expect(buying.askNext(2, send)).toBe(true);
});

test('a double tap replaces only once what is shown, however fast the answer comes', () => {
  const send = vi.fn();
  const redrawing = new Scope({}).redrawing();
  // The taps fall at 0, 150 and 450 ms. The one at 150 lies within the 400 ms of `DOUBLE_TAP` and
  // is dropped; the one at 450 is sent, so the dropped tap has not started the wait anew.
  for (const wait of [150, 300, 0]) {
    redrawing.ask(true, send);
    redrawing.answered();
    pass(wait);
  }
  expect(send).toHaveBeenCalledTimes(2);
});

test('a page goes on after an animation that plays, hangs or is missing, and only once', () => {
  const owner = { goOn: vi.fn() };
  const scope = new Scope(owner);
  const view = stage.addChild(new View());
  // 10 frames at 10 fps last 1000 ms; with the 500 ms of `GRACE` the page goes on after 1500 ms at
  // the latest.
  const light = new Timeline({ length: 10, fps: 10, tracks: [] }, view);
  scope.playOnce(undefined, owner.goOn);
  expect(owner.goOn).toHaveBeenCalledTimes(1);
  scope.playOnce(light, owner.goOn);
  // COMPLETE skips the sequence to its end, which leaves no step for the timer to run a second
  // time.
  light.event(EngineEvent.COMPLETE);
  pass(5000);
  expect(owner.goOn).toHaveBeenCalledTimes(2);
  scope.playOnce(light, owner.goOn);
  light.stop();
  pass(1499);
  expect(owner.goOn).toHaveBeenCalledTimes(2);
  pass(1);
  expect(owner.goOn).toHaveBeenCalledTimes(3);
});
