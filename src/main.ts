import { Main } from './core/app/Main';
import type { PageTable } from './ui/registry/PageClass';

/** The pages that a player may see before the others have come. */
const pages = import.meta.glob<PageTable>('./{core,guide,hud,map,ui}/**/pages.ts', {
  eager: true,
  import: 'pages',
});

new Main().start(Object.values(pages), async () => (await import('./laterPages')).laterPages);
