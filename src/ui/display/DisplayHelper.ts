import * as composites from './composites';
import * as pictures from './pictures';
import * as stars from './stars';
import * as texts from './texts';
import { gotoOrderPageByPath } from './ways';

/** Turns the codes of the game into words and pictures, fills views that many pages have, and leads to pages. */
export const DisplayHelper = { ...texts, ...pictures, ...stars, ...composites, gotoOrderPageByPath };
