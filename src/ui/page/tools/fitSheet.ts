import type { List, Node, View } from '../../../engine';

/**
 * Makes the window of a page only as high as the rows of its list, if the scene has named the paper `img_sheet`. What
 * lies behind the rows gets shorter, what stands below them moves up, and the whole stays in the middle.
 */
export function fitSheet({ img_sheet: sheet, list }: View & { img_sheet?: Node; list?: List }): void {
  const window = sheet?.parent as Node | undefined;
  if (!window || list?.parent !== window || !list.array.length) return;
  const spare = list.height - list.contentLength;
  if (spare <= 0) return;
  const end = list.y + list.height;
  for (const node of window.children as Node[]) {
    if (node.y >= end) node.y -= spare;
    else if (node.y <= list.y && node.y + node.height >= end) node.height -= spare;
  }
  window.height -= spare;
  window.y += spare / 2;
}
