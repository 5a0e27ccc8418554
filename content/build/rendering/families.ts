/*
 * Works out from an atlas name alone which pictures belong in it. The name is tried against a list
 * of patterns, and the captured part is handed to a function that lists the picture paths.
 */
import { figure, partsOf } from '../../figures/figure';
import { effectSources, framesOf } from '../../pictures/effects';
import { walkerFrames } from '../../pictures/figures';
import { customers } from '../../pictures/stores';

/**
 * Counts from 1, not 0: the plane frames, at 9999 + n for n up to 12, run from 10000 to 10011.
 */
const numbers = (count: number, path: (n: number) => string): string[] =>
  Array.from({ length: count }, (_, i) => path(i + 1));

/** Atlases whose pictures follow from their name. */
const families: [RegExp, (name: string) => string[] | undefined][] = [
  [
    /^res\/atlas\/effect\/yuangong\/(\w+)\.atlas$/,
    (name) =>
      // Customers of the stores walk, and staff wave from their window.
      [customers.includes(name) ? 3 : 1, 2].flatMap((action) =>
        numbers(12, (n) => `effect/yuangong/${name}/${action}00${String(n).padStart(2, '0')}.png`),
      ),
  ],
  [
    /^res\/atlas\/effect\/(.+)\.atlas$/,
    (source) => (Object.hasOwn(effectSources, source) ? framesOf(source) : undefined),
  ],
  [
    /^custom_atlas\/scene\/sk\/(\w+)\.atlas$/,
    (name) =>
      figure(name).atlas ? partsOf(name).map((part) => `scene/sk/skin/${name}_${part.name}.png`) : undefined,
  ],
  [/^custom_atlas\/(scene\/avatar\/(?:worker|other)\/\w+)\.atlas$/, walkerFrames],
  [/^custom_atlas\/(scene\/effect\/\w+)\.atlas$/, (folder) => numbers(8, (n) => `${folder}/1000${n}.png`)],
  [
    /^custom_atlas\/(maps\/map_item\/anim_plane\d)\.atlas$/,
    (folder) => numbers(12, (n) => `${folder}/${9999 + n}.png`),
  ],
];

/** The pictures of an atlas and what stands before the names of its frames. */
export function familyOf(atlas: string): { prefix: string; pictures: string[] } | undefined {
  // Order matters: names under `effect/yuangong/` also fit the general effect pattern after it. A
  // pattern that fits but gives no list lets the search go on.
  for (const [pattern, list] of families) {
    const match = pattern.exec(atlas);
    const pictures = match && list(match[1]);
    // The prefix is the folder of the first picture, so a list needs at least one picture, and all
    // its pictures should share that folder.
    if (pictures) return { prefix: pictures[0].replace(/[^/]*$/, ''), pictures };
  }
  return undefined;
}
