/*
 * Collects the page classes of the stage games and adds them to the registry's types; the
 * recorders join them only where canDebug is set.
 */
import { canDebug } from '../../core/settings';
import type { PagesOf } from '../../ui/registry/PageClass';
import { MusicGame2Page } from './lines/MusicGame2Page';
import { LuzhiConfigPage } from './recorders/LuzhiConfigPage';
import { OsuConfigPage } from './recorders/OsuConfigPage';
import { MusicOsuGamePage } from './rhythm/MusicOsuGamePage';
import { MusicGamePage } from './rings/MusicGamePage';

/** For those who make the songs; players have no use for them. */
const recorders = { LuzhiConfigPage, OsuConfigPage };

export const pages = {
  MusicGame2Page,
  MusicGamePage,
  MusicOsuGamePage,
  ...(canDebug ? recorders : {}),
};

/**
 * Required keeps the recorders in the type, though at run time they may be absent.
 */
declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<Required<typeof pages>> {}
}
