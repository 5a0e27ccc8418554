import { type Node, tween } from '../../engine';

const [DEEP, OUTSIDE] = [200, -720];
const TIME = 250;
const [LATER, STEP] = [250, 120];

/** Lets a sheet rise from below, and its parts slide in one after the other. The result ends that, with all in place. */
export function riseIn(sheet: Node, parts: readonly Node[]): () => void {
  const { y } = sheet;
  const places = parts.map(({ x }) => x);
  sheet.y = y + DEEP;
  sheet.alpha = 0;
  tween.to(sheet, { y, alpha: 1 }, TIME, 'sineOut');
  parts.forEach((part, i) => {
    part.x = places[i] + OUTSIDE;
    tween.to(part, { x: places[i] }, TIME, 'sineOut', undefined, LATER + STEP * i);
  });
  return () => {
    if (sheet.destroyed) return;
    for (const node of [sheet, ...parts]) tween.clearAll(node);
    sheet.y = y;
    sheet.alpha = 1;
    parts.forEach((part, i) => {
      part.x = places[i];
    });
  };
}
