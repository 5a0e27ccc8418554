/*
 * Lists the two selection pages under their class names and adds their types to the shared `Pages`
 * interface.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { TonggaoSelectStarPage } from './TonggaoSelectStarPage';
import { TonggaoSelectTutorPage } from './TonggaoSelectTutorPage';

export const pages = {
  TonggaoSelectStarPage,
  TonggaoSelectTutorPage,
};

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
