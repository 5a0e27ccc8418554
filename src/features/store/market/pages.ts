/*
 * Gathers the two market pages and adds them to the shared Pages interface by declaration merging.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { ShichangzhanlingCpkPage } from './ShichangzhanlingCpkPage';
import { ShichangzhanlingPage } from './ShichangzhanlingPage';

export const pages = { ShichangzhanlingCpkPage, ShichangzhanlingPage };

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
