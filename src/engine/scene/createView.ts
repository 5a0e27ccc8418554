/*
 * Turns the flat plan of a scene into a live tree of controls. The plan lists parents before their
 * children, so one pass can make each control, set its properties and hang it under a parent that
 * is already there; a nested scene is built by calling the same function again. Animations follow
 * once the named controls stand, and samples come last.
 */
import { Timeline } from '../animation/Timeline';
import type { Node } from '../display/Node';
import { List } from '../widgets/scroll/List';
import { scenePath } from './sceneMap';
import { planOf, type Step } from './scenePlan';
import { View } from './View';
import type { ViewOf } from './Views';

interface Options {
  /** Fills the controls with what the pictures of the workshop show. */
  samples?: boolean;
}

/**
 * Builds a view by its name, as "component.T_wpk2UI". For a name that no scene has, the view is empty: a page around
 * it still opens and closes.
 */
export function createView<Name extends string>(name: Name, { samples = false }: Options = {}): ViewOf<Name> {
  return build(scenePath(name), samples) as ViewOf<Name>;
}

List.createView = createView;

const createSample = (name: string) => createView(name, { samples: true });

function build(path: string, samples: boolean): View {
  const view = new View();
  const plan = planOf(path);
  if (!plan) {
    console.error('[E] there is no scene', path);
    return view;
  }
  setAll(view, plan);
  const nodes: Node[] = [];
  for (const step of plan.steps) {
    const node = step.scene === undefined ? new step.make() : build(step.scene, samples);
    if (step.name) {
      node.name = step.name;
      view.named.push(node);
      setField(view, step.name, node);
    }
    if (samples && node instanceof List) node.createView = createSample;
    setAll(node, step);
    nodes.push(node);
    // Each step adds one entry to `nodes`, so a step's index is also its node's: with parent 2 the
    // node goes under `nodes[2]`.
    (step.parent < 0 ? view : nodes[step.parent]).addChild(node);
  }
  for (const [name, data] of plan.animations) {
    view.timelines[name] = new Timeline(data, view);
    setField(view, name, view.timelines[name]);
    if (data.auto) view.timelines[name].play();
  }
  if (!samples) return view;
  for (const [i, { name, sample }] of plan.steps.entries()) {
    if (sample === undefined) continue;
    if (name) view.dataSource = { [name]: sample };
    else nodes[i].dataSource = sample;
  }
  return view;
}

function setAll(node: Node, { properties, values }: Pick<Step, 'properties' | 'values'>): void {
  const target = node as unknown as Record<string, unknown>;
  for (let i = 0; i < properties.length; i++) target[properties[i]] = values[i];
}

/**
 * The first holder of a name keeps the field. A control named like a member of the view, or like
 * an earlier control, is logged and gets no field, but stays in the tree and in `named`.
 */
function setField(view: View, name: string, value: Node | Timeline): void {
  if (name in view) console.error('[E] a control has the name of a property of its view', name);
  else (view as unknown as Record<string, unknown>)[name] = value;
}
