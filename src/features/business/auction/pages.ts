/*
 * Gathers the page classes of the auction in one object and adds their types to the shared Pages
 * interface, which is extended from that object.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { BusinessAuctionCmdhPage } from './entry/BusinessAuctionCmdhPage';
import { BusinessAuctionInviteNoticePage } from './entry/BusinessAuctionInviteNoticePage';
import { BusinessAuctionInvitePage } from './entry/BusinessAuctionInvitePage';
import { CommonExchangeItemPage } from './entry/CommonExchangeItemPage';
import { BusinessAuctionPage } from './hall/BusinessAuctionPage';
import { BusinessAuctionResultPage } from './hall/BusinessAuctionResultPage';

export const pages = {
  BusinessAuctionCmdhPage,
  BusinessAuctionInviteNoticePage,
  BusinessAuctionInvitePage,
  BusinessAuctionPage,
  BusinessAuctionResultPage,
  CommonExchangeItemPage,
};

/**
 * Declarations merge, so a page added to the object is typed here too.
 */
declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
