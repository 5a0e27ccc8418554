/*
 * Starts the client with the pages needed up to the login, and gives `Main` the later ones as
 * loaders.
 */
import { pages as login } from './app/login/pages';
import { Main } from './app/Main';
import { loader } from './engine';
import { NoticePage } from './hud/utility/NoticePage';
import { laterPages } from './laterPages';
import { OnebuttonealertPage } from './ui/popups/OnebuttonealertPage';
import { TipsPage } from './ui/popups/TipsPage';
import { TongyongTipsPage } from './ui/popups/TongyongTipsPage';
import { TwoButtonAlertPage } from './ui/popups/TwoButtonAlertPage';
import type { PageTable } from './ui/registry/PageClass';

/** The pages that a player may see before he has logged in. */
const pages: PageTable[] = [
  login,
  { NoticePage, OnebuttonealertPage, TipsPage, TongyongTipsPage, TwoButtonAlertPage },
];

// Set before `start`, so the loader knows the entry by then. The dynamic import fetches the game
// code when this function is called, not with the first load.
loader.code['code:game'] = () => import('./app/game');
new Main().start(pages, laterPages);
