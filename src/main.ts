import { Main } from './core/app/Main';
import type { PageTable } from './ui/registry/PageClass';

/** The pages of every folder that has some. */
const tables = import.meta.glob<PageTable>('./**/pages.ts', { eager: true, import: 'pages' });

new Main().start(Object.values(tables));
