/*
 * Gathers the four page classes of the recording stage in one object and adds their types to the
 * shared `Pages` interface.
 */
import type { PagesOf } from '../../ui/registry/PageClass';
import { MusicDszdPage } from './MusicDszdPage';
import { MusicGcPage } from './MusicGcPage';
import { MusicRecordingPage } from './MusicRecordingPage';
import { MusicReportPage } from './MusicReportPage';

export const pages = { MusicDszdPage, MusicGcPage, MusicRecordingPage, MusicReportPage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
