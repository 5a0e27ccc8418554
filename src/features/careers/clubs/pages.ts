/*
 * Gathers the fan club pages under their class names in one object, which is handed over as a
 * value and also gives `Pages` their types through the module declaration.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { PubHyhCreatePage } from './PubHyhCreatePage';
import { PubHyhCreateSuccPage } from './PubHyhCreateSuccPage';
import { PubHyhMainPage } from './PubHyhMainPage';
import { PubHyhPubPage } from './PubHyhPubPage';
import { PubHyhRenamePage } from './PubHyhRenamePage';
import { PubHyhStarListPage } from './PubHyhStarListPage';

export const pages = {
  PubHyhCreatePage,
  PubHyhCreateSuccPage,
  PubHyhMainPage,
  PubHyhPubPage,
  PubHyhRenamePage,
  PubHyhStarListPage,
};

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
