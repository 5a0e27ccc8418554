/*
 * Builds a whole standing person out of separate SVG parts, each drawn around the joint it hangs
 * on, so that it can be animated or posed. One function turns a person's colours and outfit into
 * the list of parts, hidden faces and microphone included; another picks the parts a pose needs,
 * places them along the chain of joints and joins them into one string. Parts and joints meet only
 * through the bone name, and paint order comes from z alone, not from the chain. Limb lengths and
 * joint offsets belong together: changing one without the other opens a gap at the elbow or knee.
 */
import { round, shade, star } from '../svg';
import { drawHead } from './head';
import type { Person } from './traits';

/** A part of a figure, drawn around the joint that it turns on. */
export interface Part {
  name: string;
  /**
   * Must be the name of an entry in joints, or drawFigure finds no place for the part.
   */
  bone: string;
  svg: string;
  /** Area that the drawing covers. */
  box: readonly [x: number, y: number, width: number, height: number];
  /**
   * Higher is nearer to the viewer. The forearms at 50 lie over the microphone at 49, so the hand
   * closes around it, and over the head at 40; the upper arms at 20 stay behind the body at 30.
   */
  z: number;
  /** Only shown when an animation asks for it. */
  hidden?: boolean;
}

/**
 * x and y count from the parent, with y downwards. A parent must stand before its children in the
 * list, because drawFigure places them in one pass; a late parent would leave the child near the
 * origin without an error.
 */
export interface Joint {
  name: string;
  parent?: string;
  x: number;
  y: number;
}

/** Feet stand at (0, 0); the whole figure is about 600 high. */
export const joints: Joint[] = [
  { name: 'root', x: 0, y: 0 },
  { name: 'hip', parent: 'root', x: 0, y: -172 },
  { name: 'legL', parent: 'hip', x: -27, y: 0 },
  { name: 'shinL', parent: 'legL', x: 0, y: 76 },
  { name: 'legR', parent: 'hip', x: 27, y: 0 },
  { name: 'shinR', parent: 'legR', x: 0, y: 76 },
  { name: 'body', parent: 'hip', x: 0, y: 0 },
  { name: 'armL', parent: 'body', x: -49, y: -112 },
  { name: 'foreL', parent: 'armL', x: 0, y: 56 },
  { name: 'armR', parent: 'body', x: 49, y: -112 },
  { name: 'foreR', parent: 'armR', x: 0, y: 56 },
  { name: 'mic', parent: 'foreR', x: 0, y: 60 },
  { name: 'head', parent: 'body', x: 0, y: -134 },
  { name: 'hair', parent: 'head', x: 0, y: 0 },
  { name: 'calm', parent: 'head', x: 0, y: 0 },
  { name: 'blink', parent: 'head', x: 0, y: 0 },
  { name: 'sing', parent: 'head', x: 0, y: 0 },
];

/**
 * Strokes grow with it too: a width of 2.4 comes out as 5.16, close to the 5 used for the rest of
 * the figure.
 */
const headScale = 2.15;
/** From the neck joint up to the middle of the face. */
const headLift = -100;

const edgeColor = (color: string) => shade(color, -0.42);
/**
 * The round caps matter for the sides of the limbs, which are open lines with visible ends.
 */
const edge = (color: string) =>
  `stroke="${shade(color, -0.42)}" stroke-width="5" stroke-linejoin="round" stroke-linecap="round"`;

/** Outlined at its sides only, so that two limbs join without a seam. */
const limb = (length: number, top: number, bottom: number, color: string) =>
  `<path d="M${-top} 0C${-top} ${-top * 1.3} ${top} ${-top * 1.3} ${top} 0L${bottom} ${length}C${bottom} ${length + bottom * 1.3} ${-bottom} ${length + bottom * 1.3} ${-bottom} ${length}Z" fill="${color}"/><path d="M${-top} 0L${-bottom} ${length}M${top} 0L${bottom} ${length}" ${edge(color)}/>`;

/** With `away` the figure turns its back. */
export function figureParts(person: Person, away = false): Part[] {
  const { skin, cloth, accent, outfit } = person;
  // Outfits without sleeves: the arms take the skin colour, with a cap of cloth at the shoulder
  // and a band at the wrist.
  const bare = outfit === 'dress' || outfit === 'idol' || outfit === 'gown';
  // The same choice is made again for the jacket in torso. Change both together, or the sleeves no
  // longer match the chest.
  const sleeve = outfit === 'suit' ? shade(cloth, -0.35) : outfit === 'jacket' ? shade(cloth, -0.25) : cloth;
  // Depends on the person as well as the outfit: a man in a gown gets trousers under it, and a
  // girl in a suit, hoodie or coat does too.
  const skirt = person.girl && !['suit', 'hoodie', 'coat'].includes(outfit);
  const trousers = outfit === 'suit' ? shade(cloth, -0.45) : '#4a4e7a';
  const leg = skirt ? (outfit === 'dress' ? skin : shade(skin, 0.02)) : trousers;
  const shoe = shade(accent, -0.05);

  // Drawn last in the forearm, so the wide sleeve falls over the top of the hand: its hem reaches
  // y 60 in the middle, and the hand is centred on 62.
  const cuff =
    outfit === 'robe'
      ? `<path d="M-15 0L-27 54Q0 66 27 54L15 0Z" fill="${sleeve}" ${edge(sleeve)}/><path d="M-25 46Q0 58 25 46" fill="none" stroke="${accent}" stroke-width="7"/>`
      : '';

  // Two parts, so that the elbow can bend. The upper limb is 56 long, exactly the offset of the
  // forearm's joint, and the hand at 62 lies on the microphone's joint at 60.
  const arm = (side: 'L' | 'R'): Part[] => [
    {
      name: `arm${side}`,
      bone: `arm${side}`,
      z: 20,
      box: [-28, -30, 56, 122],
      svg:
        limb(56, 17, 15, bare ? skin : sleeve) +
        (bare
          ? `<path d="M-19 2C-19 -24 19 -24 19 2L17 20Q0 27 -17 20Z" fill="${cloth}" ${edge(cloth)}/>`
          : ''),
    },
    {
      name: `fore${side}`,
      bone: `fore${side}`,
      z: 50,
      box: [-30, -26, 60, 118],
      svg: `<circle cy="62" r="17" fill="${skin}" ${edge(skin)}/>${limb(46, 15, 14, bare ? skin : sleeve)}${bare ? `<path d="M-14 40H14" stroke="${accent}" stroke-width="9" stroke-linecap="round"/>` : `<path d="M-15 46H15" stroke="${shade(sleeve, 0.35)}" stroke-width="8" stroke-linecap="round"/>`}${cuff}`,
    },
  ];
  const legParts = (side: 'L' | 'R'): Part[] => {
    // Mirrors the foot by its sign, so that the toes point outwards: the sole runs from -19 to 28
    // on the right and from 19 to -28 on the left.
    const way = side === 'L' ? -1 : 1;
    return [
      {
        name: `shin${side}`,
        bone: `shin${side}`,
        z: 10,
        box: [-36, -26, 72, 132],
        svg: `${limb(66, 17, 15, leg)}${skirt ? `<path d="M-17 34L-16 72H16L17 34Q0 42 -17 34Z" fill="#ffffff" ${edge('#d8d0e4')}/>` : ''}<path d="M${-19 * way} 94C${-20 * way} 66 ${16 * way} 60 ${20 * way} 76C${34 * way} 78 ${34 * way} 94 ${28 * way} 95Z" fill="${shoe}" ${edge(shoe)}/><path d="M${-19 * way} 94H${28 * way}" stroke="#fff" stroke-width="6" stroke-linecap="round"/>`,
      },
      { name: `leg${side}`, bone: `leg${side}`, z: 12, box: [-28, -32, 56, 144], svg: limb(76, 20, 17, leg) },
    ];
  };
  // Draws the complete head again for each face, changing only the mood. The three faces are
  // therefore interchangeable, and just one of them should be visible at a time.
  const head = (name: string, mood: Person['mood'], hidden: boolean): Part => ({
    name,
    bone: name,
    z: 40,
    hidden,
    box: [-170, -310, 340, 330],
    svg: headGroup(drawHead({ ...person, mood })[away ? 'back' : 'front']),
  });
  // The list has the same names from the front and from behind; the back hair merely becomes empty
  // when the figure is turned away. The calm face swaps open, happy and wink for a smile, so it
  // stays different from the blinking face, which is 'happy', and the singing one, which is
  // 'open'.
  return [
    {
      name: 'hair',
      bone: 'hair',
      z: 0,
      box: [-250, -310, 500, 460],
      svg: away ? '' : headGroup(drawHead(person).behind),
    },
    ...legParts('L'),
    ...legParts('R'),
    ...arm('L'),
    ...arm('R'),
    {
      name: 'body',
      bone: 'body',
      z: 30,
      box: [-100, -160, 200, isLong(outfit) ? 310 : 250],
      svg: torso(person, skirt, trousers, away),
    },
    head(
      'calm',
      person.mood === 'open' || person.mood === 'happy' || person.mood === 'wink' ? 'smile' : person.mood,
      false,
    ),
    head('blink', 'happy', true),
    head('sing', 'open', true),
    { name: 'mic', bone: 'mic', z: 49, hidden: true, box: [-24, -30, 48, 92], svg: microphone },
  ];
}

/**
 * Scales first, then lifts: a chin at y 50 lands at 50 * 2.15 - 100 = 7.5, just below the neck
 * joint, where it covers the top of the neck.
 */
const headGroup = (svg: string) => `<g transform="translate(0 ${headLift}) scale(${headScale})">${svg}</g>`;

/**
 * Its head points down, away from the elbow, because the arm hangs at rest; it turns upwards as
 * the forearm is raised.
 */
const microphone =
  '<path d="M-6 -20L-8 22H8L6 -20Q0 -25 -6 -20Z" fill="#4a4058" stroke="#2a2238" stroke-width="4"/><circle cy="38" r="17" fill="#c9ccdc" stroke="#2a2238" stroke-width="4"/><path d="M-14 42H14M-15 34H15M-6 24V52M6 24V52" stroke="#8a8ca4" stroke-width="2.5"/><path d="M-11 22H11" stroke="#ffc53a" stroke-width="7" stroke-linecap="round"/>';

/**
 * These outfits need the taller body box: from -160, a height of 310 reaches 150, past the hem,
 * while 250 ends at 90.
 */
const isLong = (outfit: Person['outfit']) => outfit === 'gown' || outfit === 'robe';

function torso(person: Person, skirt: boolean, trousers: string, away: boolean): string {
  const { skin, cloth, accent, outfit } = person;
  const jacket = outfit === 'suit' ? shade(cloth, -0.35) : outfit === 'jacket' ? shade(cloth, -0.25) : cloth;
  const neck = `<path d="M-17 -148V-122Q0 -104 17 -122V-148Z" fill="${shade(skin, -0.12)}" ${edge(skin)}/>`;
  const shape =
    'M-20 -128C-42 -126 -56 -120 -60 -102C-54 -66 -49 -44 -50 -4Q0 12 50 -4C49 -44 54 -66 60 -102C56 -120 42 -126 20 -128Q0 -106 -20 -128Z';
  // Reaches 48 to either side at the hips, enough to cover the tops of the legs, which lie 27 out
  // and are 20 wide on each side. The skirt takes the cloth colour only for a dress, otherwise the
  // accent.
  const lower = skirt
    ? `<path d="M-48 -22C-60 6 -78 30 -86 58C-74 68 -64 58 -56 66C-44 74 -34 62 -22 70C-10 76 10 76 22 70C34 62 44 74 56 66C64 58 74 68 86 58C78 30 60 6 48 -22Z" fill="${outfit === 'dress' ? cloth : accent}" ${edge(outfit === 'dress' ? cloth : accent)}/><path d="M-34 -8L-50 58M-12 -4L-18 66M12 -4L18 66M34 -8L50 58" stroke="${shade(outfit === 'dress' ? cloth : accent, -0.22)}" stroke-width="4" stroke-linecap="round"/>`
    : `<path d="M-49 -24L-48 16Q-26 34 0 20Q26 34 48 16L49 -24Z" fill="${trousers}" ${edge(trousers)}/>`;
  const long = isLong(outfit)
    ? `<path d="M-47 -22C-54 26 -70 84 -84 128Q-42 146 0 140Q42 146 84 128C70 84 54 26 47 -22Z" fill="${cloth}" ${edge(cloth)}/><path d="M-22 0L-38 128M0 4V134M22 0L38 128" stroke="${shade(cloth, -0.2)}" stroke-width="4" stroke-linecap="round"/><path d="M-80 116Q-40 132 0 127Q40 132 80 116" fill="none" stroke="${accent}" stroke-width="9"/>`
    : '';
  // Stops 3 short of the middle on both sides, which leaves the slit in front. A coat never has a
  // skirt, so only the trousers branch below needs this.
  const tails =
    outfit === 'coat'
      ? `<path d="M-49 -26L-64 66Q-34 82 -3 74V-10M49 -26L64 66Q34 82 3 74V-10" fill="${jacket}" ${edge(jacket)}/>`
      : '';
  const top = `<path d="${shape}" fill="${jacket}" ${edge(jacket)}/>`;
  const belt = `<path d="M-49 -18Q0 -4 49 -18" fill="none" stroke="${shade(accent, -0.3)}" stroke-width="13"/><path d="M-49 -18Q0 -4 49 -18" fill="none" stroke="${shade(accent, 0.25)}" stroke-width="7"/>`;
  if (long) return neck + long + top + belt + (away ? '' : details[outfit](person, jacket));
  // The top covers the upper edge of the skirt or trousers, and the belt then covers the seam with
  // the skirt. Details lie on the chest, so they are left out from behind.
  return (
    neck + (skirt ? lower + top + belt : lower + tails + top) + (away ? '' : details[outfit](person, jacket))
  );
}

const details: Record<Person['outfit'], (person: Person, jacket: string) => string> = {
  // The buttons are one dashed line: dashes of 1 with gaps of 13 and round caps turn into three
  // dots over its length of 32.
  idol: ({ cloth, accent }) =>
    `<path d="M-22 -127L0 -90L22 -127L36 -118L6 -72L-6 -72L-36 -118Z" fill="${shade(cloth, 0.6)}" ${edge(cloth)}/><path d="M0 -84C-14 -100 -34 -98 -32 -82C-30 -66 -12 -70 0 -84C12 -70 30 -66 32 -82C34 -98 14 -100 0 -84Z" fill="${accent}" ${edge(accent)}/><circle cy="-84" r="7" fill="${shade(accent, 0.4)}"/><path d="M0 -62V-30" stroke="${shade(cloth, 0.6)}" stroke-width="5" stroke-dasharray="1 13" stroke-linecap="round"/>`,
  hoodie: ({ accent }, jacket) =>
    `<path d="M-40 -122C-26 -92 -12 -88 0 -88C12 -88 26 -92 40 -122C30 -134 24 -130 20 -128Q0 -106 -20 -128C-24 -130 -30 -134 -40 -122Z" fill="${shade(jacket, -0.14)}" ${edge(jacket)}/><path d="M-14 -86V-60M14 -86V-64" stroke="${shade(accent, 0.45)}" stroke-width="6" stroke-linecap="round"/><path d="M-30 -16L-22 -44H22L30 -16" fill="${shade(jacket, -0.1)}" ${edge(jacket)}/>`,
  suit: ({ accent }, jacket) =>
    `<path d="M-20 -127L0 -50L20 -127Q0 -106 -20 -127Z" fill="#fff" ${edge('#cfc8dc')}/><path d="M-7 -106H7L10 -70L0 -56L-10 -70Z" fill="${accent}" ${edge(accent)}/><path d="M-22 -127L-36 -106L-24 -92L-2 -46M22 -127L36 -106L24 -92L2 -46V4" fill="none" stroke="${shade(jacket, 0.3)}" stroke-width="5" stroke-linejoin="round" stroke-linecap="round"/><circle cx="9" cy="-30" r="4" fill="#ffd86a"/><circle cx="9" cy="-10" r="4" fill="#ffd86a"/>`,
  shirt: ({ accent }) =>
    `<path d="M-24 -126Q0 -94 24 -126" fill="none" stroke="${shade(accent, 0.3)}" stroke-width="8" stroke-linecap="round"/><path d="${star(0, -62, 25)}" fill="${accent}" ${edge(accent)}/>`,
  dress: ({ accent, cloth }) =>
    `<path d="M-24 -126Q0 -92 24 -126" fill="none" stroke="${shade(cloth, 0.5)}" stroke-width="9" stroke-linecap="round"/><circle cy="-100" r="8" fill="${accent}" ${edge(accent)}/><path d="M-30 -60Q0 -46 30 -60M-32 -38Q0 -26 32 -38" fill="none" stroke="${shade(cloth, 0.4)}" stroke-width="5" stroke-linecap="round"/>`,
  // The small stars are spread by a fixed rule, not by chance: (i * 2) % 5 gives 0, 2, 4, 1, so
  // their heights are 20, 72, 124 and 46. They need the long skirt beneath them.
  gown: ({ accent, cloth }) =>
    `<path d="M-30 -124Q0 -78 30 -124" fill="none" stroke="${shade(accent, 0.4)}" stroke-width="8" stroke-linecap="round"/><path d="${star(0, -92, 13)}" fill="${accent}" ${edge(accent)}/>${[-34, -12, 14, 36].map((x, i) => `<path d="${star(x, 20 + 26 * ((i * 2) % 5), 8, 0.35, 4)}" fill="${shade(cloth, 0.75)}"/>`).join('')}`,
  // The sash is drawn after the crossed bands to hide the lower end of the longer one, and it also
  // covers the belt that torso adds to long outfits.
  robe: ({ accent, cloth }) =>
    `<path d="M-22 -127L20 -34M22 -127L-8 -70" stroke="${edgeColor(accent)}" stroke-width="16" stroke-linecap="round"/><path d="M-22 -127L20 -34M22 -127L-8 -70" stroke="${shade(accent, 0.5)}" stroke-width="10" stroke-linecap="round"/><path d="M-50 -36Q0 -22 50 -36L49 -8Q0 6 -49 -8Z" fill="${accent}" ${edge(accent)}/><path d="M8 -8L14 58M18 -8L30 52" stroke="${shade(accent, 0.3)}" stroke-width="7" stroke-linecap="round"/><circle cx="12" cy="-12" r="8" fill="${shade(cloth, 0.6)}" ${edge(cloth)}/>`,
  coat: ({ accent }, jacket) =>
    `<path d="M-26 -129C-52 -126 -54 -100 -34 -94C-20 -86 -8 -88 0 -80C8 -88 20 -86 34 -94C54 -100 52 -126 26 -129Q0 -100 -26 -129Z" fill="${shade(accent, 0.65)}" ${edge(accent)}/><path d="M0 -78V18" stroke="${shade(jacket, -0.3)}" stroke-width="4"/>${[-58, -34, -10].map((y) => `<circle cx="-14" cy="${y}" r="6" fill="#ffd86a"/><circle cx="14" cy="${y}" r="6" fill="#ffd86a"/>`).join('')}`,
  // The two panels reach 78 out, beyond the chest's 60, and cover the shoulders and upper arms,
  // which lie behind the body. Both stars fit in one path because star returns only path data.
  cape: ({ accent, cloth }) =>
    `<path d="M-13 -118L0 -100L13 -118L8 -60L0 -48L-8 -60Z" fill="${accent}" ${edge(accent)}/><path d="M-20 -130C-58 -126 -70 -96 -78 -40Q-58 -30 -42 -42L-18 -104ZM20 -130C58 -126 70 -96 78 -40Q58 -30 42 -42L18 -104Z" fill="${shade(cloth, -0.3)}" ${edge(cloth)}/><path d="M-76 -50Q-58 -40 -44 -52M76 -50Q58 -40 44 -52" fill="none" stroke="#ffd86a" stroke-width="6"/><path d="${star(-24, -104, 10)}${star(24, -104, 10)}" fill="#ffd86a"/>`,
  jacket: ({ accent }, jacket) =>
    `<path d="M-20 -127L-24 4Q0 14 24 4L20 -127Q0 -106 -20 -127Z" fill="${shade(accent, 0.55)}" ${edge(accent)}/><path d="M-21 -127L-42 -118L-34 -88L-23 -84ZM21 -127L42 -118L34 -88L23 -84Z" fill="${shade(jacket, 0.2)}" ${edge(jacket)}/><path d="${star(0, -50, 15)}" fill="${accent}"/>`,
};

/** Degrees of each joint that is not at rest, by name; x and y move the whole figure. */
export interface Pose {
  /**
   * Strings and booleans are allowed only because the named fields below must fit this signature
   * too; drawFigure turns a joint just when its value is a number.
   */
  [joint: string]: number | string | boolean | undefined;
  face?: 'calm' | 'blink' | 'sing';
  mic?: boolean;
  away?: boolean;
}

/** The whole figure in a pose, for pictures that stand still. */
export function drawFigure(person: Person, pose: Pose = {}): string {
  // Holds the full transform of each joint as text, built from the parent's. With armR at -30,
  // foreR gets the arm's translate and rotate(-30) before its own translate, so the forearm swings
  // along with the arm.
  const spots = new Map<string, string>();
  for (const { name, parent, x, y } of joints) {
    const turn = pose[name];
    spots.set(
      name,
      `${spots.get(parent ?? '') ?? ''}translate(${x} ${y})${typeof turn === 'number' ? `rotate(${round(turn)})` : ''} `,
    );
  }
  const face = pose.face ?? 'calm';
  // Faces are chosen by name alone, because calm is not marked hidden yet must go when another is
  // shown. The parts stay side by side rather than nested, so z can order them across the whole
  // body; equal z keeps the order of the list.
  return figureParts(person, pose.away)
    .filter(({ name, hidden }) =>
      ['calm', 'blink', 'sing'].includes(name) ? name === face : !hidden || (name === 'mic' && pose.mic),
    )
    .sort((a, b) => a.z - b.z)
    .map(({ bone, svg }) => `<g transform="${spots.get(bone)?.trim()}">${svg}</g>`)
    .join('');
}
