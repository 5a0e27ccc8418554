import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { Route } from 'playwright';
import { drawPicture } from '../../content/build/assets';
import { gameFont } from '../../content/build/font';
import { buildScenes } from '../../content/build/scenes';
import { wantedPictures } from '../../content/build/wanted';
import { scenePath } from '../../src/engine/scene/sceneMap';

/**
 * Builds views with all that they show, and answers what the page in `bundle` asks for to draw them. Pictures are
 * drawn as they are asked for, so that they show their latest recipe.
 */
export async function answersFor(names: string[], bundle: string): Promise<(route: Route) => Promise<void>> {
  const scenes = await buildScenes({ only: names, samples: true });
  const missing = names.map(scenePath).find((path) => !scenes[path]);
  if (missing) throw new Error(`There is no file content/scenes/${missing}.tsx.`);
  const sizes = wantedPictures(scenes, []);
  return async (route) => {
    const path = decodeURIComponent(new URL(route.request().url()).pathname.slice(1));
    const resource = path.replace(/^common\//, '');
    if (path === 'ui.json') return route.fulfill({ json: scenes });
    if (path === 'common/ttf/ZiTi.ttf') return route.fulfill({ body: gameFont() });
    if (/\.(png|jpg)$/.test(path)) return route.fulfill({ body: drawPicture(resource, sizes.get(resource)) });
    const file = [join(bundle, path), join('build/game', path)].find((one) => existsSync(one));
    return file ? route.fulfill({ path: file }) : route.fulfill({ status: 404 });
  };
}
