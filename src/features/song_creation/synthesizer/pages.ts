/*
 * Gathers the page classes of the synthesizer under their own names and merges their types into
 * the shared Pages interface. That interface is derived from the object, so a page added there is
 * typed without a second entry.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { ComposeCreatePage } from './ComposeCreatePage';
import { ComposeHyPage } from './ComposeHyPage';
import { ComposeMainPage } from './ComposeMainPage';
import { ComposeRecordingPage } from './ComposeRecordingPage';
import { ComposeRecordListPage } from './ComposeRecordListPage';
import { ComposeSelRecordPage } from './ComposeSelRecordPage';
import { ComposeSelStarPage } from './ComposeSelStarPage';
import { ComposeTipsPage } from './ComposeTipsPage';

export const pages = {
  ComposeCreatePage,
  ComposeHyPage,
  ComposeMainPage,
  ComposeRecordingPage,
  ComposeRecordListPage,
  ComposeSelRecordPage,
  ComposeSelStarPage,
  ComposeTipsPage,
};

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
