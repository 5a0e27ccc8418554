/*
 * Checks how mails are listed, collected and closed. openMails writes them straight into
 * app.mailMgr, so no update from the server takes place; tell fires the change event by hand after
 * a change, and the open pages then react as they would to a real one.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { DAY } from '../../../core/time';
import { MailData } from '../../../objects/player/MailData';
import { openGame } from '../../../testing/openGame';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const { MAIL_STATE_NEW, MAIL_STATE_OPEN, MAIL_STATE_NULL } = MailData;

interface Sent {
  title: string;
  /** In days from now; 0 never ends. */
  end?: number;
  /**
   * In seconds after a point one day ago, so small values have already begun and differ only in
   * age.
   */
  begin?: number;
  items?: string;
  state?: number;
}

async function openMails(...mails: Sent[]) {
  const game = await openGame(pages);
  const now = app.sync.serverTimeBys;
  const put = (place: number, { title, end = 30, begin = 0, items = '', state = MAIL_STATE_NEW }: Sent) => {
    const { mailMgr } = app;
    mailMgr.SetMailTitle(place, title);
    mailMgr.SetMailBeginTime(place, now - DAY + begin);
    // A 0 is passed on as it is, since now plus 0 days would be a mail ending at once.
    mailMgr.SetMailEndTime(place, end && now + end * DAY);
    mailMgr.SetMailItems(place, items);
    mailMgr.SetMailState(place, state);
  };
  const tell = (change: () => void) => {
    change();
    app.mailMgr.event('change');
  };
  mails.forEach((mail, place) => void put(place, mail));
  const titles = () => app.mailMgr.getMails.map(({ index }) => app.mailMgr.getTitle(index));
  return { ...game, put, tell, titles };
}

test('what is new comes first by its age, what has ended or has no title never', async () => {
  const { titles } = await openMails(
    { title: 'read', state: MAIL_STATE_OPEN },
    { title: 'third', begin: 300 },
    { title: '', items: '1,5' },
    { title: 'first', begin: 100 },
    { title: 'ended', end: -1 },
    { title: 'endless', end: 0, begin: 200 },
  );
  // The begin times 100, 200 and 300 order the new mails. The opened one follows although it began
  // first, and the untitled one is missing in spite of its attachment.
  expect(titles()).toEqual(['first', 'endless', 'third', 'read']);
});

test('attachments are pairs, and the last may lack its count', async () => {
  await openMails({ title: 'gift', items: '5,10,7' });
  expect(app.mailMgr.getAttachment(0)).toEqual([
    { item: 5, count: 10 },
    { item: 7, count: 0 },
  ]);
});

test('everything is collected by one tap, and shown once the server has given it', async () => {
  const game = await openMails(
    { title: 'one', items: '1,5' },
    { title: 'two', items: '2,7', state: MAIL_STATE_OPEN },
    { title: 'old', items: '2,9', state: MAIL_STATE_NULL },
  );
  await game.open(PageId.MAIL_ENTRANCE_PAGE);
  // Replaced by an empty function, so the calls are counted and no reward window opens.
  const shown = vi.spyOn(app.uiRoot.topUnder, 'showReward').mockReturnValue(undefined as never);
  await game.tap('btn_receive');
  await game.tap('btn_receive');
  // Two taps make one request; the 1 at the end asks for all mails, whatever the place before it.
  expect(game.sent).toEqual([['get_mail', 0, 1]]);
  game.tell(() => app.mailMgr.SetMailState(0, MAIL_STATE_NULL));
  // The server takes along what comes in before it is asked.
  game.tell(() => game.put(3, { title: 'late', items: '4,1' }));
  // Both mails of the first hour are collected now, but the late one still waits, so the reward
  // must not be shown yet.
  game.tell(() => app.mailMgr.SetMailState(1, MAIL_STATE_NULL));
  expect(shown).not.toHaveBeenCalled();
  game.tell(() => app.mailMgr.SetMailState(3, MAIL_STATE_NULL));
  game.tell(() => game.put(4, { title: 'another', items: '4,1' }));
  // One reward for places 0, 1 and 3, in that order. The old mail was collected before the tap and
  // is left out, and the update after the answer shows nothing more.
  expect(shown.mock.calls).toEqual([[[1, 5, 2, 7, 4, 1]]]);
});

test('a mail closes when another has come to its place', async () => {
  const game = await openMails({ title: 'one' }, { title: 'two' });
  const page = await game.open(PageId.MAIL_PAGE, (opened) => opened.setData(0));
  // A change in another place leaves the page open.
  game.tell(() => app.mailMgr.SetMailState(1, MAIL_STATE_OPEN));
  expect(page.isOpened).toBe(true);
  game.tell(() => game.put(0, { title: 'three', begin: 5 }));
  // Closing this way must not send anything, neither a deletion nor a request to collect.
  expect([page.isOpened, game.sent]).toEqual([false, []]);
});
