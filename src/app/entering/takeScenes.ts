import { type SceneMap, sceneMap } from '../../engine';

/** The first page: whatever lacks it is no scene data. */
export const FIRST_SCENE = 'DengLu_Load2';

export function takeScenes(scenes: SceneMap): void {
  if (!scenes?.[FIRST_SCENE]) throw new Error('these are no scenes');
  sceneMap.set(scenes);
}
