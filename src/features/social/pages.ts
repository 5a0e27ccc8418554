/*
 * Gathers the page classes of the social feature in one record and makes their types known to the
 * page registry. The record is the source for both, so values and types can't drift apart.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { LookInformationPage } from './card/LookInformationPage';
import { ChatPage } from './chat/ChatPage';
import { SocialAddPage } from './friends/SocialAddPage';
import { SocialChatPage } from './friends/SocialChatPage';
import { SocialFindPage } from './friends/SocialFindPage';
import { SocialMainPage } from './friends/SocialMainPage';
import { MailEntrancePage } from './mail/MailEntrancePage';
import { MailPage } from './mail/MailPage';
import { CommonRankPage } from './rankings/CommonRankPage';
import { HudRanksPage } from './rankings/HudRanksPage';

export const pages = {
  ChatPage,
  CommonRankPage,
  HudRanksPage,
  LookInformationPage,
  MailEntrancePage,
  MailPage,
  SocialAddPage,
  SocialChatPage,
  SocialFindPage,
  SocialMainPage,
};

declare module '../../ui/registry/PageClass' {
  // Merges with the `Pages` interface of the registry: a class added to `pages` appears in the
  // types without another edit here.
  interface Pages extends PagesOf<typeof pages> {}
}
