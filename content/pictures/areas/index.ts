import type { Canvas, Recipe } from '../recipe';
import { buildings } from './buildings';
import { cloudRecipe } from './clouds';
import { lawn, ocean } from './grounds';

/** A building in the lower middle of its picture. */
const building = ({ match, width, height, random }: Canvas): string =>
  `<g transform="translate(${width / 2} ${height - 74})">${buildings[match[1]](random)}</g>`;

/** The areas beside the company. */
export const areaRecipes: Recipe[] = [
  cloudRecipe,
  {
    // In the news they are larger.
    pattern: new RegExp(`^ui/(?:hud/yq|xinwen/tu)_(${Object.keys(buildings).join('|')})\\.png$`),
    size: [260, 240],
    draw: building,
    scaled: true,
  },
  { pattern: /^ui\/hud\/yuanqu\.jpg$/, size: [720, 1600], draw: lawn },
  { pattern: /^ui\/hud\/guoji\.jpg$/, size: [720, 1600], draw: ocean },
];
