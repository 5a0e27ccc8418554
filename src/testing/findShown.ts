import { isNode, type Node } from '../engine';

type Control = Node & Record<string, any>;

/**
 * The control that a player means, by its name, by a path through cells ("list.0.btn_buy") or by the text that it
 * shows. What lies further in front is found first.
 */
export function findShown(root: Node, what: string): Node | undefined {
  const [name, ...path] = what.split('.');
  const all = [...shownIn(root as Control)].reverse();
  const named = all.find((node) => isNode(node) && node.name === name && follow(node, path));
  if (named) return follow(named, path);
  return all.find((node) => textOf(node).includes(what));
}

/** Everything that can be seen, from the back to the front. */
function* shownIn(node: Control): Iterable<Control> {
  if (!node.visible || node.alpha === 0) return;
  yield node;
  for (const child of node.children) yield* shownIn(child as Control);
}

function follow(control: Control, path: readonly string[]): Control | undefined {
  let node: Control | undefined = control;
  for (const part of path) {
    const cell: Control | undefined = node?.getCell ? node.getCell(Number(part)) : node?.[part];
    node = cell?.view ?? cell;
  }
  return node?.visible ? node : undefined;
}

/** The text that a control shows. */
export function textOf(control: Record<string, any>): string {
  return [control.innerHTML, control.text, control.label].find((text) => typeof text === 'string') ?? '';
}
