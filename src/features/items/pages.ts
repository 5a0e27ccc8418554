import type { PagesOf } from '../../ui/registry/PageClass';
import { BeiBaoPage } from './bag/BeiBaoPage';
import { ItemUsePage } from './bag/ItemUsePage';
import { GiftBoxDetailPage } from './boxes/GiftBoxDetailPage';
import { ExchangeDollarPage } from './exchange/ExchangeDollarPage';
import { MusicBuyPenPage } from './exchange/MusicBuyPenPage';
import { GiftexchangePage } from './offers/GiftexchangePage';
import { RechargeThbxPage } from './offers/RechargeThbxPage';
import { VipPage } from './vip/VipPage';

export const pages = {
  BeiBaoPage,
  ExchangeDollarPage,
  GiftBoxDetailPage,
  GiftexchangePage,
  ItemUsePage,
  MusicBuyPenPage,
  RechargeThbxPage,
  VipPage,
};

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
