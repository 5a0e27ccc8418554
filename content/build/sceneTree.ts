import { relative } from 'node:path';
import type { ControlType } from '../../src/engine/scene/sceneData';
import { controls, holdsControls, isAllowed } from '../kit/controls';
import type { SceneChild, SceneElement, Source } from '../kit/jsx-runtime';
import { root } from './files';

/** A control of a scene with its properties as written, the kit's pieces resolved. */
export interface TreeNode {
  type: ControlType;
  props: Record<string, any>;
  children: TreeNode[];
  trail: Trail;
}

/** The tags from a control outwards, to tell where it was written. */
export interface Trail {
  element: SceneElement;
  parent?: Trail;
}

/** Says where the scene is wrong: "content/scenes/X.tsx:12: …". */
export class SceneError extends Error {
  constructor(message: string, trail?: Trail) {
    super(trail ? `${position(trail)}: ${message}` : message);
    this.name = 'SceneError';
  }
}

/** The innermost tag that the scene itself wrote: an error deep in the kit is the scene's all the same. */
function position(trail: Trail): string {
  let found: Source | undefined;
  for (let at: Trail | undefined = trail; at; at = at.parent) {
    const source = at.element.source;
    if (!source) continue;
    found = source;
    if (!source.fileName.includes('/content/kit/')) break;
  }
  return found ? `${relative(root, found.fileName.replace(/\?.*$/, ''))}:${found.lineNumber}` : 'a scene';
}

/** Runs the kit's pieces until only controls are left. */
export function expand(child: SceneChild, parent?: Trail): TreeNode[] {
  if (child === null || child === undefined || typeof child === 'boolean') return [];
  if (Array.isArray(child)) return child.flatMap((one) => expand(one, parent));
  if (typeof child !== 'object') throw new SceneError(`text "${child}" stands outside a label`, parent);
  const trail: Trail = { element: child, parent };
  const { type, props } = child;
  if (typeof type === 'function') return expand(type(props), trail);
  if (!(type in controls)) throw new SceneError(`unknown control "${type}"`, trail);
  const control = type as ControlType;
  const { children, ...own } = props;
  for (const name of Object.keys(own))
    if (!isAllowed(control, name)) throw new SceneError(`${control} has no property "${name}"`, trail);
  if (own.middle) Object.assign(own, { anchorX: 0.5, anchorY: 0.5 });
  if (own.at) {
    const [x, y, width = own.width, height = own.height] = own.at;
    Object.assign(own, { x, y, width, height });
  }
  const inner = expand(children, trail);
  if (inner.length && !holdsControls(control))
    throw new SceneError(`${control} holds no other controls`, trail);
  return [{ type: control, props: own, children: inner, trail }];
}
