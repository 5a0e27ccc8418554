/*
 * Times the bare making and drawing of one large view against the full life of a page that shows
 * it, so the gap between both is what the page itself costs. The setup runs once, in order: sample
 * game, page class, UI root, emptied drawing calls, one opening.
 */
import { bench, describe } from 'vitest';
import { createView, stage } from '../../engine';
import { loaded, openUi } from '../../testing/openUi';
import { useSampleGame } from '../../testing/sampleGame';
import { PageClass } from '../registry/PageClass';
import { PageId } from '../registry/PageId';
import { PageBase } from './PageBase';

const VIEW = 'QiYeZhiSen_QYZSUI';

await useSampleGame();
PageClass.init([
  {
    PlantMainPage: class extends PageBase {
      override readonly viewName = VIEW;
    },
  },
]);
const root = await openUi();

/** Script alone: the drawing itself is the device's. */
const { gl } = stage.renderer;
for (const call of ['drawElements', 'drawArrays', 'bufferData', 'bufferSubData', 'clear'] as const)
  gl[call] = () => {};

// Were files still loading in the benchmark, close() would do nothing.
root.general.open(PageId.PLANT_MAIN_PAGE);
await loaded();
root.closeAllPages();

describe('a page of some hundred controls, whose pictures are loaded', () => {
  bench('its view alone, made and drawn', () => {
    const view = stage.addChild(createView(VIEW));
    stage.frame();
    view.destroy();
  });
  bench('opened, drawn and closed', () => {
    const page = root.general.open(PageId.PLANT_MAIN_PAGE)!;
    stage.frame();
    page.close();
  });
});
