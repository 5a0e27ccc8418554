/*
 * Shows a failure to the player with one button, and gives the caller a promise that settles on
 * his tap. The game's own alert does this once its parts are loaded; until then a modal HTML
 * dialog with inline styles takes its place.
 */
import { app } from '../../core/app';
import { loader, sceneMap } from '../../engine';
import { AssetPath } from '../../ui/registry/AssetPath';

const RETRY = '重试';
/** What the game's own alerts are made of. */
const ATLAS = `${AssetPath.atlas_ui}tongyong.atlas`;
const SCENE = 'Tips_1';

const styles = {
  dialog: `max-width: 80vw; box-sizing: border-box; padding: 32px; text-align: center; color: #5b3a1e;
    font: bold max(18px, 4vmin)/1.5 ZiTi, sans-serif; background: #fff6e6; border: 4px solid #f0a64a; border-radius: 24px`,
  button: `display: block; margin: 24px auto 0; padding: 12px 40px; color: #fff; font: inherit;
    background: #ff9a2e; border: none; border-bottom: 5px solid #c9500f; border-radius: 24px`,
};

/** Tells the player what is wrong; done when he wants to try again. This works before anything has been loaded. */
export function askRetry(text: string): Promise<void> {
  return new Promise((resolve) => {
    // If any one of the three is lacking, the plain dialog is used, so even a failure to load this
    // very atlas can be reported.
    if (app.uiRoot && loader.getRes(ATLAS) && sceneMap.get(SCENE))
      app.uiRoot.alertOnTop(text, resolve, RETRY, false);
    else askPlainly(text, resolve);
  });
}

function askPlainly(text: string, resolve: () => void): void {
  const dialog = document.createElement('dialog');
  const button = document.createElement('button');
  dialog.style.cssText = styles.dialog;
  button.style.cssText = styles.button;
  button.textContent = RETRY;
  dialog.append(text, button);
  // Escape would otherwise close the dialog with the promise still pending, and the caller would
  // wait with no button left to tap.
  dialog.addEventListener('cancel', (event) => event.preventDefault());
  button.addEventListener('click', () => {
    dialog.remove();
    resolve();
  });
  document.body.append(dialog);
  dialog.showModal();
}
