import type { SceneMap, SceneNode } from '../../src/engine/scene/sceneData';
import { skins } from '../kit/skins';
import type { Size } from '../pictures/recipe';
import { enlarged, ranges } from '../pictures/used';
import { picture } from './sources';

/** Pictures that a control finds beside its skin: the fill of a bar, the knob of a slider. */
const parts = ['$bar', '$knob'];

/** Pictures by path, with the largest size at which a scene shows them. */
export type WantedPictures = Map<string, Size | undefined>;

export function wantedPictures(scenes: SceneMap, named: string[]): WantedPictures {
  const wanted = shownPictures(scenes);
  for (const path of [...named, ...ranges()]) if (!wanted.has(path)) wanted.set(path, undefined);
  for (const path of enlarged()) wanted.set(path, undefined);
  return wanted;
}

/** The pictures that the scenes themselves name. */
export function shownPictures(scenes: SceneMap): WantedPictures {
  const wanted: WantedPictures = new Map();
  for (const scene of Object.values(scenes)) walk(scene, wanted);
  return wanted;
}

const areaOf = ([width, height]: Size | readonly [] = []): number => (width ?? 0) * (height ?? 0);

function walk(node: SceneNode, wanted: WantedPictures): void {
  const { width, height, sizeGrid, sheet, stateNum = 1 } = node.props ?? {};
  // Stretched pictures and those of several states have sizes of their own.
  const isWhole = !sizeGrid && !sheet && stateNum === 1;
  const size =
    typeof width === 'number' && typeof height === 'number' && isWhole
      ? ([width, height] as const)
      : undefined;
  for (const value of Object.values(node.props ?? {})) {
    const path = typeof value === 'string' ? picture.exec(value)?.[1] : undefined;
    if (!path) continue;
    // As large as any scene shows it, else it is blurred there.
    if (areaOf(size) > areaOf(wanted.get(path)) || !wanted.has(path)) wanted.set(path, size);
    for (const part of parts) {
      const beside = path.replace(/(?=\.\w+$)/, part);
      if (beside in skins) wanted.set(beside, undefined);
    }
  }
  for (const child of node.children ?? []) walk(child, wanted);
}
