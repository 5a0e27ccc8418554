/*
 * Gathers the page classes of the item feature in one object and makes their types known to the
 * page registry. The object exists at run time and is what a caller such as `openFeature` is
 * given; the declaration below it exists only for the type checker. Both come from the same list,
 * so a page added to the object is typed as well.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { BeiBaoPage } from './bag/BeiBaoPage';
import { ItemUsePage } from './bag/ItemUsePage';
import { BeibaoSelectEquipPage } from './boxes/BeibaoSelectEquipPage';
import { EquipBoxSelectTypePage } from './boxes/EquipBoxSelectTypePage';
import { GiftBoxDetailPage } from './boxes/GiftBoxDetailPage';
import { ExchangeDollarPage } from './exchange/ExchangeDollarPage';
import { MusicBuyPenPage } from './exchange/MusicBuyPenPage';
import { JijinMassPage } from './funds/JijinMassPage';
import { JijinStarChangePage } from './funds/JijinStarChangePage';
import { JijinStarRewardYulanPage } from './funds/JijinStarRewardYulanPage';
import { JijinZhanlingRewardPage } from './funds/JijinZhanlingRewardPage';
import { ActGiftPage } from './gifts/ActGiftPage';
import { ActivityTimeLimitPage } from './gifts/ActivityTimeLimitPage';
import { GiftsDaylyPage } from './gifts/GiftsDaylyPage';
import { GiftsDayRechargePage } from './gifts/GiftsDayRechargePage';
import { GiftsPrivilegePage } from './gifts/GiftsPrivilegePage';
import { GiftsRewardPage } from './gifts/GiftsRewardPage';
import { MusicShopPage } from './mall/MusicShopPage';
import { ZhaomuShopPage } from './mall/ZhaomuShopPage';
import { GiftexchangePage } from './offers/GiftexchangePage';
import { RechargeThbxPage } from './offers/RechargeThbxPage';
import { VipPage } from './vip/VipPage';

/**
 * The shorthand makes the name of each imported class its key, so renaming an import here also
 * renames the key in `Pages`.
 */
export const pages = {
  ActGiftPage,
  ActivityTimeLimitPage,
  GiftsDaylyPage,
  GiftsDayRechargePage,
  GiftsPrivilegePage,
  GiftsRewardPage,
  BeiBaoPage,
  BeibaoSelectEquipPage,
  EquipBoxSelectTypePage,
  ExchangeDollarPage,
  GiftBoxDetailPage,
  GiftexchangePage,
  ItemUsePage,
  JijinMassPage,
  JijinStarChangePage,
  JijinStarRewardYulanPage,
  JijinZhanlingRewardPage,
  MusicBuyPenPage,
  MusicShopPage,
  RechargeThbxPage,
  VipPage,
  ZhaomuShopPage,
};

/**
 * Interfaces of the same name merge, so this adds to `Pages` and leaves the entries of other
 * features in place. A type alias could not be extended like this.
 */
declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
