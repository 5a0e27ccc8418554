import { partsOf } from '../figures/figure';
import { sceneryPiece } from '../figures/scenery';
import { personRandom, personWish } from './people/cast';
import { drawFigure, type Pose } from './people/figure';
import { inventPerson } from './people/traits';
import type { Recipe } from './recipe';
import { poses } from './stage';

export { walkerFrames } from './map/walkers';

/** A part of a figure or of a piece of scenery, by the name of its skin. */
function skin(name: string, part: string): { width: number; height: number; draw: () => string } {
  const piece = sceneryPiece(name, part);
  if (piece)
    return { width: piece.width, height: piece.height, draw: () => piece.draw(piece.width, piece.height) };
  const parts = partsOf(name);
  const found = parts.find((one) => one.name === part) ?? parts[0];
  const [x, y, width, height] = found.box;
  return { width, height, draw: () => `<g transform="translate(${-x} ${-y})">${found.svg}</g>` };
}

/** The whole person standing in a box, feet near its lower edge. */
export function standing(name: string, pose: Pose, width: number, height: number, share = 0.94): string {
  const scale = Math.min(width / 330, (height * share) / 600);
  return `<g transform="translate(${width / 2} ${height * 0.97}) scale(${scale})">${drawFigure(inventPerson(personRandom(name), personWish(name)), pose)}</g>`;
}

const { PI, sin } = Math;
/** After these the movement of the staff begins anew. */
const STAFF_FRAMES = 12;

export const figureRecipes: Recipe[] = [
  {
    pattern: /^scene\/sk\/skin\/(.+)_(\w+)\.png$/,
    size: ([, name, part]) => {
      const { width, height } = skin(name, part);
      return [width, height];
    },
    draw: ({ match: [, name, part] }) => skin(name, part).draw(),
    rigid: true,
  },
  {
    /** Staff in their window: a pose from 10001 on, standing from 20001 on. */
    pattern: /^effect\/yuangong\/(\w+)\/([12])\d\d(\d\d)\.png$/,
    size: [260, 330],
    draw: ({ match: [, name, action, frame], width, height }) => {
      const t = sin(((Number(frame) - 1) / STAFF_FRAMES) * PI * 2);
      const pose: Pose =
        action === '1'
          ? { ...poses.wave, foreR: -35 + 20 * t, head: 5 + 2 * t }
          : { ...poses.stand, head: 2 * t, armL: 13 + 3 * t, armR: -13 - 3 * t };
      return standing(name, pose, width, height);
    },
  },
];
