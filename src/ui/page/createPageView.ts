import { Vesion } from '../../core/assets/Vesion';
import { createView, sceneMap, type ViewOf } from '../../engine';
import { scenePath } from '../../engine/scene/sceneMap';

/** Makes the view of a name. Scenes in the folder of the player's language come before the others. */
export function createPageView<Name extends string>(name: Name): ViewOf<Name> {
  let found: string = name;
  Vesion.foreachSearchPath((folder) => {
    const own = `${folder.replace(/\/$/, '')}.${name}`;
    if (!sceneMap.get(scenePath(own))) return false;
    found = own;
    return true;
  });
  return createView(found) as ViewOf<Name>;
}
