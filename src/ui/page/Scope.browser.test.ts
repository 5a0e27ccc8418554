import { beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../core/base/app';
import { Button, EventDispatcher, stage, timer, tween } from '../../engine';
import { tap } from '../../engine/display/testStage';
import { Protocol } from '../../net/protocol/Protocol';
import { PlayerData } from '../../objects/player/PlayerData';
import { openUi } from '../../testing/openUi';
import { Scope } from './Scope';

beforeEach(() => openUi());

test('a scope ends everything that its owner hears, and what it has begun', () => {
  const owner = { x: 0, hear: vi.fn() };
  const scope = new Scope(owner);
  const source = new EventDispatcher();
  const button = stage.addChild(new Button());
  button.setSize(100, 100);
  const player = new PlayerData();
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
  const removed = vi.spyOn(player, 'removeListenes');
  scope.end();
  happen();
  expect(owner.hear).toHaveBeenCalledTimes(4);
  expect(removed).toHaveBeenCalledTimes(1);
  expect(timer.size).toBe(0);
  begin();
  happen();
  expect(owner.hear).toHaveBeenCalledTimes(8);
});
