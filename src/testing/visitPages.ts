import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AppBase } from '../app/AppBase';
import { managers } from '../app/managers';
import { app } from '../core/app';
import { Box, EventDispatcher, isNode, type Node, stage, Timeline, timer, tween } from '../engine';
import { WRITTEN } from '../engine/text/writing/TextPipe';
import { NetEventDispatcher } from '../objects/base/NetEventDispatcher';
import { TestBlock } from '../objects/sync/testBlock';
import { type AnyPage, PageClass, type PageTable } from '../ui/registry/PageClass';
import { PageId, type PageName } from '../ui/registry/PageId';
import { classNameOf } from '../ui/registry/pageNames';
import { PageLayer } from '../ui/root/PageLayer';
import type { UIRoot } from '../ui/root/UIRoot';
import { loaded, openUi, pass } from './openUi';
import { useSampleGame } from './sampleGame';

/** Every page of the game. */
const tables = import.meta.glob<PageTable>('../**/pages.ts', { eager: true, import: 'pages' });
/**
 * What a page is given with `setData`, where it cannot do without: beside a `pages.ts` may lie a `pages.samples.ts`
 * with `export const samples = { TutorInfoPage: [1] }`.
 */
const samples: Record<string, unknown[]> = Object.assign(
  {},
  ...Object.values(import.meta.glob('../**/pages.samples.ts', { eager: true, import: 'samples' })),
);

export const ids = (Object.entries(PageId) as [PageName, number][]).map(([name, id]) => ({
  id,
  name: classNameOf(name),
}));
const names = new Set(Object.values(tables).flatMap(Object.keys));
export const built = ids.filter(({ name }) => names.has(name));

export let root: UIRoot;

/** Each of so many files of tests takes its share of the pages, side by side with the others. */
export function visitPages(share: number, shares: number): void {
  beforeAll(useSampleGame);

  beforeEach(async () => {
    PageClass.init(Object.values(tables));
    track();
    // Its size stays as the first test has left it.
    if (stage.started) vi.spyOn(stage.renderer, 'resize').mockReturnValue();
    root = await openUi({ mainScene: new Box(), showTip() {} } as any, new AppBase(managers));
    app.objectMgr.onMPlayerDataFunc = () => {};
    new TestBlock().create('playerdata.1').applyTo(app.objectMgr);
    // A small canvas: what counts here is not the picture, and there are hundreds of pages.
    stage.setSize(90, 160);
    root.scaleBoth(1 / 8);
  });

  test.each(built.filter((_, i) => i % shares === share))(
    '$name opens, closes and opens again, and leaves nothing behind',
    async ({ id, name }) => {
      const errors = vi.spyOn(console, 'error').mockReturnValue();
      const visit = async () => {
        // Past the gates of the systems that a player has to reach.
        const page = PageLayer.prototype.open.call(root.general, id, (opened: AnyPage) => {
          if (samples[name]) opened.setData(...samples[name]);
        });
        await loaded();
        // Long enough for every motion of an opening, in few frames.
        pass(1200, 200);
        page?.end();
        pass(16);
        expect([page?.isOpened, errors.mock.calls]).toEqual([false, []]);
      };
      // The first visit also makes the managers that the page needs; those stay.
      await visit();
      const before = leftovers();
      await visit();
      expect(grown(before)).toEqual({});
    },
  );
}

/** Whoever was listened to in this test, besides nodes. */
const heard = new Set<{ readonly size: number }>();

function track(): void {
  heard.clear();
  for (const method of ['on', 'once'] as const) {
    const listen = EventDispatcher.prototype[method];
    vi.spyOn(EventDispatcher.prototype, method).mockImplementation(function (this: any, ...values) {
      // An animation goes with its view, and who listens to it too.
      if (!(this instanceof Timeline)) heard.add(this.listeners);
      return listen.apply(this, values);
    });
  }
  const replication = NetEventDispatcher.prototype as any;
  const add = replication.add;
  vi.spyOn(replication, 'add').mockImplementation(function (this: any, ...values) {
    heard.add(this.files);
    add.apply(this, values);
  });
}

/** Of what there is more now. */
export function grown(before: Record<string, number>) {
  return Object.fromEntries(Object.entries(leftovers()).filter(([what, count]) => count > before[what]));
}

export function leftovers() {
  const { network } = app;
  const left = {
    nodes: 0,
    listeners: 0,
    handlers: 0,
    tasks: timer.size,
    motions: tween.size,
    texts: (stage.renderer.renderPipes as any)[WRITTEN].sprites.size,
  };
  const count = (node: Node) => {
    left.nodes++;
    left.listeners += node.listening;
    for (const child of node.children) if (isNode(child)) count(child);
  };
  count(stage);
  for (const table of heard) left.listeners += table.size;
  for (const { list } of (network as any).handlers.values()) left.handlers += list.length;
  return left;
}
