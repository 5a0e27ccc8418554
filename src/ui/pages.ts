/*
 * Ties page names to the classes that stand for them. One entry has a page of its own; the others
 * are empty subclasses of TabbedPageBase, and the type declaration at the end is derived from the
 * same object.
 */
import { TabbedPageBase } from './page/TabbedPageBase';
import { MusicGoldPage } from './popups/MusicGoldPage';
import type { PagesOf } from './registry/PageClass';

/** A page that the game names but never shows. It closes at once, and whoever waits for that goes on. */
const nothing = () =>
  class extends TabbedPageBase {
    protected override _isPlayOCSound = false;
  };

/**
 * Each call of the helper makes a new class, so no two names share a constructor.
 */
export const pages = {
  ActYysdFsbPage: nothing(),
  ActYysdPage: nothing(),
  ActivityCallSuccessPage: nothing(),
  ActivityQiriBuyPage: nothing(),
  ActivityQrhlPage: nothing(),
  ActivityXsflPage: nothing(),
  ActivityYkTipsPage: nothing(),
  FskhAwardPage: nothing(),
  GameCenterJfmbPage: nothing(),
  GameCenterRankjlylPage: nothing(),
  HudRkPage: nothing(),
  MusicFestivelQmkgSelectTutorPage: nothing(),
  MusicGoldPage,
  MusicLuzhiBigPage: nothing(),
  NewOsuGamePage: nothing(),
  QrdlRecommendPage: nothing(),
  SaleGameAwardPage: nothing(),
  SaleGameBattlePage: nothing(),
  SaleGameBuyPage: nothing(),
  SaleGameJjsFailPage: nothing(),
  SaleGameJjsPage: nothing(),
  SaleGameMainPage: nothing(),
  SaleGameMyInfoPage: nothing(),
  SaleGameProcessPage: nothing(),
  SaleGameReadyPage: nothing(),
  TongyongBuffBuyPage: nothing(),
};

/**
 * Exists for the type checker only. The merged interface follows the object's keys, so a page
 * added above is known there without a second list.
 */
declare module './registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
