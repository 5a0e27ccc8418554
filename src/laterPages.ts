import type { LaterPages, PageTable } from './ui/registry/PageClass';

const code = import.meta.glob<PageTable>('./{features,profile}/**/pages.ts', { import: 'pages' });
const names = import.meta.glob<string[]>('./{features,profile}/**/pages.ts', {
  query: '?names',
  import: 'default',
  eager: true,
});

/** The pages that nobody needs before the main screen: their code comes when one of them opens, or when the line is idle. */
export const laterPages: LaterPages[] = Object.entries(code).map(([file, load]) => ({
  names: names[file],
  load,
}));
