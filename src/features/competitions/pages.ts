import type { PagesOf } from '../../ui/registry/PageClass';
import { ShangyeyanchuBattlePage } from './battle/ShangyeyanchuBattlePage';

export const pages = { ShangyeyanchuBattlePage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
