import type { PageTable } from '../ui/registry/PageClass';

/** What a player needs once he has logged in: this code comes while he does. */
export { MainScene } from '../map/scene/MainScene';
export { Entrance } from './entering/Entrance';
export { loadGame } from './entering/loadGame';
export { managers } from './managers';
export { Session } from './session/Session';

/** The main screen, and the pages that it shares with all others. */
export const pages = Object.values(
  import.meta.glob<PageTable>('../{guide,hud,map,ui}/**/pages.ts', { eager: true, import: 'pages' }),
);
