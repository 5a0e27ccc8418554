import type { AnyView, Node } from '../../../engine';

/**
 * Makes the window of a page only as high as the rows of its list. A scene asks for it by the name `img_sheet`. What
 * lies behind the rows gets shorter, what stands below them moves up, and the whole stays in the middle.
 */
export function fitSheet(view: AnyView): void {
  const { img_sheet: sheet, list } = view;
  if (!sheet || !list?.array.length) return;
  const spare = list.height - list.contentLength;
  if (spare <= 0) return;
  const end = list.y + list.height;
  const inWindow = (node: Node) => node.name !== 'txt_close' && node.height < view.height;
  for (const node of view.children.filter(inWindow) as Node[]) {
    const isBehind = node.y <= list.y && node.y + node.height >= end;
    if (isBehind) node.height -= spare;
    node.y += node.y >= end ? -spare / 2 : spare / 2;
  }
}
