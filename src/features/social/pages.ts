import type { PagesOf } from '../../ui/registry/PageClass';
import { ChatPage } from './chat/ChatPage';
import { MailEntrancePage } from './mail/MailEntrancePage';
import { MailPage } from './mail/MailPage';
import { HudRanksPage } from './rankings/HudRanksPage';

export const pages = { ChatPage, HudRanksPage, MailEntrancePage, MailPage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
