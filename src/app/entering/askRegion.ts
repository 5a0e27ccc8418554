import { loge } from '../../core/log';
import { settings } from '../../core/settings';
import { EngineEvent, HttpRequest } from '../../engine';

/** Asks a service outside of the game where the player is; nothing is asked when the settings name none. */
export function askRegion(onRegion: (name: string) => void): void {
  if (!settings.cityLookup) return;
  const request = new HttpRequest();
  request.on(EngineEvent.COMPLETE, null, (text: string) => {
    const region = readRegion(text);
    if (region) onRegion(region);
  });
  request.on(EngineEvent.ERROR, null, () => loge('HttpRequest error'));
  request.send(`${settings.cityLookup}cityjson?ie=utf-8`);
}

/** The answer is a script that sets an object: the object is cut out and read, and nothing is run. */
function readRegion(script: string): string {
  try {
    const { cname } = JSON.parse(/\{[\s\S]*\}/.exec(script)?.[0] ?? '{}');
    return typeof cname === 'string' ? cname : '';
  } catch (error) {
    loge('no region:', error);
    return '';
  }
}
