import type { Recipe } from '../recipe';
import { groundRecipes } from './ground';
import { roomRecipes } from './rooms';
import { signRecipes } from './signs';

export { signPictures } from './signs';

export const mapRecipes: Recipe[] = [...groundRecipes, ...roomRecipes, ...signRecipes];
