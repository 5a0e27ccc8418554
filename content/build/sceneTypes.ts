/*
 * Turns compiled scenes into the text of a module declaration that gives each view a type. The
 * views are built first: fieldsOf walks a scene's controls, and typeOf notes in one shared set
 * which engine types they use. The import line is made from that set, so it has to come after the
 * views.
 */
import type { SceneData, SceneMap, SceneNode } from '../../src/engine/scene/sceneData';
import { viewName } from './sceneCompiler';
import { objectType } from './typeText';

/** Declares every view with its named controls and animations as fields. */
export function viewTypes(scenes: SceneMap): string {
  const used = new Set<string>(['View']);
  const views = Object.keys(scenes)
    .sort()
    .map((path) => {
      const fields = fieldsOf(scenes[path], used);
      const shape = fields.size ? `View & ${objectType(fields)}` : 'View';
      return `    '${viewName(path)}': ${shape};\n`;
    });
  return `import type { ${[...used].sort().join(', ')} } from '../../src/engine';

declare module '../../src/engine/scene/Views' {
  interface Views {
${views.join('')}  }
}
`;
}

function fieldsOf(scene: SceneData, used: Set<string>): Map<string, string> {
  const fields = new Map<string, string>();
  const visit = (node: SceneNode) => {
    // An unnamed control gets no field, but its children are still visited.
    if (node.name) fields.set(node.name, typeOf(node, used));
    node.children?.forEach(visit);
  };
  scene.children?.forEach(visit);
  const animations = Object.keys(scene.animations ?? {});
  if (animations.length) used.add('Timeline');
  // Set after the controls, so an animation replaces a control of the same name.
  for (const name of animations) fields.set(name, 'Timeline');
  return fields;
}

function typeOf({ type, scene }: SceneNode, used: Set<string>): string {
  // A view inside a view refers to its own entry in Views and needs no import.
  if (scene) return `Views['${viewName(scene)}']`;
  used.add(type);
  return type;
}
