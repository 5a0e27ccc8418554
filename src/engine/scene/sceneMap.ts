import type { SceneData, SceneMap } from './sceneData';

/** Scenes by path, read from "ui.json". */
class Scenes {
  private map: SceneMap = {};

  set(map: SceneMap): void {
    this.map = map;
  }

  get(path: string): SceneData | undefined {
    return Object.hasOwn(this.map, path) ? this.map[path] : undefined;
  }

  get paths(): string[] {
    return Object.keys(this.map);
  }
}

export const sceneMap = new Scenes();

/** The scene of a view: "component.T_wpk2UI", with or without a leading "ui.", is "component/T_wpk2". */
export function scenePath(view: string): string {
  return view.replace(/^ui\./, '').replace(/UI$/, '').replaceAll('.', '/');
}
