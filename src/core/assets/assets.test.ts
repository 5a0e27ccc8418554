/*
 * Tests the life of shared assets, groups that load lists of them, and the addresses made from the
 * version file. Files come from the `files` map through a replaced loader source, and an address
 * without an entry fails to load. Loads end in real time and are awaited, while the time until an
 * asset is freed passes by stepping the manual clock and calling `RefAsset.update`. Loader and
 * `Vesion` settings are shared by all tests, so they are put back after use.
 */
import { zlibSync } from 'fflate';
import { afterAll, afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { Handler } from '../../engine/events/Handler';
import { loader } from '../../engine/load/Loader';
import { clock } from '../../engine/time/Clock';
import { AssetGroupLoader } from './AssetGroupLoader';
import { RefAsset } from './RefAsset';
import { Vesion } from './Vesion';

const files = new Map<string, BodyInit>();
const fetched: string[] = [];
loader.source = async (address) => {
  fetched.push(address);
  // Even a file that is at hand comes later than the call, so listeners added right after a
  // request still hear of it.
  await Promise.resolve();
  const file = files.get(address);
  if (file === undefined) throw new Error('missing');
  return new Response(file);
};

let errors: ReturnType<typeof vi.spyOn>;
let count = 0;
/** A file that no other test has loaded. */
const file = () => {
  const address = `${++count}.txt`;
  files.set(address, 'text');
  return address;
};
const settled = () => vi.waitFor(() => expect(loader.loading).toBe(0), 30_000);
const sweepAfter = (ms: number) => {
  clock.step(ms);
  RefAsset.update();
};

beforeEach(() => {
  clock.manual();
  // A fresh spy for each test lets the tests count logged errors from zero.
  errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  loader.retries = 0;
  // No frame is drawn here: what has come must not wait for the next one.
  loader.frameBudget = Number.POSITIVE_INFINITY;
});
afterEach(() => vi.restoreAllMocks());
afterAll(() => clock.automatic());

describe('an asset', () => {
  test('is shared, and stays for five seconds after its last user', async () => {
    const address = file();
    const asset = RefAsset.Get(address)!;
    asset.retain();
    asset.retain();
    await settled();
    expect([asset.parseComplete, RefAsset.Get(address)]).toEqual([true, asset]);
    // One of two holds is left, so 9000 ms change nothing. The next release starts the wait, and
    // `retain` after 4000 ms calls it off. Only the last release is followed by the full time,
    // 5001 ms.
    asset.release();
    sweepAfter(9000);
    asset.release();
    sweepAfter(4000);
    asset.retain();
    sweepAfter(9000);
    expect(loader.getRes(address)).toBe('text');
    asset.release();
    sweepAfter(5001);
    expect([loader.getRes(address), RefAsset.Get(address, false)]).toEqual([undefined, undefined]);
  });

  test('goes with the next sweep when told so, and never when nobody ever held it', async () => {
    const [held, unheld] = [RefAsset.Get(file())!, RefAsset.Get(file())!];
    held.retain();
    held.release(true);
    // One release more than there were holds: it is logged as an error and does not throw.
    held.release();
    expect(errors).toHaveBeenCalledTimes(1);
    sweepAfter(1000);
    expect([RefAsset.Get(held.url, false), RefAsset.Get(unheld.url, false)]).toEqual([undefined, unheld]);
    // Nothing was awaited until here, so the held asset went before its file could come. Waiting
    // now keeps both loads out of the next test.
    await settled();
  });

  test('that cannot be loaded counts as loaded', async () => {
    const asset = RefAsset.Get('missing.txt')!;
    const hear = vi.fn();
    asset.once(EngineEvent.COMPLETE, undefined, hear);
    await vi.waitFor(() => expect(hear).toHaveBeenCalledTimes(1), 30_000);
    expect([asset.parseComplete, RefAsset.Get('')]).toEqual([true, undefined]);
  });

  test('that is an atlas stays while somebody holds one of its pictures', async () => {
    const [atlas, picture] = [file(), 'ui/picture.png'];
    const parts = new Map([[picture, 'picture']]);
    // The reader ignores its arguments and supplies the picture itself, so `files` needs no entry
    // for the atlas.
    loader.readers.atlas = { read: async () => ({ frames: parts }), parts: (data) => data.frames };
    const asset = RefAsset.Get(`${atlas}.atlas`)!;
    asset.retain();
    await settled();
    const part = RefAsset.Get(picture)!;
    part.retain();
    asset.release(true);
    sweepAfter(1000);
    expect(loader.getRes(picture)).toBe('picture');
    part.release(true);
    sweepAfter(1000);
    // The picture and the atlas that it kept may go in different sweeps, so two are allowed.
    sweepAfter(1000);
    expect(loader.getRes(picture)).toBeUndefined();
  });
});

describe('a group', () => {
  test('runs its handler when all is there, at once the second time', async () => {
    const group = new AssetGroupLoader();
    const addresses = [file(), file(), 'gone.txt'];
    const done = vi.fn();
    group.load(addresses, Handler.create(undefined, done));
    expect(done).not.toHaveBeenCalled();
    await vi.waitFor(() => expect(done).toHaveBeenCalledTimes(1), 30_000);
    // The list is loaded already, missing file included, so the handler runs within the call. So
    // does the one for null, which makes three runs without waiting.
    group.load(addresses, Handler.create(undefined, done));
    group.load(null, Handler.create(undefined, done));
    expect(done).toHaveBeenCalledTimes(3);
  });

  test('forgets the handler of a list that another one replaces', async () => {
    const group = new AssetGroupLoader();
    const [old, done] = [vi.fn(), vi.fn()];
    group.load([file()], Handler.create(undefined, old));
    group.load([file()], Handler.create(undefined, done));
    await vi.waitFor(() => expect(done).toHaveBeenCalledTimes(1), 30_000);
    // The replaced list's file must have come too, or the next check would prove nothing.
    await settled();
    expect(old).not.toHaveBeenCalled();
  });

  test('holds an address as often as the list names it', async () => {
    const group = new AssetGroupLoader();
    const address = file();
    group.load([address, address]);
    await settled();
    // The list made two holds: this gives back one and `clear` the other. With a single hold, the
    // second would be one release too many and log an error.
    group.release(address, true);
    group.clear();
    expect(errors).not.toHaveBeenCalled();
    sweepAfter(1000);
    expect(RefAsset.Get(address, false)).toBeUndefined();
  });
});

describe('versions', () => {
  const format = loader.format;
  const read = (content?: Uint8Array<ArrayBuffer>) => {
    // An earlier read left `Vesion.formatURL` here. Resetting it has the version file requested by
    // its plain name, and shows that this read installs the formatter again.
    loader.format = format;
    if (content) files.set('version.bin', content);
    else files.delete('version.bin');
    return new Promise<void>((resolve) => {
      Vesion.once(Vesion.LOAD_VESION_COMPLETE, undefined, resolve);
      Vesion.loadVesionFile();
    });
  };
  const packed = (text: string) => {
    const block = zlibSync(new TextEncoder().encode(text));
    // The length of the packed block goes in front of it as four bytes.
    return new Uint8Array([...new Uint8Array(new Uint32Array([block.length]).buffer), ...block]);
  };
  afterEach(() => {
    loader.format = format;
    Vesion.defaultPath = '';
    Vesion.assetUrl = '';
  });

  // No file, an empty file, and one that announces 9 bytes but holds a single one.
  test.each([undefined, new Uint8Array(0), new Uint8Array([9, 0, 0, 0, 1])])(
    'a missing or damaged file (%j) does not keep the game from starting',
    async (content) => {
      await read(content);
      expect(loader.format).toBe(Vesion.formatURL);
    },
  );

  // The first address gets slashes and the default folder, the second has that folder already. The
  // next four count as final because of `ui.json`, `/share/`, `?v=` and the scheme.
  test.each([
    ['ui\\a.png', 'common/ui/a.png'],
    ['common/ui/a.png', 'common/ui/a.png'],
    ['ui.json', 'ui.json'],
    ['x/share/a.png', 'x/share/a.png'],
    ['a.png?v=3', 'a.png?v=3'],
    ['https://x/a.png', 'https://x/a.png'],
    ['', ''],
  ])('%j means %j', async (address, path) => {
    await read();
    Vesion.defaultPath = 'common/';
    expect(loader.format(address)).toBe(path);
    expect(loader.format(loader.format(address))).toBe(path);
  });

  test('lie in the folder of the loader, once', async () => {
    await read();
    Vesion.defaultPath = 'common/';
    loader.basePath = 'game/';
    expect(loader.format('ui/a.png')).toBe('game/common/ui/a.png');
    // The second pass cuts off `game/`, finds `common/` in place and puts `game/` back, so neither
    // is doubled.
    expect(loader.format(loader.format('ui/a.png'))).toBe('game/common/ui/a.png');
    loader.basePath = '';
  });

  test('are part of the names where versioned files lie', async () => {
    // Only lines of exactly two fields count, so the blank line and `b.png` with three get no
    // version. Lines are split at the line feed alone, which leaves the carriage return in the
    // version of `c.png`.
    await read(packed('common/ui/a.png 12\n\ncommon/b.png 1 2\ncommon/c.png 7\r'));
    Vesion.defaultPath = 'common/';
    expect(loader.format('ui/a.png')).toBe('common/ui/a.png');
    Vesion.assetUrl = 'https://files/';
    expect(['ui/a.png', 'b.png', 'c.png'].map((address) => loader.format(address))).toEqual([
      'https://files/common/ui/12_a.png?v=',
      'common/b.png',
      'https://files/common/7\r_c.png?v=',
    ]);
  });
});
