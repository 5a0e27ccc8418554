/*
 * Measures what a full mailbox costs in script: drawing a frame, scrolling, and the two kinds of
 * questions put to mailMgr. The boxes are filled and the page opened before the drawing calls are
 * emptied.
 */
import { bench, describe } from 'vitest';
import { app } from '../../../core/app';
import { clock, stage } from '../../../engine';
import { MailData } from '../../../objects/player/MailData';
import { openGame } from '../../../testing/openGame';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const { MAX_MAIL } = MailData;
const game = await openGame(pages);
const { mailMgr } = app;
for (let i = 0; i < MAX_MAIL; i++) {
  // Without a title a mail would not be readable, and the list would stay empty.
  mailMgr.SetMailTitle(i, `第${i}封信`);
  mailMgr.SetMailDetail(i, '感谢您的支持！');
  // The factor scatters the begin times, so that sorting has work to do.
  mailMgr.SetMailBeginTime(i, 1 + ((i * 37) % MAX_MAIL));
  // Places 0, 3, 6 and so on have no attachments.
  mailMgr.SetMailItems(i, i % 3 ? '1,50,2,200' : '');
}
const { view } = await game.open(PageId.MAIL_ENTRANCE_PAGE);

/** Script alone: the drawing itself is the device's. */
const { gl } = stage.renderer;
for (const call of ['drawElements', 'drawArrays', 'bufferData', 'bufferSubData', 'clear'] as const)
  gl[call] = () => {};

const frame = () => {
  clock.step(16);
  stage.frame();
};
// 60 frames of 16 make 960, longer than the rows take to slide in.
for (let i = 0; i < 60; i++) frame();

let step = 0;

describe('a full mailbox', () => {
  bench('a frame at rest', frame);
  bench('a frame while it scrolls, a row at a time', () => {
    view.list.scrollTo(step++ % MAX_MAIL);
    frame();
  });
  bench('what a red dot asks', () => {
    mailMgr.isHaveAttachmentCanReceive();
  });
  bench('all of it, sorted', () => {
    // Reading the getter filters and sorts anew each time.
    mailMgr.getMails;
  });
});
