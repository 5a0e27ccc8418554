/*
 * Gives the skeleton for a name: ready-made scenery if there is one, otherwise a person put
 * together from parts. Bones, slots and animations refer to each other by bone name, and people
 * share the same `actions` object, so it must not be changed for one figure.
 */
import type { SkeletonData } from '../../src/engine/animation/skeletonData';
import { personRandom, personWish } from '../pictures/people/cast';
import { figureParts, joints, type Part } from '../pictures/people/figure';
import { inventPerson } from '../pictures/people/traits';
import { actions } from './actions';
import { scenery } from './scenery';

const skinFolder = 'scene/sk/skin/';

/** The parts of the figure called `name`: the same person as the head of that name. */
export const partsOf = (name: string): Part[] =>
  figureParts(inventPerson(personRandom(name), personWish(name)));

/** The skeleton "scene/sk/{name}.sk". */
export function figure(name: string): SkeletonData {
  const special = scenery[name];
  if (special) return special;
  const parts = partsOf(name);
  // Hiding works on the bone, so it takes along each part that hangs there; an alpha track can
  // bring it back.
  const hidden = new Set(parts.filter((part) => part.hidden).map((part) => part.bone));
  return {
    atlas: `custom_atlas/scene/sk/${name}.atlas`,
    size: [246, 600],
    bones: joints.map((joint) => (hidden.has(joint.name) ? { ...joint, alpha: 0 } : joint)),
    slots: parts.map(({ name: part, bone, box: [x, y, width, height], z }) => ({
      name: part,
      bone,
      skin: `${skinFolder}${name}_${part}.png`,
      x: x + width / 2,
      y: y + height / 2,
      z,
    })),
    animations: actions,
  };
}
