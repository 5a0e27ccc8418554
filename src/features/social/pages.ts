import type { PagesOf } from '../../ui/registry/PageClass';
import { MailEntrancePage } from './mail/MailEntrancePage';
import { MailPage } from './mail/MailPage';

export const pages = { MailEntrancePage, MailPage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
