/*
 * Runs skeleton assets and load groups through the real loader in a browser, with the loader's
 * source replaced by answers picked from the ending of the address. Loads finish in real time, so
 * the tests poll for them. The wait before an unused asset is freed follows the manual clock
 * instead, which `sweep` moves on before it updates the assets.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Skeleton } from '../../engine/animation/Skeleton';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { loader } from '../../engine/load/Loader';
import { clock } from '../../engine/time/Clock';
import { AssetLoadGroup } from './AssetLoadGroup';
import { RefAsset } from './RefAsset';
import { TempletAsset } from './TempletAsset';

/**
 * Taken before a hook replaces it, so that `afterEach` can put it back.
 */
const { source } = loader;
const atlas = { meta: { image: '', prefix: '' }, frames: {} };
const skeleton = { atlas: 'figure.atlas', size: [1, 1], bones: [], slots: [], animations: {} };
const pixel = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';

beforeEach(() => {
  clock.manual();
  loader.source = async (address) => {
    if (address.endsWith('.sk')) return Response.json(skeleton);
    return address.endsWith('.atlas') ? Response.json(atlas) : fetch(pixel);
  };
});
afterEach(() => {
  loader.source = source;
  clock.automatic();
});

const sweep = () => {
  clock.step(1001);
  RefAsset.update();
};

test('a skeleton goes soon after its last figure, its atlas when nobody else holds it', async () => {
  // This hold belongs to the test. The skeleton names the same atlas and adds its own hold once
  // parsed, and releasing the skeleton gives back that one alone.
  const held = RefAsset.Get('figure.atlas')!;
  held.retain();
  const asset = TempletAsset.Get('figure.sk');
  asset.retain();
  await vi.waitFor(() => expect(asset.parseComplete).toBe(true));
  expect(asset.buildArmature()).toBeInstanceOf(Skeleton);
  asset.release();
  sweep();
  // `getRes` has to be asked first: for an asset that is gone, `Get` makes a new one and starts
  // its load.
  expect([loader.getRes('figure.sk'), TempletAsset.Get('figure.sk') === asset]).toEqual([undefined, false]);
  expect(loader.getRes('figure.atlas')).toBeDefined();
});

test('a group counts what has come, but not what it has let go', async () => {
  const group = new AssetLoadGroup();
  const changes = vi.fn();
  group.on(EngineEvent.CHANGE, undefined, changes);
  group.load('a.sk', RefAsset.TEMPLET);
  group.load('a.sk', RefAsset.TEMPLET);
  group.load('b.png', RefAsset.GENRAL);
  group.load('c.png', RefAsset.GENRAL);
  group.load('d.bin', RefAsset.BUFFER);
  group.clear('b.png');
  expect(group.totalCount).toBe(2);
  await vi.waitFor(() => expect([group.loadCount, changes.mock.calls.length]).toEqual([2, 2]));
});
