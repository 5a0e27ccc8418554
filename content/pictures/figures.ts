import { partsOf } from '../figures/figure';
import { sceneryPiece } from '../figures/scenery';
import { effectSources } from './effects';
import { personRandom, personWish } from './people/cast';
import { drawFigure, type Pose } from './people/figure';
import { inventPerson } from './people/traits';
import type { Recipe } from './recipe';
import { poses } from './stage';
import { hasIcon, icon } from './svg';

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
function standing(name: string, pose: Pose, width: number, height: number, share = 0.94): string {
  const scale = Math.min(width / 330, (height * share) / 600);
  return `<g transform="translate(${width / 2} ${height * 0.97}) scale(${scale})">${drawFigure(inventPerson(personRandom(name), personWish(name)), pose)}</g>`;
}

const { PI, sin } = Math;

/** A pose by how far its movement has come, from 0 to 1. */
type Motion = (t: number) => Pose;

const walk: Motion = (t) => {
  const swing = sin(t * PI * 2);
  return {
    legL: 17 * swing,
    legR: -17 * swing,
    shinL: Math.max(0, -16 * swing),
    shinR: Math.max(0, 16 * swing),
    armL: 12 - 20 * swing,
    armR: -12 + 20 * swing,
    head: 2 * swing,
  };
};
const run: Motion = (t) => ({ ...walk(t), foreL: -70, foreR: -70, body: 5 });
const sit: Motion = (t) => ({
  legL: 38,
  shinL: -38,
  legR: -38,
  shinR: 38,
  armL: 26,
  foreL: -50,
  armR: -26,
  foreR: 50,
  head: 2 * sin(t * PI * 2),
});
const type: Motion = (t) => ({
  ...sit(t),
  foreL: -58 + 12 * sin(t * PI * 4),
  foreR: 58 + 12 * sin(t * PI * 4 + 1),
});
const singing: Motion = (t) => ({
  ...poses.sing,
  armL: 80 + 30 * sin(t * PI * 2),
  head: 4 * sin(t * PI * 2),
});
const cheering: Motion = (t) => ({
  ...poses.cheer,
  foreL: 38 + 16 * sin(t * PI * 2),
  foreR: -38 + 16 * sin(t * PI * 2),
});
const dancing: Motion = (t) => ({
  ...poses.dance,
  hip: 4 * sin(t * PI * 2),
  armL: 60 + 50 * sin(t * PI * 2),
  armR: -60 + 50 * sin(t * PI * 2),
});
const talking: Motion = (t) => ({
  ...poses.stand,
  armR: -50 - 12 * sin(t * PI * 2),
  foreR: -70,
  face: t < 0.5 ? 'sing' : 'calm',
});

/** People on the map, by the first digit of their frames. */
const mapMotions: Record<string, Motion> = {
  1: walk,
  2: run,
  3: talking,
  4: cheering,
  5: dancing,
  6: sit,
  7: type,
};
const otherMotions: Record<string, Motion> = { ...mapMotions, 2: singing, 3: dancing };

/** Steps of a walk; every other movement has half as many frames. */
const walkFrames = 8;

/** Frame names of a walking figure: digit of the movement, 1 for the back, frame from 1. */
export const walkerFrames = (folder: string): string[] =>
  Object.keys(mapMotions).flatMap((motion) =>
    ['0', '1'].flatMap((side) =>
      Array.from(
        { length: motion === '1' ? walkFrames : walkFrames / 2 },
        (_, i) => `${folder}/${motion}${side}00${i + 1}.png`,
      ),
    ),
  );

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
      const t = sin(((Number(frame) - 1) / effectSources['yuangong/baozupo']) * PI * 2);
      const pose: Pose =
        action === '1'
          ? { ...poses.wave, foreR: -35 + 20 * t, head: 5 + 2 * t }
          : { ...poses.stand, head: 2 * t, armL: 13 + 3 * t, armR: -13 - 3 * t };
      return standing(name, pose, width, height);
    },
  },
  {
    pattern: /^scene\/avatar\/(worker|other)\/(\w+)\/(\d)([01])00(\d)\.png$/,
    size: [84, 112],
    draw: ({ match: [, kind, name, motion, side, frame], width, height }) => {
      const move = (kind === 'other' ? otherMotions : mapMotions)[motion] ?? walk;
      const t = (Number(frame) - 1) / (motion === '1' ? walkFrames : walkFrames / 2);
      const pose = { ...move(t), away: side === '1' };
      const shadow = `<ellipse cx="${width / 2}" cy="${height * 0.96}" rx="${width * 0.26}" ry="${height * 0.035}" fill="#2a1840" opacity="0.28"/>`;
      return shadow + standing(name, pose, width, height);
    },
  },
  {
    /** What floats over people at work: notes while recording, sheets while writing. */
    pattern: /^scene\/effect\/(\w+)\/1000(\d)\.png$/,
    size: [84, 112],
    draw: ({ match: [, name, frame], width, height }) => {
      const signs = name.endsWith('XieGe')
        ? ['pencil', 'page-facing-up']
        : name.endsWith('LuYin')
          ? ['musical-note', 'musical-notes']
          : ['light-bulb', 'speech-balloon'];
      return signs
        .map((sign, i) => {
          const t = ((Number(frame) - 1) / 8 + i * 0.5) % 1;
          return icon(
            hasIcon(sign) ? sign : 'sparkles',
            width * (0.22 + 0.56 * i),
            height * (0.34 - 0.22 * t),
            20,
            `opacity="${(1 - t * 0.8).toFixed(2)}"`,
          );
        })
        .join('');
    },
  },
];
