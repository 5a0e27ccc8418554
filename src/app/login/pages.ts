/*
 * Gathers the page classes of the login in one object and merges their types into `Pages`, so a
 * page added here is typed there too.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { LoadingPage } from './pages/LoadingPage';
import { LogincPage } from './pages/LogincPage';
import { LoginPage } from './pages/LoginPage';
import { LoginServerListPage } from './pages/LoginServerListPage';

export const pages = { LoadingPage, LogincPage, LoginPage, LoginServerListPage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
