import type { PagesOf } from '../registry/PageClass';
import { CommonEffPage } from './CommonEffPage';
import { OnebuttonealertPage } from './OnebuttonealertPage';
import { TipsPage } from './TipsPage';
import { TongyongTipsPage } from './TongyongTipsPage';
import { TwoButtonAlertPage } from './TwoButtonAlertPage';

export const pages = { CommonEffPage, OnebuttonealertPage, TipsPage, TongyongTipsPage, TwoButtonAlertPage };

declare module '../registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
