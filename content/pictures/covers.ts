/*
 * Draws the sleeves of songs and albums as SVG. The path is looked up in the record tables; a path
 * that leads to no record gets an invented name, quality and genre instead. The genre then
 * supplies colours, a background scene and possible motifs, while the artist or the title decides
 * what stands in the middle. All of it is laid out in a fixed square and scaled once at the end,
 * and the layers are joined from back to front.
 */
import { albums } from '../tables/records/albums';
import { songs } from '../tables/records/songs';
import { beams, glow, skyline, sparkles } from './backdrops';
import { personRandom, personWish } from './people/cast';
import { portrait } from './people/portrait';
import type { Random } from './random';
import type { Canvas } from './recipe';
import { icon, round, shade, star, sticker, text, vertical } from './svg';

/** Covers are drawn in a square of this size. */
const SIZE = 240;

/**
 * The first three make the background gradient from top to bottom. The fourth stays out of it and
 * is used by the scenes for suns, moons, stripes and rays.
 */
type Colors = readonly [top: string, middle: string, bottom: string, light: string];

/**
 * One look for a kind of music. Its place in the list is its number less 1, so reordering the list
 * changes existing covers.
 */
interface Genre {
  colors: readonly Colors[];
  /** What may stand in the middle when neither a singer nor the song's own sign does. */
  motifs: readonly string[];
  /**
   * Returns the scene between the plain gradient and the figure. It works in the fixed square and
   * may run past its edges.
   */
  ground(random: Random, colors: Colors): string;
}

/**
 * Calls in ascending order and joins without a separator. That order is also the order in which
 * the callbacks draw from the random source, and in which the shapes overlap.
 */
const repeat = (count: number, draw: (i: number) => string): string =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

/**
 * The extra text goes into the tag unchanged, so it has to be complete attributes such as an
 * opacity.
 */
const disc = (x: number, y: number, r: number, fill: string, extra = '') =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="${fill}" ${extra}/>`;

/** A chain of hills; the nearer ones are darker. */
const hills = (random: Random, y: number, high: number, color: string, opacity = 1): string => {
  // Four curves of 60 units span the 240. Each takes two random values, first the height of its
  // control point and then the level where it ends, and the next curve starts from that level.
  const peaks = repeat(4, (i) => {
    const [top, end] = [y - high * random.range(0.4, 1), (i + 1) * 60];
    return `Q${end - 30} ${round(top)} ${end} ${round(y - high * random.range(0, 0.25))}`;
  });
  // The path runs down to the bottom edge and back, so everything below the ridge is filled and a
  // later chain covers the foot of an earlier one.
  return `<path d="M0 ${y}${peaks}V${SIZE}H0Z" fill="${color}" opacity="${opacity}"/>`;
};

/** From 古风 to ACG, in the order of their numbers. */
const genres: readonly Genre[] = [
  {
    colors: [
      ['#f7e3c4', '#f2b79a', '#a8505a', '#d8343c'],
      ['#dff0e4', '#8fc4b4', '#2c6a70', '#e8584a'],
      ['#e4e8f8', '#9fb0dc', '#3c4c8c', '#e0566a'],
    ],
    motifs: ['dove', 'lotus', 'red-paper-lantern', 'cherry-blossom', 'violin'],
    // The sun may stand anywhere between x = 60 and 180, and three chains follow it, lower, denser
    // and nearer each time. The branch is fixed at the upper left; its nine blossoms alternate
    // between y = 24 and 41, with every third one white.
    ground: (random, [, middle, bottom, light]) =>
      [
        disc(random.range(60, 180), 82, 46, light, 'opacity=".9"'),
        hills(random, 165, 92, shade(middle, -0.1), 0.55),
        hills(random, 195, 78, shade(bottom, 0.2), 0.75),
        hills(random, 222, 50, bottom),
        `<path d="M-10 40Q60 20 96 58M52 34Q74 10 104 14" stroke="${shade(bottom, -0.45)}" stroke-width="6" stroke-linecap="round" fill="none"/>`,
        repeat(9, (i) => disc(10 + i * 11, 24 + ((i * 17) % 34), 6, i % 3 ? '#ff9ab0' : '#fff')),
      ].join(''),
  },
  {
    colors: [
      ['#ffe6a8', '#ffb46a', '#7a5a34', '#fff6d0'],
      ['#bfe8f4', '#ffe2b0', '#5c8a4c', '#fffbe0'],
      ['#ffc9a0', '#e8806a', '#5a4a6a', '#ffe9b8'],
    ],
    motifs: ['guitar', 'sunflower', 'maple-leaf', 'kite', 'banjo', 'hot-beverage'],
    // Glow and sun share the centre of the square. Two chains of hills hide the ground, and grass
    // grows over them from the bottom edge.
    ground: (random, [, , bottom, light]) =>
      [
        glow(120, 120, 120, light, 0.95),
        disc(120, 120, 50, light),
        hills(random, 190, 60, shade(bottom, 0.25), 0.8),
        hills(random, 215, 40, bottom),
        repeat(26, (i) => {
          // The last of the 26 blades stands at 25 * 9.6 = 240, so the grass reaches both edges.
          const x = i * 9.6;
          const high = random.range(22, 46);
          // The foot stays on the bottom edge while the tip moves sideways, which makes the blade
          // lean. The curve's control point is at half height.
          return `<path d="M${x} ${SIZE}Q${x + 5} ${SIZE - high / 2} ${x + random.int(-4, 8)} ${round(SIZE - high)}" stroke="${i % 2 ? '#ffd98a' : shade(bottom, -0.3)}" stroke-width="3" fill="none" stroke-linecap="round"/>`;
        }),
      ].join(''),
  },
  {
    colors: [
      ['#ffd23f', '#ff9a2e', '#f2545b', '#2a1746'],
      ['#3fe0c0', '#2a8fd8', '#5a34c8', '#ffe14a'],
      ['#ff7ac8', '#a04ff0', '#2a1f7a', '#a8ff6a'],
    ],
    motifs: ['radio', 'billed-cap', 'microphone', 'crown', 'high-voltage', 'sunglasses'],
    ground: (random, [top, , , light]) => {
      const splash = (x: number, y: number, r: number, color: string) =>
        disc(x, y, r, color) +
        repeat(8, () => {
          // Any direction around the blot, at one to 1.7 times its radius, so drops begin at the
          // rim. A blot of 42 throws them 42 to 71.4 units from its centre.
          const [angle, far] = [random.range(0, 6.28), r * random.range(1, 1.7)];
          // Drops scale with their blot: a radius of 42 gives drops between about 3.4 and 10.
          return disc(
            x + Math.cos(angle) * far,
            y + Math.sin(angle) * far,
            r * random.range(0.08, 0.24),
            color,
          );
        });
      // Seven slanted stripes, 60 apart, start left of the square because each shifts by 120
      // between bottom and top. The three blots are painted over them.
      return [
        repeat(
          7,
          (i) =>
            `<path d="M${i * 60 - 130} 240L${i * 60 - 10} 0h22L${i * 60 - 108} 240Z" fill="${light}" opacity=".16"/>`,
        ),
        splash(64, 80, 42, light),
        splash(184, 130, 34, '#ffffff'),
        splash(104, 178, 26, shade(top, 0.2)),
      ].join('');
    },
  },
  {
    colors: [
      ['#2a0f24', '#8f1d3a', '#ff6a2e', '#ffd23f'],
      ['#101a3c', '#2a4ab0', '#7ae0ff', '#ffffff'],
      ['#1c0f3a', '#6a1f9c', '#ff5fa0', '#fff07a'],
    ],
    motifs: ['guitar', 'fire', 'drum', 'high-voltage', 'rocket', 'trumpet'],
    ground: (random, [, , bottom, light]) =>
      [
        repeat(18, (i) => {
          // Each ray takes the first half of its slot. With 18 slots of 20 degrees that is 10
          // degrees of colour and 10 of gap.
          const [a, b] = [(i / 18) * 6.283, ((i + 0.5) / 18) * 6.283];
          // A length of 220 carries the rays past the farthest corner, about 175 from their
          // centre, so their outer ends stay out of sight.
          const at = (angle: number) =>
            `${round(120 + Math.cos(angle) * 220)} ${round(112 + Math.sin(angle) * 220)}`;
          return `<path d="M120 112L${at(a)}L${at(b)}Z" fill="${bottom}" opacity=".34"/>`;
        }),
        ...[40, 200].map(
          (x) =>
            `<path d="M${x} 4l-26 62h20l-14 54l44 -72h-22l20 -44Z" fill="${light}" stroke="#1c0f2a" stroke-width="5" stroke-linejoin="round"/>`,
        ),
        sparkles(random, 12, SIZE, SIZE, 9),
      ].join(''),
  },
  {
    colors: [
      ['#ff8ac0', '#ffb48a', '#ffe27a', '#ffffff'],
      ['#6ac8ff', '#b0a0ff', '#ffb0e0', '#fff6a8'],
      ['#ffd257', '#ff9a6a', '#ff5f9a', '#fffbe0'],
      ['#5fe0c8', '#7ac0ff', '#c89aff', '#ffffff'],
    ],
    motifs: [
      'microphone',
      'sparkling-heart',
      'balloon',
      'rainbow',
      'headphone',
      'glowing-star',
      'ringed-planet',
    ],
    ground: (random, [top, , , light]) => {
      // A grid of 9 by 9, 30 apart, from edge to edge. The radius grows with the running number,
      // from 2 at the upper left to almost 11 at the lower right.
      const dots = repeat(81, (i) =>
        disc((i % 9) * 30, Math.floor(i / 9) * 30, 2 + (i / 81) * 9, light, 'opacity=".28"'),
      );
      // The largest ring comes first, since each smaller disc has to lie on top to leave a band of
      // the one below.
      const rings = [92, 72, 52].map((r, i) => disc(120, 108, r, i % 2 ? top : light, 'opacity=".6"'));
      return dots + rings.join('') + sparkles(random, 14, SIZE, 190, 13);
    },
  },
  {
    colors: [
      ['#1c0f5a', '#a02fc8', '#ff6fa8', '#ffe27a'],
      ['#0f1f5a', '#1f8ad8', '#6affe0', '#ff9ae8'],
      ['#3a0f5a', '#ff4f8a', '#ffb04a', '#8af0ff'],
    ],
    motifs: ['mirror-ball', 'woman-dancing', 'high-heeled-shoe', 'party-popper', 'control-knobs'],
    // The random source is left unused here, so this scene varies by its colours alone.
    ground: (_, [top, middle, , light]) => {
      const sun = vertical(light, middle);
      // Bars in the background's middle colour cut the sun into slices. They thicken from 3 to 9.4
      // units towards the horizon.
      const bars = repeat(
        5,
        (i) => `<rect x="40" y="${92 + i * 15}" width="160" height="${3 + i * 1.6}" fill="${middle}"/>`,
      );
      // The floor's long lines are 16 apart at the horizon and 70 apart at the bottom edge. This
      // fan gives the depth; the outer ones leave the square.
      const lines = repeat(13, (i) => `M${120 + (i - 6) * 16} 164L${120 + (i - 6) * 70} 240`);
      // The gaps grow by perspective: 8, 12, 18 and 24 units towards the viewer.
      const rows = [164, 172, 184, 202, 226].map((y) => `M0 ${y}H240`).join('');
      // The floor is painted after the sun and hides its lowest part, as the disc reaches y = 166
      // and the floor begins at 164. The grid needs to come after the floor.
      return `${beams(120, -20, 260, [light, '#ffffff'], 7, 2.4)}${sun.def}${disc(120, 98, 68, sun.fill)}${bars}<path d="M0 164H240V240H0Z" fill="${top}"/><path d="${lines}${rows}" stroke="${light}" stroke-width="2" opacity=".8"/>`;
    },
  },
  {
    colors: [
      ['#0f1a4a', '#3a4ab0', '#a87ae0', '#ffe6b0'],
      ['#2a0f3c', '#7a2f7a', '#e88a8a', '#ffd9a0'],
      ['#0a2a44', '#1f6a8a', '#7ad0c8', '#fff0c4'],
    ],
    motifs: ['saxophone', 'rose', 'crescent-moon', 'umbrella', 'candle', 'water-wave'],
    // The moon lies behind the skyline. Three bands of water follow, each 15 units lower and
    // darker than the last, and cover the feet of the houses.
    ground: (random, [top, , bottom, light]) =>
      [
        glow(176, 62, 74, light, 0.8),
        disc(176, 62, 32, light),
        skyline(random, SIZE + 10, 206, 108, shade(top, 0.14), [light, '#ffb0dc'], 4),
        ...[0, 1, 2].map(
          (i) =>
            `<path d="M0 ${196 + i * 15}Q60 ${180 + i * 15} 120 ${196 + i * 15}T240 ${196 + i * 15}V240H0Z" fill="${shade(bottom, -0.15 * i)}" opacity=".7"/>`,
        ),
      ].join(''),
  },
  {
    colors: [
      ['#58b8ff', '#a8e4ff', '#ffe0f4', '#ffffff'],
      ['#8a7aff', '#ffa0e0', '#fff0b8', '#ffffff'],
      ['#3fd0c0', '#a0f0d0', '#fff6c0', '#ffffff'],
    ],
    motifs: ['joystick', 'unicorn', 'cat', 'shooting-star', 'magic-wand', 'ribbon', 'robot'],
    ground: (random, [top, , , light]) =>
      [
        repeat(24, (i) => {
          // One spike for every 15 degrees.
          const angle = (i / 24) * 6.283;
          const at = (a: number, far: number) =>
            `${round(120 + Math.cos(a) * far)} ${round(112 + Math.sin(a) * far)}`;
          // The spikes point inwards. Their tips end 76 to 104 units from the centre, which leaves
          // room for the figure, and their bases at 230 lie beyond the corners.
          return `<path d="M${at(angle, random.range(76, 104))}L${at(angle - 0.05, 230)}L${at(angle + 0.05, 230)}Z" fill="${light}" opacity=".75"/>`;
        }),
        repeat(26, () => {
          const s = random.pick([8, 12, 16]);
          // Positions are multiples of 8, so the squares keep to one pixel grid. The largest still
          // fits at step 28: 224 + 16 = 240.
          return `<rect x="${random.int(0, 28) * 8}" y="${random.int(0, 28) * 8}" width="${s}" height="${s}" fill="${random.pick([top, '#ff8ad0', '#ffe14a', '#6ae8ff'])}" opacity=".75"/>`;
        }),
      ].join(''),
  },
];

/**
 * Titles for covers whose path leads to no known record.
 */
const names = [
  'LOVE',
  'STAR',
  'LIVE',
  'DREAM',
  'SUMMER',
  'HELLO',
  'NIGHT',
  'WINGS',
  'COLOR',
  'MELODY',
  'JUMP',
  'SMILE',
];

/** What stands on the sleeves of songs that no singer has to himself. */
const signs: Readonly<Record<string, string>> = {
  早安便利店: 'convenience-store',
  末班地铁: 'metro',
  天台乐队: 'drum',
  草莓牛奶: 'strawberry',
  老街: 'houses',
  方言说唱: 'speaking-head',
  青花: 'amphora',
  凌晨两点: 'two-oclock',
  霓虹心跳: 'beating-heart',
  二次元告白: 'love-letter',
  逆风飞行: 'eagle',
  千山雪: 'snow-capped-mountain',
  蓝色雨季: 'umbrella-with-rain-drops',
  全场起立: 'clapping-hands',
  灯笼巷: 'red-paper-lantern',
  篝火旁: 'fire',
  球鞋宣言: 'running-shoe',
  引擎轰鸣: 'motorcycle',
  心跳加速器: 'growing-heart',
  迪厅魔法: 'mirror-ball',
  午夜爵士猫: 'black-cat',
  勇者小队集合: 'shield',
  纸伞: 'umbrella',
  外婆的菜园: 'tomato',
  食堂排队歌: 'steaming-bowl',
  闹钟起义: 'alarm-clock',
  晴天备忘录: 'sun-with-face',
  跳格子: 'footprints',
  晚安便签: 'crescent-moon',
  扭蛋日和: 'slot-machine',
  竹马笛声: 'flute',
  绿皮火车: 'locomotive',
  摔门而出: 'door',
  气泡水: 'cup-with-straw',
  月光信箱: 'open-mailbox-with-raised-flag',
  敦煌有梦: 'camel',
  向北的候鸟: 'goose',
  押韵侦探: 'magnifying-glass-tilted-left',
  彩虹修理工: 'rainbow',
  丝绒夜: 'rose',
  魔法少女下班了: 'magic-wand',
  长街十里: 'motorway',
  王牌韵脚: 'joker',
  镜面星球: 'ringed-planet',
  次元车票: 'admission-tickets',
  双城记忆: 'bridge-at-night',
  极光混音: 'milky-way',
  古今对弈: 'chess-pawn',
  双人背包客: 'backpack',
  左右声道: 'headphone',
  双倍电压: 'electric-plug',
  月色二重奏: 'full-moon-face',
  平行世界线: 'video-game',
};

/** A shine across the sleeve and a frame: silver, gold, and every colour for the best. */
function finish(quality: number): string {
  const rims = [
    ['#ffffff/.6', '#ffffff/.3'],
    ['#ffffff', '#b8c8e8', '#ffffff'],
    ['#fff3b0', '#ffb52e', '#fff3b0'],
    ['#ffe27a', '#ff7ac8', '#7ac8ff', '#a8ff9a'],
  ];
  // Qualities 1 and 2 share the faint rim, 3 is silver, 4 gold, and 5 or more has every colour.
  const rim = vertical(...rims[Math.max(0, Math.min(3, quality - 2))]);
  // The slanting light starts at quality 3, and the two stars below at quality 5.
  const shine =
    quality > 2
      ? '<path d="M-10 96L96 -10H140L-10 140ZM-10 156L156 -10H168L-10 168Z" fill="#fff" opacity=".2"/>'
      : '';
  const star4 =
    quality > 4 ? `<path d="${star(216, 24, 17, 0.24, 4)}${star(26, 206, 11, 0.24, 4)}" fill="#fff"/>` : '';
  // The rectangle is inset by half of its border: 3.5 + 233 + 3.5 = 240, so the rim ends exactly
  // at the edge.
  return `${shine}${rim.def}<rect x="3.5" y="3.5" width="233" height="233" fill="none" stroke="${rim.fill}" stroke-width="7"/>${star4}`;
}

/** Name, quality, genre and artist of a song, or of an album, which has the genre of its first song. */
function recordOf(path: string): readonly [string, number, number, number, ...unknown[]] | undefined {
  // A path of another form leaves kind and number undefined. The number then becomes NaN, the
  // lookup finds nothing, and the caller invents a record.
  const [, kind, number] = /\/(cp|zj)_(\d+)\./.exec(path) ?? [];
  if (kind !== 'zj') return songs[Number(number) - 1];
  const album = albums[Number(number) - 1];
  if (!album) return undefined;
  // Album rows hold artist and song list where song rows hold genre and artist, so the values are
  // put into song order here. The first song's number counts from 1 and has to exist in the song
  // table.
  const [name, quality, artist, [first]] = album;
  return [name, quality, songs[first - 1][2], artist];
}

/** The sleeve of a record: its genre gives the scene, its quality the finish, its artist or a thing the middle. */
export function cover({ path, width, height, random }: Canvas): string {
  const known = recordOf(path);
  // The fallback draws random values only for an unknown record. Its artist is 0, which counts as
  // none.
  const [song, quality, style, artist] = known ?? [random.pick(names), random.int(1, 5), random.int(1, 8), 0];
  // Genres count from 1, and a number past the last begins again: 9 uses the same look as 1.
  const genre = genres[(style - 1) % genres.length];
  const colors = random.pick(genre.colors);
  const back = vertical(...colors.slice(0, 3));
  // A known artist gives a person's name. An unknown record has a 35 percent chance of a singer
  // made from its own path; a known song without an artist gets none, and its sign or a motif
  // takes the middle.
  const singer = artist ? `star_${artist}` : !known && random.chance(0.35) && path;
  // The person has a random source made from the name, apart from the cover's own. Moving by 14
  // centres the 212 wide portrait in the square.
  const art = singer
    ? `<g transform="translate(14 0)">${portrait(personRandom(singer), 212, 222, personWish(singer))}</g>`
    : icon(signs[song] ?? random.pick(genre.motifs), 120, 92, 128);
  const edge = shade(colors[0], -0.6);
  // Letters and digits are counted as narrower than Chinese characters. Seven characters give 214
  // / 7.14, about 30, while six capital letters would give 49.5 and are held at 38.
  const title = text(song, 120, 186, {
    size: Math.min(38, 214 / Math.max(song.length * (/\w/.test(song) ? 0.72 : 1.02), 4)),
    stroke: edge,
    strokeWidth: 5,
    spacing: 1,
  });
  // Fades from clear to three quarters dark, so that the title stays readable over any scene.
  const foot = vertical(`${edge}/0`, `${edge}/.75`);
  // Both axes scale separately, so a picture that is not square stretches the cover. The darkening
  // has to follow the figure and precede the title, and the finish lies over everything.
  return [
    `<g transform="scale(${round(width / SIZE)} ${round(height / SIZE)})">`,
    `${back.def}<rect width="${SIZE}" height="${SIZE}" fill="${back.fill}"/>`,
    genre.ground(random, colors),
    sticker(art, '#ffffff', SIZE, 4),
    `${foot.def}<rect y="134" width="${SIZE}" height="106" fill="${foot.fill}"/>`,
    title,
    finish(quality),
    '</g>',
  ].join('');
}
