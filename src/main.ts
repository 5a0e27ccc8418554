import { pages as loginPages } from './core/app/login/pages';
import { Main } from './core/app/Main';
import { pages as guidePages } from './guide/pages';
import { pages as hudPages } from './hud/pages';
import { pages } from './ui/pages';
import { pages as popups } from './ui/popups/pages';

new Main().start([pages, popups, loginPages, hudPages, guidePages]);
