import { hudSkins } from './look/hud';
import { pageSkins } from './look/pages';
import { profileSkins } from './look/profile';
import { signSkins } from './look/signs';
import type { Skin } from './look/skin';
import { widgetSkins } from './look/widgets';

/** Every picture that is drawn here, by its path. */
export const skins: Record<string, Skin> = {
  ...widgetSkins,
  ...signSkins,
  ...pageSkins,
  ...profileSkins,
  ...hudSkins,
};
