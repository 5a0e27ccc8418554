import type { Box, Panel } from '../../../engine';

/** Puts the sections of a page one below the other, by their names and heights. One that is hidden leaves no gap. */
export function placeSections<Name extends string>(
  view: Readonly<Record<Name, Box>> & { readonly panel_container: Panel },
  sections: readonly (readonly [name: Name, height: number])[],
  top: number,
): void {
  let y = top;
  for (const [name, height] of sections) {
    const section: Box = view[name];
    section.y = y;
    if (section.visible) y += height;
  }
  view.panel_container.refresh();
}
