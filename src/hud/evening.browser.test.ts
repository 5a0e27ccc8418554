/*
 * Lives through the same stretch twice on the main screen and compares what is held after each,
 * then closes the screen and counts the listeners.
 */
import { expect, test, vi } from 'vitest';
import { type Node, stage, timer, tween } from '../engine';
import { pass } from '../engine/testing/pass';
import { NetEventDispatcher } from '../objects/base/NetEventDispatcher';
import { liveThrough } from '../testing/evening';
import { openHud } from '../testing/openHud';
import { PageId } from '../ui/registry/PageId';

/**
 * Counts the node itself too: a parent with two leaves gives 3.
 */
const countNodes = (node: { children: readonly any[] }): number =>
  node.children.reduce((sum, child) => sum + countNodes(child), 1);

test('a long evening on the main screen leaves nothing behind, and neither does its end', async () => {
  const dispatcher = NetEventDispatcher.prototype as any;
  // Spying on the prototype, before the screen opens, catches the calls of all dispatchers that
  // inherit these methods.
  const [added, dropped] = [vi.spyOn(dispatcher, 'add'), vi.spyOn(dispatcher, 'drop')];
  const listeners = () => added.mock.calls.length - dropped.mock.calls.length;
  const before = listeners();
  const game = await openHud();
  game.activityMgr.quests = 112;
  const held = () => ({
    nodes: countNodes(stage as unknown as Node),
    tasks: timer.size,
    motions: tween.size,
    textures: stage.renderer.texture.managedTextures.length,
    listeners: listeners(),
  });
  const live = () => {
    liveThrough(game, 4000);
    // Whatever passes by itself has passed.
    pass(16_000);
    return held();
  };
  // The first stretch may still fill what is made once and kept, so the second is measured against
  // it and not against the fresh screen.
  const early = live();
  expect(live()).toEqual(early);
  game.root.HUD.close(PageId.HUD_PAGE);
  expect(listeners()).toBe(before);
});
