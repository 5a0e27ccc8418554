import type { PagesOf } from '../ui/registry/PageClass';
import { CreateRolePage } from './opening/CreateRolePage';

export const pages = { CreateRolePage };

declare module '../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
