/*
 * Checks a mail's way from `post` through reading and collecting to deletion, and what happens
 * when no place is free. Requests go through a test client, while places, states and balances are
 * read from the company itself. A new company already has its welcome mail at place 0, so the
 * first mail posted here lies at place 1.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { MailData } from '../../../src/objects/player/MailData';
import { now } from '../../game/clock';
import { post } from '../../game/post';
import { enter } from '../../game/testServer';
import { recoveryPrice } from '../staff/staff';

test('a mail is read, emptied once and thrown away, never with something in it', async () => {
  const anna = await enter('anna');
  const { data, mails } = anna.company;
  // The items are pairs of id and amount: 30 diamonds and 5 dollars, as the checks below show.
  post(anna.company, '礼物', '给你的', [1, 30, 2, 5]);
  const [diamonds, coins] = [data.GetDiamond(), data.GetDollar()];
  const state = () => [mails.GetMailTitle(1), mails.GetMailState(1), data.GetDiamond() - diamonds];
  await anna.ask('del_mail', 1, 0);
  expect(state()).toEqual(['礼物', 0, 0]);
  await anna.ask('read_mail', 1, 0);
  expect(state()).toEqual(['礼物', 1, 0]);
  expect(await anna.ask('get_mail', 1, 0)).toEqual(['OPRATE_MAIL_GET_MAIL_SUCCESS', '']);
  // Neither a second collection nor a later reading may change anything: the state stays 2 and the
  // 30 diamonds come once.
  await anna.ask('get_mail', 1, 0);
  await anna.ask('read_mail', 1, 0);
  expect(state()).toEqual(['礼物', 2, 30]);
  expect(data.GetDollar() - coins).toBe(5);
  await anna.ask('del_mail', 1, 0);
  await anna.ask('del_mail', 200, 0);
  expect(state()).toEqual(['', 0, 30]);
});

test('all at once takes what waits, and deletes only what is done with', async () => {
  const berta = await enter('berta');
  const { mails } = berta.company;
  post(berta.company, '新消息', '还没有读', []);
  post(berta.company, '旧消息', '已经读过', []);
  mails.SetMailState(2, 1);
  await berta.ask('del_mail', 0, 1);
  const titles = () => [0, 1, 2].map((place) => mails.GetMailTitle(place));
  // The welcome mail still holds something and the second is unread, so only the read, empty one
  // goes.
  expect(titles()).toEqual(['欢迎来到音乐公司', '新消息', '']);
  await berta.ask('get_mail', 0, 1);
  await berta.ask('del_mail', 0, 1);
  expect(titles()).toEqual(['', '新消息', '']);
});

test('whoever never deletes his mail still gets what is new, as soon as there is room', async () => {
  const { company } = await enter('carla');
  const { mails } = company;
  const places = Array.from({ length: MailData.MAX_MAIL }, (_, i) => i);
  for (const place of places.slice(1)) post(company, `${place}`, '', [1, 1]);
  const news = () => places.filter((place) => mails.GetMailTitle(place) === 'new');
  // All of them still hold something.
  post(company, 'new', '', [1, 1]);
  expect(news()).toEqual([]);
  // Two ways for a place to become free: its mail has ended, or it has been collected.
  mails.SetMailEndTime(40, now() - 1);
  mails.SetMailState(70, MailData.MAIL_STATE_NULL);
  for (let i = 0; i < 2; i++) post(company, 'new', '', [1, 1]);
  expect(news()).toEqual([40, 70]);
  mails.SetMailState(80, MailData.MAIL_STATE_NULL);
  // Three were posted but two places were free, so one still waited; the update puts it into place
  // 80.
  company.update();
  expect(news()).toEqual([40, 70, 80]);
});

test('a collected letter tells what it brought, before another takes its place', async () => {
  const dora = await enter('dora');
  const { company } = dora;
  // Who works here already is worth diamonds.
  company.mails.SetMailItems(0, `${itemIds.staff + 1},1`);
  // The welcome mail takes one place, so the last of these has to wait for room.
  for (let i = 1; i <= MailData.MAX_MAIL; i++) post(company, `${i}`, '', [1, 1]);
  const mails = new MailData();
  const seen: string[] = [];
  mails._after_update = () => seen.push(mails.GetMailItems(0));
  dora.objects.mail = mails;
  await dora.ask('get_mail', 0, 1);
  // The server may have sent the letter itself meanwhile.
  expect(seen.slice(-2)).toEqual([`${itemIds.diamond},${recoveryPrice(1)}`, '1,1']);
});
