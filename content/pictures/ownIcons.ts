/**
 * Holds a few icons as strings of SVG shapes, looked up by name. Small helpers return the markup
 * of repeated shapes, and the table joins their results with fixed markup once, when the module
 * loads, so the helpers must stand above it. Later shapes paint over earlier ones, so the order of
 * the pieces is part of the drawing. The entries have no svg element of their own; whoever shows
 * one must supply it.
 */
const facet = (points: string, fill: string) => `<path d="M${points}Z" fill="${fill}"/>`;

/** A glossy sign: its shape in a dark line, a bright face and a light edge above. */
const candy = (d: string, [light, main, dark]: readonly [string, string, string]): string => {
  const line = (color: string, width: number, dy = 0) =>
    `<path d="${d}" transform="translate(0 ${dy})" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
  // Widest first, since a later stroke covers the one before. Dark at 34 against main at 23 leaves
  // 5.5 on either side, and the shift of 3 turns that into 8.5 below and 2.5 above a level stroke.
  return line(dark, 34, 3) + line(main, 23) + line(light, 8, -5);
};

const green = ['#c9f7a0', '#4cc552', '#1d7a3c'] as const;
const red = ['#ffc0b4', '#f4525c', '#9c1f3a'] as const;

/**
 * Draws the same note twice, dark with stems 18 wide and then coloured with 10, which leaves a rim
 * of 4. The scale in a place shrinks that rim too.
 */
const note = (color: string, dark: string, place: string) =>
  `<g transform="${place}"><path d="M34 92V28L92 16V80" fill="none" stroke="${dark}" stroke-width="18" stroke-linejoin="round"/><ellipse cx="25" cy="94" rx="21" ry="17" fill="${dark}"/><ellipse cx="83" cy="82" rx="21" ry="17" fill="${dark}"/><path d="M34 92V28L92 16V80M34 40L92 28" fill="none" stroke="${color}" stroke-width="10" stroke-linejoin="round"/><ellipse cx="25" cy="94" rx="16" ry="12.5" fill="${color}"/><ellipse cx="83" cy="82" rx="16" ry="12.5" fill="${color}"/><path d="M16 91q4-6 10-6M74 79q4-6 10-6" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".8"/></g>`;

/**
 * The pointer is drawn straight up and turned about the knob's own centre; without x and y in
 * rotate it would swing about the origin. The dark disc, 2 larger and 2 lower, shows 4 below and
 * nothing at the top.
 */
const knob = (x: number, y: number, color: string, turn: number) =>
  `<circle cx="${x}" cy="${y + 2}" r="17" fill="#2a1a5e"/><circle cx="${x}" cy="${y}" r="15" fill="${color}"/><path d="M${x} ${y}V${y - 11}" transform="rotate(${turn} ${x} ${y})" stroke="#fff" stroke-width="5" stroke-linecap="round"/>`;

/** Drawn here because they must be stronger than those of the set; each fills a square of 128. */
export const ownIcons: Record<string, string> = {
  'gem-stone': [
    '<path d="M30 20H98L122 52L64 114L6 52Z" fill="#0b4fc4" stroke="#0b3f9e" stroke-width="6" stroke-linejoin="round"/>',
    facet('30 20L44 52H6', '#5fd3ff'),
    facet('30 20H64L44 52', '#c4f4ff'),
    facet('64 20L84 52H44', '#7fe4ff'),
    facet('64 20H98L84 52', '#e6fbff'),
    facet('98 20L122 52H84', '#3fb8f8'),
    facet('6 52H44L64 114', '#1f8ff0'),
    facet('44 52H84L64 114', '#45b4ff'),
    facet('84 52H122L64 114', '#1368dc'),
    '<path d="M36 27L24 44" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".9"/>',
  ].join(''),
  'check-mark': candy('M24 68L52 96L104 34', green),
  plus: candy('M64 24V104M24 64H104', green),
  minus: candy('M24 64H104', ['#c4e4ff', '#4b97ff', '#1c4aa5']),
  multiply: candy('M30 30L98 98M98 30L30 98', red),
  'up-arrow': candy('M64 106V28M28 62L64 26L100 62', green),
  'musical-note': note('#ff6d9c', '#7c1844', 'translate(8 8)'),
  'musical-notes':
    note('#a06bf7', '#3d1d80', 'translate(50 46) scale(.66)') +
    note('#ff6d9c', '#7c1844', 'translate(0 2) scale(.78)'),
  'control-knobs': `<rect x="10" y="14" width="108" height="106" rx="20" fill="#3d1d80"/><rect x="10" y="8" width="108" height="106" rx="20" fill="#8a5cf0"/><rect x="17" y="14" width="94" height="94" rx="15" fill="#b494ff"/>${knob(42, 40, '#ff6d9c', -40)}${knob(86, 40, '#ffae2b', 30)}${knob(42, 84, '#3fb0f4', 60)}${knob(86, 84, '#4cc552', -70)}`,
  'chess-pawn':
    '<g stroke="#8a4f06" stroke-width="6" stroke-linejoin="round"><path d="M46 58H82C78 82 92 88 98 108H30C36 88 50 82 46 58Z" fill="#ffc93f"/><rect x="38" y="50" width="52" height="14" rx="7" fill="#ffe27a"/><circle cx="64" cy="32" r="22" fill="#ffd45a"/><rect x="22" y="102" width="84" height="18" rx="8" fill="#ffae2b"/></g><circle cx="56" cy="24" r="6" fill="#fff" opacity=".9"/>',
};
