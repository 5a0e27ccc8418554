/*
 * Paints the background of a DJ club for a given screen height. The booth's position is worked out
 * first, and the screens, lamps, speakers, performer and floor are placed relative to it. The
 * layers run from the back wall to the crowd in front.
 */
import { beams, crowd, glow, sparkles } from './backdrops';
import { each, type Place, rect, WIDTH } from './placeParts';
import { performer, speaker, truss } from './stage';
import { icon, round } from './svg';

/** Where the DJ's booth stands, on the tallest screen. */
const BOOTH = 600;

/** A club at night: screens, lamps, and the DJ, whose booth the game puts before him. */
export const club: Place = (h, random) => {
  // The scene is centred on a height of 1600: there the booth is at 600, and at 1280 it moves up
  // to 440.
  const top = (h - 1600) / 2 + BOOTH;
  // Flat pictures end below the real ceiling.
  const ceiling = Math.max(top - 400, 60);
  const colors = ['#ff5fb0', '#5fd8ff', '#ffd257', '#a97bff'];
  // The floor is painted after the performer and hides whatever reaches below its edge. The nearer
  // crowd comes last, larger and darker.
  return [
    rect(0, 0, WIDTH, h, ['#0c0630', '#2a1070', '#6a1f9c', '#1c0a48']),
    glow(360, top - 150, 430, '#ff5fc0', 0.6),
    each(6, (i) => rect(i * 120 + 6, top - 330, 108, 320, [`${colors[i % 4]}/.32`, '#1c0a48/.2'], 12)),
    each(24, (i) => {
      // The sine gives neighbouring bars a common wave, and the random factor shortens each by up
      // to half. Heights stay between 40 and 250.
      const high = 40 + 210 * Math.abs(Math.sin(i * 0.83)) * random.range(0.5, 1);
      return rect(8 + i * 29.5, top - 14 - high, 21, high, colors[i % 4], 5, 'opacity=".55"');
    }),
    truss(-10, ceiling, 730, ceiling, 26),
    ...[70, 215, 505, 650].map((x, i) => beams(x, ceiling + 10, 900, [colors[i], '#ffffff'], 3, 0.7)),
    `<path d="M360 0V${round(ceiling - 52)}" stroke="#8f78d8" stroke-width="5"/>`,
    icon('mirror-ball', 360, ceiling, 130),
    glow(360, ceiling, 120, '#ffffff', 0.5),
    speaker(6, top - 220, 110, 240),
    speaker(604, top - 220, 110, 240),
    performer('star_17', 'cheer', 360, top + 160, 0.66),
    rect(0, top + 140, WIDTH, h - top - 140, ['#3a1a84', '#1c0a48']),
    each(11, (i) => {
      // Floor lines are 62 apart at the back and 190 at the front, spreading from the centre.
      const x = 360 + (i - 5) * 62;
      return `<path d="M${x} ${round(top + 140)}L${360 + (i - 5) * 190} ${h}" stroke="${colors[i % 4]}" stroke-width="4" opacity=".4"/>`;
    }),
    sparkles(random, 40, WIDTH, top, 9),
    crowd(random, WIDTH, h - 300, 50, '#2a1266'),
    crowd(random, WIDTH, h - 210, 64, '#140838'),
  ].join('');
};
