import type { PagesOf } from '../../ui/registry/PageClass';
import { TonggaoSelectStarPage } from './TonggaoSelectStarPage';

export const pages = { TonggaoSelectStarPage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
