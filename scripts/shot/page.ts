import { stage } from '../../src/engine/display/Stage';
import { Handler } from '../../src/engine/events/Handler';
import { loader } from '../../src/engine/load/Loader';
import { createView } from '../../src/engine/scene/createView';
import { sceneMap } from '../../src/engine/scene/sceneMap';

declare global {
  interface Window {
    /** Shows a view with its sample data; done when all that it loads has come and is drawn. */
    show(name: string): Promise<void>;
  }
}

/** What pages are laid out for; a smaller view stands in the middle. */
const DESIGN_WIDTH = 720;
const DESIGN_HEIGHT = 1280;
/** Pictures that arrive may ask for others in the next frames. */
const QUIET_FRAMES = 3;

loader.basePath = 'common/';

window.show = async (name) => {
  if (!stage.started) await stage.start({ parent: document.body, width: innerWidth, height: innerHeight });
  stage.setSize(innerWidth, innerHeight);
  const scenes = new Promise((resolve) => loader.load('/ui.json', Handler.create(null, resolve)));
  const font = new Promise((resolve) => loader.load('ttf/ZiTi.ttf', Handler.create(null, resolve)));
  sceneMap.set((await scenes) as Parameters<typeof sceneMap.set>[0]);
  await font;

  const view = stage.addChild(createView(name, { samples: true }));
  if (view.width >= DESIGN_WIDTH && view.height >= DESIGN_HEIGHT) view.setSize(stage.width, stage.height);
  else {
    view.centerX = 0;
    view.centerY = 0;
  }
  stage.run();
  for (let quiet = 0; quiet < QUIET_FRAMES; quiet++) {
    if (loader.loading > 0) quiet = 0;
    await new Promise(requestAnimationFrame);
  }
  stage.halt();
};
