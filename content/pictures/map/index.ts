import type { Recipe } from '../recipe';
import { treeRecipes } from './companyTree';
import { groundRecipes } from './ground';
import { planeRecipes } from './plane';
import { roomRecipes } from './rooms';
import { signRecipes } from './signs';
import { thingRecipes } from './things';
import { walkerRecipes } from './walkers';

export { signPictures } from './signs';

export const mapRecipes: Recipe[] = [
  ...treeRecipes,
  ...planeRecipes,
  ...groundRecipes,
  ...roomRecipes,
  ...thingRecipes,
  ...signRecipes,
  ...walkerRecipes,
];
