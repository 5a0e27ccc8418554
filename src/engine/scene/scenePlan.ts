import type { Node } from '../display/Node';
import { controls } from './controls';
import type { SceneNode, TimelineData } from './sceneData';
import { sceneMap } from './sceneMap';

/** One control of a view, ready to be made. */
export interface Step {
  make: new () => Node;
  /** Place of its parent among the steps, -1 for the view itself. */
  parent: number;
  name: string | undefined;
  /** Scene that a nested view shows. */
  scene: string | undefined;
  properties: readonly string[];
  values: readonly unknown[];
  sample: unknown;
}

/** A scene as a flat list: parents stand before their children, in the order of drawing. */
export interface ScenePlan {
  properties: readonly string[];
  values: readonly unknown[];
  steps: readonly Step[];
  animations: readonly (readonly [name: string, data: TimelineData])[];
}

const plans = new WeakMap<SceneNode, ScenePlan>();

/** The plan of a scene, made when it is first asked for. */
export function planOf(path: string): ScenePlan | undefined {
  const scene = sceneMap.get(path);
  if (!scene) return undefined;
  let plan = plans.get(scene);
  if (!plan) {
    const steps: Step[] = [];
    for (const child of scene.children ?? []) addSteps(child, -1, steps);
    plan = { ...properties(scene), steps, animations: Object.entries(scene.animations ?? {}) };
    plans.set(scene, plan);
  }
  return plan;
}

function addSteps(node: SceneNode, parent: number, steps: Step[]): void {
  const { type, name, scene, sample, children } = node;
  const make = controls[type];
  if (!make) {
    console.error('[E] a scene names an unknown control', type, name);
    return;
  }
  const index = steps.push({ make, parent, name, scene, sample, ...properties(node) }) - 1;
  for (const child of children ?? []) addSteps(child, index, steps);
}

function properties({ props = {} }: SceneNode): Pick<Step, 'properties' | 'values'> {
  return { properties: Object.keys(props), values: Object.values(props) };
}
