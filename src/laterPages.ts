import type { PageTable } from './ui/registry/PageClass';

/** The pages that nobody needs before the main screen, in one file of the built client. */
export const laterPages = Object.values(
  import.meta.glob<PageTable>('./{features,profile}/**/pages.ts', { eager: true, import: 'pages' }),
);
