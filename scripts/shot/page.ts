import { type AppServices, setApp } from '../../src/core/app';
import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../../src/core/design';
import { Box, type Node } from '../../src/engine/display/Node';
import { stage } from '../../src/engine/display/Stage';
import { Handler } from '../../src/engine/events/Handler';
import { loader } from '../../src/engine/load/Loader';
import { createView } from '../../src/engine/scene/createView';
import { sceneMap } from '../../src/engine/scene/sceneMap';
import type { AnyView } from '../../src/engine/scene/Views';
import { List } from '../../src/engine/widgets/scroll/List';
import { PageLook } from '../../src/ui/page/PageLook';

interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

declare global {
  interface Window {
    /**
     * Shows a view with its sample data; done when all that it loads has come and is drawn. Of a small view it gives
     * the part of the screen that matters.
     */
    show(name: string): Promise<Area | undefined>;
  }
}

/** Pictures that arrive may ask for others in the next frames. */
const QUIET_FRAMES = 3;
/** Around a small view, for what sticks out of it. */
const MARGIN = 60;
const PATIENCE = 60_000;

const load = (address: string) =>
  new Promise<any>((resolve) => loader.load(address, Handler.create(null, resolve)));

async function start(): Promise<void> {
  // Resources lie beside the host's root, not beside this page.
  loader.basePath = '/common/';
  await stage.start({ parent: document.body, width: innerWidth, height: innerHeight });
  stage.run();
  const [scenes] = await Promise.all([load('/ui.json'), load('ttf/ZiTi.ttf')]);
  sceneMap.set(scenes);
}

const started = start();

/** A page gets the place and the backdrop that it has in the game. */
function standAsPage(view: AnyView): void {
  const scale = Math.min(stage.width / DESIGN_WIDTH, stage.height / DESIGN_HEIGHT);
  const margin = (stage.height - DESIGN_HEIGHT * scale) / 2;
  setApp({ top_offsetY: margin, bottom_offsetY: margin } as AppServices);
  const page = stage.addChildAt(new Box(), 0);
  page.setSize(stage.width, stage.height);
  const look = new PageLook(page);
  look.darken(0);
  view.anchorX = 0.5;
  view.anchorY = 0.5;
  look.layout(view);
}

/** A row as the game shows it in a list that is narrower than the row: made smaller until it fits. */
class FittedCell extends Box {
  constructor(
    private readonly cell: Node,
    scale: number,
  ) {
    super();
    this.addChild(cell).scaleBoth(scale);
    this.setSize(cell.width * scale, cell.height * scale);
  }
  override set dataSource(row: unknown) {
    this.cell.dataSource = row;
  }
}

function fitCells(node: Node): void {
  if (node instanceof List && node.cells.length > 0 && node.direction === 'vertical') {
    const { cell, createView: create, spaceX } = node;
    const columns = Math.max(1, node.repeatX);
    const scale = (node.width - (columns - 1) * spaceX) / (columns * node.cells[0].width);
    if (scale < 1) {
      node.createView = (name) => new FittedCell(create(name), scale);
      node.cell = '';
      node.cell = cell;
    }
  }
  for (const child of node.children) fitCells(child as Node);
}

window.show = async (name) => {
  await started;
  for (const child of stage.removeChildren()) child.destroy();
  const view = stage.addChild(createView(name, { samples: true }));
  if (view.width >= DESIGN_WIDTH && view.height >= DESIGN_HEIGHT) standAsPage(view);
  else {
    view.centerX = 0;
    view.centerY = 0;
  }
  fitCells(view);
  const deadline = performance.now() + PATIENCE;
  for (let quiet = 0; quiet < QUIET_FRAMES; quiet++) {
    await new Promise(requestAnimationFrame);
    if (loader.loading === 0) continue;
    quiet = 0;
    if (performance.now() > deadline) throw new Error(`these do not come: ${loader.awaited}`);
  }
  const { x, y, width, height } = view;
  if (width > DESIGN_WIDTH / 2 || height > DESIGN_HEIGHT / 2) return undefined;
  return { x: x - MARGIN, y: y - MARGIN, width: width + 2 * MARGIN, height: height + 2 * MARGIN };
};
