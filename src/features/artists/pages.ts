import type { PagesOf } from '../../ui/registry/PageClass';
import { StarMainPage } from './main/StarMainPage';

export const pages = {
  StarMainPage,
};

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
