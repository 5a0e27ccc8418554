/*
 * Gathers three store pages from different folders and merges their types into the shared Pages
 * interface.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { PveEnterMapPage } from './floor/PveEnterMapPage';
import { PveEditTeamPage } from './lineup/PveEditTeamPage';
import { PveStaffEditPage } from './PveStaffEditPage';

export const pages = { PveEditTeamPage, PveEnterMapPage, PveStaffEditPage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
