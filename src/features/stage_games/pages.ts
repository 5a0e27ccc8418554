import type { PagesOf } from '../../ui/registry/PageClass';
import { MusicGame2Page } from './lines/MusicGame2Page';
import { MusicGamePage } from './rings/MusicGamePage';

export const pages = { MusicGame2Page, MusicGamePage };

declare module '../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
