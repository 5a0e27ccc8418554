import { app } from '../core/app';
import * as engine from '../engine';
import { paint } from '../engine/testing/painting';
import { SingerMgr } from '../features/competitions/award/SingerMgr';
import { TipsPage } from '../ui/popups/TipsPage';
import { PageId, type PageName } from '../ui/registry/PageId';
import '../main';
import { holdTime, pass, until } from './gameTime';
import { keepUnseen, unveil } from './unseenPictures';

/** What a test finds in the page beside the game itself. */
export const game = {
  get app() {
    return app as typeof app & Record<string, any>;
  },
  engine,
  pass,
  until,
  /** Every tip so far: they go faster than a test can look. */
  tips: [] as string[],
  get layers() {
    const { uiRoot } = app ?? {};
    return uiRoot ? [uiRoot.top, uiRoot.topUnder, uiRoot.general, uiRoot.HUD] : [];
  },
  /** The view of an open page, wherever it is. */
  view(page: PageName): Record<string, any> | undefined {
    return game.layers.map((layer) => layer.getPage(PageId[page])?.view).find(Boolean);
  },
  /** Paints a single frame, for a picture of all that has been asked for. */
  async paint(): Promise<void> {
    // While the player rests every other frame is left out.
    const draw = () => {
      for (let i = 0; i < 2; i++) engine.stage.frame();
    };
    await until(() => engine.loader.loading === 0);
    // What has just come is only known to the renderer after a frame.
    draw();
    await unveil(engine.stage.renderer);
    paint(true);
    draw();
    paint(false);
    keepUnseen();
  },
  /** The text that a control shows. */
  textOf(control: Record<string, any>): string {
    return [control.innerHTML, control.text, control.label].find((text) => typeof text === 'string') ?? '';
  },
};

holdTime();

const { setText } = TipsPage.prototype;
TipsPage.prototype.setText = function (text) {
  game.tips.push(text);
  setText.call(this, text);
};

// Awards are given at certain hours, and call the player until he has watched them. Tests run at any hour.
SingerMgr.prototype.getWatchedPJ = () => true;

declare global {
  interface Window {
    game: typeof game;
  }
}
window.game = game;
