/*
 * Gathers recipes from eight map modules into one list and exports them with each drawing's result
 * passed through plainOpacity.
 */
import type { Recipe } from '../recipe';
import { treeRecipes } from './companyTree';
import { groundRecipes } from './ground';
import { plainOpacity } from './plainOpacity';
import { planeRecipes } from './plane';
import { premisesRecipes } from './premises';
import { roomRecipes } from './rooms';
import { signRecipes } from './signs';
import { thingRecipes } from './things';
import { walkerRecipes } from './walkers';

export { signPictures } from './signs';

const drawings: Recipe[] = [
  ...treeRecipes,
  ...premisesRecipes,
  ...planeRecipes,
  ...groundRecipes,
  ...roomRecipes,
  ...thingRecipes,
  ...signRecipes,
  ...walkerRecipes,
];

/**
 * Spreads each recipe into a new object, so the source arrays keep their own draw, which runs only
 * when the wrapper is called.
 */
export const mapRecipes = drawings.map(
  (recipe): Recipe => ({ ...recipe, draw: (canvas) => plainOpacity(recipe.draw(canvas)) }),
);
